import type { EarnedMedal, Medal } from '@/services/userMedal';
import { type Call, type Handlers, refuse } from '../core/call';
import { AWARDS, type Award, LEARNING, has, wear } from '../records/medals';
import type { User } from '../records/users';

/** The user whose medals are asked for: somebody else, or the caller. */
const owner = ({ records, text, user }: Call) =>
  text('userId')
    ? (records.users.find(({ userId }) => userId === text('userId')) ?? refuse('该用户不存在'))
    : user();

function medalOf({ records: { deeds } }: Call, user: User, award: Award): Medal {
  const { medalLevel: _, ...medal } = award;
  return {
    ...medal,
    isHave: has(deeds, user, award) ? 1 : 0,
    isWear: user.medalName === award.medalName ? 1 : 0,
    finishCnt: Math.min(deeds[user.userId]?.[award.medalCategory] ?? 0, award.obtainConditionsCnt),
  };
}

/** Counts what the user has just done for a family of medals, and returns the one that it has earned. */
export function honour(
  { records: { deeds } }: Pick<Call, 'records'>,
  user: User,
  family: string,
): EarnedMedal {
  const done = (deeds[user.userId] ??= {});
  const count = (done[family] = (done[family] ?? 0) + 1);
  if (family === LEARNING) user.lookCourseCount = count;
  const earned = AWARDS.find(
    ({ medalCategory, obtainConditionsCnt }) => medalCategory === family && obtainConditionsCnt === count,
  );
  if (!earned) return { medalUrl: '' };
  user.medalCnt = Number(user.medalCnt) + 1;
  const { medalUrl, medalName, medalDesc2 } = earned;
  return { medalUrl, medalName, medalDesc2 };
}

export const userMedal: Handlers = {
  // Of others only what they have.
  'GET /user/medal/userMedalList': (call) => {
    const medals = AWARDS.map((award) => medalOf(call, owner(call), award));
    return call.text('userId') ? medals.filter(({ isHave }) => isHave) : medals;
  },

  'GET /user/medal/medalCategoryDetails': (call) =>
    AWARDS.filter(({ medalCategory }) => medalCategory === call.text('medalCategory')).map((award) =>
      medalOf(call, owner(call), award),
    ),

  'POST /user/medal/wear': ({ records, text, user }) => {
    const award = AWARDS.find(({ medalConfigId }) => medalConfigId === text('medalConfigId'));
    if (!award || !has(records.deeds, user(), award)) refuse('您还没有获得这枚勋章');
    if (text('isWear') === '1') wear(user(), award);
    else if (user().medalName === award.medalName) wear(user());
  },
};
