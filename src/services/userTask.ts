import type { Code } from '@/base/codes';
import { get, type Value } from './call';
import type { Page } from './request';

export const TASK_STATUS = { open: 0, assisted: 1, completed: 2 };
export const TASK_RULE_TYPE = { enterprise: 1, regular: 2 };

/** An amount of Quoricoin, or a discount. */
export const SUBSIDY_TYPE = { amount: 1, discount: 2 };

/** What a completed task pays. */
export interface Subsidy {
  /** One of `SUBSIDY_TYPE`. */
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
export const getAppListPage = (limit: number, page: number, taskStatus: Value) =>
  get('/user/task/appListPage', { limit, page, taskStatus }).returns<Page<TaskGroup>>();
export const getAutoComplete = (taskGroupId: Value) => get('/user/task/autoComplete', { taskGroupId });
export const getCompletePopup = (awardType: Value, taskType: Value) =>
  get('/user/task/completePopup', { awardType, taskType }).returns<CompletePopup>();
export const getUserTaskInHand = () => get('/user/task/getUserTaskInHand').returns<TaskInHand>();
export const getHomePagePopup = () => get('/user/task/homePagePopup').returns<TaskReward[] | null>();
/** 1 while the user has an open task. */
export const getIsTask = () => get('/user/task/isTask').returns<Code>();
export const getUserTaskRecordList = (limit: number, page: number, taskRuleType: Value) =>
  get('/user/task/recordList2', { limit, page, taskRuleType }).returns<Page<TaskRecordRow>>();
export const getVoluntarilyTask = () => get('/user/task/voluntarilyTask/1_3');
