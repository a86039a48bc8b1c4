import type { Code } from '@/base/codes';
import { type Body, type Value, get, post } from './call';

/** One package of an order. */
export interface OrderedGoods {
  goodsId: Code;
  goodsName: string;
  goodsPicUrl?: string | null;
  goodsMoney: Code;
  payCount: Code;
}

export const postOrderAddOrder = (
  body: Body<'comboId' | 'goodsCount' | 'orderType' | 'electiveIds' | 'requiredIds' | 'reservationOrderId'>,
) => post('/goods/order/addOrder', body);
export const getBuyCourseListPage = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/goods/order/buyCourseListPage', { limit, page, queryAllCount });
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
  });
export const postGoodsOrderComboPay = (body: Body<'orderNo' | 'paymentPwd'>) =>
  post('/goods/order/comboPay', body);
export const getOrderNum = (orderStatus: Value) => get('/goods/order/getOrderNum', { orderStatus });
export const getOrderStatus = (orderType: Value) => get('/goods/order/getOrderStatus', { orderType });
export const getGoodsOrderListPage = (limit: Value, page: Value, orderStatus: Value) =>
  get('/goods/order/listPage', { limit, page, orderStatus });
export const getGoodsOrderInfo = (orderId: Value) => get('/goods/order/orderInfo', { orderId });
export const getOrderRevocation = (orderId: Value) => get('/goods/order/revocation', { orderId });
