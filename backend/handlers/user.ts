import type { Attestation, HomepageInfo, ThirdBinding, ThirdInfo } from '@/services/user';
import { type Call, type Handlers, refuse } from '../core/call';
import { recordOf } from '../core/session';
import { provePhone, takeProof, withCode } from '../domain/sms';
import { COMPANIES, type User } from '../records/users';
import { accountToBind, checkFree, digest, outsideAccount, registered, userOfPhone } from './login';

const PROFILE = [
  ...(['nickname', 'age', 'profession', 'headUrl', 'province', 'city', 'counties'] as const),
  ...(['maritalStatus', 'childrenStatus', 'birthday'] as const),
];
const REMINDERS = ['isAttestationRemind', 'isAttestationPrizeRemind', 'isAttestationFailRemind'] as const;

/** What the list of bindings shows: articles go to the official account, nobody signs in with it. */
const BINDINGS = [
  ...COMPANIES.filter(({ thirdName }) => thirdName !== 'Apple'),
  { thirdType: '11', thirdName: '微信公众号' },
];

const REVIEW_TAKES = 60_000;
const DAILY_USE = 40 * 60;

/** Gives the user this phone, by which a visitor becomes an ordinary user. */
function bindPhone(call: Call, user: User, phone: string) {
  const owner = userOfPhone(call, phone);
  if (owner && owner !== user) refuse('该手机号已绑定其他用户');
  // Else whoever gets hold of a login could take the account over.
  if (user.phoneNo && user !== owner) takeProof(call, user.phoneNo);
  user.phoneNo = phone;
  if (user.userLevel === '6') user.userLevel = '1';
  delete user.hidden.equipmentCode;
  return recordOf(user, call.now);
}

/** Whether the last sign of an identity number follows from the others, as it must. */
function holds(idNo: string) {
  const sum = idNo
    .slice(0, 17)
    .split('')
    .reduce((all, digit, i) => all + Number(digit) * (2 ** (17 - i) % 11), 0);
  return idNo[17]?.toUpperCase() === '10X98765432'[sum % 11];
}

export const user: Handlers = {
  'POST /user/forgetPassword': (call) => {
    const phone = call.text('phoneNo');
    withCode(call, phone, () => {
      registered(call, phone).hidden.password = digest(call, 'password');
    });
  },

  'POST /user/verificationPhoneNo': (call) => provePhone(call, call.text('phone')),

  'POST /user/forgetPwd': (call) => {
    // Without a phone the signed-in user means himself.
    const phone = call.text('phone') || (call.user().phoneNo ?? '');
    const paying = !call.text('phone') && !call.text('appPwd');
    const password = digest(call, paying ? 'paymentPwd' : 'appPwd');
    takeProof(call, phone);
    registered(call, phone).hidden[paying ? 'paymentPwd' : 'password'] = password;
  },

  'POST /user/addPwd': (call) => {
    const { hidden } = call.user();
    if (hidden.paymentPwd) refuse('您已设置支付密码');
    hidden.paymentPwd = digest(call, 'paymentPwd');
  },

  'POST /user/updatePwd': (call) => {
    const { hidden } = call.user();
    const [kept, key, oldKey] = call.text('paymentPwd')
      ? (['paymentPwd', 'paymentPwd', 'paymentOldPwd'] as const)
      : (['password', 'appPwd', 'appOldPwd'] as const);
    if (!hidden[kept] || hidden[kept] !== call.text(oldKey)) refuse('旧密码错误');
    hidden[kept] = digest(call, key);
  },

  'POST /user/updatePhoneNo': (call) => {
    const [user, phone] = [call.user(), call.text('phone')];
    return withCode(call, phone, () => bindPhone(call, user, phone));
  },

  'POST /user/bindPhoneForThird': (call) => {
    const [user, phone] = [call.user(), call.text('phoneNo')];
    return withCode(call, phone, () => {
      const account = accountToBind(call);
      checkFree(call, account, user);
      const record = bindPhone(call, user, phone);
      account.userId = user.userId;
      return record;
    });
  },

  'POST /user/bindThird': (call): ThirdBinding => {
    const user = call.user();
    const account = outsideAccount(call);
    checkFree(call, account, user);
    if (user.phoneNo) account.userId = user.userId;
    return { flag: user.phoneNo ? 1 : 0, thirdId: account.thirdId };
  },

  'GET /user/unboundThird': ({ records, user, text }) => {
    const { userId } = user();
    records.outsideAccounts = records.outsideAccounts.filter(
      (one) => one.userId !== userId || one.thirdType !== text('thirdType'),
    );
  },

  'GET /user/getThirdInfo': ({ records, user }): ThirdInfo[] => {
    const { userId } = user();
    const bound = records.outsideAccounts.filter((one) => one.userId === userId);
    return BINDINGS.map(({ thirdType, thirdName }) => ({
      thirdType,
      thirdName,
      status: bound.some((one) => one.thirdType === thirdType) ? 1 : 0,
    }));
  },

  'POST /user/update': ({ user, body, text }) => {
    const person = user();
    const sent = PROFILE.filter((key) => key in Object(body));
    if (sent.includes('nickname') && !/^[\p{Script=Han}a-z\d]{2,15}$/iu.test(text('nickname'))) {
      refuse('昵称限2～15个中文、英文或数字');
    }
    Object.assign(person, Object.fromEntries(sent.map((key) => [key, text(key)])));
  },

  'GET /user/getUserHomepageInfo': ({ records, text }): HomepageInfo => {
    const shown = records.users.find(({ userId }) => userId === text('userId')) ?? refuse('该用户不存在');
    return {
      userName: shown.nickname ?? '',
      userHeadImg: shown.headUrl ?? '',
      medalCnt: shown.medalCnt ?? 0,
      medalUrl: shown.medalUrl,
      medalName: shown.medalName,
      medalLevel: shown.hidden.medalLevel,
    };
  },

  'POST /user/personalization/update': ({ user, text }) => {
    const person = user();
    const reminder = REMINDERS.find((key) => /^[01]$/.test(text(key))) ?? refuse('提交的内容有误');
    person[reminder] = text(reminder);
  },

  'POST /user/addAttestation': ({ user, text, now }) => {
    const person = user();
    if (person.attestationStatus === '1') refuse('您的认证信息正在审核中，请耐心等待');
    if (person.attestationStatus === '2') refuse('您已通过实名认证');
    const idNo = text('idNo');
    const complete = ['idName', 'cardContraryUrl', 'cardFrontUrl'].every(text);
    if (!complete || !/^(\d{15}|\d{17}[\dX])$/i.test(idNo)) refuse('认证信息不完整');
    person.hidden.card = {
      idName: text('idName'),
      idNo: idNo.slice(0, 4) + '*'.repeat(idNo.length - 8) + idNo.slice(-4),
      cardContraryUrl: text('cardContraryUrl'),
      cardFrontUrl: text('cardFrontUrl'),
      reviewedAt: now + REVIEW_TAKES,
      problem: holds(idNo) ? undefined : '身份证号有误，请核对后重新提交',
    };
    Object.assign(person, { attestationStatus: '1', attestationAuditReason: null });
  },

  'GET /user/userAttestation': ({ user }): Attestation => {
    const { hidden, attestationAuditReason } = user();
    return {
      idName: hidden.card?.idName ?? '',
      idNo: hidden.card?.idNo ?? '',
      auditReason: attestationAuditReason,
    };
  },

  'POST /user/addUserFeedback': ({ user, text }) => {
    user().hidden.feedback.push(text('feedbackContent') || refuse('您还没提出建议呢'));
  },

  'GET /user/addUseTime': ({ user, text, now }) => {
    const { hidden, phoneNo } = user();
    if (!phoneNo) refuse('请先绑定手机号', '1018');
    const seconds = Number(text('dateTime'));
    if (!(seconds > 0)) refuse('提交的内容有误');

    const time = new Date(now);
    if (time.getHours() < 6 || time.getHours() >= 22) refuse('青少年模式的开放时间为6:00至22:00', '4421');
    const day = time.toDateString();
    const used = hidden.use?.day === day ? hidden.use.seconds : 0;
    if (used >= DAILY_USE) refuse('您今天的使用时长已累计40分钟', '4420');
    hidden.use = { day, seconds: used + seconds };
  },

  'POST /user/addJuvenilePwd': (call) => {
    const person = call.user();
    const password = digest(call, 'juvenilePwd');
    // Whoever sits in teen mode must not change the password that ends it.
    if (person.isJuvenile === '1' && person.hidden.juvenilePwd !== password) refuse('青少年模式已开启');
    person.hidden.juvenilePwd = password;
    person.isJuvenile = '1';
  },

  'GET /user/openOrCloseJuvenile': ({ user, text }) => {
    const person = user();
    if (!person.hidden.juvenilePwd || person.hidden.juvenilePwd !== text('juvenilePwd'))
      refuse('监护密码错误');
    person.isJuvenile = '0';
  },

  'GET /user/getCourseTrialNum': ({ user }) => user().hidden.trials,

  'GET /user/saveUserTryRecord': ({ records, user, text }) => {
    const { hidden } = user();
    const tried = records.courses.find(({ courseId }) => courseId === text('courseId'));
    const { courseId } = tried ?? refuse('该课程不存在');
    if (!hidden.trials) refuse('您当前无试看次数');
    hidden.trials -= 1;
    if (!hidden.triedCourses.includes(courseId)) hidden.triedCourses.push(courseId);
  },

  'POST /user/getpublishedNum': ({ user }) => {
    const { used, total } = user().hidden.published;
    return { usedCount: used, totalCount: total };
  },

  'GET /user/aiUpdateSurplusNum': ({ user }) => {
    const { used, total } = user().hidden.rewritten;
    return { totalNum: total, usedNum: used };
  },
};
