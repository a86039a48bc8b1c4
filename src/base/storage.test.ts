/*
 * Checks that a login survives a round trip through the two stores it is split across, the profile
 * in AsyncStorage and the tokens in SecureStore, and that losing either half means signed out. The
 * calls go through the queue in `UserDefaults`, so the order in which they are made is the order
 * in which they take effect.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import * as SecureStore from 'expo-secure-store';
import { UserDefaults } from './storage';
import type { UserRecord } from './userRecord';

const record = {
  userId: 7,
  nickname: '林小安',
  token: 'secret-1',
  enterpriseToken: 'secret-2',
} as UserRecord;
const load = () => UserDefaults.objectForKey('USER_INFO');

beforeEach(() => UserDefaults.removeObject('USER_INFO'));

test.each([
  ['a new login', () => UserDefaults.setObject('USER_INFO', record)],
  ['a login stored by an older version', () => AsyncStorage.setItem('USER_INFO', JSON.stringify(record))],
])('%s is restored, and its tokens leave plain storage', async (_, store) => {
  // The first load moves the tokens of an old-style record into the secure store; the second must
  // put the record together from both stores.
  await store();
  expect(await load()).toEqual(record);
  expect(await AsyncStorage.getItem('USER_INFO')).not.toContain('secret');
  expect(await load()).toEqual(record);
});

// Nothing is awaited before `load`: the queue finishes the save, then the removal, and only then
// reads.
test('signing out during a save leaves nothing behind', async () => {
  void UserDefaults.setObject('USER_INFO', record);
  void UserDefaults.removeObject('USER_INFO');
  expect(await load()).toBeUndefined();
  expect(await SecureStore.getItemAsync('LOGIN_TOKENS')).toBeNull();
});

test.each([
  ['a reinstall, which the Keychain survives', () => AsyncStorage.clear()],
  ['a move to another phone, without the tokens', () => SecureStore.deleteItemAsync('LOGIN_TOKENS')],
  [
    'a second login that could not be saved',
    () => {
      // The first login's tokens stay in the secure store, so `write` drops the record to keep
      // them from being paired with user 8.
      jest.mocked(SecureStore.setItemAsync).mockRejectedValueOnce(new Error('locked'));
      return UserDefaults.setObject('USER_INFO', { ...record, userId: 8, token: 'other' });
    },
  ],
])('nobody is signed in after %s', async (_, event) => {
  await UserDefaults.setObject('USER_INFO', record);
  await event();
  expect(await load()).toBeUndefined();
});

test('removing everything also removes the tokens', async () => {
  await UserDefaults.setObject('USER_INFO', record);
  await UserDefaults.removeAllObject();
  expect(await AsyncStorage.getAllKeys()).toEqual([]);
  expect(await SecureStore.getItemAsync('LOGIN_TOKENS')).toBeNull();
});
