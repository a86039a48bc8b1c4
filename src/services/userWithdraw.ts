import { type Body, type Value, get, post } from './call';

export const postApplyForWithdraw = (
  body: Body<'userBankId' | 'paymentPwd' | 'payAmount' | 'receivedAmount' | 'feeRate' | 'fee'>,
) => post('/user/withdraw/applyForWithdraw', body);
export const postCalculateFee = (body: Body<'payAmount'>) => post('/user/withdraw/calculateFee', body);
export const getSelectWithdrawOrder = (payNo: Value) => get('/user/withdraw/details', { payNo });
