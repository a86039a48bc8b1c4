/*
 * Records daily sign-ins and rewards streaks. `records.signIns` holds each user's dates, and the
 * streak is always counted from them. `signIn` adds today's date, counts, grants the award for
 * that streak length and completes the daily task. `signInState` and `awardsOf` supply what the
 * user sees, and `awardsOf` also tells `grantAward` what is still due.
 */
import type { SignInAward, SignInState } from '@/services/signIn';
import { type Context, refuse } from '../core/call';
import { DAY, formatDate } from '../core/time';
import type { Records } from '../records';
import { ITEM_TYPE } from '../records/items';
import { STREAK_AWARDS } from '../records/signIns';
import { TASK } from '../records/tasks';
import type { User } from '../records/users';
import { describeItem } from './items';
import { notify } from './messages';
import { grantPackage } from './ownership';
import { completeTask } from './tasks';

const hasSignedIn = ({ signIns }: Records, { userId }: User, time: number) =>
  signIns[userId]?.includes(formatDate(time)) ?? false;

/** A streak that ended yesterday still counts until midnight. */
function streakOf({ records, now }: Context, user: User) {
  // Before today's sign-in the count starts from yesterday. After three days in a row the streak
  // is still 3 on the fourth morning; if yesterday was missed too, the loop stops at 0.
  const last = hasSignedIn(records, user, now) ? now : now - DAY;
  let days = 0;
  while (hasSignedIn(records, user, last - days * DAY)) days += 1;
  return days;
}

/** The window is the current week of the streak, so it fills from the left. */
export function signInState(context: Context, user: User): SignInState {
  const { records, now } = context;
  const signInCount = streakOf(context, user);
  const isSignIn = Number(hasSignedIn(records, user, now));
  // Today's own sign-in is taken off, so its place in the window doesn't move when the user signs
  // in. With a streak of 9 that includes today, this is 8 % 7 = 1: today is the second cell, after
  // yesterday and before five coming days. A finished week of 7 starts a new window the next day.
  const today = (signInCount - isSignIn) % 7;
  const timeList = Array.from({ length: 7 }, (_, index) => {
    const time = now + (index - today) * DAY;
    return {
      isSignIn: Number(hasSignedIn(records, user, time)),
      dateTimesName: index === today ? '今天' : formatDate(time).slice(5).replace('-', '.'),
    };
  });
  return { timeList, signInCount, isSignIn };
}

export const awardsOf = (records: Records, { userId }: User) =>
  STREAK_AWARDS.flatMap(({ days, objType, objId }): SignInAward[] => {
    const item = describeItem(records, { type: objType, id: objId });
    // An award whose item can't be found is left out, so it is neither shown nor granted.
    if (!item) return [];
    const isHave = records.streakAwards[userId]?.includes(days) ? 1 : 0;
    return [
      { signInCount: days, objType, objId, objName: item.name, objUrl: item.picUrlList?.[0] ?? '', isHave },
    ];
  });

function grantAward(context: Context, user: User, streak: number) {
  const { userId, hidden } = user;
  // The length has to match exactly, so a streak of 8 doesn't bring the award for 7. One that the
  // user already has isn't given again when a later streak reaches the same length.
  const award = awardsOf(context.records, user).find((one) => one.signInCount === streak && !one.isHave);
  if (!award) return;
  // Awards are remembered by their number of days, which `awardsOf` reads as `isHave`.
  (context.records.streakAwards[userId] ??= []).push(streak);
  // Courses are added to the user's list directly; an award of any other type is granted as a
  // package.
  if (award.objType === ITEM_TYPE.course) hidden.givenCourses.push(String(award.objId));
  else grantPackage(context, { userId, comboId: String(award.objId), source: 'reward' });
  notify(context, userId, 'rewardCourse', {
    title: '签到奖励已到账',
    content: `您已连续签到${streak}天，《${award.objName}》已放入“我的课程”。`,
  });
}

/** Returns the new streak. */
export function signIn(context: Context, user: User) {
  const { records, now } = context;
  if (hasSignedIn(records, user, now)) refuse('今天已经签到过了');
  // The date must be stored before the streak is counted. Otherwise the count would stop at
  // yesterday and be one short, and the award would come a day late.
  (records.signIns[user.userId] ??= []).push(formatDate(now));
  const streak = streakOf(context, user);
  user.signInCount = streak;
  grantAward(context, user, streak);
  completeTask(context, user, TASK.signIn);
  return streak;
}
