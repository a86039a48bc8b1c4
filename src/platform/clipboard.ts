import { setStringAsync } from 'expo-clipboard';

/** Copies text to the clipboard and resolves to whether that worked. */
export const copy = (text: string) => setStringAsync(text).catch(() => false);
