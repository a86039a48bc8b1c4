/*
 * Loads one withdrawal by its order number and shows it as a receipt with three progress steps
 * among the detail rows. `stateOf` reduces two status codes to one state, and that state picks the
 * last step, the highlighting of the line before it and whether an arrival time is listed. The
 * first two steps are shown as done in every state.
 */
import { StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { DetailRow } from '@/components/wallet/DetailRow';
import { getSelectWithdrawOrder, type WithdrawOrder } from '@/services/userWithdraw';
import { Answered } from '@/shell/Answered';
import { useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';
import { lastFour } from '../cards/cardNumber';
import { WalletPage } from '../parts/WalletPage';
import { Receipt } from '../records/Receipt';
import { Step } from './Step';

/**
 * Values of `accountType`. The first picks the heading, the second adds the discount row that
 * cancels the fee.
 */
const SOURCE_ACCOUNT = { operating: 2, feeWaived: 3 };
const UNPAID = 1;
const FAILED = 4;

/**
 * Keyed by the results of `stateOf`. Pending and paid share a name, so icon and colour alone tell
 * them apart.
 */
const LAST_STEP = {
  pending: { name: '提现成功', icon: images.mine.step_waiting, color: colors.secondary },
  paid: { name: '提现成功', icon: images.mine.step_done, color: colors.blue },
  failed: { name: '提现失败', icon: images.mine.step_failed, color: colors.alarm },
};

/**
 * Failure is tested first and wins over the pay status: `withdrawStatus` 4 with `payStatus` 2 is
 * 'failed', not 'paid'.
 */
function stateOf({ withdrawStatus, payStatus }: WithdrawOrder) {
  if (sameCode(withdrawStatus, FAILED)) return 'failed';
  // A missing pay status counts as unpaid, hence pending; a code other than 1 counts as paid.
  return sameCode(payStatus ?? UNPAID, UNPAID) ? 'pending' : 'paid';
}

/** The progress of one withdrawal. */
export default function TransactionDetail() {
  const { orderNo } = useParams<'TransactionDetail'>();
  const answer = useAnswer(() => getSelectWithdrawOrder(orderNo), {
    key: orderNo,
    // The amount is turned into text below, where null would be printed as a word. An amount of 0
    // passes.
    requires: ({ payAmount }) => payAmount != null,
  });
  return (
    <WalletPage title="交易详情">
      <Answered answer={answer}>{(order) => <Order order={order} orderNo={orderNo} />}</Answered>
    </WalletPage>
  );
}

function Order({ order, orderNo }: { order: WithdrawOrder; orderNo: Code }) {
  const { accountType, payAmount, bankName, bankNo, payeeName, createTime, auditTime } = order;
  const state = stateOf(order);
  // Used for both the fee and the discount, so the two rows match: a fee of 2 gives ¥2 twice, a
  // missing one ¥0.
  const fee = `¥${order.fee ?? 0}`;
  // Every type other than 2 gets the second text, even a missing one, which is why the heading
  // below checks for null itself.
  const income = sameCode(accountType, SOURCE_ACCOUNT.operating) ? '经营收益提现' : '任务收益提现';
  // A failed withdrawal shows its cause where the audit time would stand, and has no arrival row
  // even if an audit time exists.
  return (
    <Receipt heading={accountType == null ? '' : income} amount={String(payAmount)}>
      <DetailRow label="提现到" value={`${bankName ?? ''}（${lastFour(bankNo)}）${payeeName ?? ''}`} />
      <View style={styles.progress}>
        <Text style={styles.label}>处理进度</Text>
        <View style={layout.fill}>
          <Step icon={images.mine.step_done} name="申请成功" lines={[createTime]} connector="full" />
          <Step
            icon={images.mine.step_done}
            name="后台处理中"
            lines={[createTime]}
            connector={state === 'pending' ? 'half' : 'full'}
          />
          <Step {...LAST_STEP[state]} lines={[state === 'failed' ? order.causeOfFailure : auditTime]} />
        </View>
      </View>
      <DetailRow label="提现金额" value={`¥${payAmount}`} />
      <DetailRow label="手续费" value={fee} />
      {sameCode(accountType, SOURCE_ACCOUNT.feeWaived) && (
        <DetailRow label="优惠立减" value={fee} color={colors.blue} />
      )}
      <DetailRow label="申请时间" value={createTime} />
      {!!auditTime && state !== 'failed' && <DetailRow label="到账时间" value={auditTime} />}
      <DetailRow label="提现单号" value={String(orderNo)} />
    </Receipt>
  );
}

const styles = StyleSheet.create({
  progress: {
    flexDirection: 'row',
    gap: 24,
    marginVertical: 12,
    paddingBottom: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  label: { fontSize: 14, lineHeight: 24, color: colors.secondary },
});
