import { create } from 'zustand';
import { UserDefaults } from './storage';
import type { UserRecord } from './userRecord';

export type { UserRecord };

interface Session {
  /** The latest user record; its token is empty after signing out. */
  record?: UserRecord;
  /** "1" while the enterprise identity is in use. */
  isQiye: '0' | '1';
}

/** The signed-in user and the identity in use. All other user state is derived from this. */
export const useSession = create<Session>(() => ({ isQiye: '0' }));

export const loginToken = () => useSession.getState().record?.token ?? '';
export const userId = () => String(useSession.getState().record?.userId ?? '');

const PERSONAL_FIELDS: (keyof UserRecord)[] = [
  'address',
  'age',
  'attestationStatus',
  'childrenStatus',
  'city',
  'counties',
  'headUrl',
  'invitationCode',
  'maritalStatus',
  'name',
  'nickname',
  'phoneNo',
  'profession',
  'province',
  'referrerId',
  'sex',
  'token',
  'userId',
  'signInCount',
  'lookCourseCount',
  'loginNo',
  'birthday',
  'userLevel',
  'isJuvenile',
];

/** Signs the user out on this phone. Non-personal fields stay until the next login overwrites it. */
export function clearUser() {
  useSession.setState(({ record }) => ({
    isQiye: '0',
    record: record && { ...record, ...Object.fromEntries(PERSONAL_FIELDS.map((field) => [field, ''])) },
  }));
  void UserDefaults.removeObject('USER_INFO');
  void UserDefaults.removeObject('isQiye');
  void UserDefaults.removeObject('first');
}
