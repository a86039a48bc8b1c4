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
  { records, now }: Context,
  user: User,
  collectType: string,
  objId: string,
  collected: boolean,
) {
  const existing = findCollected(records, user, collectType, objId);
  if (!collected) records.collections = records.collections.filter((one) => one !== existing);
  if (!collected || existing) return NO_MEDAL;
  requireItem(records, collectType, objId);
  records.collections.push({ userId: user.userId, collectType, objId, createTime: formatTime(now) });
  notifyAuthor({ records, now }, user.userId, 'collect', { type: collectType, id: objId });
  const task = { 1: TASK.collectCourse, 2: TASK.collectPackage }[collectType];
  return task ? completeTask(records, user, task) : advanceMedal(records, user, MEDAL_CATEGORY.engagement);
}

/** Returns the medal that sharing earns. */
export function recordShare({ records, now }: Context, user: User, shareType: string, objId: string) {
  if (!['1', '2', '3'].includes(shareType) || !objId) refuse('请选择要分享的内容');
  records.shares.push({ userId: user.userId, shareType, objId, createTime: formatTime(now) });
  notifyAuthor({ records, now }, user.userId, 'share', { type: shareType, id: objId });
  const task = { 1: TASK.shareCourse, 2: TASK.sharePackage }[shareType];
  return task ? completeTask(records, user, task) : advanceMedal(records, user, MEDAL_CATEGORY.sharing);
}
