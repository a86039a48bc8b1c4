import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';

export interface WithdrawFeePreview {
  payAmount: Code;
  fee: Code;
  feeRate: Code;
  /** What reaches the card. */
  receivedAmount: Code;
  describes: string | null;
}

export interface WithdrawOrder {
  orderNo: string;
  /** 2 is operating income; 3 is task income, whose fee is waived. */
  accountType: Code | null;
  payAmount: Code;
  fee: Code;
  /** 1 until the money has been paid out. */
  payStatus: Code | null;
  /** 1 waiting, 2 processing, 3 succeeded, 4 failed. */
  withdrawStatus: Code;
  payeeName: string | null;
  bankName: string | null;
  bankNo: string | null;
  createTime: string;
  /** When the money arrived. */
  auditTime: string | null;
  causeOfFailure: string | null;
}

export interface WithdrawalForm {
  userBankId: Code;
  paymentPwd: string;
  payAmount: Code;
  receivedAmount: Code;
  feeRate: Code;
  fee: Code;
}

export const postApplyForWithdraw = (body: WithdrawalForm) =>
  post('/user/withdraw/applyForWithdraw', body).returns<{
    info: string;
    payNo: string;
    receiveAmount: Code;
  }>();
export const postCalculateFee = (body: { payAmount: Code }) =>
  post('/user/withdraw/calculateFee', body).returns<WithdrawFeePreview>();
export const getSelectWithdrawOrder = (payNo: Value) =>
  get('/user/withdraw/details', { payNo }).returns<WithdrawOrder>();
