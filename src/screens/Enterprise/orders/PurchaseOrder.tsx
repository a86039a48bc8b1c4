/*
 * Lists the purchase orders under their status tabs, each card holding its packages. The tap
 * passes orderStatus along with the number, because PurchaseDetails takes its heading from the
 * route.
 */
import { CollectionRecordCell } from '@/components/cells/orders';
import { OrderCard } from '@/components/orders/OrderCard';
import { Price } from '@/components/Price';
import { getOrderListPage, type PurchaseOrderRecord } from '@/services/purchaseOrder';
import { go } from '@/shell/go';
import { isUnpaid, purchaseStatusText } from './codes';
import { StatusListScreen } from './StatusLists';

/**
 * A missing goodsCount reads as 共0个套餐, and a missing goodsList leaves the card without packages.
 * The count is the server's, not the length of goodsList.
 */
const card = ({ orderNo, orderStatus, goodsList, goodsCount, totalAmount }: PurchaseOrderRecord) => (
  <OrderCard
    number={orderNo}
    status={purchaseStatusText(orderStatus)}
    isUnpaid={isUnpaid(orderStatus)}
    totalLabel={`共${goodsCount ?? 0}个套餐，共计：`}
    total={<Price fontSize={16}>{totalAmount}</Price>}
    onPress={() => go.open('PurchaseDetails', { orderNo, orderStatus })}
  >
    {goodsList?.map((goods) => (
      <CollectionRecordCell key={goods.goodsId} item={goods} />
    ))}
  </OrderCard>
);

export default function PurchaseOrder() {
  return <StatusListScreen route="PurchaseOrder" title="采购订单" fetch={getOrderListPage} cell={card} />;
}
