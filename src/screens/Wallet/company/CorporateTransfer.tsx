/*
 * Moves money between two sub-accounts of an organisation. The two chosen accounts and the amount
 * are checked in `transfer`, then sent through `sendOnce`, which gets `newRecord` as its means of
 * finding the transfer among the account records. Success closes the page; an unknown outcome
 * marks the balances as out of date and keeps the page open.
 */
import { useState } from 'react';
import { toCents } from '@/base/money';
import { useOptionSheet } from '@/components/dialogs/choices/useOptionSheet';
import { InputRow, ValueRow } from '@/components/forms/rows';
import { getCompanyAccount, getCompanyAccountRecord, postTransferAccount } from '@/services/userCompany';
import { toast } from '@/shell/feedback';
import { useClose, useParams } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';
import { sendOnce } from '@/shell/sendOnce';
import { addedRow } from '@/shell/traces';
import { useSubmit } from '@/shell/useSubmit';
import { companyTransferProblem } from '../parts/amountRules';
import { useBalances } from '../parts/balances';
import { useCallBackOnLeave } from '../parts/useCallBackOnLeave';
import { MainButton, Panel, RetryPanel, WalletPage } from '../parts/WalletPage';
import { CompanyBalances, SUB_ACCOUNTS, type SubAccount } from './CompanyBalances';

/** The server's year is China's, also where the phone's is another. */
const yearInChina = () => new Date(Date.now() + 8 * 60 * 60_000).getUTCFullYear();

/** For `sendOnce`: a new record of this amount, in the year in which it was sent. */
const newRecord = (money: string, year = yearInChina()) =>
  addedRow(
    () => pageOf(getCompanyAccountRecord(1, 10, '', '', year, '全年')),
    (record) => `${record.createTime} ${record.operationType} ${record.money}`,
    (record) => (toCents(record.money) === toCents(money) ? record : undefined),
  );

/**
 * The button depends on `balances.isStale`, so after an uncertain transfer another can't be sent
 * on the strength of old figures.
 */
export default function CorporateTransfer() {
  const callBackIfLeft = useCallBackOnLeave(useParams<'CorporateTransfer'>().callBack);
  const close = useClose();
  const balances = useBalances(getCompanyAccount);
  const [from, setFrom] = useState<SubAccount>();
  const [to, setTo] = useState<SubAccount>();
  const [money, setMoney] = useState('');
  const sheet = useOptionSheet();
  const submit = useSubmit();

  // Both rows share one sheet; `choose` decides whether the picked account becomes `from` or `to`.
  const accountRow = (label: string, chosen: SubAccount | undefined, choose: (next: SubAccount) => void) => (
    <ValueRow
      required
      label={label}
      value={chosen?.name}
      placeholder="请选择"
      onPress={() => sheet.show(SUB_ACCOUNTS, ({ name }) => name, choose)}
    />
  );

  // The first check also narrows both types for the code below. Comparing by identity is enough,
  // because both values are picked from `SUB_ACCOUNTS`. A transfer from 余额账户 to 经营账户 sends codes 1
  // and 4.
  const transfer = () => {
    if (!from || !to) return;
    const problem = from === to ? '转入账户和转出账户不能相同' : companyTransferProblem(money);
    if (problem) return toast(problem);
    const body = { accountTypeOut: from.code, accountTypeInto: to.code, money };
    // `newRecord(money)` is evaluated as the sending starts, which fixes its default year. A
    // lookup made after midnight on New Year's Eve still searches the year of the transfer.
    return submit(() => sendOnce(postTransferAccount, body, newRecord(money)), {
      spinner: true,
      done: '转出成功',
      onSuccess: callBackIfLeft,
      onSuccessIfMounted: close,
      // The money may or may not have moved, so the shown balances can't be relied on and the
      // opener is notified as well.
      onUnknownOutcome: () => {
        balances.invalidate();
        callBackIfLeft();
      },
    });
  };

  return (
    <WalletPage title="转账" fixed={sheet.dialog}>
      <RetryPanel answer={balances} />
      <CompanyBalances account={balances.value} />
      <Panel flush>
        {accountRow('转出账户', from, setFrom)}
        {accountRow('转入账户', to, setTo)}
        <InputRow
          required
          label="转账金额"
          placeholder="请输入"
          inputMode="decimal"
          value={money}
          onChangeText={setMoney}
        />
      </Panel>
      <MainButton title="确定" disabled={!from || !to || !money || balances.isStale} onPress={transfer} />
    </WalletPage>
  );
}
