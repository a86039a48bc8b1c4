import { lockAsync, OrientationLock } from 'expo-screen-orientation';
import { device } from './device';

const lock = (way: OrientationLock) => void lockAsync(way).catch(() => {});

/** Turns what the phone shows, however it is held. */
export const orientation = {
  portrait: () => lock(OrientationLock.PORTRAIT_UP),
  landscape: () =>
    lock(device.os === 'ios' ? OrientationLock.LANDSCAPE_RIGHT : OrientationLock.LANDSCAPE_LEFT),
};
