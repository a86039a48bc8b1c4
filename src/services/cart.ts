import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';
import type { PayableOrder } from './goodsOrder';

export interface CartLine {
  /** The line's id. */
  scId: Code;
  /** The package's id. */
  goodsId: Code;
  goodsName: string;
  goodsPicUrl?: string | null;
  payCount: Code;
  /** One of `COMBO_TYPE`. An enterprise's lines are `fixed`, which hides their `basePrice`. */
  comboType: Code;
  /** The unit price after and before the subsidy. */
  goodsMoney: Code;
  basePrice: Code;
  subsidyId?: Code | null;
  activId?: Code | null;
  /** The activity's tag. */
  activSign?: string | null;
  discountDesc?: string | null;
  /** The unit prices in a purchase order: for organisations, and for everyone else. */
  originalPrice: Code;
  comboTemplatePrice: Code;
}

interface CartSection {
  list: CartLine[] | null;
  payableMoney: Code;
}

/** Always every line; the amounts cover only the packages that were asked for. */
export interface CartDetails {
  /** The enterprise section. */
  purchaseCart: CartSection | null;
  /** The gift section. */
  goodsCart: CartSection | null;
  payableMoney: Code;
  totalDiscount: Code;
  subsidyDiscount: Code;
  activDiscount: Code;
  baseTotalMoney: Code | null;
  subsidyId: Code | null;
  subsidyRecordId: Code | null;
  /** Settles at this price. */
  reservationOrderId: Code;
}

/** One package of a purchase order. */
export interface PurchaseOrderLine {
  /** The cart line that it comes from, or empty. */
  scId: Code;
  /** The package's id and name. */
  objId: Code;
  objName: string;
  goodsPicUrl?: string | null;
  demandUnitPrice: Code;
  count: Code;
  /** Before and after the discount, once the server has priced the line. */
  totalPrice?: Code;
  totalDiscountPrice?: Code;
}

/** What an order amount buys. Below the threshold the discount is empty or 0. */
export interface PurchasePricing {
  orderDataList: PurchaseOrderLine[];
  /** Before the discount. */
  totalPurchasePrice: Code;
  discount: Code;
}

/** `payType` is 1 the enterprise section, 2 the gift section; null lets the server choose. */
export const postAddCartReq = (body: { goodsId: Code; payCount: number; payType: Code | null }) =>
  post('/sp/cart/addCartReq', body);
export const getCalculate = (ids: Value) => get('/sp/cart/calculate', { ids });
export const getDelCartGoods = (ids: Value) => get('/sp/cart/delCartGoods', { ids });
/** `scIds` narrows `goodsIds` to these lines; it is left out unless a package is in both sections. */
export const getCart = (
  goodsIds: Value,
  isOperateSubsidy: Value,
  subsidyId: Value,
  subsidyRecordId: Value,
  scIds?: string,
) =>
  get('/sp/cart/details', {
    goodsIds,
    isOperateSubsidy,
    subsidyId,
    subsidyRecordId,
    ...(scIds ? { scIds } : {}),
  }).returns<CartDetails>();
export const getSpcCont = () => get('/sp/cart/getSpcCont').returns<number>();
export const postPurchaseCalculate = (body: { orderAmount: string; orderDataList: PurchaseOrderLine[] }) =>
  post('/sp/cart/purchase/calculate', body).returns<PurchasePricing>();
export const postSettlement = (body: { settlementId: string; payType: Code; reservationOrderId: Code }) =>
  post('/sp/cart/settlement', body).returns<PayableOrder>();
export const postUpdateCartGoodsCountReq = (body: { payCount: number; scId: Code }) =>
  post('/sp/cart/updateCartGoodsCountReq', body);
