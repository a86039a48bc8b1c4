import { Linking } from 'react-native';
import { toast } from './feedback';

/** Opens an address in the browser or a store, or says that it can't. */
export async function openOutside(url: string) {
  try {
    await Linking.openURL(url);
  } catch {
    toast('无法打开链接');
  }
}
