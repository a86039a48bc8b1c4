import type { EarnedMedal, Medal } from '@/services/userMedal';
import { refuse } from '../core/call';
import type { Records } from '../records';
import { AWARDS, LEARNING, hasMedal, wear } from '../records/medals';
import type { User } from '../records/users';

export const MEDAL_CATEGORY = { learning: LEARNING, engagement: '4', sharing: '5', activities: '8' };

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
export function advanceMedal({ medalProgress }: Records, user: User, category: string): EarnedMedal {
  const progress = (medalProgress[user.userId] ??= {});
  const count = (progress[category] = (progress[category] ?? 0) + 1);
  if (category === LEARNING) user.lookCourseCount = count;
  const earned = AWARDS.find(
    ({ medalCategory, obtainConditionsCnt }) => medalCategory === category && obtainConditionsCnt === count,
  );
  if (!earned) return NO_MEDAL;
  user.medalCnt = Number(user.medalCnt) + 1;
  const { medalUrl, medalName, medalDesc2 } = earned;
  return { medalUrl, medalName, medalDesc2 };
}

export function setMedalWorn({ medalProgress }: Records, user: User, id: string, worn: boolean) {
  const award = AWARDS.find(({ medalConfigId }) => medalConfigId === id);
  if (!award || !hasMedal(medalProgress, user, award)) refuse('您还没有获得这枚勋章');
  if (worn) wear(user, award);
  else if (user.medalName === award.medalName) wear(user);
}
