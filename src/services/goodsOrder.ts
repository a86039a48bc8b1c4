/*
 * Quotes, places, pays, lists and revokes orders of packages. A purchase runs in sequence: the
 * quote yields `reservationOrderId`, which the order form can carry; adding the order yields
 * `orderNo`, which the payment needs. Later lookups and the revocation go by `orderId` instead.
 */
import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';
import type { Course } from './course';
import type { Page } from './request';

/** One package of an order. */
export interface OrderedGoods {
  goodsId: Code;
  goodsName: string;
  goodsPicUrl?: string | null;
  goodsMoney: Code;
  payCount: Code;
}

/** An order of packages. Amounts are Quoricoin. */
export interface GoodsOrder extends PayableOrder, Payment {
  /**
   * Not interchangeable with the inherited `orderNo`: this one is for details and revocation, the
   * other for `postGoodsOrderComboPay`.
   */
  orderId: Code;
  /** -1 cancelled, 0 unpaid, 1 paid, 2 completed. */
  orderStatus: Code;
  /** Seconds left to pay it. */
  unlockTime: number;
  goodsList?: OrderedGoods[] | null;
  goodsCount: Code;
  createTime: string;
  /** When it was completed. */
  verifyTime?: string | null;
  subsidyDiscount?: Code | null;
  /** Explains the subsidy. */
  discountDesc?: string | null;
  activDiscount?: Code | null;
}

/** What the checkout needs of an order. */
export interface PayableOrder {
  orderNo: string;
  payableMoney: Code;
}

/**
 * `GoodsOrder` extends this too, so a group id can come with a loaded order as well as with the
 * answer to a payment.
 */
export interface Payment {
  /** Only for a group buy. */
  collageGroupId?: Code;
}

export interface ComboPriceQuote {
  goodsMoney: Code;
  /** Before discounts. */
  basePrice: Code;
  subsidyApplicableNum: Code;
  subsidyDiscount: Code;
  activDiscount: Code;
  /** The note of a full reduction. */
  desc: string | null;
  payableMoney: Code;
  /** Orders at this price. */
  reservationOrderId: Code;
}

export interface OrderForm {
  comboId: Code;
  goodsCount: number;
  orderType: Code;
  /**
   * Must be present even when there are none, as null; `requiredIds` may simply be left out.
   */
  electiveIds: Code[] | null;
  requiredIds?: Code[] | null;
  reservationOrderId?: Code;
}

export const postOrderAddOrder = (body: OrderForm) =>
  post('/goods/order/addOrder', body).returns<PayableOrder>();
export const getBuyCourseListPage = (limit: number, page: number, queryAllCount: Value) =>
  get('/goods/order/buyCourseListPage', { limit, page, queryAllCount }).returns<Page<Course>>();
/**
 * All seven arguments share the type `Value`, so the compiler accepts two swapped ones. The
 * quantity is called `payCount` here but `goodsCount` in `OrderForm`.
 */
export const getCalculateCombo = (
  comboId: Value,
  payCount: Value,
  activId: Value,
  subsidyId: Value,
  isOperateSubsidy: Value,
  subsidyRecordId: Value,
  isJoinActiv: Value,
) =>
  get('/goods/order/calculateCombo', {
    comboId,
    payCount,
    activId,
    subsidyId,
    isOperateSubsidy,
    subsidyRecordId,
    isJoinActiv,
  }).returns<ComboPriceQuote>();
/**
 * Can answer null, so check the answer itself before reading `collageGroupId`.
 */
export const postGoodsOrderComboPay = (body: { orderNo: string; paymentPwd: string }) =>
  post('/goods/order/comboPay', body).returns<Payment | null>();
export const getOrderNum = (orderStatus: Value) =>
  get('/goods/order/getOrderNum', { orderStatus }).returns<number>();
export const getOrderStatus = (orderType: Value) =>
  get('/goods/order/getOrderStatus', { orderType }).returns<{ key: Code; value: string }[]>();
export const getGoodsOrderListPage = (limit: number, page: number, orderStatus: Value) =>
  get('/goods/order/listPage', { limit, page, orderStatus }).returns<Page<GoodsOrder>>();
export const getGoodsOrderInfo = (orderId: Value) =>
  get('/goods/order/orderInfo', { orderId }).returns<GoodsOrder>();
export const getOrderRevocation = (orderId: Value) => get('/goods/order/revocation', { orderId });
