import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';

/** A medal with a user's progress. */
export interface Medal {
  medalConfigId: Code;
  /** The family: 1 learning, 2 articles, 3 courses, 4 comments, 5 sharing, 6 gifts, 7 friends, 8 activities. */
  medalCategory: Code;
  medalUrl: string;
  medalName: string;
  /** The condition for earning it. */
  medalDesc: string;
  /** Its second line. */
  medalDesc2: string;
  isHave: Code;
  isWear: Code;
  finishCnt: Code;
  obtainConditionsCnt: Code;
}

/** The medal in an action's answer; none was earned if it has no picture. */
export interface EarnedMedal {
  medalUrl?: string | null;
  medalName?: string;
  /** The second line has this name after an action, and the other one after a watched video. */
  medalDesc2?: string;
  haveTime?: string;
}

export const getMedalCategoryDetails = (medalCategory: Value) =>
  get('/user/medal/medalCategoryDetails', { medalCategory }).returns<Medal[]>();
export const getOtherMedalCategoryDetails = (medalCategory: Value, userId: Value) =>
  get('/user/medal/medalCategoryDetails', { medalCategory, userId }).returns<Medal[]>();
export const getUserMedalList = () => get('/user/medal/userMedalList').returns<Medal[]>();
export const getUserOtherMedalList = (userId: Value) =>
  get('/user/medal/userMedalList', { userId }).returns<Medal[]>();
export const postUserMedalWear = (body: { isWear: number; medalConfigId: Code }) =>
  post('/user/medal/wear', body);
