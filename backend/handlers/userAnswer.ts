/*
 * Hands a user's quiz answers to be scored, body and all, and pages through the answers recorded
 * in the statistics of one article.
 */
import type * as services from '@/services/userAnswer';
import type { Handlers } from '../core/call';
import { statisticsOf } from '../domain/articleStatistics';
import { scoreQuiz } from '../domain/courseQuizzes';

export const userAnswer: Handlers<typeof services> = {
  'POST /user/answer/addUserAnswer': (call) => scoreQuiz(call, call.user(), call.body),

  'GET /user/answer/userAnswerRecords': ({ records, user, text, page }) =>
    page(statisticsOf(records, user(), text('inforId')).answers),
};
