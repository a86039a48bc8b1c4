import { type Value, get } from './call';

export const getAddSignIn = () => get('/signIn/addSignIn');
export const getSignIn = () => get('/signIn/signIn');
export const getSignInAwardList = () => get('/signIn/signInAwardList');
export const postSignInRecordList = (dateTimes: Value) => get('/signIn/signInRecordList', { dateTimes });
export const getSignInRewardRecord = () => get('/signIn/signInRewardRecord');
