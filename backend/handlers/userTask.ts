/*
 * Answers the app's requests about tasks and task groups: what is open, adopted, rewarded or
 * recorded. The entries only translate query texts into arguments; progress and rewards are worked
 * out in the domain functions.
 */
import type * as services from '@/services/userTask';
import type { Handlers } from '../core/call';
import {
  adoptGroup,
  adoptionsOf,
  currentCashGroup,
  taskGroupRow,
  hasOpenTasks,
  startAssistant,
  taskRecords,
} from '../domain/taskGroups';
import { takePopup, takeRewards } from '../domain/tasks';

/**
 * The home page popup also serves signed-out visitors, who get an empty list; entries that call
 * `user()` refuse them instead. The open-task check is sent as 1 or 0, and only a taskStatus of
 * '2' makes the flag for `adoptionsOf` true.
 */
export const userTask: Handlers<typeof services> = {
  'GET /user/task/isTask': (call) => Number(hasOpenTasks(call)),

  'GET /user/task/homePagePopup': ({ records, signedIn }) => (signedIn ? takeRewards(records, signedIn) : []),

  'GET /user/task/completePopup': ({ records, text, user }) => takePopup(records, user(), text('taskType')),

  'GET /user/task/appListPage': (call) =>
    call.page(
      adoptionsOf(call, call.user(), call.text('taskStatus') === '2').map((adoption) =>
        taskGroupRow(call, adoption),
      ),
    ),

  'GET /user/task/adoptTask': (call) => adoptGroup(call, call.user(), call.text('cdKey')),

  'GET /user/task/autoComplete': (call) => startAssistant(call, call.user(), call.text('taskGroupId')),

  'GET /user/task/getUserTaskInHand': (call) => currentCashGroup(call, call.user()),

  'GET /user/task/recordList2': (call) =>
    call.page(taskRecords(call, call.user(), call.text('taskRuleType'))),
};
