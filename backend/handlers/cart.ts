/*
 * Connects the cart requests to the cart and pricing code. Each handler turns request text into
 * arguments, and the domain functions look up lines, change them and work out prices. Only the
 * cart count works without a login; the others call `user()`. Amounts are divided by 100 when they
 * leave the purchase calculation.
 */
import type * as services from '@/services/cart';
import { type Handlers, listOf, textOf } from '../core/call';
import {
  addToCart,
  cartDetails,
  cartOf,
  removeCartLines,
  requireCartLine,
  selectedLines,
  settleCart,
} from '../domain/cart';
import { parseCount, priceOf } from '../domain/pricing';
import { pricePurchase, purchasedTotals } from '../domain/procurement';
import { requestedSubsidy } from '../requests';

/**
 * Lists of ids arrive as one text separated by commas, so '7,9' removes or settles two lines.
 */
export const cart: Handlers<typeof services> = {
  'GET /sp/cart/getSpcCont': ({ records, signedIn }) => cartOf(records, signedIn?.userId).length,

  'POST /sp/cart/addCartReq': (call) =>
    addToCart(call, call.user(), call.text('goodsId'), call.text('payCount'), call.text('payType')),

  'GET /sp/cart/details': (call) => {
    const user = call.user();
    const { text } = call;
    // The selection is split in two because gifts go through `priceOf` with the subsidy, while
    // purchases are passed on to `cartDetails` separately.
    const { gifts, purchases } = selectedLines(call, user, text('goodsIds'), text('scIds'));
    return cartDetails(call, user, priceOf(call, user, gifts, requestedSubsidy(call)), purchases);
  },

  'POST /sp/cart/updateCartGoodsCountReq': ({ records, text, user }) => {
    // The line is looked up before the count is parsed, and assigning to it relies on getting the
    // stored line itself.
    requireCartLine(records, user(), text('scId')).count = parseCount(text('payCount'));
  },

  'GET /sp/cart/delCartGoods': ({ records, text, user }) =>
    removeCartLines(records, user(), text('ids').split(',')),

  'POST /sp/cart/settlement': (call) =>
    settleCart(call, call.user(), call.text('settlementId').split(','), call.text('reservationOrderId')),

  'POST /sp/cart/purchase/calculate': ({ records, text, body, user }) => {
    const { lines, listPrice, discount } = pricePurchase(
      records,
      user(),
      text('orderAmount'),
      body.orderDataList,
    );
    // Each priced line is matched to the sent row at the same index to recover its `scId`, so
    // `pricePurchase` has to keep the order and number of rows.
    return {
      orderDataList: lines.map((line, index) => ({
        scId: textOf(listOf(body.orderDataList)[index]?.scId),
        objId: line.comboId,
        objName: line.name,
        goodsPicUrl: line.picture,
        demandUnitPrice: line.unitPrice / 100,
        count: line.count,
        ...purchasedTotals(line),
      })),
      totalPurchasePrice: listPrice / 100,
      discount: discount / 100,
    };
  },
};
