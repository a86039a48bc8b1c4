/*
 * Takes a purchase from placing the order through payment to delivery or refund. `placeOrder`
 * stores an unpaid order with a fixed price, `payOrder` takes the coins and marks it paid, and
 * `settleOrders` moves it on: completed at once, or held until its group is full or has run out of
 * time. Delivery, author shares and commission happen in `completeOrder` alone, so they follow the
 * status change from paid. Amounts are stored in hundredths and divided by 100 on the way to the
 * app.
 */
import type { GoodsOrder } from '@/services/goodsOrder';
import { type Context, refuse } from '../core/call';
import { sumOf } from '../core/numbers';
import { formatTime, MINUTE } from '../core/time';
import type { Records } from '../records';
import { AUTHOR_SHARE } from '../records/ledger';
import { type Order, ORDER_STATUS, type OrderLine, type Price } from '../records/orders';
import { TASK } from '../records/tasks';
import type { User } from '../records/users';
import { payCommission } from './distribution';
import { requirePackage } from './items';
import { checkPaymentPassword, credit, debit, newOrderNo } from './ledger';
import { notify } from './messages';
import { addGiftStock, grantPackage, ownedCourseIds } from './ownership';
import { lineTotal, priceOf, requireReservation } from './pricing';
import { checkSalePurchase, completeSalePurchase, isFull, requireGroup, requireSale } from './sales';
import { findSubsidy, requireUsable, subsidyText } from './subsidies';
import { completeTask } from './tasks';
import { requireRight, requireUser } from './users';

const PAYMENT_TIME = 15 * MINUTE;

/** Newest first; with `status`, only those in that state. */
export const ordersOf = ({ orders }: Records, userId: string | undefined, status?: number) =>
  orders
    .filter((order) => order.userId === userId && (status === undefined || order.status === status))
    .sort((a, b) => b.createdAt - a.createdAt || Number(b.orderId) - Number(a.orderId));

/**
 * Searches the user's own orders only, so another user's order number is answered as if it did not
 * exist.
 */
export const requireOrder = (records: Records, { userId }: User, key: 'orderId' | 'orderNo', value: string) =>
  ordersOf(records, userId).find((order) => order[key] === value) ?? refuse('该订单不存在');

/**
 * Pairs an order's lines with their sales. Lines without a sale, or whose sale is no longer in the
 * records, are left out, so callers can loop over the result without checks.
 */
const salePurchases = (
  { sales }: Records,
  { lines, collageGroupId }: Pick<Order, 'lines' | 'collageGroupId'>,
) =>
  lines.flatMap(({ activGoodsId, count }) => {
    const sale = sales.find((one) => one.activGoodsId === activGoodsId);
    return sale ? [{ sale, count, collageId: collageGroupId }] : [];
  });

interface Draft {
  /** At today's prices; a reservation replaces them with the quoted ones. */
  lines: OrderLine[];
  /**
   * An empty string means that there is no quote, and the draft's own lines are priced.
   */
  reservationId: string;
  asGift: boolean;
  electiveIds?: string[];
  collageId?: string;
}

/** The price that was quoted for exactly these packages and counts. */
function reservedPrice(context: Context, user: User, { lines, reservationId }: Draft): Price {
  const reservation = requireReservation(context, user, reservationId);
  const isQuoted = ({ comboId, count }: OrderLine) =>
    reservation.lines.some((line) => line.comboId === comboId && line.count === count);
  // The order of the lines doesn't matter: a quote for A×1 and B×2 accepts B×2 and A×1, but
  // refuses A×2 and B×2.
  if (lines.length !== reservation.lines.length || !lines.every(isQuoted)) refuse('价格已变动，请重新确认');
  // Submitting the same quote again replaces its unpaid order.
  const earlier = context.records.orders.find((order) => order.reservationId === reservationId);
  // Relies on the numeric order of `ORDER_STATUS`: any state above unpaid blocks the quote.
  if (earlier && earlier.status > ORDER_STATUS.unpaid) refuse('该订单已支付，请勿重复下单');
  // The reservation id is cleared so that a later submission finds the newer order here, not this
  // cancelled one.
  if (earlier) Object.assign(earlier, { status: ORDER_STATUS.cancelled, reservationId: undefined });

  const { subsidyRecordId } = reservation;
  if (subsidyRecordId) requireUsable(context, user, subsidyRecordId);
  // Priced from the reservation's lines, not the draft's, which carry today's prices.
  return priceOf(context, user, reservation.lines, { subsidyRecordId });
}

/** Creates an unpaid order and returns what the app needs to pay it. */
export function placeOrder(context: Context, user: User, draft: Draft) {
  const { records, now, newId } = context;
  const { reservationId, asGift, electiveIds = [], collageId } = draft;
  requireRight(user, 'generalOrder', 'purchaseOrder');
  const price = reservationId ? reservedPrice(context, user, draft) : priceOf(context, user, draft.lines);
  // The group id is kept only if the first line is a sale item; otherwise it becomes undefined,
  // and settling won't wait for a group.
  const order: Order = {
    ...price,
    orderId: newId(),
    orderNo: newOrderNo(context),
    userId: user.userId,
    status: ORDER_STATUS.unpaid,
    asGift,
    electiveIds,
    collageGroupId: (price.lines[0]?.activGoodsId && collageId) || undefined,
    reservationId,
    createdAt: now,
  };
  // Runs before the order is stored, so a refused sale leaves no new order behind. `payOrder`
  // repeats `checkSalePurchase`, because other purchases can happen in between.
  for (const purchase of salePurchases(records, order)) {
    requireSale(context, purchase.sale.activGoodsId);
    checkSalePurchase(context, user, purchase);
  }
  records.orders.push(order);
  return { orderNo: order.orderNo, payableMoney: order.payable / 100 };
}

function requireUnpaid({ status }: Order) {
  if (status === ORDER_STATUS.cancelled) refuse('该订单已取消');
  if (status !== ORDER_STATUS.unpaid) refuse('该订单已支付');
}

export function cancelOrder(order: Order) {
  requireUnpaid(order);
  order.status = ORDER_STATUS.cancelled;
}

const namesOf = (records: Records, { lines }: Order) =>
  lines.map(({ comboId }) => requirePackage(records, comboId).comboName).join('、');

/**
 * The part that payment and refund share, so that both move the same amount on the same account
 * under the same order number.
 */
const coinMove = (records: Records, order: Order) =>
  ({
    ownerId: order.userId,
    account: 'coins',
    amount: order.payable,
    orderNo: order.orderNo,
    describes: namesOf(records, order),
  }) as const;

/**
 * The checks come before the debit, and the debit before the status change, so a refusal at any of
 * these steps leaves the order unpaid.
 */
export function payOrder(context: Context, user: User, order: Order, password: string) {
  const { records } = context;
  requireUnpaid(order);
  checkPaymentPassword(user, password);
  if (order.subsidyRecordId) requireUsable(context, user, order.subsidyRecordId);
  const purchases = salePurchases(records, order);
  for (const purchase of purchases) checkSalePurchase(context, user, purchase);
  debit(context, { ...coinMove(records, order), kind: 'purchase' });

  order.status = ORDER_STATUS.paid;
  // The group id must be on the order before `settleOrders` runs: without it, a group purchase
  // would look like a plain one and be completed at once.
  for (const purchase of purchases) order.collageGroupId = completeSalePurchase(context, user, purchase);
  // Goes through all orders, not just this one, because this payment may fill a group in which
  // others have been waiting.
  settleOrders(context);
  return { collageGroupId: order.collageGroupId };
}

/**
 * Hands over one line: a copy for the buyer where possible, the rest as stock to give away.
 */
function deliver(context: Context, { userId, asGift, electiveIds }: Order, { comboId, count }: OrderLine) {
  const combo = requirePackage(context.records, comboId);
  // Read before `grantPackage`, or the new package's own courses would count as already owned.
  const ownedIds = ownedCourseIds(context, userId);
  // Each required course that the buyer already has allows one more elective: with an
  // `electiveCount` of 2 and one such course, up to 3 are granted.
  const replaced = ownedIds.filter((id) => combo.requiredIds.includes(id));
  const asked = electiveIds.filter((id) => combo.electiveIds.includes(id));
  // A course that is both an elective and a substitute counts once, and another takes its second place.
  const spare = combo.electiveIds.filter((id) => !ownedIds.includes(id));
  // Asked electives go first and spare ones fill the gaps. If `a` is asked twice and `b` is spare,
  // the result is `a` and `b`, provided the limit is at least 2. With nothing asked the list is
  // empty, and `grantPackage` picks the defaults.
  const chosen = [...new Set([...asked, ...spare])]
    .slice(0, Math.min(asked.length, combo.electiveCount + replaced.length))
    .toSorted((a, b) => combo.electiveIds.indexOf(a) - combo.electiveIds.indexOf(b));
  const keepsOne =
    !asGift && grantPackage(context, { userId, comboId, source: 'bought', electiveIds: chosen });
  // Of 3 copies, a buyer who lacks the package keeps one and can give away 2; an owner, or an
  // order placed as a gift, leaves all 3.
  const total = count - Number(keepsOne);
  if (!total) return;
  addGiftStock(context, { userId, comboId, total });
  notify(context, userId, 'giftsBought', {
    title: '赠送课程已到账',
    content: `${total}份《${combo.comboName}》可以赠送给亲友，请到“我的课程”查看。`,
  });
}

/**
 * Divides the author share of what was really paid by each author's part of the price before the
 * subsidy. With lines of 6000 and 4000 and 9000 paid, the first author gets the share of 5400.
 */
function payAuthors(context: Context, order: Order) {
  const { records } = context;
  // The 1 avoids a division by zero when the lines cost nothing; the credit is then 0.
  const beforeSubsidy = sumOf(order.lines, lineTotal) || 1;
  const authorOf = ({ comboId }: OrderLine) => requirePackage(records, comboId).offerUserId;
  for (const ownerId of new Set(order.lines.map(authorOf))) {
    const lines = order.lines.filter((line) => authorOf(line) === ownerId);
    credit(context, {
      ownerId,
      account: 'earnedCoins',
      kind: 'sale',
      amount: Math.round((order.payable * AUTHOR_SHARE * sumOf(lines, lineTotal)) / beforeSubsidy),
      orderNo: order.orderNo,
      describes: namesOf(records, { ...order, lines }),
      objId: order.userId,
    });
  }
}

/** Every effect of a purchase: right after the payment, or when its group is full. */
function completeOrder(context: Context, order: Order) {
  // Leaving the paid state is what keeps the next `settleOrders` from delivering the order again.
  order.status = ORDER_STATUS.completed;
  order.completedAt = context.now;
  for (const line of order.lines) deliver(context, order, line);
  completeTask(context, requireUser(context.records, order.userId), TASK.buy);
  payAuthors(context, order);
  payCommission(context, order, namesOf(context.records, order));
}

/**
 * Undoes a paid group order: the coins go back, and the sale regains its stock and the buyer's
 * purchase count. Nothing has to be taken back, as delivery waits for a full group.
 */
function refundOrder(context: Context, order: Order) {
  order.status = ORDER_STATUS.cancelled;
  credit(context, { ...coinMove(context.records, order), kind: 'refund', reason: '拼团未成功' });
  for (const { sale, count } of salePurchases(context.records, order)) {
    sale.stock += count;
    sale.bought[order.userId]! -= count;
  }
}

/** Unpaid orders expire; paid ones complete, or are refunded if their group failed. */
export function settleOrders(context: Context) {
  const { records, now } = context;
  for (const order of records.orders) {
    if (order.status === ORDER_STATUS.unpaid && now >= order.createdAt + PAYMENT_TIME) cancelOrder(order);
    if (order.status !== ORDER_STATUS.paid) continue;
    const group = order.collageGroupId && requireGroup(records, order.collageGroupId);
    // Fullness is tested before time, so a group that filled up still completes when it is settled
    // after its end. A group that is neither full nor over leaves the order paid for a later call.
    if (!group || isFull(group)) completeOrder(context, order);
    else if (now >= group.endsAt) refundOrder(context, order);
  }
}

/**
 * Builds the app's view of an order. The countdown is rounded up to whole seconds: 60.5 seconds
 * after creation, 839.5 remain and 840 is shown. It is 0 for an order that isn't unpaid.
 */
export function orderRow({ records, now }: Context, order: Order): GoodsOrder {
  const { orderId, orderNo, status, lines, createdAt, completedAt } = order;
  const subsidy = findSubsidy(records, order.subsidyRecordId);
  return {
    orderId,
    orderNo,
    orderStatus: status,
    collageGroupId: order.collageGroupId,
    unlockTime: status === ORDER_STATUS.unpaid ? Math.ceil((createdAt + PAYMENT_TIME - now) / 1000) : 0,
    goodsList: lines.map(({ comboId, unitPrice, count }) => {
      const { comboName, picUrlList } = requirePackage(records, comboId);
      return {
        goodsId: comboId,
        goodsName: comboName,
        goodsPicUrl: picUrlList[0],
        goodsMoney: unitPrice / 100,
        payCount: count,
      };
    }),
    goodsCount: sumOf(lines, ({ count }) => count),
    payableMoney: order.payable / 100,
    createTime: formatTime(createdAt),
    verifyTime: completedAt ? formatTime(completedAt) : '',
    subsidyDiscount: order.subsidyDiscount / 100,
    discountDesc: subsidy ? subsidyText(subsidy) : '',
    activDiscount: sumOf(lines, ({ activDiscount }) => activDiscount) / 100,
  };
}
