/*
 * Shows the receipt of a withdrawal from its route parameters alone, without a request of its own.
 * The first step names the bank and the amount; a second follows if there is an `info` text. The
 * button hands the order number on to TransactionDetail, which loads the progress.
 */
import { StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { Failure } from '@/shell/Failure';
import { go, useParams } from '@/shell/go';
import { MainButton, Panel, WalletPage } from '../parts/WalletPage';
import { Step } from './Step';

const TITLE = '结果详情';

/** The receipt of a withdrawal that was accepted. */
export default function ResultDetail() {
  const { info = '', orderNo, receiveAmount = '', bankName = '', bankNo = '' } = useParams<'ResultDetail'>();
  // Without a number the button would lead nowhere, so a failure text takes the receipt's place.
  // An empty string counts as missing too.
  if (!orderNo) {
    return (
      <Screen title={TITLE}>
        <Failure text="没有找到这笔提现" />
      </Screen>
    );
  }
  return (
    <WalletPage title={TITLE}>
      <Panel style={styles.steps}>
        <Step
          icon={images.mine.step_done}
          name="提现申请已提交，请耐心等待"
          lines={[`${bankName}（${bankNo}）`, `${receiveAmount}元`]}
          connector={info ? 'half' : undefined}
        />
        {!!info && <Step icon={images.mine.step_money} name={info} color={colors.text} />}
      </Panel>
      <MainButton title="去交易记录查看进度>" onPress={() => go.open('TransactionDetail', { orderNo })} />
    </WalletPage>
  );
}

/**
 * The automatic margin takes up the free height below the panel and so pushes the button down.
 */
const styles = StyleSheet.create({ steps: { marginBottom: 'auto', paddingVertical: 28 } });
