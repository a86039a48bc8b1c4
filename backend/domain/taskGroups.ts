/*
 * Users adopt groups of goals, and progress is worked out from the actions they have recorded
 * since, not kept in a counter. An adoption moves from open to finished, and for a group with a
 * company name on to paid; `settleTaskGroups` makes both moves by comparing times with the clock.
 * The rows for the app read `finishedAt` and `isPaid`, so they show a finish or a payment only
 * after settling has run. Sections tied to an activity count only while that activity is running.
 */
import type { TaskGroup as GroupRow, TaskInHand, TaskRecordRow, TaskRule } from '@/services/userTask';
import { type Context, refuse } from '../core/call';
import { sumOf } from '../core/numbers';
import { formatTime, HOUR, MINUTE } from '../core/time';
import { type Adoption, type Goal, type Section, TASK_GROUPS } from '../records/taskGroups';
import { ACTIONS, POPUP, TASK } from '../records/tasks';
import type { User } from '../records/users';
import { ACTIVITY_STATUS, activityStatusOf } from './activities';
import { credit } from './ledger';
import { notify } from './messages';
import { grantSubsidy } from './subsidies';
import { actionsOf } from './tasks';

const ASSIST_TIME = MINUTE;
/** An enterprise's reward is booked this long after its group is finished. */
const BOOKING_TIME = 2 * HOUR;
/**
 * Shared by groups, sections and goals, though only a group can be `assisted`.
 */
const STATUS = { open: 0, assisted: 1, done: 2 };
const RULE_TYPE = { enterprise: 1, regular: 2 };

/**
 * Every adoption must name a group that is in `TASK_GROUPS`; the callers read the result without
 * checking it.
 */
const groupOf = ({ taskGroupId }: Adoption) => TASK_GROUPS.find((one) => one.taskGroupId === taskGroupId)!;
const ruleTypeOf = (adoption: Adoption) =>
  groupOf(adoption).companyName ? RULE_TYPE.enterprise : RULE_TYPE.regular;
/**
 * `finishedAt` is tested first because an assisted adoption keeps its `assistedUntil` after it has
 * finished.
 */
const groupStatusOf = ({ finishedAt, assistedUntil }: Adoption) =>
  finishedAt ? STATUS.done : assistedUntil ? STATUS.assisted : STATUS.open;

/** The latest first. */
export const adoptionsOf = ({ records }: Context, { userId }: User, finished: boolean) =>
  records.adoptions
    .filter((one) => one.userId === userId && Boolean(one.finishedAt) === finished)
    .toReversed();

/** An `ACTIVITY_STATUS`; a section without an activity is always running. */
function sectionStatus({ records, now }: Context, { activId }: Section) {
  // An `activId` that matches no activity is treated like a missing one: the section counts as
  // running.
  const activity = records.activities.find(({ id }) => id === activId);
  return activity ? activityStatusOf(activity, now) : ACTIVITY_STATUS.running;
}

/**
 * Judged at `context.now`, so the goals, and with them the totals, change when an activity starts
 * or ends.
 */
const goalsOf = (context: Context, adoption: Adoption) =>
  groupOf(adoption).sections.flatMap((section) =>
    sectionStatus(context, section) === ACTIVITY_STATUS.running ? section.goals : [],
  );

/** The actions that count towards a goal. A questionnaire can't be answered again, so an earlier answer counts. */
const counted = ({ records }: Context, { userId, adoptedAt }: Adoption, { taskType, count }: Goal) =>
  actionsOf(records, userId, taskType)
    .filter(({ time }) => time >= adoptedAt || taskType === TASK.answerSurvey)
    .slice(0, count);

/**
 * A finished adoption reports full counts, because the assistant can finish a group without any
 * recorded actions.
 */
const doneCount = (context: Context, adoption: Adoption, goal: Goal) =>
  adoption.finishedAt ? goal.count : counted(context, adoption, goal).length;

/**
 * Equality is enough, since `counted` cuts the list at `goal.count`: five actions towards a goal
 * of three count as three.
 */
const isDone = (context: Context, adoption: Adoption, goal: Goal) =>
  doneCount(context, adoption, goal) === goal.count;

/**
 * `pay` is for one action, in hundredths: 3 actions at 200 make 600, which the app shows as 6.
 */
const totalPay = (context: Context, adoption: Adoption) =>
  sumOf(goalsOf(context, adoption), ({ count, pay }) => count * pay);

export const requireGroupCode = (code: string) =>
  TASK_GROUPS.find((one) => one.code === code) ?? refuse('任务激活码不存在');

export function adoptGroup(context: Context, { userId }: User, code: string) {
  const { adoptions } = context.records;
  const { taskGroupId, name, companyName } = requireGroupCode(code);
  // A finished adoption blocks the code as well, so a group can be adopted by code only once per
  // user.
  if (adoptions.some((one) => one.userId === userId && one.taskGroupId === taskGroupId)) {
    refuse('您已领取过该任务');
  }
  adoptions.push({ userId, taskGroupId, adoptedAt: context.now });
  // The message names the company and promises cash, so a group without a company is adopted
  // silently.
  if (!companyName) return;
  notify(context, userId, 'newTask', {
    title: '您有新的任务',
    content: `${companyName}邀请您完成“${name}”，完成后可获得现金奖励。`,
  });
}

const STARTER_GROUPS = TASK_GROUPS.filter(({ code }) => !code);

/**
 * Meant for a user who has no adoptions yet. The starter groups are added without looking for
 * existing ones, so a second call would add them again.
 */
export function adoptFirstGroups(context: Context, user: User, code?: string) {
  for (const { taskGroupId } of STARTER_GROUPS) {
    context.records.adoptions.push({ userId: user.userId, taskGroupId, adoptedAt: context.now });
  }
  if (code) adoptGroup(context, user, code);
}

/** Somebody who is signed out has the starter groups waiting. */
export const hasOpenTasks = (context: Context) =>
  (context.signedIn ? adoptionsOf(context, context.signedIn, false) : STARTER_GROUPS).length > 0;

/**
 * Only sets the time at which the help ends; the next settling after that finishes the group. It
 * works once per adoption, and only for an open group with a company.
 */
export function startAssistant(context: Context, user: User, taskGroupId: string) {
  const adoption = adoptionsOf(context, user, false).find((one) => one.taskGroupId === taskGroupId);
  if (!adoption || adoption.assistedUntil || !groupOf(adoption).companyName) refuse('该任务不能使用AI辅助');
  adoption.assistedUntil = context.now + ASSIST_TIME;
}

/**
 * Returns when the adoption was completed, which may be well before now, or undefined if it isn't
 * yet. Once the assistant has started, its end time alone decides and the goals are no longer
 * looked at.
 */
function finishTime(context: Context, adoption: Adoption) {
  if (adoption.assistedUntil)
    return adoption.assistedUntil <= context.now ? adoption.assistedUntil : undefined;
  const goals = goalsOf(context, adoption);
  if (!goals.every((goal) => isDone(context, adoption, goal))) return undefined;
  const times = goals.flatMap((goal) => counted(context, adoption, goal)).map(({ time }) => time);
  // An earlier questionnaire may predate the adoption, so `adoptedAt` is the lower bound. Adopted
  // at 1000 with an answer from 400, the group is finished at 1000; with another counted action at
  // 1300, at 1300.
  return Math.max(adoption.adoptedAt, ...times);
}

/**
 * Here `context.now` is the moment of completion, so the subsidy's validity runs from then and not
 * from the settling.
 */
function finish(context: Context, adoption: Adoption) {
  const { name, subsidy } = groupOf(adoption);
  adoption.finishedAt = context.now;
  if (subsidy) grantSubsidy(context, adoption.userId, subsidy);
  notify(context, adoption.userId, 'taskCompleted', {
    title: '任务已完成',
    content: `您已完成“${name}”，${subsidy ? `“${subsidy.subsidyName}”已发放` : '奖励将在2～5小时左右入账'}。`,
  });
}

function book(context: Context, adoption: Adoption) {
  const { name, companyName } = groupOf(adoption);
  // This flag keeps the next settling from booking the same reward again.
  adoption.isPaid = true;
  credit(context, {
    ownerId: adoption.userId,
    account: 'taskIncome',
    kind: 'taskReward',
    amount: totalPay(context, adoption),
    describes: `完成“${name}”任务`,
    companyName,
  });
}

/** Finishes the groups that are done and books the rewards that are due. */
export function settleTaskGroups(context: Context) {
  // Each step runs with the clock set to when it was due, so late settling gives the same times.
  // Done at 10:00 and first settled at 13:00, a company's group is finished as of 10:00 and booked
  // as of 12:00, in one pass. `Infinity` keeps an unfinished adoption from ever being due.
  for (const adoption of context.records.adoptions) {
    const finishedAt = adoption.finishedAt ? undefined : finishTime(context, adoption);
    if (finishedAt) finish({ ...context, now: finishedAt }, adoption);
    const dueAt = (adoption.finishedAt ?? Infinity) + BOOKING_TIME;
    if (groupOf(adoption).companyName && !adoption.isPaid && dueAt <= context.now)
      book({ ...context, now: dueAt }, adoption);
  }
}

function sectionRow(context: Context, adoption: Adoption, section: Section, index: number): TaskRule {
  const status = sectionStatus(context, section);
  // Outside its activity a section is shown without goals or a destination. One that is over
  // appears as done, one still to come as open.
  if (status !== ACTIVITY_STATUS.running) {
    const isOver = status > ACTIVITY_STATUS.running;
    return {
      taskRuleId: -1,
      taskRuleName: section.name,
      skipUrl: '-1',
      describes: isOver ? '活动已结束，无需再参加' : '活动开始后即可参加',
      taskStatus: isOver ? STATUS.done : STATUS.open,
      userTaskList: [],
    };
  }
  // The id joins the group's id, a 0 and the position counted from 1: the second section of group
  // 7 becomes "702".
  return {
    taskRuleId: `${adoption.taskGroupId}0${index + 1}`,
    taskRuleName: section.name,
    skipUrl: section.skipUrl,
    userTaskList: section.goals.map((goal) => ({
      taskName: ACTIONS[goal.taskType]!.name,
      astrictWayName: goal.count > 1 ? `累计${goal.count}次` : '单次',
      describes: `${ACTIONS[goal.taskType]!.hint}（${doneCount(context, adoption, goal)}/${goal.count}）`,
      taskStatus: isDone(context, adoption, goal) ? STATUS.done : STATUS.open,
    })),
  };
}

export function taskGroupRow(context: Context, adoption: Adoption): GroupRow {
  const { taskGroupId, name, sections } = groupOf(adoption);
  // The two counts cover only running sections, while the list below has a row for every section.
  const goals = goalsOf(context, adoption);
  return {
    taskGroupId,
    taskGroupName: name,
    taskRuleType: ruleTypeOf(adoption),
    taskStatus: groupStatusOf(adoption),
    finishCount: goals.filter((goal) => isDone(context, adoption, goal)).length,
    taskSum: goals.length,
    userTaskArryList: sections.map((section, index) => sectionRow(context, adoption, section, index)),
  };
}

/** The older task screen has other names for two destinations. */
const OLDER_SKIP_URLS: Record<string, string> = { CreationCenter: 'MyPost', ShareMoney: 'Share' };

/** The latest open group that pays cash. */
export function currentCashGroup(context: Context, user: User): TaskInHand {
  const adoption = adoptionsOf(context, user, false).find((one) => groupOf(one).companyName);
  if (!adoption) return { obtainMoney: 0, totalMoney: 0, taskUserList: [] };
  const { taskGroupId, name, sections } = groupOf(adoption);
  // With one of three actions done at 200 each, `earned` is 200, shown as 2 out of a total of 6.
  const earned = sumOf(goalsOf(context, adoption), (goal) => doneCount(context, adoption, goal) * goal.pay);
  return {
    privateId: taskGroupId,
    privateName: name,
    taskStatus: groupStatusOf(adoption),
    obtainMoney: earned / 100,
    totalMoney: totalPay(context, adoption) / 100,
    taskUserList: sections.flatMap((section) => {
      // Goals of a section that hasn't started are listed with "-1" as their link, though they
      // aren't in the totals yet. Those of a section that is over are left out.
      const status = sectionStatus(context, section);
      return (status > ACTIVITY_STATUS.running ? [] : section.goals).map(({ taskType, count, pay }) => ({
        taskName: ACTIONS[taskType]!.name,
        picUrl: ACTIONS[taskType]!.picUrl,
        awardMin: pay / 100,
        awardMax: (pay * count) / 100,
        skipUrl:
          status === ACTIVITY_STATUS.running ? (OLDER_SKIP_URLS[section.skipUrl] ?? section.skipUrl) : '-1',
      }));
    }),
  };
}

/** Finished groups and rewarded single tasks, the latest first; all kinds without a `ruleType`. */
export function taskRecords(context: Context, user: User, ruleType: string): TaskRecordRow[] {
  const { completions, tasks } = context.records;
  const groups = adoptionsOf(context, user, true).map((adoption) => {
    const { name, companyName, subsidy } = groupOf(adoption);
    return {
      taskRuleType: ruleTypeOf(adoption),
      taskName: name,
      companyName,
      finishTime: formatTime(adoption.finishedAt!),
      describes: subsidy
        ? `${subsidy.subsidyValue} Quoricoin补贴`
        : `+${totalPay(context, adoption) / 100}元`,
      taskRuleTypeName: companyName ? '企业任务' : '组合任务',
      accountStatus: adoption.isPaid ? 1 : 0,
    };
  });
  // Only rewarded completions become records; those that hit a limit or found nothing left are
  // skipped.
  const singles = tasks.flatMap(({ taskType, taskName, subsidies }) =>
    completions
      .filter(
        (one) => one.userId === user.userId && one.taskType === taskType && one.popupType === POPUP.rewarded,
      )
      .map(({ time }) => ({
        taskRuleType: RULE_TYPE.regular,
        taskName,
        finishTime: formatTime(time),
        describes: `补贴 × ${subsidies.length}`,
        taskRuleTypeName: '日常任务',
      })),
  );
  // The sort compares formatted times as text, so it relies on `formatTime` putting the larger
  // units first and padding them.
  return [...groups, ...singles]
    .filter(({ taskRuleType }) => !ruleType || String(taskRuleType) === ruleType)
    .sort((a, b) => b.finishTime.localeCompare(a.finishTime));
}
