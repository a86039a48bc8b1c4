import type * as services from '@/services/userTask';
import type { Handlers } from '../core/call';
import { takePopup, takeRewards } from '../domain/tasks';

export const userTask: Handlers<typeof services> = {
  'GET /user/task/isTask': () => 1,

  'GET /user/task/homePagePopup': ({ records, signedIn }) => (signedIn ? takeRewards(records, signedIn) : []),

  'GET /user/task/completePopup': ({ records, text, user }) => takePopup(records, user(), text('taskType')),
};
