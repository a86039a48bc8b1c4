/*
 * Creates top-up orders and starts or completes their payment. An order is made first, and its
 * number then goes to a pay path. Vendor payments only begin here and are credited when the vendor
 * reports them, while a receipt or earned income settles the order within the request. Amounts are
 * kept in hundredths and divided by 100 for replies.
 */
import type * as services from '@/services/topUp';
import { type Handlers, refuse } from '../core/call';
import { balanceOf, parseAmount } from '../domain/ledger';
import {
  createTopUp,
  orderCoins,
  payTopUpByReceipt,
  payTopUpFromIncome,
  requireUnpaidTopUp,
} from '../domain/topUps';
import { startAlipayPayment, startOlderPayment, startWeChatPayment } from '../domain/vendorPayments';
import { COIN_RULES, TOP_UP_NOTES } from '../records/topUps';

const PAYMENT_TYPE = { wechat: '1', alipay: '2', receipt: '6', income: '9' };

export const topUp: Handlers<typeof services> = {
  'GET /qlxCoinRule/coinInfo': ({ records, user }) => ({
    coinAccountMoney: balanceOf(records, user().userId, 'coins') / 100,
    content: TOP_UP_NOTES,
    repsList: COIN_RULES.map(({ id, coins, bonus, price }) => ({
      id,
      coinCount: coins / 100,
      giveCoinCount: bonus / 100,
      coinPrice: price / 100,
    })),
  }),

  'GET /topUp/order/addOrder': (call) => {
    const amount = parseAmount(call.text('topUpMoney'));
    // A cash top-up credits exactly what is paid, so price and amount are the same.
    return { orderNo: createTopUp(call, call.user(), { price: amount, amount, account: 'cash' }) };
  },

  'POST /pay/topUpPay': (call) => {
    // The price comes from the stored order, not from the request, so the client cannot change it.
    const { orderNo, price } = requireUnpaidTopUp(call.records, call.text('orderNo'), call.user());
    return startOlderPayment(call, call.text('paymentType'), { purpose: 'topUp', orderNo, price });
  },

  'GET /topUp/order/addOrderNew': (call) => ({
    orderNo: orderCoins(call, call.user(), call.text('coinRuleId')),
  }),

  'POST /topUp/order/topUpPayNew': (call) => {
    const { records, text } = call;
    const user = call.user();
    const orderNo = text('orderNo');
    const type = text('paymentType');
    if (type === PAYMENT_TYPE.wechat || type === PAYMENT_TYPE.alipay) {
      const { price } = requireUnpaidTopUp(records, orderNo, user);
      const order = { purpose: 'topUp', orderNo, price } as const;
      return type === PAYMENT_TYPE.wechat ? startWeChatPayment(call, order) : startAlipayPayment(call, order);
    }
    // These two have nothing for the client to continue with, so the reply is null; an unknown
    // type is refused before that.
    if (type === PAYMENT_TYPE.receipt) payTopUpByReceipt(call, user, orderNo, text('receipt'));
    else if (type === PAYMENT_TYPE.income) payTopUpFromIncome(call, user, orderNo, text('paymentPwd'));
    else refuse('不支持该支付方式');
    return null;
  },
};
