/*
 * Builds a wallet page from personal cards and, for organisations, a company card above them. Each
 * of the two parts holds its own answer and its own reload callback, so one can fail or refresh
 * without touching the other. Personal top-up, withdrawal and transfer-out pass through
 * `ifAllowed`; the company actions, the bank card link and the detail page open directly.
 */
import { addMoney, amountText } from '@/base/money';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { track } from '@/platform/analytics';
import { getCompanyAccount } from '@/services/userCompany';
import { Button } from '@/shell/Button';
import { spinner, toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { user } from '@/shell/user';
import { BalanceCard, Figure } from './parts/BalanceCard';
import { BankCardLink } from './parts/BankCardLink';
import { SUB_ACCOUNTS, useIsOrganisation } from './parts/company';
import { useAccount } from './parts/hooks';
import { hasError, RetryPanel, WalletPage } from './parts/WalletPage';

/**
 * Reads the permission at the moment of the tap, not at render. The comparison is strict: a number
 * 1, an empty or a missing value ends in the toast and `open` is never called.
 */
function ifAllowed(open: () => void) {
  if (user('myWallet') === '1') open();
  else toast('暂无权限');
}

/**
 * Tracks before the permission check, so a tap that ends in the toast is counted as well.
 */
function withdraw() {
  track('mycenter_wallet_takeout');
  ifAllowed(() => go.open('Withdrawal'));
}

export default function NewBalance() {
  const isOrganisation = useIsOrganisation();
  return (
    <WalletPage
      title="我的钱包"
      rightTitle="资产明细"
      onRightPress={() => go.open('NewAssetDetail')}
      fixed={<MedalFloatIaImage page="NewBalance" />}
    >
      {isOrganisation && <CompanyCard />}
      <PersonalCards />
      <BankCardLink onPress={() => go.open('BankCard')} />
    </WalletPage>
  );
}

/**
 * Mounted only when `isOrganisation` is truthy, which keeps the company request from being made
 * for other users. The card stays in place beside `RetryPanel`, so it must render without an
 * account: `?? ''` gives an empty total then, while a real 0 still shows as "0".
 */
function CompanyCard() {
  const answer = useAnswer(() => spinner(getCompanyAccount()));
  const account = answer.value;
  const params = { callBack: () => void answer.reload() };
  return (
    <>
      <RetryPanel answer={answer} />
      <BalanceCard
        look="company"
        label="机构账户总额（元）"
        amount={String(account?.totalAccount ?? '')}
        note={account?.remark}
        actions={{
          充值: () => go.open('EnterpriseRecharge', params),
          转账: () => go.open('CorporateTransfer', params),
        }}
      >
        {SUB_ACCOUNTS.map(({ name, field }) => (
          <Figure key={field} label={name} amount={account?.[field]} />
        ))}
      </BalanceCard>
    </>
  );
}

/**
 * Both cards draw on one answer, so an error replaces the pair with a single `RetryPanel`. The
 * cash total is the balance plus the frozen amount, for example 80 and 20 give 100; the incoming
 * `entryAmount` appears in the note but is not added.
 */
function PersonalCards() {
  const answer = useAccount();
  const account = answer.value;
  const params = { callBack: () => void answer.reload() };
  if (hasError(answer)) return <RetryPanel answer={answer} />;
  return (
    <>
      <BalanceCard
        look="cash"
        label="总资产（元）"
        amount={addMoney(account?.balanceAmount, account?.freezeAmount)}
        note={`包含冻结金额${amountText(account?.freezeAmount)}元，入账中金额${amountText(account?.entryAmount)}元`}
        actions={{ 提现: withdraw }}
      >
        <Figure label="经营收益（元）" amount={amountText(account?.manageAmount)} />
        <Figure label="任务收益（元）" amount={amountText(account?.taskAmount)} />
      </BalanceCard>
      <BalanceCard
        look="coins"
        label="Quoricoin总额（币）"
        amount={amountText(account?.coinAmountSum)}
        actions={{ 充值: () => ifAllowed(() => go.open('GoldCoin', params)) }}
      >
        <Figure label="Quoricoin余额" amount={amountText(account?.coinAmount)} />
        <Figure label="经营Quoricoin" amount={amountText(account?.manageCoinAmount)}>
          <Button
            title="转出"
            variant="outline"
            size="small"
            onPress={() => ifAllowed(() => go.open('TransferOut', params))}
          />
        </Figure>
      </BalanceCard>
    </>
  );
}
