import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';

/** An amount of Quoricoin on sale. */
export interface CoinRule {
  /** Also the product id of the in-app purchase. */
  id: Code;
  coinCount: Code;
  /** The bonus. */
  giveCoinCount: Code;
  /** Yuan. */
  coinPrice: Code;
}

export interface CoinInfo {
  /** The balance. */
  coinAccountMoney: Code;
  repsList: CoinRule[] | null;
  /** Notes on topping up, as plain text. */
  content: string | null;
}

/** False for an empty answer. A user who never had coins may lack the balance alone. */
export const hasCoinInfo = ({ coinAccountMoney, repsList }: CoinInfo) =>
  coinAccountMoney != null || repsList != null;

/** A payment for WeChat. The older endpoints write `noncestr` and `timestamp`. */
export interface WeChatOrder {
  partnerid: string;
  prepayid: string;
  nonceStr?: string;
  noncestr?: string;
  timeStamp?: string;
  timestamp?: string;
  package: string;
  sign: string;
}

/** What is handed to WeChat, or Alipay's order string; the older endpoints wrap that in `info`. */
export type VendorOrder = WeChatOrder | string | { info: string };

export interface TopUpPayment {
  orderNo: string;
  paymentType: Code;
  receipt?: string;
  paymentPwd?: string;
}

export const postComboPay = (body: { orderNo: string; paymentPwd: string; paymentType: Code }) =>
  post('/pay/comboPay', body);
export const postTopUpPay = (body: { orderNo: string; paymentType: Code }) =>
  post('/pay/topUpPay', body).returns<VendorOrder>();
export const getCoinInfo = () => get('/qlxCoinRule/coinInfo').returns<CoinInfo>();
export const getOrderAddOrder = (topUpMoney: Value) =>
  get('/topUp/order/addOrder', { topUpMoney }).returns<{ orderNo: string }>();
export const getAddOrderNew = (coinRuleId: Value) =>
  get('/topUp/order/addOrderNew', { coinRuleId }).returns<{ orderNo: string }>();
export const postTopUpPayNew = (body: TopUpPayment) =>
  post('/topUp/order/topUpPayNew', body).returns<VendorOrder | null>();
