import { DAY, formatDate } from '../core/time';
import { stableNumber } from './seeding';
import type { User } from './users';

/** What a streak earns, once per user. `objType` is 1 course or 2 package. */
export const STREAK_AWARDS = [
  { days: 3, objType: '1', objId: '2802' },
  { days: 7, objType: '1', objId: '2703' },
  { days: 15, objType: '1', objId: '2107' },
  { days: 30, objType: '2', objId: '5019' },
  { days: 60, objType: '2', objId: '5016' },
];

/** Each user's streak ends yesterday, after a gap and scattered earlier days. Its awards are already given. */
export function seedSignIns(users: User[], now: number) {
  /** By user id: the days, as "2025-06-02". */
  const signIns: Record<string, string[]> = {};
  /** By user id: the streaks whose award was received. */
  const streakAwards: Record<string, number[]> = {};
  for (const { userId, signInCount, hidden } of users) {
    const streak = Number(signInCount);
    if (!streak) continue;
    signIns[userId] = Array.from({ length: 100 }, (_, index) => index + 1)
      .filter(
        (ago) => ago <= streak || (ago > streak + 1 && ago % 4 && stableNumber(`${ago} ${userId}`, 0, 3)),
      )
      .map((ago) => formatDate(now - ago * DAY));
    const earned = STREAK_AWARDS.filter(({ days }) => days <= streak);
    streakAwards[userId] = earned.map(({ days }) => days);
    hidden.givenCourses.push(...earned.map(({ objId }) => objId));
  }
  return { signIns, streakAwards };
}
