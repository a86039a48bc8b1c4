/*
 * Counts users' actions per medal category and awards a medal when a count reaches its condition.
 * Progress lives in the records by user and category, while the user object carries the number of
 * medals and the name of the worn one. Other modules call advanceMedal once per action and pass
 * its result on.
 */
import type { EarnedMedal, Medal } from '@/services/userMedal';
import { type Context, refuse } from '../core/call';
import type { Records } from '../records';
import { AWARDS, LEARNING, hasMedal, wear } from '../records/medals';
import type { User } from '../records/users';
import { notify } from './messages';

export const MEDAL_CATEGORY = {
  learning: LEARNING,
  articles: '2',
  courses: '3',
  engagement: '4',
  sharing: '5',
  gifts: '6',
  friends: '7',
  activities: '8',
};

/**
 * One shared object stands for "nothing earned", so callers shouldn't modify it.
 */
export const NO_MEDAL: EarnedMedal = { medalUrl: '' };

/** Every medal, with the user's progress towards it. */
export const medalsOf = ({ medalProgress }: Records, user: User) =>
  AWARDS.map((award): Medal => {
    const { medalLevel: _, ...medal } = award;
    return {
      ...medal,
      isHave: hasMedal(medalProgress, user, award) ? 1 : 0,
      isWear: user.medalName === award.medalName ? 1 : 0,
      finishCnt: Math.min(medalProgress[user.userId]?.[award.medalCategory] ?? 0, award.obtainConditionsCnt),
    };
  });

/** Counts one action in a medal category and returns the medal that it earns, if any. */
export function advanceMedal(context: Context, user: User, category: string): EarnedMedal {
  const progress = (context.records.medalProgress[user.userId] ??= {});
  const count = (progress[category] = (progress[category] ?? 0) + 1);
  if (category === LEARNING) user.lookCourseCount = count;
  // Compares for equality, not "at least". As the count rises by one per call, a medal with a
  // condition of 5 is earned on the fifth action and not again on the sixth.
  const earned = AWARDS.find(
    ({ medalCategory, obtainConditionsCnt }) => medalCategory === category && obtainConditionsCnt === count,
  );
  if (!earned) return NO_MEDAL;
  user.medalCnt = Number(user.medalCnt) + 1;
  const { medalUrl, medalName, medalDesc2 } = earned;
  notify(context, user.userId, 'medal', {
    title: '获得新勋章',
    content: `您已${earned.medalDesc}，获得“${medalName}”勋章。`,
  });
  return { medalUrl, medalName, medalDesc2 };
}

export function setMedalWorn({ medalProgress }: Records, user: User, id: string, worn: boolean) {
  const award = AWARDS.find(({ medalConfigId }) => medalConfigId === id);
  if (!award || !hasMedal(medalProgress, user, award)) refuse('您还没有获得这枚勋章');
  // Taking off a medal other than the worn one changes nothing.
  if (worn) wear(user, award);
  else if (user.medalName === award.medalName) wear(user);
}
