import type * as services from '@/services/userAnswer';
import type { Handlers } from '../core/call';
import { scoreQuiz } from '../domain/courseQuizzes';

export const userAnswer: Handlers<typeof services> = {
  'POST /user/answer/addUserAnswer': (call) => scoreQuiz(call, call.user(), call.body),
};
