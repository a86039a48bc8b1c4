import type { TaskGroup as GroupRow, TaskInHand, TaskRecordRow, TaskRule } from '@/services/userTask';
import { type Context, refuse } from '../core/call';
import { HOUR, MINUTE, formatTime } from '../core/time';
import { type Adoption, type Goal, type Section, TASK_GROUPS } from '../records/taskGroups';
import { ACTIONS } from '../records/tasks';
import type { User } from '../records/users';
import { statusOf } from './activities';
import { credit } from './ledger';
import { notify } from './messages';
import { grantSubsidy } from './subsidies';
import { actionsOf } from './tasks';

const ASSIST_TIME = MINUTE;
/** An enterprise's reward is booked this long after its group is finished. */
const BOOKING_TIME = 2 * HOUR;
const STATUS = { open: 0, assisted: 1, done: 2 };
const RULE_TYPE = { enterprise: 1, regular: 2 };

const groupOf = ({ taskGroupId }: Adoption) => TASK_GROUPS.find((one) => one.taskGroupId === taskGroupId)!;
const ruleTypeOf = (held: Adoption) => (groupOf(held).companyName ? RULE_TYPE.enterprise : RULE_TYPE.regular);
const groupStatusOf = ({ finishedAt, assistedUntil }: Adoption) =>
  finishedAt ? STATUS.done : assistedUntil ? STATUS.assisted : STATUS.open;

/** The latest first. */
export const adoptionsOf = ({ records }: Context, { userId }: User, finished: boolean) =>
  records.adoptions
    .filter((one) => one.userId === userId && Boolean(one.finishedAt) === finished)
    .toReversed();

/** 0 not begun, 1 running, above that over. */
function sectionStatus({ records, now }: Context, { activId }: Section) {
  const activity = records.activities.find(({ id }) => id === activId);
  return activity ? statusOf(activity, now) : 1;
}

const goalsOf = (context: Context, held: Adoption) =>
  groupOf(held).sections.flatMap((section) => (sectionStatus(context, section) === 1 ? section.goals : []));

/** The actions that count towards a goal. */
const counted = ({ records }: Context, { userId, adoptedAt }: Adoption, { taskType, count }: Goal) =>
  actionsOf(records, userId, taskType)
    .filter(({ time }) => time >= adoptedAt)
    .slice(0, count);

const doneCount = (context: Context, held: Adoption, goal: Goal) =>
  held.finishedAt ? goal.count : counted(context, held, goal).length;

const isDone = (context: Context, held: Adoption, goal: Goal) =>
  doneCount(context, held, goal) === goal.count;

const totalPay = (context: Context, held: Adoption) =>
  goalsOf(context, held).reduce((sum, { count, pay }) => sum + count * pay, 0);

export const requireGroupCode = (code: string) =>
  TASK_GROUPS.find((one) => one.code === code) ?? refuse('任务激活码不存在');

export function adoptGroup(context: Context, { userId }: User, code: string) {
  const { adoptions } = context.records;
  const { taskGroupId, name, companyName } = requireGroupCode(code);
  if (adoptions.some((one) => one.userId === userId && one.taskGroupId === taskGroupId)) {
    refuse('您已领取过该任务');
  }
  adoptions.push({ userId, taskGroupId, adoptedAt: context.now });
  if (!companyName) return;
  notify(context, userId, 'newTask', {
    title: '您有新的任务',
    content: `${companyName}邀请您完成“${name}”，完成后可获得现金奖励。`,
  });
}

const STARTER_GROUPS = TASK_GROUPS.filter(({ code }) => !code);

export function adoptFirstGroups(context: Context, user: User, code?: string) {
  for (const { taskGroupId } of STARTER_GROUPS) {
    context.records.adoptions.push({ userId: user.userId, taskGroupId, adoptedAt: context.now });
  }
  if (code) adoptGroup(context, user, code);
}

/** Somebody who is signed out has the starter groups waiting. */
export const hasOpenTasks = (context: Context) =>
  (context.signedIn ? adoptionsOf(context, context.signedIn, false) : STARTER_GROUPS).length > 0;

export function startAssistant(context: Context, user: User, taskGroupId: string) {
  const held = adoptionsOf(context, user, false).find((one) => one.taskGroupId === taskGroupId);
  if (!held || held.assistedUntil || !groupOf(held).companyName) refuse('该任务不能使用AI辅助');
  held.assistedUntil = context.now + ASSIST_TIME;
}

function finishTime(context: Context, held: Adoption) {
  if (held.assistedUntil) return held.assistedUntil <= context.now ? held.assistedUntil : undefined;
  const goals = goalsOf(context, held);
  if (!goals.every((goal) => isDone(context, held, goal))) return undefined;
  return Math.max(...goals.flatMap((goal) => counted(context, held, goal)).map(({ time }) => time));
}

function finish(context: Context, held: Adoption) {
  const { name, subsidy } = groupOf(held);
  held.finishedAt = context.now;
  if (subsidy) grantSubsidy(context, held.userId, subsidy);
  notify(context, held.userId, 'taskCompleted', {
    title: '任务已完成',
    content: `您已完成“${name}”，${subsidy ? `“${subsidy.subsidyName}”已发放` : '奖励将在2～5小时左右入账'}。`,
  });
}

function book(context: Context, held: Adoption) {
  const { name, companyName } = groupOf(held);
  held.isPaid = true;
  credit(context, {
    ownerId: held.userId,
    account: 'taskIncome',
    kind: 'taskReward',
    amount: totalPay(context, held),
    describes: `完成“${name}”任务`,
    companyName,
  });
}

/** Finishes the groups that are done and books the rewards that are due. It runs before every request. */
export function settleTaskGroups(context: Context) {
  for (const held of context.records.adoptions) {
    const finishedAt = held.finishedAt ? undefined : finishTime(context, held);
    if (finishedAt) finish({ ...context, now: finishedAt }, held);
    const dueAt = (held.finishedAt ?? Infinity) + BOOKING_TIME;
    if (groupOf(held).companyName && !held.isPaid && dueAt <= context.now)
      book({ ...context, now: dueAt }, held);
  }
}

function sectionRow(context: Context, held: Adoption, section: Section, index: number): TaskRule {
  const status = sectionStatus(context, section);
  if (status !== 1) {
    return {
      taskRuleId: -1,
      taskRuleName: section.name,
      skipUrl: '-1',
      describes: status ? '活动已结束，无需再参加' : '活动开始后即可参加',
      taskStatus: status ? STATUS.done : STATUS.open,
      userTaskList: [],
    };
  }
  return {
    taskRuleId: `${held.taskGroupId}0${index + 1}`,
    taskRuleName: section.name,
    skipUrl: section.skipUrl,
    userTaskList: section.goals.map((goal) => ({
      taskName: ACTIONS[goal.taskType]!.name,
      astrictWayName: goal.count > 1 ? `累计${goal.count}次` : '单次',
      describes: `${ACTIONS[goal.taskType]!.hint}（${doneCount(context, held, goal)}/${goal.count}）`,
      taskStatus: isDone(context, held, goal) ? STATUS.done : STATUS.open,
    })),
  };
}

export function groupRow(context: Context, held: Adoption): GroupRow {
  const { taskGroupId, name, sections } = groupOf(held);
  const goals = goalsOf(context, held);
  return {
    taskGroupId,
    taskGroupName: name,
    taskRuleType: ruleTypeOf(held),
    taskStatus: groupStatusOf(held),
    finishCount: goals.filter((goal) => isDone(context, held, goal)).length,
    taskSum: goals.length,
    userTaskArryList: sections.map((section, index) => sectionRow(context, held, section, index)),
  };
}

/** The older task screen has other names for two destinations. */
const OLDER_SKIP_URLS: Record<string, string> = { CreationCenter: 'MyPost', ShareMoney: 'Share' };

/** The latest open group that pays cash. */
export function groupInHand(context: Context, user: User): TaskInHand {
  const held = adoptionsOf(context, user, false).find((one) => groupOf(one).companyName);
  if (!held) return { obtainMoney: 0, totalMoney: 0, taskUserList: [] };
  const { taskGroupId, name, sections } = groupOf(held);
  const earned = goalsOf(context, held).map((goal) => doneCount(context, held, goal) * goal.pay);
  return {
    privateId: taskGroupId,
    privateName: name,
    taskStatus: groupStatusOf(held),
    obtainMoney: earned.reduce((sum, pay) => sum + pay, 0) / 100,
    totalMoney: totalPay(context, held) / 100,
    taskUserList: sections.flatMap((section) => {
      const status = sectionStatus(context, section);
      return (status > 1 ? [] : section.goals).map(({ taskType, count, pay }) => ({
        taskName: ACTIONS[taskType]!.name,
        picUrl: ACTIONS[taskType]!.picUrl,
        awardMin: pay / 100,
        awardMax: (pay * count) / 100,
        skipUrl: status ? (OLDER_SKIP_URLS[section.skipUrl] ?? section.skipUrl) : '-1',
      }));
    }),
  };
}

/** Finished groups and rewarded single tasks, the latest first; all kinds without a `ruleType`. */
export function taskRecords(context: Context, user: User, ruleType: string): TaskRecordRow[] {
  const { completions, tasks } = context.records;
  const groups = adoptionsOf(context, user, true).map((held) => {
    const { name, companyName, subsidy } = groupOf(held);
    return {
      taskRuleType: ruleTypeOf(held),
      taskName: name,
      companyName,
      finishTime: formatTime(held.finishedAt!),
      describes: subsidy ? `${subsidy.subsidyValue} Quoricoin补贴` : `+${totalPay(context, held) / 100}元`,
      taskRuleTypeName: companyName ? '企业任务' : '组合任务',
      accountStatus: held.isPaid ? 1 : 0,
    };
  });
  const singles = tasks.flatMap(({ taskType, taskName, subsidies }) =>
    completions
      .filter((one) => one.userId === user.userId && one.taskType === taskType && one.popupType === 1)
      .map(({ time }) => ({
        taskRuleType: RULE_TYPE.regular,
        taskName,
        finishTime: formatTime(time),
        describes: `补贴 × ${subsidies.length}`,
        taskRuleTypeName: '日常任务',
      })),
  );
  return [...groups, ...singles]
    .filter(({ taskRuleType }) => !ruleType || String(taskRuleType) === ruleType)
    .sort((a, b) => b.finishTime.localeCompare(a.finishTime));
}
