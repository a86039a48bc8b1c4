/*
 * A top-up starts as an unpaid order and is completed by one of three routes: a vendor's
 * confirmation, the user's own income or an App Store receipt. All of them look up the order,
 * require it to be unpaid and end in `complete`, which credits the account and closes the order.
 */
import { type Context, refuse } from '../core/call';
import type { Records } from '../records';
import { COIN_RULES, type TopUp, type VendorPayment } from '../records/topUps';
import type { User } from '../records/users';
import { checkPaymentPassword, credit, debit, newOrderNo } from './ledger';

/** Returns the number of the unpaid order. */
export function createTopUp(
  context: Context,
  { userId }: User,
  terms: Pick<TopUp, 'price' | 'amount' | 'account' | 'coinRuleId'>,
) {
  const orderNo = newOrderNo(context);
  context.records.topUps.push({ ...terms, orderNo, userId, paid: false });
  return orderNo;
}

export function orderCoins(context: Context, user: User, coinRuleId: string) {
  // The bonus is credited but not charged: 100 coins with a bonus of 10 credit 110 for the same
  // `price`.
  const { coins, bonus, price } =
    COIN_RULES.find(({ id }) => id === coinRuleId) ?? refuse('该充值档位不存在');
  return createTopUp(context, user, { price, amount: coins + bonus, account: 'coins', coinRuleId });
}

/**
 * With a `user`, somebody else's order is refused just like a missing one. The vendor route passes
 * none, as its payment record already names the order.
 */
const requireTopUp = ({ topUps }: Records, orderNo: string, user?: User) =>
  topUps.find((one) => one.orderNo === orderNo && (!user || one.userId === user.userId)) ??
  refuse('该订单不存在');

export function requireUnpaidTopUp(records: Records, orderNo: string, user?: User) {
  const topUp = requireTopUp(records, orderNo, user);
  return topUp.paid ? refuse('该订单已支付') : topUp;
}

function complete(context: Context, topUp: TopUp, describes: string) {
  const { userId: ownerId, account, amount, orderNo } = topUp;
  credit(context, { ownerId, account, kind: 'topUp', amount, orderNo, describes });
  topUp.paid = true;
}

export const completeVendorTopUp = (context: Context, { orderNo, vendor }: VendorPayment) =>
  complete(
    context,
    requireUnpaidTopUp(context.records, orderNo),
    vendor === 'wechat' ? '微信支付' : '支付宝支付',
  );

/**
 * The order and the password are checked before any money moves. The income account pays `price`,
 * while `complete` credits `amount`, which can differ.
 */
export function payTopUpFromIncome(context: Context, user: User, orderNo: string, password: string) {
  const topUp = requireUnpaidTopUp(context.records, orderNo, user);
  checkPaymentPassword(user, password);
  debit(context, {
    ownerId: user.userId,
    account: 'income',
    kind: 'topUp',
    amount: topUp.price,
    orderNo,
    describes: '充值Quoricoin',
  });
  complete(context, topUp, '经营收益账户');
}

/** A simulated App Store receipt is "product:transaction". Sending it again for the same order changes nothing. */
export function payTopUpByReceipt(context: Context, user: User, orderNo: string, receipt: string) {
  const { records } = context;
  const [productId, transactionId] = receipt.split(':');
  // Has to come before the unpaid check, which would refuse a repeated receipt because its order
  // is already paid.
  if (transactionId && requireTopUp(records, orderNo, user).transactionId === transactionId) return;
  const topUp = requireUnpaidTopUp(records, orderNo, user);
  if (!transactionId || productId !== topUp.coinRuleId) refuse('支付凭证无效');
  // The search covers all users' orders, so one transaction can pay for one order only.
  if (records.topUps.some((one) => one.transactionId === transactionId)) refuse('该支付凭证已使用');
  topUp.transactionId = transactionId;
  complete(context, topUp, 'App Store');
}
