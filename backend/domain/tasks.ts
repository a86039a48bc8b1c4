import type { CompletePopup, TaskReward } from '@/services/userTask';
import type { Records } from '../records';
import type { User } from '../records/users';
import { MEDAL_CATEGORY, NO_MEDAL, advanceMedal } from './medals';

export const TASK = {
  watchCourse: '4',
  shareCourse: '9',
  sharePackage: '10',
  collectCourse: '14',
  collectPackage: '15',
  commentCourse: '18',
  buy: '23',
  answerSurvey: '24',
};

/** The medal category that a task's action also counts for. */
const MEDALS = {
  [TASK.watchCourse]: MEDAL_CATEGORY.learning,
  [TASK.shareCourse]: MEDAL_CATEGORY.sharing,
  [TASK.sharePackage]: MEDAL_CATEGORY.sharing,
  [TASK.collectCourse]: MEDAL_CATEGORY.engagement,
  [TASK.collectPackage]: MEDAL_CATEGORY.engagement,
  [TASK.commentCourse]: MEDAL_CATEGORY.engagement,
  [TASK.answerSurvey]: MEDAL_CATEGORY.activities,
};

const findTask = ({ tasks }: Records, type?: string) => tasks.find(({ taskType }) => taskType === type);

/** Records the task's action and returns the medal that it earns. The app asks for the task's popup later. */
export function completeTask(records: Records, user: User, taskType: string) {
  const { userId } = user;
  const task = findTask(records, taskType);
  const earlier = records.completions.filter((one) => one.userId === userId && one.taskType === taskType);
  // "No more rewards" is shown only once.
  if (task && earlier.every(({ popupType }) => popupType === 1)) {
    const popupType = earlier.length >= task.limit ? 2 : task.left ? 1 : 3;
    if (popupType === 1) {
      task.left -= 1;
      user.hidden.trials += 1;
    }
    records.completions.push({ userId, taskType, popupType, told: false });
  }
  const category = MEDALS[taskType];
  return category ? advanceMedal(records, user, category) : NO_MEDAL;
}

const unseen = ({ completions }: Records, { userId }: User) =>
  completions.filter((one) => !one.told && one.userId === userId);

/** The oldest unseen popup for this task, which is marked as seen. */
export function takePopup(records: Records, user: User, taskType: string): CompletePopup {
  const completion = unseen(records, user).find((one) => one.taskType === taskType);
  const task = findTask(records, taskType);
  if (!completion || !task) return { popupType: 0, taskName: '' };
  completion.told = true;
  const { popupType } = completion;
  return { popupType, taskName: task.taskName, popupDetails: popupType === 1 ? task.subsidies : [] };
}

/** All unseen rewards, which are marked as seen. */
export function takeRewards(records: Records, user: User): TaskReward[] {
  const rewarded = unseen(records, user).filter(({ popupType }) => popupType === 1);
  for (const completion of rewarded) completion.told = true;
  return rewarded.flatMap(({ taskType }) => {
    const task = findTask(records, taskType);
    return task ? [{ taskName: task.taskName, popupDetails: task.subsidies }] : [];
  });
}
