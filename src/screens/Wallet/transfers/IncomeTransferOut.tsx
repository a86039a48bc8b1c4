/*
 * Makes the same move as `TransferOut`, but without a `label`, so no balance shows at first.
 */
import { Note } from '../parts/WalletPage';
import { COINS_TO_INCOME, MoveMoney } from './MoveMoney';

export default function IncomeTransferOut() {
  return (
    <MoveMoney {...COINS_TO_INCOME} coin title="收益转出" heading="转出至钱包" button="确认转出">
      <Note>* 收益将转出至钱包中，如需提现至银行卡，请在转出后到“我的钱包”中操作。</Note>
    </MoveMoney>
  );
}
