import AsyncStorage from '@react-native-async-storage/async-storage';
import type { UserRecord } from './session';

/** Everything that outlives the process, as JSON text under these keys. */
interface Stored {
  USER_INFO: UserRecord;
  /** "1" while an enterprise identity is in use. */
  isQiye: '0' | '1';
  SHOW_APP_GUIDANCE: '1';
  urlState: 'yes';
  first: { first: '1' };
  tuisong: boolean;
  URL: string;
  guid: { status: true };
  guid1: { status: true };
  HistoryKeywordStorageKey: string[];
}
type Key = keyof Stored;

/** A store that is full, broken or forbidden behaves like an empty one. */
export const UserDefaults = {
  async objectForKey<K extends Key>(key: K): Promise<Stored[K] | undefined> {
    try {
      const text = await AsyncStorage.getItem(key);
      return text === null ? undefined : (JSON.parse(text) as Stored[K]);
    } catch {
      return undefined;
    }
  },
  setObject: <K extends Key>(key: K, value: Stored[K]) =>
    AsyncStorage.setItem(key, JSON.stringify(value)).catch(() => {}),
  removeObject: (key: Key) => AsyncStorage.removeItem(key).catch(() => {}),
};
