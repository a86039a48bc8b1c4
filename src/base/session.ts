import { create } from 'zustand';
import { sameCode } from './codes';
import { UserDefaults } from './storage';
import type { UserRecord } from './userRecord';

export type { UserRecord };

interface Session {
  /** Undefined while signed out. */
  record?: UserRecord;
  /** "1" while the enterprise identity is in use. */
  isQiye: '0' | '1';
  /** The last login ended in teen mode. */
  endedInTeenMode?: boolean;
}

/** The signed-in user and the identity in use. All other user state is derived from this. */
export const useSession = create<Session>(() => ({ isQiye: '0' }));

export const loginToken = () => useSession.getState().record?.token ?? '';
export const userId = () => String(useSession.getState().record?.userId ?? '');
/** Tells a user's two identities apart; empty while signed out. */
export const identity = () => userId() && `${userId()} ${useSession.getState().isQiye}`;

/** Teen mode outlasts its login: without one it stays on until somebody signs in. */
export function isTeenMode() {
  const { record, endedInTeenMode = false } = useSession.getState();
  return record ? sameCode(record.isJuvenile, 1) : endedInTeenMode;
}

/** Signs the user out on this phone. */
export function clearUser() {
  const token = loginToken();
  useSession.setState({ isQiye: '0', record: undefined, endedInTeenMode: isTeenMode() });
  void UserDefaults.removeLogin(token).then((wasInTeenMode) => {
    // Another window of the browser may have switched the mode on.
    if (wasInTeenMode && !loginToken()) useSession.setState({ endedInTeenMode: true });
  });
}
