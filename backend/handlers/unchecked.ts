import type { UncheckedHandlers } from '../core/call';
import { signUpload } from '../core/fileStore';
import { findByPhone } from '../domain/accounts';
import { plainPhone } from '../domain/friends';
import { acceptGiftLink } from '../domain/gifts';
import { bindOfficialAccount } from '../domain/outsideAccounts';
import { completeVendorServiceOrder } from '../domain/serviceOrders';
import { acceptGift } from '../domain/subsidies';
import { completeVendorTopUp } from '../domain/topUps';
import { confirmVendorPayment } from '../domain/vendorPayments';

/** What a confirmed WeChat or Alipay payment completes, by its purpose. */
const ON_PAID = { topUp: completeVendorTopUp, serviceOrder: completeVendorServiceOrder };

export const unchecked: UncheckedHandlers = {
  // The only answer without an envelope.
  'GET /ossUpload/getSign': ({ signedIn, now, origin }) =>
    Response.json({ ...signUpload(signedIn?.userId, now), host: `${origin}/media`, callback: '' }),

  // Sent by the browser's stand-ins, in place of the servers of WeChat and Alipay.
  'POST /pay/notify': (call) => {
    const payment = confirmVendorPayment(call, call.text('prepayId'));
    ON_PAID[payment.purpose](call, payment);
  },

  // Sent by the page behind a subsidy's gift link.
  'POST /subsidy/acceptGift': (call) =>
    acceptGift(call, call.text('code'), findByPhone(call.records, plainPhone(call.text('phone')))),

  // Sent by the page behind a package's gift link.
  'POST /give/acceptGift': (call) => acceptGiftLink(call, call.text('code'), call.text('phone')),

  // Sent by the sample page that stands in for WeChat's authorisation of an official account.
  'POST /agreement/officialWechat': ({ records, text }) => bindOfficialAccount(records, text('userId')),
};
