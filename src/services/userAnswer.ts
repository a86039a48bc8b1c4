/*
 * Typed calls that submit a set of quiz answers for a score and page through the readers recorded
 * for one `inforId`; each returns its request.
 */
import type { Code } from '@/base/codes';
import type { Reader } from './articles';
import { type Value, get, post } from './call';
import type { QuizAnswers } from './course';
import type { Page } from './request';

export const postAddUserAnswer = (body: QuizAnswers) =>
  post('/user/answer/addUserAnswer', body).returns<{ score: Code; speakContent?: string }>();
export const getUserAnswerRecords = (inforId: Value, limit: number, page: number) =>
  get('/user/answer/userAnswerRecords', { inforId, limit, page }).returns<Page<Reader>>();
