/*
 * Checks that a newly registered account's login token depends on its random secret.
 */
import { contextOf } from '@test/backend';
import { createBackend } from '..';
import { findOrRegister } from '../domain/accounts';
import { tokenOf } from './session';

// With `loginSecret` undefined, `tokenOf` hashes `createTime` instead; id, login count and
// identity stay equal, so only the secret separates the tokens.
test('the time of a registration, which an inviter sees, is not enough to make the login token', () => {
  const { records } = createBackend();
  const user = findOrRegister(contextOf(records, Date.now()), '13955556666');
  const guess = { ...user, hidden: { ...user.hidden, loginSecret: undefined } };
  expect(tokenOf(guess, 0, 'person')).not.toBe(tokenOf(user, 0, 'person'));
});
