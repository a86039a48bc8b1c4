import type * as services from '@/services/cart';
import type { Handlers } from '../core/call';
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

export const cart: Handlers<typeof services> = {
  'GET /sp/cart/getSpcCont': ({ records, signedIn }) => cartOf(records, signedIn?.userId).length,

  'POST /sp/cart/addCartReq': (call) =>
    addToCart(call, call.user(), call.text('goodsId'), call.text('payCount'), call.text('payType')),

  'GET /sp/cart/details': (call) => {
    const [user, { text }] = [call.user(), call];
    const { gifts, purchases } = selectedLines(call, user, text('goodsIds'), text('scIds'));
    const wish = { subsidyRecordId: text('subsidyRecordId'), orBest: text('isOperateSubsidy') !== '1' };
    return cartDetails(call, user, priceOf(call, user, gifts, wish), purchases);
  },

  'POST /sp/cart/updateCartGoodsCountReq': ({ records, text, user }) => {
    requireCartLine(records, user(), text('scId')).count = parseCount(text('payCount'));
  },

  'GET /sp/cart/delCartGoods': ({ records, text, user }) =>
    removeCartLines(records, user(), text('ids').split(',')),

  'POST /sp/cart/settlement': (call) =>
    settleCart(call, call.user(), call.text('settlementId').split(','), call.text('reservationOrderId')),
};
