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

/** What the rows of all marketing and integrated order lists share. */
export interface CompanyOrderRow {
  /** 1 unpaid, 2 in progress, 3 completed, 4 closed. */
  orderStatus: Code;
  /** 1 paid; anything else is run by the platform. */
  orderType: Code;
  /** The buyer and the supplier. */
  companyNameA: string;
  companyNameB: string;
  totalAmount: Code;
}

export interface IntegrateOrder extends CompanyOrderRow {
  orderNo: string;
  /** 1 purchase, 2 advertising, 3 promotion, 4 keyword traffic; anything else is a composite order. */
  orderCategory: Code;
  orderCategoryName: string;
  demandNum: Code;
}

export interface IntegrateChildOrder extends Pick<
  IntegrateOrder,
  'orderCategory' | 'orderType' | 'demandNum'
> {
  /** 1 not started, 2 in progress, 3 completed; anything else is closed. */
  tabStatus: Code;
  orderAmount: Code;
}

/** What the details of all marketing orders share. */
export interface MarketingOrderDetail {
  contractNo: string;
  createTime?: string | null;
  orderAmount: Code;
  fee: Code;
  totalAmount: Code;
}

interface CompositeOrder extends Omit<MarketingOrderDetail, 'createTime'> {
  orderNo: string;
  orderTime: string;
  list: IntegrateChildOrder[] | null;
}

interface PromotionOrderDetail extends MarketingOrderDetail {
  orderNo: string;
  popularizeOrderDetailList: { promotionContent: string; money: Code; completeStatus: Code }[] | null;
}

interface KeywordOrderDetail extends MarketingOrderDetail {
  batchNo: string;
  batchTaskList: { name: string; amount: Code; taskStatus: Code }[] | null;
}

export const getOrderApiListPage = (limit: number, page: number, orderStatus: Value) =>
  get('/cmobo/order/apiListPage', { limit, page, orderStatus, queryAllCount: false }).returns<
    Page<ComboOrder>
  >();
export const getIntegrateOrderDetails = (orderNo: Value) =>
  get('/integrateOrder/details', { orderNo }).returns<CompositeOrder>();
export const getIntegrateOrderListPage = (
  limit: number,
  page: number,
  inputBox: Value,
  orderStatus: Value,
  orderCategory: Value,
) =>
  get('/integrateOrder/listPage', { limit, page, inputBox, orderStatus, orderCategory }).returns<
    Page<IntegrateOrder>
  >();
export const getPopularizeOrderListPage = (limit: number, page: number, orderStatus: Value) =>
  get('/popularize/order/ListPage', { limit, page, orderStatus }).returns<
    Page<CompanyOrderRow & { orderNo: string; detailsNumber: Code }>
  >();
export const getPopularizeOrderDetail = (orderNo: Value) =>
  get('/popularize/order/detail', { orderNo }).returns<PromotionOrderDetail>();
export const getTaskBatchOrderListPage = (limit: number, page: number, orderStatus: Value) =>
  get('/taskBatch/order/ListPage', { limit, page, orderStatus }).returns<
    Page<CompanyOrderRow & { batchNo: string; peopleCount: Code }>
  >();
export const getTaskBatchOrderDetail = (orderNo: Value) =>
  get('/taskBatch/order/details', { orderNo }).returns<KeywordOrderDetail>();
