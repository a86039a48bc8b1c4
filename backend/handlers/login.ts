import type { ThirdLogin } from '@/services/login';
import { type Call, type Handlers, refuse } from '../core/call';
import { endLogin, fingerprint, recordOf } from '../core/session';
import { sendCode, withCode } from '../domain/sms';
import { COMPANIES, type OutsideAccount, type User, newUser } from '../records/users';
import { timeText } from '../records/writing';

/** The task codes that a registration can bring: whether the task agreement must be heard first. */
const TASK_CODES = new Map([
  ['CASH2024', 1],
  ['TASK2024', 0],
]);

export const userOfPhone = ({ records }: Call, phone: string) =>
  records.users.find(({ phoneNo }) => phone && phoneNo === phone);

export const registered = (call: Call, phone: string) =>
  userOfPhone(call, phone) ?? refuse('该手机号还没有注册，请先注册');

/** A password, which only ever travels as its MD5 digest. */
export function digest({ text }: Call, key: string) {
  if (!/^[\da-f]{32}$/.test(text(key))) refuse('密码格式不正确');
  return text(key);
}

const agreementFor = ({ text }: Call) =>
  text('taskCode') ? (TASK_CODES.get(text('taskCode')) ?? refuse('任务激活码不存在')) : 0;

function inviter({ records, text }: Call) {
  const code = text('invitationCode');
  if (!code) return undefined;
  return records.users.find(({ invitationCode }) => invitationCode === code) ?? refuse('邀请码不存在');
}

function freeName({ records, text }: Call) {
  const name = text('loginNo');
  if (!/^(?=.*\d)(?=.*[a-z])[a-z\d]{6,12}$/i.test(name)) refuse('用户名请输入6-12位字母数字组合');
  if (records.users.some(({ loginNo }) => loginNo === name)) refuse('该用户名已被使用');
  return name;
}

function register(call: Call, profile: Partial<User>, hidden: Partial<User['hidden']> = {}) {
  const { records, text, now } = call;
  const referrerId = inviter(call)?.userId ?? null;
  if (agreementFor(call) && !text('taskProtocolId')) refuse('请先收听任务协议');
  const userId = String(Math.max(...records.users.map((user) => Number(user.userId))) + 1);
  const user = newUser(userId, { createTime: timeText(now), ...hidden }, { referrerId, ...profile });
  records.users.push(user);
  return user;
}

const companyOf = (type: string) => COMPANIES.find(({ thirdType }) => thirdType === type);

function openidOf(answer: string): string {
  try {
    return String(JSON.parse(answer).openid);
  } catch {
    return '';
  }
}

/** The outside account that the caller has just signed in to. */
export function outsideAccount({ records, text, now, random }: Call) {
  const thirdType = text('thirdType');
  const thirdKey = thirdType === '1' ? openidOf(text('thirdKey')) : text('thirdKey');
  const company = companyOf(thirdType);
  if (!company || !thirdKey.startsWith(company.key)) refuse('授权失败，请重试');

  const known = records.outsideAccounts.find(
    (one) => one.thirdType === thirdType && one.thirdKey === thirdKey,
  );
  if (known) return known;
  const account: OutsideAccount = {
    thirdId: fingerprint(`${thirdKey} ${now} ${random()}`),
    thirdType,
    thirdKey,
  };
  records.outsideAccounts.push(account);
  return account;
}

/** The outside account to which a phone is being bound. */
export const accountToBind = ({ records, text }: Call) =>
  records.outsideAccounts.find(({ thirdId }) => thirdId === text('thirdId')) ??
  refuse('授权已失效，请重新登录');

/** An outside account belongs to one user, and a user has one with each company. */
export function checkFree({ records }: Call, account: OutsideAccount, user?: User) {
  const company = companyOf(account.thirdType)?.thirdName;
  if (account.userId && account.userId !== user?.userId) refuse(`该${company}账号已绑定其他用户`);
  const others = records.outsideAccounts.filter(
    (one) => one !== account && one.thirdType === account.thirdType,
  );
  if (user && others.some(({ userId }) => userId === user.userId)) refuse(`该用户已绑定其他${company}账号`);
}

export const login: Handlers = {
  'POST /login/phoneAndPwd': (call) => {
    const name = call.text('loginNo');
    const user =
      userOfPhone(call, name) ?? call.records.users.find(({ loginNo }) => name && loginNo === name);
    if (!user?.hidden.password || user.hidden.password !== call.text('password')) refuse('账号或密码错误');
    return recordOf(user, call.now);
  },

  'GET /login/sendPhoneVerifyCode': (call) => sendCode(call, call.text('phone')),

  'POST /login/phoneAndVerifyCode': (call) => {
    const phone = call.text('phone');
    return withCode(call, phone, () => {
      // The first login with a phone is its registration.
      return recordOf(userOfPhone(call, phone) ?? register(call, { phoneNo: phone }), call.now);
    });
  },

  'POST /login/oneLogin': (call) => {
    // The carrier's token, which its server would turn into the number of the phone.
    const phoneNo =
      /^oneclick:(1\d{10})$/.exec(call.text('loginToken'))?.[1] ?? refuse('一键登录失败，请重试');
    return recordOf(userOfPhone(call, phoneNo) ?? register(call, { phoneNo }), call.now);
  },

  'POST /login/thirdLogin': (call): ThirdLogin => {
    const { thirdId, userId } = outsideAccount(call);
    const user = call.records.users.find((one) => one.userId === userId);
    return { flag: user ? 1 : 0, thirdId, usersLoginInfo: user ? recordOf(user, call.now) : null };
  },

  'POST /login/bindPhoneNo': (call) => {
    const phoneNo = call.text('phoneNo');
    return withCode(call, phoneNo, () => {
      const account = accountToBind(call);
      const owner = userOfPhone(call, phoneNo);
      checkFree(call, account, owner);
      const user = owner ?? register(call, { phoneNo });
      account.userId = user.userId;
      return recordOf(user, call.now);
    });
  },

  'GET /login/equipmentCode': (call) => {
    const equipmentCode = call.device || refuse('无法识别您的设备');
    const visitor = call.records.users.find(({ hidden }) => hidden.equipmentCode === equipmentCode);
    return recordOf(visitor ?? register(call, { userLevel: '6' }, { equipmentCode }), call.now);
  },

  'GET /login/isCashUser': agreementFor,

  'GET /login/invitationCodeVerificat': (call) => {
    inviter(call);
  },

  'GET /login/loginNoVerificat': (call) => {
    freeName(call);
  },

  'POST /login/phoneRegister': (call) => {
    const phoneNo = call.text('phone');
    return withCode(call, phoneNo, () => {
      if (userOfPhone(call, phoneNo)) refuse('该手机号已注册，请直接登录');
      return recordOf(register(call, { phoneNo }), call.now);
    });
  },

  'POST /login/loginNoRegister': (call) =>
    recordOf(register(call, { loginNo: freeName(call) }, { password: digest(call, 'password') }), call.now),

  'GET /login/refresh': ({ user, now }) => recordOf(user(), now),

  'GET /login/exit': ({ signedIn }) => signedIn && endLogin(signedIn),

  'GET /zfb/getUrlZFB': ({ now }) => `app=quorilex&time=${now}&sign=${fingerprint(`quorilex ${now}`)}`,
};
