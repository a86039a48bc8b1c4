import type { Code } from '@/base/codes';
import type { Amount } from '@/base/money';
import { type Value, get, post } from './call';
import type { PurchaseOrderLine } from './cart';
import type { Page } from './request';

/** One package that an organisation has ordered. */
export interface PurchasedGoods {
  goodsId: Code;
  goodsName: string;
  goodsPicUrl?: string | null;
  price: Code;
  purchaseCount: Code;
  /** Not handed out yet. */
  surplusCount?: Code;
  /** Before and after the discount. */
  totalPrice?: Code;
  totalDiscountPrice?: Code;
}

export interface PurchaseOrderRecord {
  orderNo: string;
  /** 1 unpaid, 2 in progress, 3 completed, 4 closed. */
  orderStatus: Code;
  goodsList: PurchasedGoods[] | null;
  goodsCount: Code;
  totalAmount: Code;
}

interface PurchaseOrderDetail extends Pick<PurchaseOrderRecord, 'orderNo' | 'goodsList' | 'totalAmount'> {
  contractNo: string;
  createTime: string;
  /** The order amount. */
  payPrice: Code;
  fee: Code;
  /** The discount. */
  deductPrice: Code;
}

/** One copy of a purchased package that went to a member. */
interface HandOutRecord {
  goodsName: string;
  createTime: string;
  userName: string;
}

export interface PurchaseOrderForm {
  /** 1 from a package's page, with `goodsId` and `count`; 2 from the cart. */
  purchaseCalculateType: number;
  goodsId?: Code;
  count?: Code;
  companyIdA: Code;
  companyIdB: Code;
  companyNameA: string;
  companyNameB: string;
  contractId: Code;
  contractName: string;
  contractNo: string;
  /** The one that the rule doesn't use is empty. */
  fee: string;
  feeRate: string;
  orderAmount: Amount;
  ruleDesc: string;
  ruleId: Code;
  subjects: string;
  startOrderTime: string;
  endOrderTime: string;
  totalPurchasePrice: Amount;
  discount: Amount;
  totalAmount: Code;
  orderDataList: PurchaseOrderLine[];
}

export const postAddOrder = (body: object) => post('/purchase/order/addOrder', body);
export const postAddOrderNew = (body: PurchaseOrderForm) => post('/purchase/order/addOrder2', body);
export const getBatchType = () => get('/purchase/order/batchType');
export const getOrderGoodsListPage = (limit: number, page: number) =>
  get('/purchase/order/goodsListPage', { limit, page }).returns<Page<PurchasedGoods>>();
export const getOrderInfo = (orderNo: Value) =>
  get('/purchase/order/orderInfo2', { orderNo }).returns<PurchaseOrderDetail>();
export const getOrderListPage = (limit: number, page: number, orderStatus: Value) =>
  get('/purchase/order/orderListPageNew', { limit, page, orderStatus }).returns<Page<PurchaseOrderRecord>>();
export const getOrderRedeemListPage = (limit: number, page: number) =>
  get('/purchase/order/orderRedeemListPage', { limit, page }).returns<Page<HandOutRecord>>();
