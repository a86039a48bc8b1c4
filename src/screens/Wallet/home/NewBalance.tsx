/*
 * Puts together the wallet page: a company card for organisations, then the cash and coin cards,
 * then the bank card link. The company card and the personal cards load separately, so a failure
 * in one leaves the other on screen. Screens that move money get a `callBack` that reloads the
 * answer behind the card they were opened from, while withdrawal relies on the reloads built into
 * `useAccount`.
 */
import { addMoney, amountText } from '@/base/money';
import { MedalFloatIaImage } from '@/components/MedalFloatIaImage';
import { track } from '@/platform/analytics';
import { getCompanyAccount } from '@/services/userCompany';
import { hasRight } from '@/shell/access';
import { Button } from '@/shell/Button';
import { spinner } from '@/shell/feedback';
import { go } from '@/shell/go';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { isOrganisation, useUser } from '@/shell/user';
import { SUB_ACCOUNTS } from '../company/CompanyBalances';
import { BalanceCard, Figure } from '../parts/BalanceCard';
import { useAccount } from '../parts/balances';
import { RetryPanel, WalletPage } from '../parts/WalletPage';
import { BankCardLink } from './BankCardLink';

/**
 * Tracks before the check, so a tap counts even if `hasRight` returns false and no screen opens.
 */
function withdraw() {
  track('mycenter_wallet_takeout');
  if (hasRight('myWallet')) go.open('Withdrawal');
}

export default function NewBalance() {
  const userLevel = useUser('userLevel');
  return (
    <WalletPage
      title="我的钱包"
      rightTitle="资产明细"
      onRightPress={() => go.open('NewAssetDetail')}
      fixed={<MedalFloatIaImage page="NewBalance" />}
    >
      {isOrganisation(userLevel) && <CompanyCard />}
      <PersonalCards />
      <BankCardLink onPress={() => go.open('BankCard')} />
    </WalletPage>
  );
}

/**
 * Unlike `PersonalCards`, this keeps its card on screen after an error and puts the retry row
 * above it. The total is then an empty string if there is no account, not the text "undefined".
 */
function CompanyCard() {
  const answer = useAnswer(() => spinner(getCompanyAccount()));
  const account = answer.value;
  // Nothing here asks for a reload on return or on an event, so after a recharge or transfer the
  // balances depend on this callback.
  const params = { callBack: () => void answer.reload() };
  return (
    <>
      <RetryPanel answer={answer} />
      <BalanceCard
        variant="company"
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

function PersonalCards() {
  const answer = useAccount();
  const account = answer.value;
  // Both cards read the one answer, so a reload after a coin purchase or a transfer out refreshes
  // the cash figures as well.
  const params = { callBack: () => void answer.reload() };
  if (errorOf(answer)) return <RetryPanel answer={answer} />;
  // The cash total is the balance plus the frozen amount: 100 with 20 frozen counts as 120. The
  // incoming amount is only named in the note and isn't added.
  return (
    <>
      <BalanceCard
        variant="cash"
        label="总资产（元）"
        amount={addMoney(account?.balanceAmount, account?.freezeAmount)}
        note={`包含冻结金额${amountText(account?.freezeAmount)}元，入账中金额${amountText(account?.entryAmount)}元`}
        actions={{ 提现: withdraw }}
      >
        <Figure label="经营收益（元）" amount={amountText(account?.manageAmount)} />
        <Figure label="任务收益（元）" amount={amountText(account?.taskAmount)} />
      </BalanceCard>
      <BalanceCard
        variant="coins"
        label="Quoricoin总额（币）"
        amount={amountText(account?.coinAmountSum)}
        actions={{ 充值: () => hasRight('myWallet') && go.open('GoldCoin', params) }}
      >
        <Figure label="Quoricoin余额" amount={amountText(account?.coinAmount)} />
        <Figure label="经营Quoricoin" amount={amountText(account?.manageCoinAmount)}>
          <Button
            title="转出"
            variant="outline"
            size="small"
            onPress={() => hasRight('myWallet') && go.open('TransferOut', params)}
          />
        </Figure>
      </BalanceCard>
    </>
  );
}
