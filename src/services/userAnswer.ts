import { type Body, type Value, get, post } from './call';

export const postAddUserAnswer = (body: Body<'questionTemplateId' | 'openTime' | 'questionTiTitle'>) =>
  post('/user/answer/addUserAnswer', body);
export const getUserAnswerRecords = (inforId: Value, limit: Value, page: Value) =>
  get('/user/answer/userAnswerRecords', { inforId, limit, page });
