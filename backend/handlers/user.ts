/*
 * Maps each method and path of the account service to a handler that reads the request fields,
 * finds the signed-in user and hands the work to the domain functions. Calling `user()` is what
 * demands a login, so a handler that doesn't reach it is open to everybody. A phone is proved in
 * one of two ways: `withCode` runs an action with a code from the same request, while
 * `verificationPhoneNo` leaves a proof that `forgetPwd` consumes in a later one.
 */
import type * as services from '@/services/user';
import type { Handlers } from '../core/call';
import {
  bindPhone,
  changePassword,
  loginRecord,
  PROFILE_FIELDS,
  resetPassword,
  setFirstPaymentPassword,
  setReminder,
  updateProfile,
  validDigest,
} from '../domain/accounts';
import { quotaOf } from '../domain/articles';
import { startTrial } from '../domain/catalogue';
import { addFeedback } from '../domain/feedback';
import { submitIdentityCard } from '../domain/identity';
import {
  authorize,
  bindAccount,
  bindAccountAndPhone,
  bindingsOf,
  unbindAccount,
} from '../domain/outsideAccounts';
import { consumeVerification, verifyPhone, withCode } from '../domain/sms';
import { completeTask } from '../domain/tasks';
import { addUsage, endTeenMode, startTeenMode } from '../domain/teenMode';
import { requireUser } from '../domain/users';
import { TASK } from '../records/tasks';

export const user: Handlers<typeof services> = {
  'POST /user/forgetPassword': (call) => {
    const { records, text } = call;
    const phone = text('phoneNo');
    withCode(call, phone, text('verifyCode'), () =>
      resetPassword(records, phone, 'password', text('password')),
    );
  },

  'POST /user/verificationPhoneNo': (call) => verifyPhone(call, call.text('phone'), call.text('verifyCode')),

  'POST /user/forgetPwd': (call) => {
    const { records, text, user } = call;
    // A signed-in user sends no phone number.
    const phone = text('phone') || (user().phoneNo ?? '');
    // A payment password is meant only if neither a phone nor appPwd is sent: { paymentPwd } gives
    // true, { appPwd } and { phone, appPwd } give false. A request with a phone can thus change
    // only the login password.
    const isPayment = !text('phone') && !text('appPwd');
    // Checked before the proof is consumed, so that a malformed password doesn't cost the user the
    // verification.
    const password = validDigest(text(isPayment ? 'paymentPwd' : 'appPwd'));
    // Has to come before the reset, since it refuses a phone that this device hasn't proved.
    consumeVerification(call, phone);
    resetPassword(records, phone, isPayment ? 'paymentPwd' : 'password', password);
  },

  'POST /user/addPwd': ({ text, user }) => setFirstPaymentPassword(user(), text('paymentPwd')),

  'POST /user/updatePwd': ({ text, user }) =>
    text('paymentPwd')
      ? changePassword(user(), 'paymentPwd', text('paymentOldPwd'), text('paymentPwd'))
      : changePassword(user(), 'password', text('appOldPwd'), text('appPwd')),

  'POST /user/updatePhoneNo': (call) => {
    // Taken before the code is checked, so a caller without a login is turned away with the code
    // untouched.
    const user = call.user();
    const phone = call.text('phone');
    withCode(call, phone, call.text('verifyCode'), () => bindPhone(call, user, phone));
    // Built after the binding, so that the client receives the new number and level.
    return loginRecord(user, call.now);
  },

  'POST /user/bindPhoneForThird': (call) => {
    const { text, now } = call;
    const user = call.user();
    const phone = text('phoneNo');
    // The thirdId is the one that `bindThird` returned with flag 0.
    withCode(call, phone, text('verifyCode'), () => bindAccountAndPhone(call, user, text('thirdId'), phone));
    return loginRecord(user, now);
  },

  'POST /user/bindThird': (call) => {
    const user = call.user();
    const account = authorize(call, call.text('thirdType'), call.text('thirdKey'));
    // With flag 0 nothing was bound, and the client continues with the thirdId and a phone.
    return { flag: bindAccount(call.records, account, user) ? 1 : 0, thirdId: account.thirdId };
  },

  'GET /user/unboundThird': ({ records, user, text }) =>
    unbindAccount(records, user().userId, text('thirdType')),

  'GET /user/getThirdInfo': ({ records, user }) => bindingsOf(records, user()),

  'POST /user/update': (call) => {
    const { user, body, text } = call;
    // Keeps an empty value apart from a missing one: { city: '' } clears the city, while a
    // province that isn't sent stays as it was. `Object(body)` lets a request without a body pass
    // as one with no fields. Keys outside PROFILE_FIELDS are dropped here.
    const sent = PROFILE_FIELDS.filter((key) => key in Object(body));
    updateProfile(user(), Object.fromEntries(sent.map((key) => [key, text(key)])));
    // Comes last, so a refused update doesn't complete the task.
    completeTask(call, user(), TASK.updateProfile);
  },

  'GET /user/getUserHomepageInfo': ({ records, text }) => {
    // Needs no login, so the answer names its few fields and never passes on the whole record.
    const owner = requireUser(records, text('userId'));
    return {
      userName: owner.nickname ?? '',
      userHeadImg: owner.headUrl ?? '',
      medalCnt: owner.medalCnt ?? 0,
      medalUrl: owner.medalUrl,
      medalName: owner.medalName,
      medalLevel: owner.hidden.medalLevel,
    };
  },

  'POST /user/personalization/update': ({ user, text }) => setReminder(user(), text),

  'POST /user/addAttestation': (call) => {
    const { user, text } = call;
    const card = {
      idName: text('idName'),
      idNo: text('idNo'),
      cardContraryUrl: text('cardContraryUrl'),
      cardFrontUrl: text('cardFrontUrl'),
    };
    submitIdentityCard(call, user(), card);
  },

  'GET /user/userAttestation': ({ user }) => {
    // A user who hasn't submitted a card gets empty strings.
    const { hidden, attestationAuditReason } = user();
    return {
      idName: hidden.card?.idName ?? '',
      idNo: hidden.card?.idNo ?? '',
      auditReason: attestationAuditReason,
    };
  },

  'POST /user/addUserFeedback': (call) => addFeedback(call, call.user(), call.text('feedbackContent')),

  'GET /user/addUseTime': ({ user, text, now }) => addUsage(user(), Number(text('dateTime')), now),

  'POST /user/addJuvenilePwd': ({ user, text }) => startTeenMode(user(), text('juvenilePwd')),

  'GET /user/openOrCloseJuvenile': ({ user, text }) => endTeenMode(user(), text('juvenilePwd')),

  'GET /user/getCourseTrialNum': ({ user }) => user().hidden.trials,

  'GET /user/saveUserTryRecord': ({ records, user, text }) => startTrial(records, user(), text('courseId')),

  'POST /user/getpublishedNum': ({ records, user }) => {
    // The same pair as in the handler below, but each endpoint has its own field names for it.
    const { used, total } = quotaOf(records, user(), 'published');
    return { usedCount: used, totalCount: total };
  },

  'GET /user/aiUpdateSurplusNum': ({ records, user }) => {
    const { used, total } = quotaOf(records, user(), 'rewritten');
    return { totalNum: total, usedNum: used };
  },
};
