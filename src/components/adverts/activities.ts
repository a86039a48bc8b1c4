import { sameCode } from '@/base/codes';
import { twoDigits } from '@/base/time';
import type { Activity } from '@/services/activity';

/** An activity with its start and end on this phone's clock, in milliseconds. */
export interface TimedActivity extends Activity {
  startsAt: number;
  endsAt: number;
}

/** Converts server times to the device's clock. Call it on arrival, while `nowTime` is current. */
export function withLocalTimes(activity: Activity): TimedActivity {
  const { nowTime, startActivTime, endActivTime } = activity;
  const now = Date.now() - (Date.now() % 1000);
  const toLocal = (time: number) => now + (time - nowTime) * 1000;
  return { ...activity, startsAt: toLocal(startActivTime), endsAt: toLocal(endActivTime) };
}

export const STATUS = { upcoming: 0, running: 1, ended: 2, withdrawn: 3 } as const;
export type Status = (typeof STATUS)[keyof typeof STATUS];

/** The current status, never earlier than the server's, and the seconds until it changes. */
export function activityState(
  { status, startsAt, endsAt }: Pick<TimedActivity, 'status' | 'startsAt' | 'endsAt'>,
  now: number,
): { status: Status; seconds: number } {
  if (sameCode(status, STATUS.withdrawn)) return { status: STATUS.withdrawn, seconds: 0 };
  if (sameCode(status, STATUS.ended) || now > endsAt) return { status: STATUS.ended, seconds: 0 };
  if (sameCode(status, STATUS.upcoming) && now < startsAt)
    return { status: STATUS.upcoming, seconds: (startsAt - now) / 1000 };
  return { status: STATUS.running, seconds: (endsAt - now) / 1000 };
}

/** 01天01时01分01秒 */
export const transTime = (seconds: number) =>
  `${twoDigits(seconds / 86400)}天${twoDigits((seconds / 3600) % 24)}时` +
  `${twoDigits((seconds / 60) % 60)}分${twoDigits(seconds % 60)}秒`;
