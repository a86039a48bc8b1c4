import type { Call, UncheckedHandlers } from '../core/call';
import { signUpload } from '../core/fileStore';
import { activityPage, joinFromPage, pageVisitor, requireActivity } from '../domain/activities';
import { acceptGiftLink, linkedGiftName } from '../domain/gifts';
import { bindOfficialAccount } from '../domain/outsideAccounts';
import { readablePackage } from '../domain/packages';
import { acceptSubsidyGift, requireGiftedSubsidy, subsidyText } from '../domain/subsidies';
import { amountToPay, confirmVendorPayment } from '../domain/vendorPayments';

function activityVisit({ records, text }: Call) {
  const activity = requireActivity(records, text('activId'));
  return { activity, visitor: pageVisitor(records, activity, text('ticket'), text('token')) };
}

/** The paths that no service function describes. */
export const unchecked: UncheckedHandlers = {
  // The only answer without an envelope.
  'GET /ossUpload/getSign': ({ signedIn, now, origin }) =>
    Response.json({ ...signUpload(signedIn?.userId, now), host: `${origin}/media`, callback: '' }),

  // Sent by the browser's simulated WeChat and Alipay; in production their own servers report payments.
  'GET /pay/amount': ({ records, text }) => amountToPay(records, text('prepayId')),
  'POST /pay/notify': (call) => confirmVendorPayment(call, call.text('prepayId')),

  // Sent by the page behind a gift link.
  'POST /subsidy/readGift': (call) => ({ name: subsidyText(requireGiftedSubsidy(call, call.text('code'))) }),
  'POST /give/readGift': (call) => ({ name: linkedGiftName(call, call.text('code')) }),
  'POST /subsidy/acceptGift': (call) => acceptSubsidyGift(call, call.text('code'), call.text('phone')),
  'POST /give/acceptGift': (call) => acceptGiftLink(call, call.text('code'), call.text('phone')),

  // Sent by the page of a shared package.
  'POST /combo/readShared': (call) => {
    const { comboName, describes, picUrlList } = readablePackage(call, call.text('id'));
    return { name: comboName, intro: describes, cover: picUrlList[0] };
  },

  // Sent by the activities' pages.
  'POST /activ/page/read': (call) => {
    const { activity, visitor } = activityVisit(call);
    return activityPage(call, activity, visitor);
  },
  'POST /activ/page/join': (call) => {
    const { activity, visitor } = activityVisit(call);
    joinFromPage(call, visitor, activity, call.text('choice'));
    return activityPage(call, activity, visitor);
  },

  // Sent by the sample page that simulates WeChat's authorisation of an official account.
  'POST /agreement/officialWechat': ({ records, text }) => bindOfficialAccount(records, text('userId')),
};
