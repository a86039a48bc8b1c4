import { type Body, type Value, get, post } from './call';

export const postComboPay = (body: Body<'orderNo' | 'paymentPwd' | 'paymentType'>) =>
  post('/pay/comboPay', body);
export const postTopUpPay = (body: Body<'orderNo' | 'paymentType'>) => post('/pay/topUpPay', body);
export const getCoinInfo = () => get('/qlxCoinRule/coinInfo');
export const getOrderAddOrder = (topUpMoney: Value) => get('/topUp/order/addOrder', { topUpMoney });
export const getAddOrderNew = (coinRuleId: Value) => get('/topUp/order/addOrderNew', { coinRuleId });
export const postTopUpPayNew = (body: Body<'orderNo' | 'paymentType' | 'receipt' | 'paymentPwd'>) =>
  post('/topUp/order/topUpPayNew', body);
