/*
 * Shows a company's orders in a combined list and in separate lists for keyword and promotion
 * orders. An order comes as a `summary` with `parts` or `items`; the handlers spread the summary
 * and add the names and counts that each screen expects. The last handler is different: it reads
 * the user's ordinary package orders and gives them the fields of an older list.
 */
import type * as services from '@/services/companyOrder';
import type { Handlers } from '../core/call';
import { findCompanyOrders, quantityOf, requireCompanyOrder } from '../domain/companyOrders';
import { orderRow, ordersOf } from '../domain/orders';
import { amountOf, CATEGORY, CATEGORY_NAMES } from '../records/companyOrders';
import { ORDER_STATUS } from '../records/orders';
import { requestedCompanyOrders, requestedMarketingOrder } from '../requests';

export const companyOrder: Handlers<typeof services> = {
  'GET /integrateOrder/listPage': (call) => {
    const { text } = call;
    // All three filters are passed on even when blank.
    const filter = { category: text('orderCategory'), status: text('orderStatus'), text: text('inputBox') };
    return call.page(
      findCompanyOrders(call, call.user(), filter).map(({ summary, parts }) => ({
        ...summary,
        orderCategoryName: CATEGORY_NAMES[summary.orderCategory]!,
        demandNum: quantityOf(parts),
      })),
    );
  },

  'GET /integrateOrder/details': (call) => {
    const { summary, parts } = requireCompanyOrder(call, call.user(), call.text('orderNo'));
    // A part without its own progress shows the status of the whole order. The helpers take lists,
    // so each part is wrapped in one to get its own quantity and amount, and an amount of 1250 is
    // sent as 12.5.
    return {
      ...summary,
      orderTime: summary.createTime,
      list: parts.map((part) => ({
        orderCategory: part.category,
        orderType: part.orderType,
        tabStatus: part.progress ?? summary.orderStatus,
        demandNum: quantityOf([part]),
        orderAmount: amountOf([part]) / 100,
      })),
    };
  },

  'GET /taskBatch/order/ListPage': (call) =>
    call.page(
      requestedCompanyOrders(call, CATEGORY.keyword).map(({ summary, parts }) => ({
        ...summary,
        batchNo: summary.orderNo,
        peopleCount: quantityOf(parts),
      })),
    ),

  'GET /taskBatch/order/details': (call) => {
    const { summary, items } = requestedMarketingOrder(call, CATEGORY.keyword);
    // `status` is renamed because this screen reads `taskStatus`; the order's own status stays in
    // the spread summary.
    const batchTaskList = items.map(({ name, amount, status }) => ({ name, amount, taskStatus: status }));
    return { ...summary, batchNo: summary.orderNo, batchTaskList };
  },

  'GET /popularize/order/ListPage': (call) =>
    call.page(
      requestedCompanyOrders(call, CATEGORY.promotion).map(({ summary, parts }) => ({
        ...summary,
        detailsNumber: quantityOf(parts),
      })),
    ),

  'GET /popularize/order/detail': (call) => {
    const { summary, items } = requestedMarketingOrder(call, CATEGORY.promotion);
    // These are the same kind of items as in the keyword orders, but this screen has its own names
    // for all three fields.
    const contents = items.map(({ name, amount, status }) => ({
      promotionContent: name,
      money: amount,
      completeStatus: status,
    }));
    return { ...summary, popularizeOrderDetailList: contents };
  },

  // The older list shows all states of the same orders: one package each, and "completed" as "paid".
  'GET /cmobo/order/apiListPage': (call) =>
    call.page(
      ordersOf(call.records, call.user().userId).map((order) => {
        const { orderId, orderNo, goodsList, createTime, payableMoney } = orderRow(call, order);
        // Relies on the order row having at least one entry in `goodsList`; unpacking would throw
        // on an empty one.
        const { goodsId, goodsName, goodsPicUrl } = goodsList![0]!;
        // `Math.min` turns every status above `paid` into `paid` and leaves lower ones alone, so
        // the older list never receives a status it would have to tell apart from paid.
        return {
          orderId,
          orderNo,
          payableMoney,
          orderStatus: Math.min(order.status, ORDER_STATUS.paid),
          comboId: goodsId,
          comboName: goodsName,
          comboPicUrl: goodsPicUrl,
          unlockTime: createTime,
        };
      }),
    ),
};
