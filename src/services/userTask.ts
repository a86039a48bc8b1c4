import type { Code } from '@/base/codes';
import { type Value, get } from './call';
import type { Page } from './request';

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

export interface GroupTask {
  taskName: string;
  /** How the task is counted. */
  astrictWayName: string;
  describes: string;
  /** 2 done. */
  taskStatus: Code;
}

/** A section of a group. */
export interface TaskRule {
  /** -1 a placeholder for an activity that isn't running; only that has `describes` and `taskStatus`. */
  taskRuleId: Code;
  taskRuleName: string;
  /** Where its tasks are done; "-1" nowhere. */
  skipUrl: string;
  describes?: string;
  taskStatus?: Code;
  userTaskList: GroupTask[] | null;
}

export interface TaskGroup {
  taskGroupId: Code;
  taskGroupName: string;
  /** 1 enterprise, else regular. */
  taskRuleType: Code;
  /** 0 open, 1 the AI assistant is working on it, 2 completed. */
  taskStatus: Code;
  finishCount: Code;
  taskSum: Code;
  userTaskArryList: TaskRule[] | null;
}

/** The group that pays cash. Amounts are yuan. */
export interface TaskInHand {
  privateId?: Code;
  privateName?: string;
  /** 1 the AI assistant is working on it. */
  taskStatus?: Code;
  obtainMoney: Code;
  totalMoney: Code;
  taskUserList:
    | { picUrl: string; taskName: string; awardMin: Code; awardMax: Code; skipUrl: string }[]
    | null;
}

export interface TaskRecordRow {
  taskName: string;
  companyName?: string;
  finishTime: string;
  describes: string;
  taskRuleTypeName: string;
  /** 0 an enterprise's reward is still being booked. */
  accountStatus?: Code;
}

export const getAdoptTask = (cdKey: Value) => get('/user/task/adoptTask', { cdKey });
export const getAppListPage = (limit: Value, page: Value, taskStatus: Value) =>
  get('/user/task/appListPage', { limit, page, taskStatus }).returns<Page<TaskGroup>>();
export const getAutoComplete = (taskGroupId: Value) => get('/user/task/autoComplete', { taskGroupId });
export const getCompletePopup = (awardType: Value, taskType: Value) =>
  get('/user/task/completePopup', { awardType, taskType }).returns<CompletePopup>();
export const getUserTaskInHand = () => get('/user/task/getUserTaskInHand').returns<TaskInHand>();
export const getHomePagePopup = () => get('/user/task/homePagePopup').returns<TaskReward[] | null>();
export const getIsTask = () => get('/user/task/isTask');
export const getUserTaskRecordList = (limit: Value, page: Value, taskRuleType: Value) =>
  get('/user/task/recordList2', { limit, page, taskRuleType }).returns<Page<TaskRecordRow>>();
export const getVoluntarilyTask = () => get('/user/task/voluntarilyTask/1_3');
