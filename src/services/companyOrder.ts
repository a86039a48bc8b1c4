import type { Code } from '@/base/codes';
import { type Value, get } from './call';
import type { Page } from './request';

export interface ComboOrder {
  orderId: Code;
  comboId: Code;
  orderNo: string;
  /** -1 cancelled, 0 unpaid, 1 paid. */
  orderStatus: Code;
  comboName: string;
  comboPicUrl?: string | null;
  unlockTime?: string;
  payableMoney: Code;
}

export const getOrderApiListPage = (limit: Value, page: Value, orderStatus: Value) =>
  get('/cmobo/order/apiListPage', { limit, page, orderStatus, queryAllCount: false }).returns<
    Page<ComboOrder>
  >();
export const getIntegrateOrderDetails = (orderNo: Value) => get('/integrateOrder/details', { orderNo });
export const getIntegrateOrderListPage = (
  limit: Value,
  page: Value,
  inputBox: Value,
  orderStatus: Value,
  orderCategory: Value,
) => get('/integrateOrder/listPage', { limit, page, inputBox, orderStatus, orderCategory });
export const getPopularizeOrderListPage = (limit: Value, page: Value, orderStatus: Value) =>
  get('/popularize/order/ListPage', { limit, page, orderStatus });
export const getPopularizeOrderDetail = (orderNo: Value) => get('/popularize/order/detail', { orderNo });
export const getTaskBatchOrderListPage = (limit: Value, page: Value, orderStatus: Value) =>
  get('/taskBatch/order/ListPage', { limit, page, orderStatus });
export const getTaskBatchOrderDetail = (orderNo: Value) => get('/taskBatch/order/details', { orderNo });
