import type { WeChatOrder } from '@/services/topUp';
import { type Context, refuse } from '../core/call';
import { fingerprint } from '../core/session';
import type { VendorPayment } from '../records/topUps';

type Payable = Pick<VendorPayment, 'purpose' | 'orderNo'>;

// Only the payer may know the id: the stand-in for the vendor's server confirms a payment with it.
function start({ records, newId, random }: Context, vendor: VendorPayment['vendor'], order: Payable) {
  const prepayId = `${newId()}${fingerprint(String(random()))}`;
  records.vendorPayments.push({
    prepayId,
    vendor,
    purpose: order.purpose,
    orderNo: order.orderNo,
    paid: false,
  });
  return prepayId;
}

/** What the app hands to WeChat. */
export function startWeChatPayment(context: Context, order: Payable): WeChatOrder {
  const prepayid = start(context, 'wechat', order);
  return {
    partnerid: '1600000001',
    prepayid,
    nonceStr: fingerprint(prepayid),
    timeStamp: String(Math.floor(context.now / 1000)),
    package: 'Sign=WXPay',
    sign: fingerprint(`${prepayid} ${order.orderNo}`),
  };
}

/** The order string that the app hands to Alipay; `price` is hundredths of a yuan. */
export const startAlipayPayment = (context: Context, order: Payable, price: number) =>
  new URLSearchParams({
    prepayId: start(context, 'alipay', order),
    amount: (price / 100).toFixed(2),
  }).toString();

/** The vendor reports that the money has arrived. */
export function confirmVendorPayment({ records }: Context, prepayId: string) {
  const payment = records.vendorPayments.find((one) => one.prepayId === prepayId && !one.paid);
  if (!payment) refuse('该支付单不存在或已支付');
  payment.paid = true;
  return payment;
}
