/*
 * Answers the task check with a constant 1, whoever asks.
 */
import type { Handlers } from './call';

export const userTask: Handlers = {
  'GET /user/task/isTask': () => 1,
};
