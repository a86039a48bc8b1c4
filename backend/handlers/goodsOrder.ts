/*
 * Quotes, places, pays, cancels and lists orders for packages. The usual path starts at
 * `calculateCombo`, which prices a line and reserves that price; its `reservationOrderId` then
 * comes back with `addOrder`, and the order number with `comboPay`. Amounts are held in hundredths
 * and divided by 100 only on the way out. Orders are looked up through the caller, so the handlers
 * work on that user's orders.
 */
import type * as services from '@/services/goodsOrder';
import { type Call, type Handlers, listOf } from '../core/call';
import { cancelOrder, orderRow, ordersOf, payOrder, placeOrder, requireOrder } from '../domain/orders';
import { COURSE_SOURCE } from '../domain/packageAuthoring';
import { applicableSubsidies, parseCount, priceLine, priceOf, reserve } from '../domain/pricing';
import { findSale, reductionText } from '../domain/sales';
import { STATUS_TABS } from '../records/companyOrders';
import { requestedSubsidy, listCoursesFrom } from '../requests';

/** The caller's orders in the state asked for; an empty state means all. */
const requestedOrders = ({ records, text, user }: Call<'orderStatus'>) =>
  ordersOf(records, user().userId, text('orderStatus') ? Number(text('orderStatus')) : undefined);

/**
 * `getOrderNum` tests `signedIn` before it calls `requestedOrders`, which needs a user, so a
 * visitor gets 0.
 */
export const goodsOrder: Handlers<typeof services> = {
  'GET /goods/order/calculateCombo': (call) => {
    const { records, text } = call;
    const user = call.user();
    const comboId = text('comboId');
    const count = parseCount(text('payCount'));
    // A sale applies only if an activity is named, and the flag has to be exactly "0" to decline
    // it; a missing flag still joins.
    const joins = text('activId') !== '' && text('isJoinActiv') !== '0';
    const sale = joins ? findSale(call, comboId, text('activId')) : undefined;
    const line = priceLine(records, user, comboId, count, sale);
    // The same `price` feeds the amounts shown and the reservation below, so the two can't differ.
    const price = priceOf(call, user, [line], requestedSubsidy(call));
    // `goodsMoney` is the price per copy after discounts, rounded to a hundredth: 10000 for 3
    // copies gives 3333, sent as 33.33. Multiplied back that is 99.99, so `payableMoney` is the
    // amount to rely on.
    return {
      goodsMoney: Math.round(price.payable / count) / 100,
      basePrice: line.unitPrice / 100,
      subsidyApplicableNum: applicableSubsidies(call, user, [line]).length,
      subsidyDiscount: price.subsidyDiscount / 100,
      activDiscount: line.activDiscount / 100,
      desc: sale ? reductionText(sale) : '',
      payableMoney: price.payable / 100,
      reservationOrderId: reserve(call, user, price),
    };
  },

  'POST /goods/order/addOrder': (call) => {
    const { records, text, body } = call;
    const user = call.user();
    // The line is priced without a sale; the earlier quote is referred to only by `reservationId`.
    // The gift test looks for the key in `body`, not its value: type 3 with an empty
    // `reservationOrderId` is still no gift. Ids may arrive as numbers, hence `String`.
    return placeOrder(call, user, {
      lines: [priceLine(records, user, text('comboId'), parseCount(text('goodsCount')))],
      reservationId: text('reservationOrderId'),
      // Type 3 is a gift, unless it comes from the order confirmation, which alone sends this key.
      asGift: text('orderType') === '3' && body.reservationOrderId === undefined,
      // Electives among the `requiredIds` replace compulsory courses that the buyer already owns.
      electiveIds: [...listOf(body.electiveIds), ...listOf(body.requiredIds)].map(String),
    });
  },

  'POST /goods/order/comboPay': (call) => {
    const { records, text, user } = call;
    // The order is looked up among the caller's own before `payOrder` receives it together with
    // the payment password.
    return payOrder(
      call,
      user(),
      requireOrder(records, user(), 'orderNo', text('orderNo')),
      text('paymentPwd'),
    );
  },

  'GET /goods/order/revocation': ({ records, text, user }) =>
    cancelOrder(requireOrder(records, user(), 'orderId', text('orderId'))),

  'GET /goods/order/getOrderNum': (call) => (call.signedIn ? requestedOrders(call).length : 0),

  'GET /goods/order/listPage': (call) =>
    call.page(requestedOrders(call).map((order) => orderRow(call, order))),

  'GET /goods/order/orderInfo': (call) =>
    orderRow(call, requireOrder(call.records, call.user(), 'orderId', call.text('orderId'))),

  'GET /goods/order/getOrderStatus': () => STATUS_TABS,

  'GET /goods/order/buyCourseListPage': listCoursesFrom(COURSE_SOURCE.bought),
};
