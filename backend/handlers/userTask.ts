import type { CompletePopup, TaskReward } from '@/services/userTask';
import type { Call, Handlers } from '../core/call';
import type { User } from '../records/users';
import { honour } from './userMedal';

/** The families of medals that honour what tasks ask for. */
const FAMILIES: Record<string, string> = { 4: '1', 9: '5', 10: '5', 14: '4', 15: '4', 18: '4', 24: '8' };

/**
 * A user has done what this type of task asks for. The app will ask whether that has completed one; the
 * medal that was earned is part of the answer to the deed itself.
 */
export function reward(call: Pick<Call, 'records'>, user: User, taskType: string) {
  const { tasks, completions } = call.records;
  const { userId } = user;
  const task = tasks.find((one) => one.taskType === taskType);
  const before = completions.filter((one) => one.userId === userId && one.taskType === taskType);
  // That there is no more to get is told once.
  if (task && before.every(({ popupType }) => popupType === 1)) {
    const popupType = before.length >= task.limit ? 2 : task.left ? 1 : 3;
    if (popupType === 1) task.left -= 1;
    completions.push({ userId, taskType, popupType, told: false });
  }
  const family = FAMILIES[taskType];
  return family ? honour(call, user, family) : undefined;
}

export const userTask: Handlers = {
  'GET /user/task/isTask': () => 1,

  // What was paid while the app wasn't looking.
  'GET /user/task/homePagePopup': ({ records, signedIn }): TaskReward[] => {
    const news = records.completions.filter(
      ({ userId, told, popupType }) => !told && userId === signedIn?.userId && popupType === 1,
    );
    for (const one of news) one.told = true;
    return news.flatMap(({ taskType }) => {
      const task = records.tasks.find((one) => one.taskType === taskType);
      return task ? [{ taskName: task.taskName, popupDetails: task.subsidies }] : [];
    });
  },

  'GET /user/task/completePopup': ({ records, text, user }): CompletePopup => {
    const { userId } = user();
    const news = records.completions.find(
      (one) => !one.told && one.userId === userId && one.taskType === text('taskType'),
    );
    const task = records.tasks.find(({ taskType }) => taskType === news?.taskType);
    if (!news || !task) return { popupType: 0, taskName: '' };
    news.told = true;
    const { popupType } = news;
    return { popupType, taskName: task.taskName, popupDetails: popupType === 1 ? task.subsidies : [] };
  },
};
