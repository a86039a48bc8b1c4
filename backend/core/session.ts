import type { Records } from '../records';
import type { User } from '../records/users';

/** A short hash: enough to notice a changed text, not cryptographic. */
export function fingerprint(text: string) {
  let [a, b] = [0x2f6e2b1, 0x5bd1e995];
  for (let i = 0; i < text.length; i++) {
    a = Math.imul(a ^ text.charCodeAt(i), 0x01000193);
    b = Math.imul(b + text.charCodeAt(i), 0x85ebca6b) ^ (a >>> 13);
  }
  return [a, b].map((part) => (part >>> 0).toString(16).padStart(8, '0')).join('');
}

// Derived from the account alone, so that a login survives a server restart.
export const tokenOf = ({ userId, hidden }: User, login: number, identity: 'person' | 'enterprise') =>
  [userId, login, identity, fingerprint(`${userId} ${hidden.createTime} ${login} ${identity}`)].join('.');

/** The user and identity that a valid token belongs to. */
export function ownerOf({ users }: Records, token: string) {
  const [userId, login, identity] = token.split('.');
  const user = users.find((one) => one.userId === userId);
  const enterprise = identity === 'enterprise';
  if (!user || token !== tokenOf(user, Number(login), enterprise ? identity : 'person')) return undefined;
  if (Number(login) < user.hidden.login) return undefined;
  // A restart resets the counter; catch up with a token issued before it.
  user.hidden.login = Number(login);
  return { user, enterprise };
}

/** Invalidates all of the user's tokens; the next login gets new ones. */
export const endLogin = (user: User) => {
  user.hidden.login += 1;
};
