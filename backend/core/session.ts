import { createHash } from 'node:crypto';
import type { Records } from '../records';
import type { User } from '../records/users';

// Derived from the account alone, so that a login survives a server restart.
export function tokenOf({ userId, hidden }: User, login: number, identity: 'person' | 'enterprise') {
  const text = `${userId} ${hidden.loginSecret ?? hidden.createTime} ${login} ${identity}`;
  return [userId, login, identity, createHash('sha256').update(text).digest('hex')].join('.');
}

/** The user and identity that a valid token belongs to. */
export function ownerOf({ users }: Records, token: string) {
  const [userId, login, identity] = token.split('.');
  const user = users.find((one) => one.userId === userId);
  const enterprise = identity === 'enterprise';
  if (!user || token !== tokenOf(user, Number(login), enterprise ? identity : 'person')) return undefined;
  if (Number(login) < user.hidden.endedLogins) return undefined;
  // A restart resets the counter; catch up with a token issued before it.
  user.hidden.endedLogins = Number(login);
  return { user, enterprise };
}

/** Invalidates all of the user's tokens; the next login gets new ones. */
export const endLogin = (user: User) => {
  user.hidden.endedLogins += 1;
};
