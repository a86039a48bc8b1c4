import { useState } from 'react';
import { useOptionSheet } from '@/components/dialogs/choices/useOptionSheet';
import { InputRow, ValueRow } from '@/components/forms/rows';
import { getCompanyAccount, postTransferAccount } from '@/services/userCompany';
import { toast } from '@/shell/feedback';
import { useClose, useParams } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { companyTransferProblem } from '../parts/amountRules';
import { useBalances } from '../parts/balances';
import { useCallBackOnLeave } from '../parts/useCallBackOnLeave';
import { MainButton, Panel, RetryPanel, WalletPage } from '../parts/WalletPage';
import { CompanyBalances, SUB_ACCOUNTS, type SubAccount } from './CompanyBalances';

export default function CorporateTransfer() {
  const callBackIfLeft = useCallBackOnLeave(useParams<'CorporateTransfer'>().callBack);
  const close = useClose();
  const balances = useBalances(getCompanyAccount);
  const [from, setFrom] = useState<SubAccount>();
  const [to, setTo] = useState<SubAccount>();
  const [money, setMoney] = useState('');
  const sheet = useOptionSheet();
  const submit = useSubmit();

  const accountRow = (label: string, chosen: SubAccount | undefined, choose: (next: SubAccount) => void) => (
    <ValueRow
      required
      label={label}
      value={chosen?.name}
      placeholder="请选择"
      onPress={() => sheet.show(SUB_ACCOUNTS, ({ name }) => name, choose)}
    />
  );

  const transfer = () => {
    if (!from || !to) return;
    const problem = from === to ? '转入账户和转出账户不能相同' : companyTransferProblem(money);
    if (problem) return toast(problem);
    return submit(() => postTransferAccount({ accountTypeOut: from.code, accountTypeInto: to.code, money }), {
      spinner: true,
      done: '转出成功',
      onSuccess: callBackIfLeft,
      onSuccessIfMounted: close,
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
