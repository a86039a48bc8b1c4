/*
 * Draws one package order as a card whose status and buttons follow a running countdown.
 */
import { MyOrderCollectionRecordCell } from '@/components/cells/orders';
import { OrderCard } from '@/components/orders/OrderCard';
import { Price } from '@/components/Price';
import { OrderActions } from './OrderActions';
import { ORDER_STATUS, STATUS_NAMES } from './status';
import { type TimedOrder, useTimeLeft } from './useTimeLeft';

interface Props {
  order: TimedOrder;
  /**
   * Gets the seconds left at the moment of the press, not those at the order's arrival.
   */
  onOpen: (secondsLeft: number) => void;
  onCancel: () => void;
  onPay: () => void;
}

export function GoodsOrderCard({ order, onOpen, ...actions }: Props) {
  const { isUnpaid, hasRunOut, seconds, text } = useTimeLeft(order);
  // With 30 seconds left on arrival, the card is payable until `seconds` reaches 0; then
  // `hasRunOut` drops the buttons and shows the cancelled name, although `order.orderStatus` still
  // says unpaid.
  const isPayable = isUnpaid && !hasRunOut;
  return (
    <OrderCard
      number={order.orderNo}
      status={STATUS_NAMES[hasRunOut ? ORDER_STATUS.cancelled : order.orderStatus]}
      isUnpaid={isPayable}
      totalLabel={`共${order.goodsCount ?? 0}个套餐，共计：`}
      total={<Price fontSize={16}>{order.payableMoney}</Price>}
      actions={isPayable && <OrderActions size="small" timeLeft={text} {...actions} />}
      onPress={() => onOpen(seconds)}
    >
      {order.goodsList?.map((goods) => (
        <MyOrderCollectionRecordCell key={goods.goodsId} item={goods} type />
      ))}
    </OrderCard>
  );
}
