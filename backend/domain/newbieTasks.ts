/*
 * Works out which starter tasks a user has done and hands out the reward for finishing them.
 * Completion is derived from the recorded actions on each call, while a claim is remembered in
 * `newbiePrizeClaims`. `claimPrizes` asks `prizeStatus` first, then matches the chosen ids against
 * `prizesFor`, and changes the records only after its checks have passed.
 */
import type { PrizeItem } from '@/services/activity';
import { type Context, refuse } from '../core/call';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import { NEWBIE_TASKS } from '../records/taskGroups';
import { ACTIONS } from '../records/tasks';
import type { User } from '../records/users';
import { notify } from './messages';
import { actionsOf } from './tasks';

export const PRIZE_SIZE = 2;
export const PRIZE_POOL = {
  prizePoolId: '1',
  prizePoolType: '1',
  prizePoolName: '新手任务奖池',
  activId: '100',
};

export const newbieTasksOf = (records: Records, { userId }: User) =>
  NEWBIE_TASKS.map(({ taskType, skipUrl }) => {
    const { name: taskName, picUrl } = ACTIONS[taskType]!;
    // One action of the type is enough to complete the task; with none, the time stays an empty
    // string.
    const [first] = actionsOf(records, userId, taskType);
    return {
      taskName,
      picUrl,
      skipUrl,
      isComplete: first ? 1 : 0,
      completedTime: first ? formatTime(first.time) : '',
    };
  });

/** 0 not earned yet, 1 claimed, 2 waiting. */
export function prizeStatus(records: Records, user: User) {
  // Tested before the tasks, so a claim stays final whatever the task list says later.
  if (records.newbiePrizeClaims.includes(user.userId)) return 1;
  return newbieTasksOf(records, user).every(({ isComplete }) => isComplete) ? 2 : 0;
}

/** Other authors' paid courses that the user hasn't been given yet. */
export const prizesFor = ({ courses }: Records, { userId, hidden }: User) =>
  courses
    .filter(
      (one) =>
        one.chargeType === '2' && one.offerUserId !== userId && !hidden.givenCourses.includes(one.courseId),
    )
    .map(({ courseId, courseName, picUrlList }): PrizeItem => ({
      prizeInfoId: courseId,
      prizeName: courseName,
      prizePicUrlList: picUrlList,
    }));

export function claimPrizes(context: Context, user: User, poolId: string, ids: string[]) {
  const { records } = context;
  const status = prizeStatus(records, user);
  // Status 1 is truthy and gets the message about an earlier claim; 0 gets the one about
  // unfinished tasks.
  if (status !== 2) refuse(status ? '您已领取过新手任务奖励' : '请先完成全部新手任务');
  if (!ids.length) refuse('请选择奖品');
  if (ids.length > PRIZE_SIZE) refuse(`最多只能选择${PRIZE_SIZE}个奖品`);
  const prizes = prizesFor(records, user).filter(({ prizeInfoId }) => ids.includes(String(prizeInfoId)));
  // Comparing the counts also catches a repeated id: `['7', '7']` matches one prize at most, and 1
  // is not 2.
  if (poolId !== PRIZE_POOL.prizePoolId || prizes.length !== ids.length) refuse('该奖品不在奖池之中');
  records.newbiePrizeClaims.push(user.userId);
  user.hidden.givenCourses.push(...ids);
  notify(context, user.userId, 'rewardCourse', {
    title: '新手任务奖励已到账',
    content: `${prizes.map(({ prizeName }) => `《${prizeName}》`).join('')}已放入“我的课程”。`,
  });
}
