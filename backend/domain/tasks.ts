import type { CompletePopup, TaskReward } from '@/services/userTask';
import type { Context } from '../core/call';
import type { Records } from '../records';
import { POPUP, TASK } from '../records/tasks';
import type { User } from '../records/users';
import { advanceMedal, MEDAL_CATEGORY, NO_MEDAL } from './medals';
import { notify } from './messages';
import { grantSubsidy } from './subsidies';

/** The medal category that an action also counts for. */
const CATEGORY_OF_TASK = {
  [TASK.publishArticle]: MEDAL_CATEGORY.articles,
  [TASK.publishCourse]: MEDAL_CATEGORY.courses,
  [TASK.shareCourse]: MEDAL_CATEGORY.sharing,
  [TASK.sharePackage]: MEDAL_CATEGORY.sharing,
  [TASK.collectCourse]: MEDAL_CATEGORY.engagement,
  [TASK.collectPackage]: MEDAL_CATEGORY.engagement,
  [TASK.commentCourse]: MEDAL_CATEGORY.engagement,
  [TASK.giveCourse]: MEDAL_CATEGORY.gifts,
  [TASK.inviteFriend]: MEDAL_CATEGORY.friends,
  [TASK.joinActivity]: MEDAL_CATEGORY.activities,
};

const findTask = ({ tasks }: Records, type?: string) => tasks.find(({ taskType }) => taskType === type);

export const actionsOf = ({ actions }: Records, userId: string, taskType: string) =>
  actions.filter((one) => one.userId === userId && one.taskType === taskType);

/** Pays the task's subsidies and a course trial, within its limits. */
function reward(context: Context, { userId, hidden }: User, taskType: string) {
  const { records, now } = context;
  const task = findTask(records, taskType);
  const earlier = records.completions.filter((one) => one.userId === userId && one.taskType === taskType);
  // "No more rewards" is shown only once.
  if (!task || earlier.some(({ popupType }) => popupType !== POPUP.rewarded)) return;
  const popupType =
    earlier.length >= task.limit ? POPUP.limitReached : task.left ? POPUP.rewarded : POPUP.noneLeft;
  records.completions.push({ userId, taskType, popupType, isSeen: false, time: now });
  if (popupType !== POPUP.rewarded) return;
  task.left -= 1;
  hidden.trials += 1;
  for (const terms of task.subsidies)
    grantSubsidy(context, userId, { ...terms, subsidyName: `${task.taskName}补贴` });
  notify(context, userId, 'taskCompleted', {
    title: '任务奖励已发放',
    content: `您完成了“${task.taskName}”，获得${task.subsidies.length}张补贴和1次试看。`,
  });
}

/**
 * Records an action for tasks, groups and medals, and returns the medal that it earns. With an `objId` it counts
 * once for that thing. The app asks for the task's popup later.
 */
export function completeTask(context: Context, user: User, taskType: string, objId?: string) {
  const { records, now } = context;
  if (objId && actionsOf(records, user.userId, taskType).some((one) => one.objId === objId)) return NO_MEDAL;
  records.actions.push({ userId: user.userId, taskType, time: now, objId });
  reward(context, user, taskType);
  const category = CATEGORY_OF_TASK[taskType];
  return category ? advanceMedal(context, user, category) : NO_MEDAL;
}

const unseen = ({ completions }: Records, { userId }: User) =>
  completions.filter((one) => !one.isSeen && one.userId === userId);

/** The popup for the latest completion. Earlier ones, which a medal may have replaced, aren't shown any more. */
export function takePopup(records: Records, user: User, taskType: string): CompletePopup {
  const completions = unseen(records, user).filter((one) => one.taskType === taskType);
  const latest = completions.at(-1);
  const task = findTask(records, taskType);
  if (!latest || !task) return { popupType: POPUP.none, taskName: '' };
  for (const completion of completions) completion.isSeen = true;
  const { popupType } = latest;
  return {
    popupType,
    taskName: task.taskName,
    popupDetails: popupType === POPUP.rewarded ? task.subsidies : [],
  };
}

/** All unseen rewards, which are marked as seen. */
export function takeRewards(records: Records, user: User): TaskReward[] {
  const rewarded = unseen(records, user).filter(({ popupType }) => popupType === POPUP.rewarded);
  for (const completion of rewarded) completion.isSeen = true;
  return rewarded.flatMap(({ taskType }) => {
    const task = findTask(records, taskType);
    return task ? [{ taskName: task.taskName, popupDetails: task.subsidies }] : [];
  });
}
