import type { Code } from '@/base/codes';
import { type Body, type Value, get, post } from './call';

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
    | 'orderDataList'
    | 'discount'
    | 'totalAmount'
  >,
) => post('/purchase/order/addOrder2', body);
export const getBatchType = () => get('/purchase/order/batchType');
export const getOrderGoodsListPage = (limit: Value, page: Value) =>
  get('/purchase/order/goodsListPage', { limit, page });
export const getOrderInfo = (orderNo: Value) => get('/purchase/order/orderInfo2', { orderNo });
export const getOrderListPage = (limit: Value, page: Value, orderStatus: Value) =>
  get('/purchase/order/orderListPageNew', { limit, page, orderStatus });
export const getOrderRedeemListPage = (limit: Value, page: Value) =>
  get('/purchase/order/orderRedeemListPage', { limit, page });
