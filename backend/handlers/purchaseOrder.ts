import type * as cartServices from '@/services/cart';
import type * as contractServices from '@/services/companyContract';
import type * as services from '@/services/purchaseOrder';
import { type Handlers, refuse } from '../core/call';
import { contractsOf } from '../domain/companyAccounts';
import { findOrders, handOutsOf, purchasedPackages, requirePart } from '../domain/companyOrders';
import { listPriceOf, placePurchaseOrder, pricePurchase } from '../domain/procurement';
import { amountOf, CATEGORY, FEE_RULES, type PurchasedLine } from '../records/companyOrders';

const goodsRow = ({ comboId, name, picture, unitPrice, count }: PurchasedLine) => ({
  goodsId: comboId,
  goodsName: name,
  goodsPicUrl: picture,
  price: unitPrice / 100,
  purchaseCount: count,
});

const totalsOf = (line: PurchasedLine) => ({
  totalPrice: listPriceOf([line]) / 100,
  totalDiscountPrice: line.amount / 100,
});

export const purchaseOrder: Handlers<typeof services & typeof cartServices & typeof contractServices> = {
  'GET /companyContract/selectServiceFeeRules': () => FEE_RULES,

  'GET /companyContract/page/subjects': ({ records, text, user, page }) => {
    const { id } =
      contractsOf(records, user()).find((one) => one.id === text('contractId')) ?? refuse('该合同不存在');
    return page((records.invoiceSubjects[id] ?? []).map((subjectName) => ({ subjectName })));
  },

  'POST /sp/cart/purchase/calculate': ({ records, text, body, user }) => {
    const { lines, listPrice, discount } = pricePurchase(
      records,
      user(),
      text('orderAmount'),
      body.orderDataList,
    );
    return {
      orderDataList: lines.map((line, index) => ({
        scId: body.orderDataList[index]!.scId,
        objId: line.comboId,
        objName: line.name,
        goodsPicUrl: line.picture,
        demandUnitPrice: line.unitPrice / 100,
        count: line.count,
        ...totalsOf(line),
      })),
      totalPurchasePrice: listPrice / 100,
      discount: discount / 100,
    };
  },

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
      findOrders(call, call.user(), { category: CATEGORY.purchase, status: call.text('orderStatus') }).map(
        ({ summary, parts }) => {
          const goodsList = parts.flatMap(({ goods }) => goods.map(goodsRow));
          return { ...summary, goodsList, goodsCount: goodsList.length };
        },
      ),
    ),

  'GET /purchase/order/orderInfo2': (call) => {
    const { summary, part } = requirePart(call, call.user(), call.text('orderNo'), CATEGORY.purchase);
    return {
      ...summary,
      goodsList: part.goods.map((line) => ({ ...goodsRow(line), ...totalsOf(line) })),
      payPrice: amountOf([part]) / 100,
      deductPrice: (listPriceOf(part.goods) - amountOf([part])) / 100,
    };
  },

  'GET /purchase/order/goodsListPage': (call) =>
    call.page(
      purchasedPackages(call, call.user()).map((line) => ({ ...goodsRow(line), surplusCount: line.left })),
    ),

  'GET /purchase/order/orderRedeemListPage': (call) => {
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
