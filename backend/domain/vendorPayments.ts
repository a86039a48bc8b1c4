import type { VendorOrder, WeChatOrder } from '@/services/topUp';
import { type Context, refuse } from '../core/call';
import { fingerprint } from '../core/fingerprint';
import { formatAmount } from '../core/numbers';
import type { Records } from '../records';
import type { VendorPayment } from '../records/topUps';
import { completeVendorServiceOrder } from './serviceOrders';
import { completeVendorTopUp } from './topUps';

type Payable = Pick<VendorPayment, 'purpose' | 'orderNo' | 'price'>;

// Only the payer may know the id, because sending it is enough to confirm a simulated payment.
function start({ records, newId, random }: Context, vendor: VendorPayment['vendor'], order: Payable) {
  const prepayId = `${newId()}${fingerprint(String(random()))}`;
  records.vendorPayments.push({
    prepayId,
    vendor,
    purpose: order.purpose,
    orderNo: order.orderNo,
    price: order.price,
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

/** The order string that the app hands to Alipay. */
export const startAlipayPayment = (context: Context, order: Payable) =>
  new URLSearchParams({ prepayId: start(context, 'alipay', order) }).toString();

/** The older endpoints name the vendors in pinyin, write WeChat's keys in lower case and wrap Alipay's string. */
export function startOlderPayment(context: Context, paymentType: string, order: Payable): VendorOrder {
  if (paymentType === 'zhifubao') return { info: startAlipayPayment(context, order) };
  if (paymentType !== 'weixin') refuse('不支持该支付方式');
  const { nonceStr, timeStamp, ...payment } = startWeChatPayment(context, order);
  return { ...payment, noncestr: nonceStr, timestamp: timeStamp };
}

const requireUnpaid = ({ vendorPayments }: Records, prepayId: string) =>
  vendorPayments.find((one) => one.prepayId === prepayId && !one.paid) ?? refuse('该支付单不存在或已支付');

/** In yuan, as the vendor shows it to the payer. */
export const amountToPay = (records: Records, prepayId: string) =>
  formatAmount(requireUnpaid(records, prepayId).price);

/** What a confirmed payment completes, by its purpose. */
const ON_PAID = { topUp: completeVendorTopUp, serviceOrder: completeVendorServiceOrder };

/** The vendor reports that the money has arrived. */
export function confirmVendorPayment(context: Context, prepayId: string) {
  const payment = requireUnpaid(context.records, prepayId);
  payment.paid = true;
  ON_PAID[payment.purpose](context, payment);
}
