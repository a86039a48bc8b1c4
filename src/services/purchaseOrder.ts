import { type Body, type Value, get, post } from './call';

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
