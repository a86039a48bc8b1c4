/*
 * Checks how the signed-in user's record moves between the session store, the device storage and a
 * simulated backend. Most tests store a record through `updateUserInfo`, then change the backend's
 * data or add a fault, and compare the session with `USER_INFO` in storage after a refresh or
 * sign-out. Late answers run on fake timers, so the order of requests, edits and clock steps
 * decides the outcome.
 */
import { recordOf, withBackend } from '@test/app';
import { clearUser, loginToken, useSession } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import { fetchUserInfo, updateUserInfo, user } from './user';

let backend: ReturnType<typeof withBackend>;
beforeEach(() => {
  backend = withBackend();
  // `true` replaces the whole state, so no record from the previous test survives.
  useSession.setState({ isQiye: '0', record: undefined }, true);
});

test('fields are strings, with a default for missing ones', async () => {
  expect([user('userLevel'), user('token'), user('isDistributor')]).toEqual(['1', '', '']);
  const { userLevel: _, isDistributor: __, ...record } = await recordOf(backend, '13800000001');
  updateUserInfo({ ...record, companyId: 0, signInCount: 3 });
  // With a record present, a missing `userLevel` is no longer "1" but "", a missing
  // `isDistributor` becomes "0", and a `companyId` of 0 becomes "".
  expect([user('userLevel'), user('isDistributor'), user('companyId'), user('signInCount')]).toEqual([
    '',
    '0',
    '',
    '3',
  ]);
});

test.each([
  ['0', 'token'],
  ['1', 'enterpriseToken'],
] as const)('identity %s keeps its own token when the record is refreshed', async (isQiye, token) => {
  const record = await recordOf(backend, '13800000003');
  useSession.setState({ isQiye });
  updateUserInfo({ ...record, token: record[token] });
  // Only a refresh can bring this name into the session.
  backend.records.users.find(({ userId }) => userId === '10003')!.nickname = '新名字';
  expect(await fetchUserInfo()).toBe(true);
  expect([loginToken(), user('nickname')]).toEqual([record[token], '新名字']);
  expect(await UserDefaults.objectForKey('USER_INFO')).toMatchObject({ token: record[token] });
});

test('a refresh without a token keeps the login', async () => {
  const record = await recordOf(backend, '13800000001');
  updateUserInfo(record);
  backend.faults.set('/login/refresh', { nullFields: true });
  expect(await fetchUserInfo()).toBe(false);
  expect([loginToken(), await UserDefaults.objectForKey('USER_INFO')]).toEqual([record.token, record]);
});

test('a refresh that comes after a log-out is dropped', async () => {
  updateUserInfo(await recordOf(backend, '13800000001'));
  backend.faults.set('/login/refresh', { late: 1000 });
  // Not awaited: the call has already read the token when `clearUser` runs, and finds no record
  // once its answer arrives.
  const refreshed = fetchUserInfo();
  clearUser();
  await jest.advanceTimersByTimeAsync(1000);
  expect(await refreshed).toBe(false);
  expect(loginToken()).toBe('');
  expect(await UserDefaults.objectForKey('USER_INFO')).toBeUndefined();
});

test('a slow refresh never undoes a newer one', async () => {
  updateUserInfo(await recordOf(backend, '13800000001'));
  backend.faults.set('/login/refresh', { late: 1000, once: true });
  const slow = fetchUserInfo();
  // Lets the slow request start first, so that it meets the `once` fault.
  await jest.advanceTimersByTimeAsync(0);
  backend.records.users.find(({ userId }) => userId === '10001')!.phoneNo = '13900000000';
  expect(await fetchUserInfo()).toBe(true);
  await jest.advanceTimersByTimeAsync(1000);
  // The slow call sees that a higher request number was stored, fetches again and so still
  // resolves to true.
  expect([await slow, user('phoneNo')]).toEqual([true, '13900000000']);
});

test('a sign-out leaves the newer login that another window has stored', async () => {
  const record = await recordOf(backend, '13800000001');
  updateUserInfo(record);
  const newer = { ...record, token: 'newer' };
  // Written past the session, which still holds the older token.
  await UserDefaults.setObject('USER_INFO', newer);
  clearUser();
  expect([loginToken(), await UserDefaults.objectForKey('USER_INFO')]).toEqual(['', newer]);
});
