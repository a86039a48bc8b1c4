/*
 * Answers the login requests: by password, by text message code, refresh and exit. Both ways of
 * logging in first find a user and then return what `recordOf` makes of it.
 */
import { type Call, type Handlers, refuse } from './call';
import { endLogin, recordOf } from './session';
import { checkCode, sendCode } from './sms';

/**
 * The test for an empty phone keeps a request without a number from matching a user whose phoneNo
 * is empty.
 */
const userOfPhone = ({ records }: Call, phone: string) =>
  records.users.find(({ phoneNo }) => phone && phoneNo === phone);

export const login: Handlers = {
  'POST /login/phoneAndPwd': (call) => {
    const name = call.text('loginNo');
    // The phone number is tried before the login name.
    const user =
      userOfPhone(call, name) ?? call.records.users.find(({ loginNo }) => name && loginNo === name);
    // An unknown account, one without a password and a wrong password all get the same message.
    if (!user?.hidden.password || user.hidden.password !== call.text('password')) refuse('账号或密码错误');
    return recordOf(user);
  },

  'GET /login/sendPhoneVerifyCode': (call) => sendCode(call, call.text('phone')),

  'POST /login/phoneAndVerifyCode': (call) => {
    // Its result is not used, so a wrong code must throw; only then does the lookup reveal whether
    // the phone is registered.
    checkCode(call, call.text('phone'), call.text('verifyCode'));
    return recordOf(userOfPhone(call, call.text('phone')) ?? refuse('该手机号还没有注册，请先注册'));
  },

  'GET /login/refresh': ({ user }) => recordOf(user()),

  'GET /login/exit': ({ signedIn }) => signedIn && endLogin(signedIn),
};
