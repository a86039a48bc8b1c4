import AsyncStorage from '@react-native-async-storage/async-storage';
import { secureStore } from '@/platform/secureStore';
import { sameCode } from './codes';
import { createQueue } from './queue';
import type { UserRecord } from './userRecord';

/** An in-app purchase that the server hasn't credited yet; `transactionId` is set once it was charged. */
export interface PendingTopUp {
  orderNo: string;
  userId: string;
  productId: string;
  transactionId?: string;
}

/** An order whose payment was sent but not answered yet. */
interface UnansweredPayment {
  orderNo: string;
  userId: string;
}

/** Every persisted key; values are stored as JSON. */
interface Stored {
  USER_INFO: UserRecord;
  /** "1" while an enterprise identity is in use. */
  isQiye: '0' | '1';
  /** "1" after a login that ended in teen mode. */
  endedInTeenMode: '1';
  SHOW_APP_GUIDANCE: '1';
  urlState: 'yes';
  first: { first: '1' };
  tuisong: boolean;
  URL: string;
  guid: { status: true };
  guid1: { status: true };
  HistoryKeywordStorageKey: string[];
  PENDING_TOP_UPS: PendingTopUp[];
  UNANSWERED_PAYMENTS: UnansweredPayment[];
}
type Key = keyof Stored;

/** The secure store's entry for the two tokens of `USER_INFO`. */
const TOKENS = 'LOGIN_TOKENS';

async function read(key: Key): Promise<unknown> {
  const text = await AsyncStorage.getItem(key);
  if (text === null) return undefined;
  const value = JSON.parse(text);
  if (key !== 'USER_INFO' || !secureStore) return value;
  // Older versions stored the tokens inside the record.
  if (value.token) {
    await write(key, value);
    return value;
  }
  const tokens = await secureStore.get(TOKENS);
  return tokens ? { ...value, ...JSON.parse(tokens) } : undefined;
}

async function write(key: Key, value: unknown) {
  if (key === 'USER_INFO') await AsyncStorage.removeItem('endedInTeenMode');
  if (key !== 'USER_INFO' || !secureStore) return AsyncStorage.setItem(key, JSON.stringify(value));
  const { token, enterpriseToken, ...profile } = value as UserRecord;
  try {
    await secureStore.set(TOKENS, JSON.stringify({ token, enterpriseToken }));
    await AsyncStorage.setItem(key, JSON.stringify(profile));
  } catch {
    // A half-written login could pair one user's record with another's token.
    await AsyncStorage.removeItem(key);
  }
}

async function remove(key: Key) {
  await AsyncStorage.removeItem(key);
  if (key === 'USER_INFO') await secureStore?.remove(TOKENS);
}

/** Keeps the order of operations across both stores, so that a slow save can't undo a sign-out. */
const inOrder = createQueue();
const enqueue = <T>(operation: () => Promise<T>) => inOrder(operation).catch(() => undefined);

/** Persistent storage. It never rejects: a store that is full, broken or blocked behaves like an empty one. */
export const UserDefaults = {
  objectForKey: <K extends Key>(key: K) => enqueue(() => read(key)) as Promise<Stored[K] | undefined>,
  setObject: <K extends Key>(key: K, value: Stored[K]) => enqueue(() => write(key, value)),
  removeObject: (key: Key) => enqueue(() => remove(key)),
  /**
   * Forgets a login, but not a newer one that another window of the browser has stored. Resolves to whether it was in
   * teen mode.
   */
  removeLogin: (token: string) =>
    enqueue(async () => {
      const stored = (await read('USER_INFO').catch(() => undefined)) as UserRecord | undefined;
      if (stored && stored.token !== token) return false;
      // Without a record, another window has removed it.
      const wasInTeenMode = stored ? sameCode(stored.isJuvenile, 1) : !!(await read('endedInTeenMode'));
      if (wasInTeenMode) await write('endedInTeenMode', '1');
      for (const key of ['USER_INFO', 'isQiye', 'first'] as const) await remove(key);
      return wasInTeenMode;
    }),
  removeAllObject: () =>
    enqueue(async () => {
      await AsyncStorage.clear();
      await secureStore?.remove(TOKENS);
    }),
};
