/*
 * Sells coins: the page shows the coin balance and the offers, and pays for the chosen offer by
 * the chosen method. The coin info supplies balance and offers, and the operating income supplies
 * the amount that can be spent from it; `useTopUpChoice` combines the two. The bar hands the
 * chosen rule and method to `useTopUp`, whose change of balance leads to `reload`. That reads both
 * answers again and tells the opener through `callBackIfLeft`.
 */
import { StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { addMoney } from '@/base/money';
import { colors, Theme } from '@/base/theme';
import { TopUpOptions } from '@/components/checkout/TopUpOptions';
import { useTopUp } from '@/components/checkout/useTopUp';
import { useTopUpChoice } from '@/components/checkout/useTopUpChoice';
import { BottomBar } from '@/components/forms/BottomBar';
import { ValueRow } from '@/components/forms/rows';
import { getCoinInfo, hasCoinInfo } from '@/services/topUp';
import { ACCOUNT_TYPE, getAccountDetailsByType } from '@/services/userAccount';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { BalanceCard } from '../parts/BalanceCard';
import { useCallBackOnLeave } from '../parts/useCallBackOnLeave';
import { Note, Panel, RetryPanel, WalletPage } from '../parts/WalletPage';

export default function GoldCoin() {
  const callBackIfLeft = useCallBackOnLeave(useParams<'GoldCoin'>().callBack);
  // `hasCoinInfo` turns an answer with empty fields into a failure, so the card shows -- instead
  // of a balance of 0.
  const info = useAnswer(getCoinInfo, { requires: hasCoinInfo });
  const income = useAnswer(() => getAccountDetailsByType(ACCOUNT_TYPE.operatingIncome));
  const balance = info.value?.coinAccountMoney;
  const choice = useTopUpChoice(info.value?.repsList, income.value?.amount);
  const { rule, method } = choice;

  // Reads both answers, as a payment from the income changes both figures. `balance` is still the
  // one of the render that created this function, so it can be compared with the fresh one from
  // `info.reload()`.
  const reload = async () => {
    // Comes before the first `await`, so it depends neither on the length nor on the success of
    // the reload.
    callBackIfLeft();
    const [{ value }] = await Promise.all([info.reload(), income.reload()]);
    // The first offer of the fresh list. After a ¥68 top-up that lifts the balance from 2 to 72,
    // the choice returns to this one.
    const first = value?.repsList?.[0];
    // A cancelled payment leaves the balance, and the choice, as they were.
    if (first && !sameCode(value.coinAccountMoney, balance)) choice.chooseRule(first);
  };
  const { topUp, busy, dialogs } = useTopUp({
    paid: '支付成功',
    failed: '支付失败',
    onBalanceChange: () => void reload(),
  });

  // Without a `rule`, for example before the offers have loaded, the bar shows no price and its
  // button only shows a toast.
  const bar = (
    <BottomBar>
      <View>
        {rule && (
          <>
            <Text style={styles.price}>¥{rule.coinPrice}</Text>
            <Note>预计到账{Number(addMoney(rule.coinCount, rule.giveCoinCount))}Quoricoin</Note>
          </>
        )}
      </View>
      <Button
        title="立即充值"
        size="large"
        busy={busy}
        style={styles.pay}
        onPress={() => (rule ? topUp(rule, method) : toast('系统异常'))}
      />
    </BottomBar>
  );

  // One `RetryPanel` serves both answers: it shows a failure of the coin info first, otherwise the
  // state of the income. Its own `reload` is replaced, so a retry reads both.
  return (
    <WalletPage
      title="Quoricoin"
      fixed={
        <>
          {bar}
          {dialogs}
        </>
      }
    >
      <BalanceCard variant="coins" label="我的Quoricoin" amount={errorOf(info) ? '--' : String(balance ?? 0)}>
        <ValueRow label="Quoricoin明细" style={styles.records} onPress={() => go.open('GoldCoinDetail')} />
      </BalanceCard>
      <RetryPanel answer={{ ...(errorOf(info) ? info : income), reload }} />
      {info.value && (
        <Panel>
          <TopUpOptions choice={choice} notes={info.value.content} />
        </Panel>
      )}
    </WalletPage>
  );
}

const styles = StyleSheet.create({
  price: { ...Theme.Semibold, fontSize: 20, color: colors.money },
  records: { flex: 1, minHeight: 36, borderBottomWidth: 0 },
  pay: { width: 140 },
});
