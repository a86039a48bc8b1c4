import { setStringAsync } from 'expo-clipboard';

/** Puts a text where it can be pasted, and tells whether that worked. */
export const copy = (text: string) => setStringAsync(text).catch(() => false);
