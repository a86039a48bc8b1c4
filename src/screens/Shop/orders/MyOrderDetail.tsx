/*
 * Shows one goods order with its items, facts and amounts, and lets an unpaid one be cancelled or
 * paid. The fetched order is stamped with an expiry time, which drives the countdown in the
 * heading and on the pay button. A cancellation, or the countdown running out, calls `onChange`,
 * which is the opener's callback or else this page's own reload.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { toCents } from '@/base/money';
import { colors } from '@/base/theme';
import { MyOrderCollectionRecordCell } from '@/components/cells/orders';
import { useCoinCheckout } from '@/components/checkout/useCoinCheckout';
import { BottomBar } from '@/components/forms/BottomBar';
import { AmountRow } from '@/components/orders/AmountRow';
import { Facts } from '@/components/orders/Facts';
import { OrderPage } from '@/components/orders/OrderPage';
import { Panel } from '@/components/orders/Panel';
import { Price } from '@/components/Price';
import { type GoodsOrder, getGoodsOrderInfo } from '@/services/goodsOrder';
import { go, useParams } from '@/shell/go';
import { mapData } from '@/shell/mapData';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';
import { OrderActions } from './OrderActions';
import { STATUS_NAMES } from './status';
import { useCancelOrder } from './useCancelOrder';
import { useTimeLeft, withExpiry } from './useTimeLeft';

/** The server's remaining time wins over the route's, which is stale after a browser reload. */
const fetchOrder = (orderId: Code, unlockTime: number) =>
  mapData(getGoodsOrderInfo(orderId), (order) =>
    withExpiry({ ...order, unlockTime: order.unlockTime ?? unlockTime }),
  );

export default function MyOrderDetail() {
  const { orderId, unlockTime, callBack } = useParams<'MyOrderDetail'>();
  const answer = useAnswer(() => fetchOrder(orderId, unlockTime), {
    key: orderId,
    reloadOn: ['ordersChanged'],
    keepOnError: true,
  });
  // `callBack` emits `ordersChanged`, which reloads this page too.
  const onChange = callBack ?? answer.reload;
  const checkout = useCoinCheckout();
  const cancel = useCancelOrder(onChange);

  const order = answer.value;
  // Works before the first answer too: without an order `unlockTime` counts as 0, so `hasRunOut`
  // is false.
  const { isUnpaid, hasRunOut, text } = useTimeLeft(order);
  // Lets the effect below call the latest `onChange` without depending on it. As a dependency, a
  // new function from a later render could run the effect again and report the same expiry twice.
  const reportRunOut = useEffectEvent(onChange);
  // Reports when `hasRunOut` turns true, not at each tick. An order that is no longer unpaid after
  // the reload sets it back to false.
  useEffect(() => {
    if (hasRunOut) reportRunOut();
  }, [hasRunOut]);

  const heading = order && (
    <>
      {STATUS_NAMES[order.orderStatus]}
      {isUnpaid && <Text style={styles.timeLeft}>{`\u2003剩余${text}`}</Text>}
    </>
  );
  // The dialogs stand outside the unpaid condition, so they stay mounted when a reload brings
  // another status and the bar disappears.
  const footer = (
    <>
      {order && isUnpaid && (
        <BottomBar>
          <OrderActions
            size="medium"
            timeLeft={text}
            onCancel={() => cancel(order)}
            onPay={() => checkout.start(order)}
          />
        </BottomBar>
      )}
      {checkout.dialogs}
    </>
  );
  return (
    <OrderPage title="订单详情" answer={answer} heading={heading} footer={footer}>
      {(loaded) => <Details order={loaded} />}
    </OrderPage>
  );
}

/**
 * A missing `goodsList` leaves the first panel without items, and an order without `verifyTime`
 * gets no completion line.
 */
const Details = ({ order }: { order: GoodsOrder }) => (
  <>
    <Panel>
      {order.goodsList?.map((goods) => (
        <MyOrderCollectionRecordCell
          key={goods.goodsId}
          item={goods}
          type
          onPress={() => go.open('PackageDetail', { comboId: goods.goodsId })}
        />
      ))}
    </Panel>
    <Panel title="订单信息">
      <Facts
        selectable
        lines={[
          ['订单编号', order.orderNo],
          ['创建时间', order.createTime],
          !!order.verifyTime && ['完成时间', order.verifyTime],
        ]}
      />
    </Panel>
    <Amounts order={order} />
  </>
);

/**
 * Discount rows appear only for amounts above zero, compared in cents, while quantity and total
 * are shown regardless. A `subsidyDiscount` of 5 reads `-5`, and pressing that row toggles the
 * text of `discountDesc`.
 */
function Amounts({ order }: { order: GoodsOrder }) {
  const { goodsCount, subsidyDiscount, discountDesc, activDiscount, payableMoney } = order;
  const [showsNote, setShowsNote] = useState(false);
  return (
    <Panel>
      <AmountRow label="数量">
        <Text>{goodsCount}</Text>
      </AmountRow>
      {toCents(subsidyDiscount) > 0 && (
        <AmountRow
          label="补贴"
          amount={`-${subsidyDiscount}`}
          arrow={images.base.icon_down}
          onPress={() => setShowsNote(!showsNote)}
        />
      )}
      {showsNote && <Text style={styles.note}>{discountDesc}</Text>}
      {toCents(activDiscount) > 0 && <AmountRow label="活动优惠" amount={`-${activDiscount}`} />}
      <AmountRow label="共计">
        <Price fontSize={18}>{payableMoney}</Price>
      </AmountRow>
    </Panel>
  );
}

const styles = StyleSheet.create({
  timeLeft: { fontSize: 14, fontWeight: 'normal', color: colors.white },
  note: {
    padding: 10,
    borderRadius: 4,
    fontSize: 12,
    color: colors.secondary,
    backgroundColor: colors.ground,
  },
});
