import { type Context, refuse } from '../core/call';
import { fingerprint } from '../core/fingerprint';
import type { Records } from '../records';
import { type OutsideAccount, PROVIDERS } from '../records/accounts';
import type { User } from '../records/users';
import { bindPhone, findOrRegister } from './accounts';
import { findByPhone } from './users';

/** Articles are published to it; nobody signs in with it. */
const OFFICIAL_ACCOUNT = { thirdType: '11', thirdName: '微信公众号' };

const providerOf = (type: string) => PROVIDERS.find(({ thirdType }) => thirdType === type);

function openidOf(json: string): string {
  try {
    return String(JSON.parse(json).openid);
  } catch {
    return '';
  }
}

/** The account that a provider's credential identifies, recorded on first sight. */
export function authorize({ records, now, random }: Context, thirdType: string, credential: string) {
  const thirdKey = thirdType === '1' ? openidOf(credential) : credential;
  const provider = providerOf(thirdType);
  if (!provider || !thirdKey.startsWith(provider.key)) refuse('授权失败，请重试');

  const known = records.outsideAccounts.find(
    (one) => one.thirdType === thirdType && one.thirdKey === thirdKey,
  );
  if (known) return known;
  // Not `newId`: whoever knows this id can bind the account.
  const account: OutsideAccount = {
    thirdId: fingerprint(`${thirdKey} ${now} ${random()}`),
    thirdType,
    thirdKey,
  };
  records.outsideAccounts.push(account);
  return account;
}

const requireAccount = ({ outsideAccounts }: Records, id: string) =>
  outsideAccounts.find(({ thirdId }) => thirdId === id) ?? refuse('授权已失效，请重新登录');

/** An outside account belongs to one user, and a user has at most one per provider. */
function checkBindable({ outsideAccounts }: Records, account: OutsideAccount, user?: User) {
  const provider = providerOf(account.thirdType)?.thirdName;
  if (account.userId && account.userId !== user?.userId) refuse(`该${provider}账号已绑定其他用户`);
  const others = outsideAccounts.filter((one) => one !== account && one.thirdType === account.thirdType);
  if (user && others.some(({ userId }) => userId === user.userId)) refuse(`该用户已绑定其他${provider}账号`);
}

/** Returns false, without binding, when the user has no phone yet. */
export function bindAccount(records: Records, account: OutsideAccount, user: User) {
  checkBindable(records, account, user);
  if (user.phoneNo) account.userId = user.userId;
  return Boolean(user.phoneNo);
}

/** Binds the account to the phone's owner, who is registered if need be, and returns that user. */
export function bindAccountToPhone(context: Context, thirdId: string, phone: string) {
  const account = requireAccount(context.records, thirdId);
  checkBindable(context.records, account, findByPhone(context.records, phone));
  const user = findOrRegister(context, phone);
  account.userId = user.userId;
  return user;
}

export function bindAccountAndPhone(context: Context, user: User, thirdId: string, phone: string) {
  const account = requireAccount(context.records, thirdId);
  checkBindable(context.records, account, user);
  bindPhone(context, user, phone);
  account.userId = user.userId;
}

export function unbindAccount(records: Records, userId: string, thirdType: string) {
  records.outsideAccounts = records.outsideAccounts.filter(
    (one) => one.userId !== userId || one.thirdType !== thirdType,
  );
}

export function bindOfficialAccount(records: Records, userId: string) {
  const { thirdType } = OFFICIAL_ACCOUNT;
  unbindAccount(records, userId, thirdType);
  records.outsideAccounts.push({ thirdId: `official-${userId}`, thirdType, thirdKey: '', userId });
}

/** The kinds of account that can be bound in the settings, each with the user's status. */
export const bindingsOf = ({ outsideAccounts }: Records, { userId }: User) =>
  [...PROVIDERS.filter(({ thirdName }) => thirdName !== 'Apple'), OFFICIAL_ACCOUNT].map(
    ({ thirdType, thirdName }) => ({
      thirdType,
      thirdName,
      status: outsideAccounts.some((one) => one.userId === userId && one.thirdType === thirdType) ? 1 : 0,
    }),
  );
