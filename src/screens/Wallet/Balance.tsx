/*
 * Shows a cash card and the ways on to bank cards, top-up and withdrawal. One answer from
 * `useAccount` feeds the figures; when `errorOf` finds an error in it, `RetryPanel` takes the
 * card's place while the links and buttons below stay usable. Top-up hands `answer.reload` to the
 * next page as its `callBack`, so the figures can be fetched again from there.
 */
import { amountText } from '@/base/money';
import { track } from '@/platform/analytics';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { errorOf } from '@/shell/useAnswer';
import { BalanceCard, Figure } from './parts/BalanceCard';
import { useAccount } from './parts/balances';
import { BankCardLink } from './parts/BankCardLink';
import { RetryPanel, WalletPage } from './parts/WalletPage';

/**
 * Ties the event to the navigation, so neither caller can open its page without reporting it
 * first.
 */
function openTracked(route: 'BankCard' | 'Withdrawal', event: string) {
  track(event);
  go.open(route);
}

/** The earlier wallet page. */
export default function Balance() {
  const answer = useAccount();
  // Undefined until there is a value, hence the `?.` reads below.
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
      <BankCardLink onPress={() => openTracked('BankCard', 'mycenter_wallet_recharge')} />
      <Button
        title="充值"
        size="large"
        onPress={() => go.open('Exchange', { callBack: () => void answer.reload() })}
      />
      <Button
        title="提现"
        size="large"
        variant="outline"
        onPress={() => openTracked('Withdrawal', 'mycenter_wallet_takeout')}
      />
    </WalletPage>
  );
}
