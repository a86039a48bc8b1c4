import { sameCode } from '@/base/codes';
import type { GoodsOrder } from '@/services/goodsOrder';
import { useCountdown } from '@/shell/useNow';
import { ORDER_STATUS, transTime } from './status';

/** An order with the time, on this phone's clock, at which it can no longer be paid. */
export type TimedOrder = GoodsOrder & { expiresAt: number };

/** Call it as soon as the order has arrived. */
export const withExpiry = (order: GoodsOrder): TimedOrder => ({
  ...order,
  expiresAt: Date.now() + (Number(order.unlockTime) || 0) * 1000,
});

export function useTimeLeft(order?: TimedOrder) {
  const { orderStatus, unlockTime = 0, expiresAt } = order ?? {};
  const isUnpaid = sameCode(orderStatus, ORDER_STATUS.unpaid);
  const seconds = useCountdown(isUnpaid ? expiresAt : 0);
  return {
    isUnpaid,
    seconds,
    text: transTime(unlockTime < 0 ? unlockTime : seconds),
    /** An order that arrived without any time left never counts down. */
    hasRunOut: isUnpaid && unlockTime > 0 && seconds === 0,
  };
}
