import {
  AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY,
  deleteItemAsync,
  getItemAsync,
  setItemAsync,
} from 'expo-secure-store';

export interface SecureStore {
  get: (key: string) => Promise<string | null>;
  set: (key: string, value: string) => Promise<void>;
  remove: (key: string) => Promise<void>;
}

/** The iOS Keychain or the Android Keystore. Its entries never move to another device. */
export const secureStore: SecureStore | undefined = {
  get: (key) => getItemAsync(key),
  set: (key, value) => setItemAsync(key, value, { keychainAccessible: AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }),
  remove: (key) => deleteItemAsync(key),
};
