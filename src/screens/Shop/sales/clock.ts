import type { Code } from '@/base/codes';
import { twoDigits } from '@/base/time';

/** Moves a server time (seconds) to this device's clock (milliseconds). Call it on arrival, while `nowTime` is current. */
export const localTime = (time: Code = 0, nowTime: Code = 0) =>
  Date.now() + (Math.floor(Number(time) - Number(nowTime)) || 0) * 1000;

/** Hours, minutes and seconds, at least two digits each. Hours don't wrap at 24. */
export const clockParts = (seconds: number) =>
  [seconds / 3600, (seconds / 60) % 60, seconds % 60].map(twoDigits);
