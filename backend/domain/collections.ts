/*
 * Turns a user's stored collections into display rows and removes them on request. Both operations
 * select through the same filter on user and type, so what is listed under a type is also what can
 * be removed under it. For the rows, each record is resolved to its work, which then gets the
 * fields of its kind and a share link.
 */
import type { CollectRecord } from '@/services/collect';
import { type Context, refuse } from '../core/call';
import type { Records } from '../records';
import { ITEM_TYPE } from '../records/items';
import { newestFirst } from './catalogue';
import { findItem, shareLinkOf, type Work } from './items';
import { comboRow, courseRow, informationRow, publisher } from './rows';
import { courseProgress } from './viewings';

/** The list of articles also has the Watch videos. */
const collectedBy = ({ collections }: Records, userId: string, type: string) =>
  collections.filter(
    (one) =>
      one.userId === userId &&
      (one.collectType === type || (type === ITEM_TYPE.article && one.collectType === ITEM_TYPE.video)),
  );

/**
 * The kind is told by which id property the item has. Only a course row depends on the user,
 * through the viewing progress.
 */
function fieldsOfKind(records: Records, userId: string, item: Work): CollectRecord {
  if ('informationId' in item) return informationRow(records, item);
  const { describes, offerUserId } = item;
  return 'comboId' in item
    ? { ...comboRow(item), ...publisher(records, offerUserId), describes }
    : { ...courseRow(records, item), ...courseProgress(records, userId, item.courseId), describes };
}

/** Newest first, without what is no longer public. */
export function collectionRows(context: Context, userId: string, type: string) {
  const { records } = context;
  // A record whose item isn't found becomes an empty array, which `flatMap` drops; an item with a
  // `refusal` is dropped next. Both records stay stored.
  return newestFirst(collectedBy(records, userId, type))
    .flatMap(({ collectType, objId }) => findItem(records, collectType, objId) ?? [])
    .filter((item) => !('refusal' in item))
    .map((item) => ({ ...fieldsOfKind(records, userId, item), shareLink: shareLinkOf(context, item) }));
}

export function removeCollected(records: Records, userId: string, type: string, ids: string[]) {
  if (!ids.length) refuse('请选择要删除的收藏');
  // Going through the filter means that ids outside this user's collections of this type have no
  // effect.
  const removed = collectedBy(records, userId, type).filter(({ objId }) => ids.includes(objId));
  records.collections = records.collections.filter((one) => !removed.includes(one));
}
