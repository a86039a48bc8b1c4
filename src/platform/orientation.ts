import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { device } from './device';

const lock = (mode: OrientationLock) => void lockAsync(mode).catch(() => {});

/** Locks the screen orientation, however the phone is held. */
export const orientation = {
  portrait: () => lock(OrientationLock.PORTRAIT_UP),
  landscape: () =>
    lock(device.os === 'ios' ? OrientationLock.LANDSCAPE_RIGHT : OrientationLock.LANDSCAPE_LEFT),
};
