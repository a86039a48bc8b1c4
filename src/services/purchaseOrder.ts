import type { Code } from '@/base/codes';
import { type Body, type Value, get, post } from './call';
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

export const postAddOrder = (body: Body) => post('/purchase/order/addOrder', body);
export const postAddOrderNew = (
  body: Body<
    | 'purchaseCalculateType'
    | 'goodsId'
    | 'count'
    | 'companyIdA'
    | 'companyIdB'
    | 'companyNameA'
    | 'companyNameB'
    | 'contractId'
    | 'contractName'
    | 'contractNo'
    | 'fee'
    | 'feeRate'
    | 'orderAmount'
    | 'ruleDesc'
    | 'ruleId'
    | 'subjects'
    | 'startOrderTime'
    | 'endOrderTime'
    | 'totalPurchasePrice'
    | 'discount'
    | 'totalAmount'
  > & { orderDataList: PurchaseOrderLine[] },
) => post('/purchase/order/addOrder2', body);
export const getBatchType = () => get('/purchase/order/batchType');
export const getOrderGoodsListPage = (limit: Value, page: Value) =>
  get('/purchase/order/goodsListPage', { limit, page }).returns<Page<PurchasedGoods>>();
export const getOrderInfo = (orderNo: Value) =>
  get('/purchase/order/orderInfo2', { orderNo }).returns<PurchaseOrderDetail>();
export const getOrderListPage = (limit: Value, page: Value, orderStatus: Value) =>
  get('/purchase/order/orderListPageNew', { limit, page, orderStatus }).returns<Page<PurchaseOrderRecord>>();
export const getOrderRedeemListPage = (limit: Value, page: Value) =>
  get('/purchase/order/orderRedeemListPage', { limit, page }).returns<Page<HandOutRecord>>();
