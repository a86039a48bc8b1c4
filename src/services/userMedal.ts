import type { Code } from '@/base/codes';
import { type Body, type Value, get, post } from './call';

/** One medal as it stands for a user. */
export interface Medal {
  medalConfigId: Code;
  /** The family: 1 learning, 2 articles, 3 courses, 4 comments, 5 sharing, 6 gifts, 7 friends, 8 activities. */
  medalCategory: Code;
  medalUrl: string;
  medalName: string;
  /** What earns it. */
  medalDesc: string;
  /** Its second line. */
  medalDesc2: string;
  isHave: Code;
  isWear: Code;
  finishCnt: Code;
  obtainConditionsCnt: Code;
}

/** What an action answers beside its own result; without a picture it has earned no medal. */
export interface EarnedMedal {
  medalUrl?: string | null;
  medalName?: string;
  /** The second line has this name after an action, and the other one after a watched video. */
  medalDesc2?: string;
  haveTime?: string;
}

export const getMedalCategoryDetails = (medalCategory: Value) =>
  get<Medal[]>('/user/medal/medalCategoryDetails', { medalCategory });
export const getOtherMedalCategoryDetails = (medalCategory: Value, userId: Value) =>
  get<Medal[]>('/user/medal/medalCategoryDetails', { medalCategory, userId });
export const getUserMedalList = () => get<Medal[]>('/user/medal/userMedalList');
export const getUserOtherMedalList = (userId: Value) => get<Medal[]>('/user/medal/userMedalList', { userId });
export const postUserMedalWear = (body: Body<'isWear' | 'medalConfigId'>) => post('/user/medal/wear', body);
