/*
 * Shows one purchase order with its packages, each of which opens its PackageDetail. The order is
 * loaded by number, but the heading comes from the orderStatus in the route, so the opener must
 * pass it.
 */
import { CollectionRecordCell } from '@/components/cells/orders';
import { OrderPage } from '@/components/orders/OrderPage';
import { Panel } from '@/components/orders/Panel';
import { getOrderInfo } from '@/services/purchaseOrder';
import { go, useParams } from '@/shell/go';
import { useAnswer } from '@/shell/useAnswer';
import { COMPOSITE, purchaseStatusText } from './codes';
import { Amounts, Information, ItemsPanel, PlainAmount } from './parts';

export default function PurchaseDetails() {
  const { orderNo, orderStatus, type } = useParams<'PurchaseDetails'>();
  const answer = useAnswer(() => getOrderInfo(orderNo), { key: orderNo });
  return (
    <OrderPage title="采购详情" answer={answer} heading={purchaseStatusText(orderStatus)}>
      {(order) => {
        // Built once and placed in one of two spots: alone in a panel for a part of a composite
        // order, or otherwise as a row of Amounts between the service fee and the total.
        const discount = <PlainAmount label="优惠总金额">{order.deductPrice}</PlainAmount>;
        // In Amounts, payPrice stands after the spread and so wins over an orderAmount in the
        // order; swapping the two could change the 订单金额 shown.
        return (
          <>
            <ItemsPanel
              items={order.goodsList?.map((goods) => (
                <CollectionRecordCell
                  key={goods.goodsId}
                  item={goods}
                  type="详情"
                  onPress={() => go.open('PackageDetail', { comboId: goods.goodsId })}
                />
              ))}
            />
            {type === COMPOSITE ? (
              <Panel>{discount}</Panel>
            ) : (
              <>
                <Information {...order} time={order.createTime} />
                <Amounts {...order} orderAmount={order.payPrice}>
                  {discount}
                </Amounts>
              </>
            )}
          </>
        );
      }}
    </OrderPage>
  );
}
