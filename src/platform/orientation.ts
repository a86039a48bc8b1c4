import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { Dimensions, Platform } from 'react-native';
import { device } from './device';

const lock = (mode: OrientationLock) => void lockAsync(mode).catch(() => {});

/** Locks the screen orientation, however the phone is held. */
export const orientation = {
  /**
   * False where the screen stays as it is held: from Android 16 on, large screens ignore an app's locks. A phone
   * may unfold to one.
   */
  canLock: () => {
    const { width, height } = Dimensions.get('screen');
    return !(Platform.OS === 'android' && Number(Platform.Version) >= 36 && Math.min(width, height) >= 600);
  },
  portrait: () => lock(OrientationLock.PORTRAIT_UP),
  landscape: () =>
    lock(device.os === 'ios' ? OrientationLock.LANDSCAPE_RIGHT : OrientationLock.LANDSCAPE_LEFT),
};
