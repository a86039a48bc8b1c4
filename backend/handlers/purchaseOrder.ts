/*
 * Places an organisation's purchase orders and shows what came of them: the orders, the packages
 * bought and the copies handed out. Placing an order just gathers the request's fields for
 * `placePurchaseOrder`. The reading routes take order lines from the domain and shape them with
 * `purchasedRow`, adding what each screen needs. Stored amounts are in cents and are divided by
 * 100 on the way out.
 */
import type * as services from '@/services/purchaseOrder';
import type { Handlers } from '../core/call';
import { handOutsOf, purchasedPackages, requirePart } from '../domain/companyOrders';
import { listPriceOf, placePurchaseOrder, purchasedRow, purchasedTotals } from '../domain/procurement';
import { amountOf, CATEGORY } from '../records/companyOrders';
import { requestedCompanyOrders } from '../requests';

export const purchaseOrder: Handlers<typeof services> = {
  'POST /purchase/order/addOrder2': (call) => {
    const { text } = call;
    placePurchaseOrder(call, call.user(), {
      contractId: text('contractId'),
      subject: text('subjects'),
      start: text('startOrderTime'),
      end: text('endOrderTime'),
      orderAmount: text('orderAmount'),
      ruleId: text('ruleId'),
      fee: text('fee'),
      feeRate: text('feeRate'),
      totalAmount: text('totalAmount'),
      lines: call.body.orderDataList,
    });
  },

  'GET /purchase/order/orderListPageNew': (call) =>
    call.page(
      requestedCompanyOrders(call, CATEGORY.purchase).map(({ summary, parts }) => {
        // An order can have several parts, whose lines are joined into one list. `goodsCount`
        // counts these lines and not copies: parts with one and two lines give 3.
        const goodsList = parts.flatMap(({ goods }) => goods.map(purchasedRow));
        return { ...summary, goodsList, goodsCount: goodsList.length };
      }),
    ),

  'GET /purchase/order/orderInfo2': (call) => {
    const { summary, part } = requirePart(call, call.user(), call.text('orderNo'), CATEGORY.purchase);
    // The deduction is the list price less the part's amount. With 115,900 and 100,000 cents,
    // `payPrice` is 1000 and `deductPrice` 159.
    return {
      ...summary,
      goodsList: part.goods.map((line) => ({ ...purchasedRow(line), ...purchasedTotals(line) })),
      payPrice: amountOf([part]) / 100,
      deductPrice: (listPriceOf(part.goods) - amountOf([part])) / 100,
    };
  },

  'GET /purchase/order/goodsListPage': (call) =>
    call.page(
      purchasedPackages(call, call.user()).map((line) => ({
        ...purchasedRow(line),
        surplusCount: line.left,
      })),
    ),

  'GET /purchase/order/orderRedeemListPage': (call) => {
    // Fetched once, ahead of the rows, to look up names by `comboId`. A copy whose package isn't
    // among the purchases keeps its row, with an empty name.
    const purchased = purchasedPackages(call, call.user());
    return call.page(
      handOutsOf(call.records, call.user()).map(({ comboId, userName, createTime }) => ({
        goodsName: purchased.find((line) => line.comboId === comboId)?.name ?? '',
        userName,
        createTime,
      })),
    );
  },
};
