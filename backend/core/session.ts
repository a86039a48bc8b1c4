import type { UserRecord } from '@/base/session';
import type { Records } from '../records';
import type { User } from '../records/users';

/** A fingerprint that tells a changed text. */
export function fingerprint(text: string) {
  let [a, b] = [0x2f6e2b1, 0x5bd1e995];
  for (let i = 0; i < text.length; i++) {
    a = Math.imul(a ^ text.charCodeAt(i), 0x01000193);
    b = Math.imul(b + text.charCodeAt(i), 0x85ebca6b) ^ (a >>> 13);
  }
  return [a, b].map((part) => (part >>> 0).toString(16).padStart(8, '0')).join('');
}

// Computed from the account alone, so that a login outlives a restart of the server.
const tokenOf = ({ userId, hidden }: User, login: number, identity: 'person' | 'enterprise') =>
  [userId, login, identity, fingerprint(`${userId} ${hidden.createTime} ${login} ${identity}`)].join('.');

/** Whose token this is. */
export function ownerOf({ users }: Records, token: string) {
  const [userId, login, identity] = token.split('.');
  const user = users.find((one) => one.userId === userId);
  const enterprise = identity === 'enterprise';
  if (!user || token !== tokenOf(user, Number(login), enterprise ? identity : 'person')) return undefined;
  if (Number(login) < user.hidden.login) return undefined;
  // A login made before the last restart.
  user.hidden.login = Number(login);
  return { user, enterprise };
}

/** All tokens of the user become worthless; the next login gets new ones. */
export const endLogin = (user: User) => {
  user.hidden.login += 1;
};

/** Writes down what the review of the identity card has come to. */
function review(user: User, now: number) {
  const { card } = user.hidden;
  if (user.attestationStatus !== '1' || !card || now < card.reviewedAt) return;
  Object.assign(
    user,
    card.problem
      ? { attestationStatus: '3', attestationAuditReason: card.problem, isAttestationFailRemind: '1' }
      : { attestationStatus: '2', name: card.idName, isAttestationPrizeRemind: '1' },
  );
}

/** The record that every login answers, always with the personal token. */
export function recordOf(user: User, now: number): UserRecord {
  review(user, now);
  const { hidden, ...profile } = user;
  return {
    ...profile,
    token: tokenOf(user, hidden.login, 'person'),
    enterpriseToken: user.companyId ? tokenOf(user, hidden.login, 'enterprise') : null,
    isActivate: user.phoneNo ? '1' : '0',
    isRealName: user.userLevel === '6' ? '0' : '1',
    isPaymentPwd: hidden.paymentPwd ? '1' : '0',
  };
}
