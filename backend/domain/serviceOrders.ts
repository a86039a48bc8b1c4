/*
 * Takes an order for a shop's services from creation to payment. An order starts unpaid and is
 * paid either from the balance or through a vendor payment; both ways end in `markPaid`, which
 * sets the status and time together. `paidAt` is what later tells a paid order from one that was
 * closed unpaid.
 */
import { type Context, refuse } from '../core/call';
import { fingerprint } from '../core/fingerprint';
import { sumOf } from '../core/numbers';
import type { Records } from '../records';
import { SERVICE_ORDER_STATUS, type ServiceOrder } from '../records/stores';
import type { VendorPayment } from '../records/topUps';
import type { User } from '../records/users';
import { checkPaymentPassword, debit, newOrderNo } from './ledger';
import { notify } from './messages';
import { requireShop } from './stores';

/** Hundredths. */
export const totalOf = ({ services }: ServiceOrder) => sumOf(services, ({ price }) => price);

/** Newest first. */
export const serviceOrdersOf = ({ serviceOrders }: Records, { userId }: User) =>
  serviceOrders.filter((order) => order.userId === userId).reverse();

/** Returns the id of the unpaid order. */
export function createServiceOrder(context: Context, { userId }: User, shopId: string, serviceIds: string[]) {
  const { merchant } = requireShop(shopId);
  // The set drops repeated ids, so a service is charged once and counts once towards the minimum:
  // with a `buyLimit` of 2, the same id sent twice is refused.
  const services = [...new Set(serviceIds)].map(
    (id) => merchant.services.find(({ serveId }) => serveId === id) ?? refuse('该门店没有这项服务'),
  );
  if (services.length < merchant.buyLimit) refuse(`最少选择${merchant.buyLimit}项服务`);
  const orderId = context.newId();
  const orderNo = newOrderNo(context);
  context.records.serviceOrders.push({
    orderId,
    orderNo,
    userId,
    shopId,
    services,
    status: SERVICE_ORDER_STATUS.unpaid,
  });
  return orderId;
}

/**
 * Searches whatever list it is given and doesn't check the owner, so the caller decides whose
 * orders can be found.
 */
export function requireUnpaid(orders: ServiceOrder[], orderNo: string) {
  const order = orders.find((one) => one.orderNo === orderNo) ?? refuse('该订单不存在');
  // An order can have left the unpaid status without being paid; `paidAt` picks the right message.
  if (order.status !== SERVICE_ORDER_STATUS.unpaid) refuse(order.paidAt ? '该订单已支付' : '该订单已关闭');
  return order;
}

export function requirePaid(records: Records, user: User, orderId: string) {
  // Looks among the user's own orders, so another user's order gets the same answer as an unknown
  // id.
  const order =
    serviceOrdersOf(records, user).find((one) => one.orderId === orderId) ?? refuse('该订单不存在');
  // Goes by `paidAt` and not by the status, so an order whose status changes after payment still
  // passes.
  return order.paidAt ? order : refuse('该订单未支付，没有券码');
}

/** The code that the shop scans. */
export const voucherOf = ({ orderNo }: ServiceOrder) => `${orderNo}-${fingerprint(`voucher ${orderNo}`)}`;

/**
 * Doesn't look at the current status: the caller must already know that the order is unpaid.
 */
function markPaid(context: Context, order: ServiceOrder) {
  const { records, now } = context;
  order.status = SERVICE_ORDER_STATUS.paid;
  order.paidAt = now;
  // A payment that is still open in WeChat or Alipay would pay the order a second time.
  records.vendorPayments = records.vendorPayments.filter(
    ({ orderNo, paid }) => paid || orderNo !== order.orderNo,
  );
  notify(context, order.userId, 'info', {
    title: '服务订单已支付',
    content: `订单${order.orderNo}已支付，到${requireShop(order.shopId).shopName}出示券码即可使用。`,
  });
}

/**
 * The order is marked paid last, so an error from the password check or the debit leaves it
 * unpaid.
 */
export function payFromBalance(context: Context, user: User, order: ServiceOrder, password: string) {
  checkPaymentPassword(user, password);
  debit(context, {
    ownerId: user.userId,
    account: 'cash',
    kind: 'serviceOrder',
    amount: totalOf(order),
    orderNo: order.orderNo,
    describes: requireShop(order.shopId).shopName,
  });
  markPaid(context, order);
}

/**
 * Looks the order up again when the vendor payment completes, so one that was paid or closed in
 * the meantime is refused.
 */
export const completeVendorServiceOrder = (context: Context, { orderNo }: VendorPayment) =>
  markPaid(context, requireUnpaid(context.records.serviceOrders, orderNo));
