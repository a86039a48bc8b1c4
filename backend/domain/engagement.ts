/*
 * Keeps what users collect and share, and turns these actions into a message to the author,
 * progress in tasks or medals, and the medal that the caller gets back. Collecting is a state that
 * can be undone and isn't stored twice, while recording a share appends a row each time. Sharing
 * with a friend puts a message in that friend's inbox and adds no share row, but it counts through
 * the same helper.
 */
import { type Context, refuse } from '../core/call';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import { COMMENT_OBJECT, ITEM_TYPE, type ItemRef } from '../records/items';
import { TASK } from '../records/tasks';
import type { User } from '../records/users';
import { requireComment } from './comments';
import { requireItem } from './items';
import { advanceMedal, MEDAL_CATEGORY, NO_MEDAL } from './medals';
import { notifyAuthor, notifyOfShare } from './messages';
import { completeTask } from './tasks';
import { requireUser } from './users';

/**
 * Without a user this compares with undefined, so a guest matches none of the rows that
 * setCollected adds.
 */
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
  // Removes by object identity; if nothing was collected, `existing` is undefined and no row goes.
  // This runs before requireItem, so a collection can still be undone after its item has stopped
  // being public.
  if (!collected) records.collections = records.collections.filter((one) => one !== existing);
  if (!collected || existing) return NO_MEDAL;
  requireItem(records, collectType, objId);
  records.collections.push({ userId: user.userId, collectType, objId, createTime: formatTime(now) });
  notifyAuthor({ records, now }, user.userId, 'collect', { type: collectType, id: objId });
  // Courses and packages have tasks of their own. For another type, such as an article, the lookup
  // gives undefined and the engagement medals advance directly.
  const task = { [ITEM_TYPE.course]: TASK.collectCourse, [ITEM_TYPE.package]: TASK.collectPackage }[
    collectType
  ];
  return task
    ? completeTask(context, user, task, objId)
    : advanceMedal(context, user, MEDAL_CATEGORY.engagement);
}

/** Returns the medal that sharing earns. */
export function recordShare(context: Context, user: User, shareType: string, objId: string) {
  const { records, now } = context;
  if (![ITEM_TYPE.course, ITEM_TYPE.package, ITEM_TYPE.article].includes(shareType) || !objId)
    refuse('请选择要分享的内容');
  // Sharing the same item again adds another row and counts again, but the author hears of it
  // once, because notifyAuthor skips a message that was already sent.
  records.shares.push({ userId: user.userId, shareType, objId, createTime: formatTime(now) });
  notifyAuthor({ records, now }, user.userId, 'share', { type: shareType, id: objId });
  return countShare(context, user, shareType);
}

/** Counts a share for tasks and medals, and returns the medal that it earns. */
function countShare(context: Context, user: User, shareType: string) {
  const task = { [ITEM_TYPE.course]: TASK.shareCourse, [ITEM_TYPE.package]: TASK.sharePackage }[shareType];
  return task ? completeTask(context, user, task) : advanceMedal(context, user, MEDAL_CATEGORY.sharing);
}

export const collectionsOf = ({ collections }: Records, type: string, id: string) =>
  collections.filter(({ collectType, objId }) => collectType === type && objId === id);

export const sharesOf = ({ shares }: Records, type: string, id: string) =>
  shares.filter(({ shareType, objId }) => shareType === type && objId === id);

/** Sends a friend an item or a comment. */
export function shareWithFriend(context: Context, user: User, friendId: string, item: ItemRef) {
  const { records } = context;
  const friend = requireUser(records, friendId);
  const comment = item.type === COMMENT_OBJECT ? requireComment(records, item.id) : undefined;
  // Must precede the message and the count, so that a missing item is refused with nothing sent.
  if (!comment) requireItem(records, item.type, item.id);
  notifyOfShare(context, user.userId, friend.userId, comment ?? item);
  countShare(context, user, item.type);
}
