import { type Body, type Value, get, post } from './call';

export const getMedalCategoryDetails = (medalCategory: Value) =>
  get('/user/medal/medalCategoryDetails', { medalCategory });
export const getOtherMedalCategoryDetails = (medalCategory: Value, userId: Value) =>
  get('/user/medal/medalCategoryDetails', { medalCategory, userId });
export const getUserMedalList = () => get('/user/medal/userMedalList');
export const getUserOtherMedalList = (userId: Value) => get('/user/medal/userMedalList', { userId });
export const postUserMedalWear = (body: Body<'isWear' | 'medalConfigId'>) => post('/user/medal/wear', body);
