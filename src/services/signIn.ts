import type { Code } from '@/base/codes';
import { type Value, get } from './call';

export interface SignInState {
  /** Seven days, in the order in which they are shown. */
  timeList: { isSignIn: Code; dateTimesName: string }[] | null;
  /** The streak, in days. */
  signInCount: Code;
  /** 1 the user has signed in today. */
  isSignIn: Code;
}

/** What a streak of `signInCount` days earns. */
export interface SignInAward {
  signInCount: Code;
  /** 1 a course, else a package. */
  objType: Code;
  objId: Code;
  objName: string;
  objUrl: string;
  /** 0 not received yet. */
  isHave: Code;
}

/** Answers with the new streak. */
export const getAddSignIn = () => get('/signIn/addSignIn').returns<Code>();
export const getSignIn = () => get('/signIn/signIn').returns<SignInState>();
export const getSignInAwardList = () => get('/signIn/signInAwardList').returns<SignInAward[]>();
/** The answer has no fixed shape: a day counts when its "2025-06-02" occurs anywhere in it. */
export const postSignInRecordList = (dateTimes: Value) =>
  get('/signIn/signInRecordList', { dateTimes }).returns<unknown[]>();
export const getSignInRewardRecord = () => get('/signIn/signInRewardRecord').returns<SignInAward[]>();
