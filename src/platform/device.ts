import * as Application from 'expo-application';
import { BackHandler, Platform } from 'react-native';

export type System = 'android' | 'ios';

/** Use this instead of `Platform`, so that a browser can pose as either system. */
export const device = {
  os: Platform.OS as System,
  /** A stable id of this device. */
  id: async () =>
    Platform.OS === 'android'
      ? Application.getAndroidId()
      : ((await Application.getIosIdForVendorAsync()) ?? ''),
  /** Does nothing on iOS, where apps may not quit themselves. */
  exitApp: () => BackHandler.exitApp(),
};
