import { create } from 'zustand';
import { UserDefaults } from './storage';
import type { UserRecord } from './userRecord';

export type { UserRecord };

interface Session {
  /** Undefined while signed out. */
  record?: UserRecord;
  /** "1" while the enterprise identity is in use. */
  isQiye: '0' | '1';
}

/** The signed-in user and the identity in use. All other user state is derived from this. */
export const useSession = create<Session>(() => ({ isQiye: '0' }));

export const loginToken = () => useSession.getState().record?.token ?? '';
export const userId = () => String(useSession.getState().record?.userId ?? '');

/** Signs the user out on this phone. */
export function clearUser() {
  const token = loginToken();
  useSession.setState({ isQiye: '0', record: undefined });
  void UserDefaults.removeLogin(token);
}
