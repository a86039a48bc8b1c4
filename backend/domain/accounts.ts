import { randomUUID } from 'node:crypto';
import type { UserRecord } from '@/base/session';
import { type Context, refuse } from '../core/call';
import { tokenOf } from '../core/session';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import { newUser, type User, USER_LEVEL } from '../records/users';
import { addInvitee } from './distribution';
import { settleIdentityReview } from './identity';
import { consumeVerification } from './sms';
import { adoptFirstGroups, requireGroupCode } from './taskGroups';
import { findByPhone } from './users';

/** The record that every login answers with; its `token` is always the personal one. */
export function loginRecord(user: User, now: number): UserRecord {
  settleIdentityReview(user, now);
  const { hidden, ...profile } = user;
  return {
    ...profile,
    token: tokenOf(user, hidden.endedLogins, 'person'),
    enterpriseToken: user.companyId ? tokenOf(user, hidden.endedLogins, 'enterprise') : null,
    isActivate: user.phoneNo ? '1' : '0',
    isRealName: user.userLevel === USER_LEVEL.visitor ? '0' : '1',
    isPaymentPwd: hidden.paymentPwd ? '1' : '0',
  };
}

/** `name` is a phone number or a user name. */
export function authenticate(records: Records, name: string, password: string) {
  const user = findByPhone(records, name) ?? records.users.find(({ loginNo }) => name && loginNo === name);
  if (!user?.hidden.password || user.hidden.password !== password) refuse('账号或密码错误');
  return user;
}

/** The code of a group that pays cash requires listening to the task agreement. */
export const needsTaskAgreement = (taskCode: string) =>
  Boolean(taskCode && requireGroupCode(taskCode).companyName);

export function inviterOf({ users }: Records, code: string) {
  if (!code) return undefined;
  return users.find(({ invitationCode }) => invitationCode === code) ?? refuse('邀请码不存在');
}

export function checkUserName({ users }: Records, name: string) {
  if (!/^(?=.*\d)(?=.*[a-z])[a-z\d]{6,12}$/i.test(name)) refuse('用户名请输入6-12位字母数字组合');
  if (users.some(({ loginNo }) => loginNo === name)) refuse('该用户名已被使用');
}

/** Passwords only ever travel as MD5 digests. */
export function validDigest(password: string) {
  if (!/^[\da-f]{32}$/.test(password)) refuse('密码格式不正确');
  return password;
}

/** What the registration forms send besides the credentials; each may be empty. */
export interface Referral {
  invitationCode: string;
  taskCode: string;
  taskProtocolId: string;
}

function createUser(
  context: Context,
  profile: Partial<User>,
  hidden: Partial<User['hidden']> = {},
  referral?: Referral,
) {
  const { records, now } = context;
  const inviter = inviterOf(records, referral?.invitationCode ?? '');
  if (referral && needsTaskAgreement(referral.taskCode) && !referral.taskProtocolId)
    refuse('请先收听任务协议');
  // Not `newId`: the invitation code is made of this id, and people type it.
  const userId = String(Math.max(...records.users.map((user) => Number(user.userId))) + 1);
  const user = newUser(
    userId,
    { createTime: formatTime(now), loginSecret: randomUUID(), ...hidden },
    profile,
  );
  records.users.push(user);
  adoptFirstGroups(context, user, referral?.taskCode);
  if (inviter) addInvitee(context, inviter, user);
  return user;
}

export function registerByPhone(context: Context, phoneNo: string, referral: Referral) {
  if (findByPhone(context.records, phoneNo)) refuse('该手机号已注册，请直接登录');
  return createUser(context, { phoneNo }, {}, referral);
}

export function registerByName(context: Context, loginNo: string, password: string, referral: Referral) {
  checkUserName(context.records, loginNo);
  return createUser(context, { loginNo }, { password: validDigest(password) }, referral);
}

/** The first login with a phone number registers it. */
export const findOrRegister = (context: Context, phoneNo: string) =>
  findByPhone(context.records, phoneNo) ?? createUser(context, { phoneNo });

/** The calling device's visitor account, created on first use. */
export function visitorOf(context: Context) {
  const equipmentCode = context.device || refuse('无法识别您的设备');
  const visitor = context.records.users.find(({ hidden }) => hidden.equipmentCode === equipmentCode);
  return visitor ?? createUser(context, { userLevel: USER_LEVEL.visitor }, { equipmentCode });
}

/** A visitor becomes an ordinary user by binding a phone. */
export function bindPhone(context: Context, user: User, phone: string) {
  const owner = findByPhone(context.records, phone);
  if (owner && owner !== user) refuse('该手机号已绑定其他用户');
  // The old number must be verified first, or a stolen token could take over the account.
  if (user.phoneNo && user !== owner) consumeVerification(context, user.phoneNo);
  user.phoneNo = phone;
  if (user.userLevel === USER_LEVEL.visitor) user.userLevel = USER_LEVEL.person;
  delete user.hidden.equipmentCode;
}

type PasswordKind = 'password' | 'paymentPwd';

/** The caller must already have checked that the request comes from the phone's owner. */
export function resetPassword(records: Records, phone: string, kind: PasswordKind, password: string) {
  const user = findByPhone(records, phone) ?? refuse('该手机号还没有注册，请先注册');
  user.hidden[kind] = validDigest(password);
}

export function changePassword({ hidden }: User, kind: PasswordKind, old: string, password: string) {
  if (!hidden[kind] || hidden[kind] !== old) refuse('旧密码错误');
  hidden[kind] = validDigest(password);
}

export function setFirstPaymentPassword({ hidden }: User, password: string) {
  if (hidden.paymentPwd) refuse('您已设置支付密码');
  hidden.paymentPwd = validDigest(password);
}

/** The only fields that users may change themselves. */
export const PROFILE_FIELDS = [
  'nickname',
  'age',
  'profession',
  'headUrl',
  'province',
  'city',
  'counties',
  'maritalStatus',
  'childrenStatus',
  'birthday',
] as const;

export function updateProfile(user: User, changes: { [field in (typeof PROFILE_FIELDS)[number]]?: string }) {
  if (changes.nickname !== undefined && !/^[\p{Script=Han}a-z\d]{2,15}$/iu.test(changes.nickname)) {
    refuse('昵称限2～15个中文、英文或数字');
  }
  Object.assign(user, changes);
}

const REMINDERS = ['isAttestationRemind', 'isAttestationPrizeRemind', 'isAttestationFailRemind'] as const;

/** Sets the one reminder for which `valueOf` gives "0" or "1". */
export function setReminder(user: User, valueOf: (reminder: (typeof REMINDERS)[number]) => string) {
  const reminder = REMINDERS.find((key) => /^[01]$/.test(valueOf(key))) ?? refuse('提交的内容有误');
  user[reminder] = valueOf(reminder);
}
