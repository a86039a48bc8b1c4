import { Linking } from 'react-native';

/** Addresses that other apps handle: the dialler and the map apps. Their schemes are declared in `app.json`. */
export const links = {
  canOpen: (url: string) => Linking.canOpenURL(url).catch(() => false),
  /** Rejects when no app handles the address. */
  open: async (url: string) => {
    // iOS encodes an address with a bare "|" as a whole, and so its escaped names a second time.
    await Linking.openURL(url.replaceAll('|', '%7C'));
  },
};
