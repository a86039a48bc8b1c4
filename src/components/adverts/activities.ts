import { sameCode } from '@/base/codes';
import { twoDigits } from '@/base/time';
import type { Activity } from '@/services/activity';

/** An activity with its start and end on this phone's clock, in milliseconds. */
export interface TimedActivity extends Activity {
  startsAt: number;
  endsAt: number;
}

/** Converts server times to the device's clock. Call it on arrival, while `nowTime` is current. */
export function timed(activity: Activity): TimedActivity {
  const { nowTime, startActivTime, endActivTime } = activity;
  const now = Date.now() - (Date.now() % 1000);
  const toLocal = (time: number) => now + (time - nowTime) * 1000;
  return { ...activity, startsAt: toLocal(startActivTime), endsAt: toLocal(endActivTime) };
}

export type Status = 0 | 1 | 2 | 3;

/** The current status, never earlier than the server's, and the seconds until it changes. */
export function activityState(
  { status, startsAt, endsAt }: Pick<TimedActivity, 'status' | 'startsAt' | 'endsAt'>,
  now: number,
): { status: Status; seconds: number } {
  if (sameCode(status, 3)) return { status: 3, seconds: 0 };
  if (sameCode(status, 2) || now > endsAt) return { status: 2, seconds: 0 };
  if (sameCode(status, 0) && now < startsAt) return { status: 0, seconds: (startsAt - now) / 1000 };
  return { status: 1, seconds: (endsAt - now) / 1000 };
}

/** 01天01时01分01秒 */
export const transTime = (seconds: number) =>
  [
    [seconds / 86400, '天'],
    [(seconds / 3600) % 24, '时'],
    [(seconds / 60) % 60, '分'],
    [seconds % 60, '秒'],
  ]
    .map(([part, unit]) => twoDigits(Math.floor(Number(part))) + unit)
    .join('');
