import type { Activity as ActivityRow } from '@/services/activity';
import { type Context, refuse } from '../core/call';
import { fingerprint } from '../core/fingerprint';
import { ownerOf } from '../core/session';
import { DAY } from '../core/time';
import type { Records } from '../records';
import type { Activity, Schedule } from '../records/activities';
import { TASK } from '../records/tasks';
import type { User } from '../records/users';
import { notify } from './messages';
import { completeTask } from './tasks';

/** The start and end of the current or next run. All times are seconds. */
export function timesOf({ from, lasts, every }: Schedule, now: number) {
  const begun = now - (now % (every ?? DAY / 1000)) + from;
  const start = every && now > begun + lasts ? begun + every : begun;
  return { start, end: start + lasts };
}

export const ACTIVITY_STATUS = { upcoming: 0, running: 1, over: 2, takenOff: 3 };

/** `now` is milliseconds. */
export function activityStatusOf({ time, takenOff }: Activity, now: number) {
  const nowTime = Math.floor(now / 1000);
  const { start, end } = timesOf(time, nowTime);
  if (takenOff) return ACTIVITY_STATUS.takenOff;
  if (nowTime < start) return ACTIVITY_STATUS.upcoming;
  return nowTime > end ? ACTIVITY_STATUS.over : ACTIVITY_STATUS.running;
}

export const requireActivity = ({ activities }: Records, activId: string) =>
  activities.find(({ id }) => id === activId) ?? refuse('该活动不存在');

const isSale = ({ activTypeId }: Activity) => ['4', '5', '7', '8'].includes(activTypeId);

/** Identifies the user to one activity's page, in place of the login token. */
const ticketOf = ({ userId, hidden }: User, { id }: Activity) =>
  `${userId}.${fingerprint(`${userId} ${hidden.createTime} ${hidden.endedLogins} activity ${id}`)}`;

/** The page identifies its visitor by the ticket, or by a token that the app has appended to its address. */
export const pageVisitor = (records: Records, activity: Activity, ticket: string, token: string) =>
  records.users.find((user) => ticketOf(user, activity) === ticket) ?? ownerOf(records, token)?.user;

/** A sale is joined in the app, so its page needs no ticket. */
export const pageUrlOf = (activity: Activity, user?: User) =>
  user && !isSale(activity) ? `${activity.styleUrl}&ticket=${ticketOf(user, activity)}` : activity.styleUrl;

/** An activity's current state, for the calling user. */
export function activityRow({ now, signedIn }: Context, activity: Activity): ActivityRow {
  const nowTime = Math.floor(now / 1000);
  const { start, end } = timesOf(activity.time, nowTime);
  const { id, activTypeId, activTheme, activCover, isHot, joined, others } = activity;
  return {
    id,
    activTypeId,
    activTheme,
    activCover,
    isHot,
    styleUrl: pageUrlOf(activity, signedIn),
    status: activityStatusOf(activity, now),
    startActivTime: start,
    endActivTime: end,
    nowTime,
    isJoin: signedIn && joined.includes(signedIn.userId) ? 1 : 0,
    joinUserNum: joined.length + others,
  };
}

/** Does nothing for somebody who has already joined. */
export function joinActivity(context: Context, user: User, { id, joined }: Activity) {
  if (joined.includes(user.userId)) return;
  joined.push(user.userId);
  completeTask(context, user, TASK.joinActivity, id);
}

/** Empty while the activity runs. */
const closedText = (activity: Activity, now: number) =>
  ['活动暂未开始', '', '活动已结束', '活动已下架'][activityStatusOf(activity, now)];

/** Why this visitor of the page can't take part now. */
function joinProblem({ now }: Context, activity: Activity, user?: User) {
  if (user && activity.joined.includes(user.userId)) return '您已参加';
  return closedText(activity, now) || (user ? '' : '登录后才能参加');
}

/** Joins from the activity's page, with the option chosen there if it has a poll. */
export function joinFromPage(context: Context, user: User | undefined, activity: Activity, choice: string) {
  const reason = joinProblem(context, activity, user);
  if (reason || !user) refuse(reason);
  const { poll, activTheme } = activity;
  if (isSale(activity)) refuse('请在应用内购买');
  if (poll) {
    if (!choice || !poll.options[Number(choice)]) refuse('请选择一项');
    poll.choices[user.userId] = Number(choice);
    if (poll.isSurvey) completeTask(context, user, TASK.answerSurvey);
  }
  joinActivity(context, user, activity);
  notify(context, user.userId, 'activity', { title: '参加成功', content: `感谢您参加“${activTheme}”。` });
}

/** What the activity's page shows. A vote's results appear once the visitor has voted. */
export function activityPage(context: Context, activity: Activity, user?: User) {
  const { activTheme, activCover, intro, joined, others, poll } = activity;
  const { question = '', options = [], isSurvey = false, choices = {} } = poll ?? {};
  const own = choices[user?.userId ?? ''];
  const reason = joinProblem(context, activity, user);
  return {
    theme: activTheme,
    cover: activCover,
    intro,
    question,
    isSurvey,
    count: joined.length + others,
    options: options.map(([label, votes], index) => ({
      label,
      isChosen: index === own,
      votes:
        own === undefined || isSurvey
          ? undefined
          : votes + Object.values(choices).filter((one) => one === index).length,
    })),
    closedText: closedText(activity, context.now),
    isClosed: Boolean(reason),
    needsLogin: !user && !closedText(activity, context.now),
    button: reason || (isSurvey ? '提交问卷' : poll ? '投票' : '我要参加'),
  };
}
