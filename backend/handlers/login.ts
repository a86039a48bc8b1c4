/*
 * Turns the various ways of signing in into the same answer. Each route that signs someone in
 * obtains a user, through a password, a texted code, a one-tap token, an outside account or the
 * device route, and passes it to `loginRecord` with the time of the call. Routes with a texted
 * code hand their lookup or registration to `withCode`. The remaining routes check a name or
 * invitation code, answer a yes-or-no question as 1 or 0, end a login or build a signed string.
 */
import type * as services from '@/services/login';
import { type Call, type Handlers, refuse } from '../core/call';
import { fingerprint } from '../core/fingerprint';
import { endLogin } from '../core/session';
import {
  authenticate,
  checkUserName,
  findOrRegister,
  inviterOf,
  loginRecord,
  needsTaskAgreement,
  type Referral,
  registerByName,
  registerByPhone,
  visitorOf,
} from '../domain/accounts';
import { authorize, bindAccountToPhone } from '../domain/outsideAccounts';
import { sendCode, withCode } from '../domain/sms';
import { findUser } from '../domain/users';

/**
 * Both registration routes read the same three referral fields here, so a new field reaches them
 * together.
 */
const referralOf = ({ text }: Call): Referral => ({
  invitationCode: text('invitationCode'),
  taskCode: text('taskCode'),
  taskProtocolId: text('taskProtocolId'),
});

export const login: Handlers<typeof services> = {
  'POST /login/phoneAndPwd': ({ records, text, now }) =>
    loginRecord(authenticate(records, text('loginNo'), text('password')), now),

  'GET /login/sendPhoneVerifyCode': (call) => sendCode(call, call.text('phone')),

  'POST /login/phoneAndVerifyCode': (call) => {
    const phone = call.text('phone');
    // The lookup goes in as a callback, so `withCode` decides whether it runs and no account is
    // made ahead of that.
    const user = withCode(call, phone, call.text('verifyCode'), () => findOrRegister(call, phone));
    return loginRecord(user, call.now);
  },

  'POST /login/oneLogin': (call) => {
    // A real server would ask the carrier for the number behind this token.
    const phone = /^oneclick:(1\d{10})$/.exec(call.text('loginToken'))?.[1] ?? refuse('一键登录失败，请重试');
    // From `oneclick:13800000001` the pattern captures 13800000001. A token without exactly eleven
    // digits starting with 1 was refused above.
    return loginRecord(findOrRegister(call, phone), call.now);
  },

  'POST /login/thirdLogin': (call) => {
    const { thirdId, userId } = authorize(call, call.text('thirdType'), call.text('thirdKey'));
    const user = findUser(call.records, userId);
    // An account that isn't bound to a user yet is no failure: the answer has flag 0 and its
    // `thirdId`, the value that `bindPhoneNo` takes.
    return { flag: user ? 1 : 0, thirdId, usersLoginInfo: user ? loginRecord(user, call.now) : null };
  },

  'POST /login/bindPhoneNo': (call) => {
    const { text, now } = call;
    const phone = text('phoneNo');
    const user = withCode(call, phone, text('verifyCode'), () =>
      bindAccountToPhone(call, text('thirdId'), phone),
    );
    return loginRecord(user, now);
  },

  'GET /login/equipmentCode': (call) => loginRecord(visitorOf(call), call.now),

  'GET /login/isCashUser': ({ text }) => (needsTaskAgreement(text('taskCode')) ? 1 : 0),

  'GET /login/invitationCodeVerificat': ({ records, text }) => {
    // The braces discard what the lookup returns, so a valid code is answered without a value.
    inviterOf(records, text('invitationCode'));
  },

  'GET /login/loginNoVerificat': ({ records, text }) => checkUserName(records, text('loginNo')),

  'POST /login/phoneRegister': (call) => {
    const { text, now } = call;
    const phone = text('phone');
    const user = withCode(call, phone, text('verifyCode'), () =>
      registerByPhone(call, phone, referralOf(call)),
    );
    return loginRecord(user, now);
  },

  'POST /login/loginNoRegister': (call) =>
    loginRecord(
      registerByName(call, call.text('loginNo'), call.text('password'), referralOf(call)),
      call.now,
    ),

  'GET /login/refresh': ({ user, now }) => loginRecord(user(), now),

  'GET /login/exit': ({ signedIn }) => signedIn && endLogin(signedIn),

  'GET /zfb/getUrlZFB': ({ now }) => `app=quorilex&time=${now}&sign=${fingerprint(`quorilex ${now}`)}`,
};
