import * as Application from 'expo-application';
import { BackHandler, Platform } from 'react-native';

export type System = 'android' | 'ios';

/** The phone: nobody else asks the toolkit which system this is. */
export const device = {
  os: Platform.OS as System,
  /** Stays the same for this phone. */
  id: async () =>
    Platform.OS === 'android'
      ? Application.getAndroidId()
      : ((await Application.getIosIdForVendorAsync()) ?? ''),
  /** A phone of Apple's leaves its apps only by hand. */
  leave: () => BackHandler.exitApp(),
};
