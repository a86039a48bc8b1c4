/*
 * Gathers a contract, a payment channel, an account, an amount and pictures of the payment, then
 * submits them as one recharge report. Choosing a contract also determines the other party, whose
 * name and id are taken from it and can't be typed. Pictures are uploaded as they are picked, so
 * the page keeps just their URLs and `send` puts them in the body. The opener's `callBack` is tied
 * to leaving the page, not to a successful submission.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useOptionSheet } from '@/components/dialogs/choices/useOptionSheet';
import { InputRow, ValueRow } from '@/components/forms/rows';
import { usePictureUpload } from '@/components/pictures/usePictureUpload';
import { type ContractRecord, getJointResList } from '@/services/companyContract';
import { getCompanyAccount, postAddRechargeOrInvoice } from '@/services/userCompany';
import { useClose, useParams } from '@/shell/go';
import { errorOf, useAnswer } from '@/shell/useAnswer';
import { useOnLeave } from '@/shell/useOnLeave';
import { useUser } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { MainButton, Panel, RetryPanel, WalletPage } from '../parts/WalletPage';
import { CompanyBalances } from './CompanyBalances';
import { Vouchers } from './Vouchers';

const CHANNELS = ['银行卡', '支付宝', '微信'];

/** Reports a payment that the organisation made outside the app. */
export default function EnterpriseRecharge() {
  // Because of this hook, `submit` below needs no callback for the opener; it merely closes the
  // page.
  useOnLeave(useParams<'EnterpriseRecharge'>().callBack);
  const close = useClose();
  const companyId = useUser('companyId');
  const companyName = useUser('companyName');
  // Two separate requests that share one `RetryPanel`: an error in the balances is shown first,
  // and the contracts get the panel once the balances have none.
  const balances = useAnswer(getCompanyAccount);
  const contracts = useAnswer(() => getJointResList(companyId), { fallback: [] });
  // The whole record is kept, not just its id, because the rows and the request body read several
  // of its fields.
  const [contract, setContract] = useState<ContractRecord>();
  const [channel, setChannel] = useState('');
  const [accountNo, setAccountNo] = useState('');
  const [money, setMoney] = useState('');
  // URLs of finished uploads, in the order in which they arrived. Additions and removals use the
  // updater form of the setter: an upload can finish after later renders, and appending to the
  // list captured at the tap would drop pictures added in between.
  const [vouchers, setVouchers] = useState<string[]>([]);
  const pictures = usePictureUpload({ purpose: '用于上传您的打款凭证' });
  // One sheet serves both the contract and the channel row; each tap supplies its own options and
  // setter. Before the contracts have a value, the contract row opens it with an empty list.
  const sheet = useOptionSheet();
  const submit = useSubmit();

  // The button is already disabled without a contract; the check here gives the compiler a defined
  // `contract` for the fields below. Party A is the user's own organisation, party B comes from
  // the contract. The voucher URLs travel as one comma-separated string, so two pictures become
  // "url1,url2".
  const send = () => {
    if (!contract) return;
    const body = {
      contractId: contract.id,
      contractName: contract.contractName,
      contractNo: contract.contractNo,
      companyNameA: companyName,
      companyNameB: contract.companyNameB,
      companyIdA: companyId,
      companyIdB: contract.companyIdB,
      channel,
      accountNo,
      paymentVoucher: vouchers.join(','),
      money,
    };
    return submit(() => postAddRechargeOrInvoice(body), {
      spinner: true,
      done: '提交成功',
      onSuccessIfMounted: close,
    });
  };

  return (
    <WalletPage
      title="充值"
      fixed={
        <>
          {sheet.dialog}
          {pictures.dialogs}
        </>
      }
    >
      <RetryPanel answer={errorOf(balances) ? balances : contracts} />
      <CompanyBalances account={balances.value} />
      <Panel flush>
        <ValueRow required label="甲方机构" value={companyName} />
        <ValueRow
          required
          label="合同编号"
          value={contract?.jointRes}
          placeholder="请选择合同编号"
          onPress={() => sheet.show(contracts.value ?? [], ({ jointRes }) => jointRes, setContract)}
        />
        <ValueRow required label="乙方机构" value={contract?.companyNameB} />
        <ValueRow
          required
          label="渠道"
          value={channel}
          placeholder="请选择渠道"
          onPress={() => sheet.show(CHANNELS, String, setChannel)}
        />
        <InputRow
          required
          label="账户"
          placeholder="请输入账户"
          value={accountNo}
          onChangeText={setAccountNo}
        />
        <InputRow
          required
          label="充值金额"
          placeholder="请输入充值金额"
          inputMode="decimal"
          value={money}
          onChangeText={setMoney}
        />
        <ValueRow required label="打款凭证" style={styles.noDivider} />
        <Vouchers
          urls={vouchers}
          uploading={pictures.uploading}
          onAdd={() => pictures.pick((url) => setVouchers((before) => [...before, url]))}
          onRemove={(index) => setVouchers((before) => before.filter((_, other) => other !== index))}
        />
      </Panel>
      <MainButton
        title="提交订单"
        disabled={!contract || !channel || !accountNo || !money || !vouchers.length}
        onPress={send}
      />
    </WalletPage>
  );
}

const styles = StyleSheet.create({ noDivider: { borderBottomWidth: 0 } });
