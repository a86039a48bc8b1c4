/*
 * Shows one account record as a receipt, taken straight from the route's `item` without a request
 * of its own. If there is no `item`, the screen draws nothing and closes itself once it has
 * mounted.
 */
import { isOneOf, sameCode } from '@/base/codes';
import { DetailRow } from '@/components/wallet/DetailRow';
import { useClose, useParams } from '@/shell/go';
import { useOnMount } from '@/shell/useOnMount';
import { WalletPage } from '../parts/WalletPage';
import { Receipt } from './Receipt';
import { OPERATION, signedAmount } from './records';

export default function TransactionResult() {
  const { item } = useParams<'TransactionResult'>();
  const close = useClose();
  // A browser reload loses the record.
  useOnMount(() => {
    if (!item) close();
  });
  // Has to stay below the hooks, which must run in the same order on each render.
  if (!item) return null;

  // A withdrawal loses its number row only when `objId` is null or undefined; exchanges and
  // transfers out lose it whatever they hold.
  const hasNoNumber =
    isOneOf(item.operationType, [OPERATION.exchange, OPERATION.transferOut]) ||
    (sameCode(item.operationType, OPERATION.withdrawal) && item.objId == null);
  return (
    <WalletPage title="交易详情">
      <Receipt
        heading={item.operationTypeName}
        amount={signedAmount(item.incomeType, item.money)}
        note={item.describes}
      >
        <DetailRow label="创建时间" value={item.createTime} />
        {!hasNoNumber && <DetailRow label="订单编号" value={item.orderNo} />}
        {!!item.companyName && <DetailRow label="机构名称" value={item.companyName} />}
      </Receipt>
    </WalletPage>
  );
}
