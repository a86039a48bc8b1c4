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
  /** 0 nothing to tell, 1 paid, 2 the user has had all he can get, 3 nothing left for anybody. */
  popupType: Code;
  taskName: string;
  popupDetails?: Subsidy[] | null;
}

/** A completed task that the user hasn't been told of. */
export type TaskReward = Pick<CompletePopup, 'taskName' | 'popupDetails'>;

export const getAdoptTask = (cdKey: Value) => get('/user/task/adoptTask', { cdKey });
export const getAppListPage = (limit: Value, page: Value, taskStatus: Value) =>
  get('/user/task/appListPage', { limit, page, taskStatus });
export const getAutoComplete = (taskGroupId: Value) => get('/user/task/autoComplete', { taskGroupId });
export const getCompletePopup = (awardType: Value, taskType: Value) =>
  get<CompletePopup>('/user/task/completePopup', { awardType, taskType });
export const getUserTaskInHand = () => get('/user/task/getUserTaskInHand');
export const getHomePagePopup = () => get<TaskReward[] | null>('/user/task/homePagePopup');
export const getIsTask = () => get('/user/task/isTask');
export const getUserTaskRecordList = (limit: Value, page: Value, taskRuleType: Value) =>
  get('/user/task/recordList2', { limit, page, taskRuleType });
export const getVoluntarilyTask = () => get('/user/task/voluntarilyTask/1_3');
