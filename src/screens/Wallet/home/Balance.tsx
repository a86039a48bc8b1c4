/*
 * Shows the cash account on one card, with a bank card link and buttons for topping up and
 * withdrawing below it. The account comes from `useAccount`, and a load error swaps the card alone
 * for a retry row, so the link and both buttons stay usable. The top-up screen gets a `callBack`
 * that reloads this same answer; the withdrawal screen gets none, because `useAccount` reloads on
 * `withdrawalSent` and on return.
 */
import { amountText } from '@/base/money';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { tracked } from '@/shell/tracked';
import { errorOf } from '@/shell/useAnswer';
import { BalanceCard, Figure } from '../parts/BalanceCard';
import { useAccount } from '../parts/balances';
import { RetryPanel, WalletPage } from '../parts/WalletPage';
import { BankCardLink } from './BankCardLink';

/** The earlier wallet page. */
export default function Balance() {
  const answer = useAccount();
  // Can be undefined before a load succeeds, hence the optional chaining below; the frozen amount
  // then reads 0.
  const account = answer.value;
  return (
    <WalletPage title="余额" rightTitle="余额明细" onRightPress={() => go.open('BalanceDetail')}>
      {errorOf(answer) ? (
        <RetryPanel answer={answer} />
      ) : (
        <BalanceCard
          variant="cash"
          label="总资产（元）"
          amount={`¥${amountText(account?.balanceAmount)}`}
          note={`包含冻结金额${account?.freezeAmount ?? 0}元`}
        >
          <Figure label="累计经营所得：" amount={`¥ ${amountText(account?.manageAmount)}`} />
          <Figure label="累计任务所得：" amount={`¥ ${amountText(account?.taskAmount)}`} />
        </BalanceCard>
      )}
      <BankCardLink onPress={tracked('mycenter_wallet_recharge', () => go.open('BankCard'))} />
      <Button
        title="充值"
        size="large"
        onPress={() => go.open('Exchange', { callBack: () => void answer.reload() })}
      />
      <Button
        title="提现"
        size="large"
        variant="outline"
        onPress={tracked('mycenter_wallet_takeout', () => go.open('Withdrawal'))}
      />
    </WalletPage>
  );
}
