import type * as activityServices from '@/services/activity';
import type * as olderServices from '@/services/companyOrder';
import type * as services from '@/services/goodsOrder';
import { type Call, type Handlers, refuse } from '../core/call';
import { cancelOrder, orderRow, ordersOf, payOrder, placeOrder, requireOrder } from '../domain/orders';
import { applicableSubsidies, parseCount, priceLine, priceOf, reserve } from '../domain/pricing';
import { findSale, reductionText } from '../domain/sales';
import { ORDER_STATUS } from '../records/orders';

/** The caller's orders in the state asked for; an empty state means all. */
const askedOrders = ({ records, text, user }: Call<'orderStatus'>) =>
  ordersOf(records, user().userId, text('orderStatus') ? Number(text('orderStatus')) : undefined);

export const goodsOrder: Handlers<typeof services & typeof activityServices & typeof olderServices> = {
  'GET /goods/order/calculateCombo': (call) => {
    const { records, text } = call;
    const [user, comboId, count] = [call.user(), text('comboId'), parseCount(text('payCount'))];
    const joins = text('activId') !== '' && text('isJoinActiv') !== '0';
    const sale = joins ? findSale(call, comboId, text('activId')) : undefined;
    const line = priceLine(records, user, comboId, count, sale);
    const wish = { subsidyRecordId: text('subsidyRecordId'), orBest: text('isOperateSubsidy') !== '1' };
    const price = priceOf(call, user, [line], wish);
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
    return placeOrder(call, user, {
      lines: [priceLine(records, user, text('comboId'), parseCount(text('goodsCount')))],
      reservationId: text('reservationOrderId'),
      // Type 3 is a gift, unless it comes from the order confirmation, which alone sends this key.
      asGift: text('orderType') === '3' && body.reservationOrderId === undefined,
      // Electives among the `requiredIds` replace compulsory courses that the buyer already owns.
      electiveIds: [body.electiveIds ?? [], body.requiredIds ?? []].flat(),
    });
  },

  'POST /activ/manage/addActivGoodsOrder': (call) => {
    const { records, text, body } = call;
    const user = call.user();
    const sale = records.sales.find(({ activGoodsId }) => activGoodsId === text('activGoodsId'));
    if (!sale) refuse('该活动商品不存在');
    return placeOrder(call, user, {
      lines: [priceLine(records, user, sale.comboId, parseCount(text('goodsCount')), sale)],
      reservationId: text('reservationOrderId'),
      asGift: false,
      electiveIds: body.electiveIds,
      collageId: text('collageId'),
    });
  },

  'POST /goods/order/comboPay': (call) => {
    const { records, text, user } = call;
    return payOrder(
      call,
      user(),
      requireOrder(records, user(), 'orderNo', text('orderNo')),
      text('paymentPwd'),
    );
  },

  'GET /goods/order/revocation': ({ records, text, user }) =>
    cancelOrder(requireOrder(records, user(), 'orderId', text('orderId'))),

  'GET /goods/order/getOrderNum': (call) => (call.signedIn ? askedOrders(call).length : 0),

  'GET /goods/order/listPage': (call) => call.page(askedOrders(call).map((order) => orderRow(call, order))),

  'GET /goods/order/orderInfo': (call) =>
    orderRow(call, requireOrder(call.records, call.user(), 'orderId', call.text('orderId'))),

  // The older list shows all states of the same orders: one package each, and "completed" as "paid".
  'GET /cmobo/order/apiListPage': (call) =>
    call.page(
      ordersOf(call.records, call.user().userId).map((order) => {
        const { orderId, orderNo, goodsList, createTime, payableMoney } = orderRow(call, order);
        const { goodsId, goodsName, goodsPicUrl } = goodsList![0]!;
        return {
          ...{ orderId, orderNo, payableMoney },
          orderStatus: Math.min(order.status, ORDER_STATUS.paid),
          comboId: goodsId,
          comboName: goodsName,
          comboPicUrl: goodsPicUrl,
          unlockTime: createTime,
        };
      }),
    ),
};
