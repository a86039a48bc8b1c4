import { type Body, type Value, get, post } from './call';

export const postAddCartReq = (body: Body<'goodsId' | 'payCount' | 'payType'>) =>
  post('/sp/cart/addCartReq', body);
export const getCalculate = (ids: Value) => get('/sp/cart/calculate', { ids });
export const getDelCartGoods = (ids: Value) => get('/sp/cart/delCartGoods', { ids });
export const getCart = (goodsIds: Value, isOperateSubsidy: Value, subsidyId: Value, subsidyRecordId: Value) =>
  get('/sp/cart/details', { goodsIds, isOperateSubsidy, subsidyId, subsidyRecordId });
export const getSpcCont = () => get('/sp/cart/getSpcCont');
export const postPurchaseCalculate = (body: Body<'orderAmount' | 'orderDataList'>) =>
  post('/sp/cart/purchase/calculate', body);
export const postSettlement = (body: Body<'settlementId' | 'payType' | 'reservationOrderId'>) =>
  post('/sp/cart/settlement', body);
export const postUpdateCartGoodsCountReq = (body: Body<'payCount' | 'scId'>) =>
  post('/sp/cart/updateCartGoodsCountReq', body);
