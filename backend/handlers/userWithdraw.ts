/*
 * Answers the three steps of a withdrawal: preview the fee, apply, and look up the order by its
 * payNo.
 */
import type * as services from '@/services/userWithdraw';
import type { Handlers } from '../core/call';
import { previewFee, withdraw, withdrawalOrder } from '../domain/withdrawals';

export const userWithdraw: Handlers<typeof services> = {
  'POST /user/withdraw/calculateFee': ({ records, text, user }) =>
    previewFee(records, user(), text('payAmount')),

  'POST /user/withdraw/applyForWithdraw': (call) => {
    const { text } = call;
    // The fee and received amount come from the form, not from a fresh preview, so that `withdraw`
    // can refuse when they no longer hold.
    return withdraw(call, call.user(), {
      userBankId: text('userBankId'),
      paymentPwd: text('paymentPwd'),
      payAmount: text('payAmount'),
      receivedAmount: text('receivedAmount'),
      fee: text('fee'),
    });
  },

  'GET /user/withdraw/details': ({ records, text, user }) => withdrawalOrder(records, user(), text('payNo')),
};
