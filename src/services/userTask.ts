import type { Code } from '@/base/codes';
import { type Value, get } from './call';

/** What a completed task pays. */
export interface Subsidy {
  /** 2 a discount, else an amount of Quoricoin. */
  subsidyType: Code;
  subsidyValue: Code;
  discountDesc: string;
}

export interface CompletePopup {
  /** 0 no popup, 1 paid, 2 the user's limit is reached, 3 the subsidies have run out. */
  popupType: Code;
  taskName: string;
  popupDetails?: Subsidy[] | null;
}

/** A completed task that the user hasn't been shown yet. */
export type TaskReward = Pick<CompletePopup, 'taskName' | 'popupDetails'>;

export const getAdoptTask = (cdKey: Value) => get('/user/task/adoptTask', { cdKey });
export const getAppListPage = (limit: Value, page: Value, taskStatus: Value) =>
  get('/user/task/appListPage', { limit, page, taskStatus });
export const getAutoComplete = (taskGroupId: Value) => get('/user/task/autoComplete', { taskGroupId });
export const getCompletePopup = (awardType: Value, taskType: Value) =>
  get('/user/task/completePopup', { awardType, taskType }).returns<CompletePopup>();
export const getUserTaskInHand = () => get('/user/task/getUserTaskInHand');
export const getHomePagePopup = () => get('/user/task/homePagePopup').returns<TaskReward[] | null>();
export const getIsTask = () => get('/user/task/isTask');
export const getUserTaskRecordList = (limit: Value, page: Value, taskRuleType: Value) =>
  get('/user/task/recordList2', { limit, page, taskRuleType });
export const getVoluntarilyTask = () => get('/user/task/voluntarilyTask/1_3');
