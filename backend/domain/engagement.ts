import { type Context, refuse } from '../core/call';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import type { User } from '../records/users';
import { requireItem } from './catalogue';
import { MEDAL_CATEGORY, NO_MEDAL, advanceMedal } from './medals';
import { notifyAuthor } from './messages';
import { TASK, completeTask } from './tasks';

const findCollected = ({ collections }: Records, user: User | undefined, type: string, objId: string) =>
  collections.find((one) => one.userId === user?.userId && one.collectType === type && one.objId === objId);

export const isCollected = ({ records, signedIn }: Context, collectType: string, objId: string) =>
  Boolean(findCollected(records, signedIn, collectType, objId));

/** Returns the medal that collecting earns. */
export function setCollected(
  context: Context,
  user: User,
  collectType: string,
  objId: string,
  collected: boolean,
) {
  const { records, now } = context;
  const existing = findCollected(records, user, collectType, objId);
  if (!collected) records.collections = records.collections.filter((one) => one !== existing);
  if (!collected || existing) return NO_MEDAL;
  requireItem(records, collectType, objId);
  records.collections.push({ userId: user.userId, collectType, objId, createTime: formatTime(now) });
  notifyAuthor({ records, now }, user.userId, 'collect', { type: collectType, id: objId });
  const task = { 1: TASK.collectCourse, 2: TASK.collectPackage }[collectType];
  return task
    ? completeTask(context, user, task, objId)
    : advanceMedal(context, user, MEDAL_CATEGORY.engagement);
}

/** Returns the medal that sharing earns. */
export function recordShare(context: Context, user: User, shareType: string, objId: string) {
  const { records, now } = context;
  if (!['1', '2', '3'].includes(shareType) || !objId) refuse('请选择要分享的内容');
  records.shares.push({ userId: user.userId, shareType, objId, createTime: formatTime(now) });
  notifyAuthor({ records, now }, user.userId, 'share', { type: shareType, id: objId });
  return countShare(context, user, shareType);
}

/** Counts a share for tasks and medals, and returns the medal that it earns. */
export function countShare(context: Context, user: User, shareType: string) {
  const task = { 1: TASK.shareCourse, 2: TASK.sharePackage }[shareType];
  return task ? completeTask(context, user, task) : advanceMedal(context, user, MEDAL_CATEGORY.sharing);
}
