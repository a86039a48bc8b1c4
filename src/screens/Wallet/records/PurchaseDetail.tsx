/*
 * Fills a `Receipt` with fixed texts and detail rows inside a wallet page; it takes no parameters
 * and loads nothing.
 */
import { DetailRow } from '@/components/wallet/DetailRow';
import { WalletPage } from '../parts/WalletPage';
import { Receipt } from './Receipt';

/** A mock-up of a transaction. */
export default function PurchaseDetail() {
  return (
    <WalletPage title="交易详情">
      <Receipt heading="购买套餐" amount="-220" note="交易成功">
        <DetailRow label="创建时间" value="2019-04-14 11:29" />
        <DetailRow label="订单编号" value="A1291907311219100123" />
      </Receipt>
    </WalletPage>
  );
}
