import type { Activity as ActivityRow } from '@/services/activity';
import type { Context } from '../core/call';
import { DAY } from '../core/time';
import type { Activity, Schedule } from '../records/activities';

/** The start and end of the current or next run. All times are seconds. */
export function timesOf({ from, lasts, every }: Schedule, now: number) {
  const begun = now - (now % (every ?? DAY / 1000)) + from;
  const start = every && now > begun + lasts ? begun + every : begun;
  return { start, end: start + lasts };
}

/** An activity's current state, for the calling user. */
export function activityRow({ now, signedIn }: Context, activity: Activity): ActivityRow {
  const nowTime = Math.floor(now / 1000);
  const { start, end } = timesOf(activity.time, nowTime);
  const { id, activTypeId, activTheme, activCover, styleUrl, isHot, takenOff, joined, others } = activity;
  return {
    ...{ id, activTypeId, activTheme, activCover, styleUrl, isHot },
    status: takenOff ? 3 : nowTime < start ? 0 : nowTime > end ? 2 : 1,
    startActivTime: start,
    endActivTime: end,
    nowTime,
    isJoin: signedIn && joined.includes(signedIn.userId) ? 1 : 0,
    joinUserNum: joined.length + others,
  };
}
