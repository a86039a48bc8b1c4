import type { CollectRecord } from '@/services/collect';
import type { Records } from '../records';
import { newestFirst, visibleInformation } from './catalogue';
import { comboRow, informationRow, publisher } from './rows';
import { courseProgress } from './viewings';

/** The list of articles (type 3) also has the Watch videos (4). */
const collectedBy = ({ collections }: Records, userId: string, type: string) =>
  collections.filter(
    (one) => one.userId === userId && (one.collectType === type || (type === '3' && one.collectType === '4')),
  );

/** The row of a collected item, or none once it is no longer public. */
function rowsOf(records: Records, userId: string, type: string, id: string, origin: string): CollectRecord[] {
  if (type === '1') {
    return records.courses
      .filter(({ courseId }) => courseId === id)
      .map(({ courseId, courseName, picUrlList, describes, offerUserId }) => ({
        ...{ courseId, courseName, picUrlList, describes },
        ...publisher(records, offerUserId),
        ...courseProgress(records, userId, id),
        shareLink: `${origin}/VideoDetail?courseId=${id}`,
      }));
  }
  if (type === '2') {
    return records.packages
      .filter(({ comboId }) => comboId === id)
      .map((combo) => ({
        ...comboRow(combo),
        ...publisher(records, combo.offerUserId),
        describes: combo.describes,
        shareLink: `${origin}/PackageDetail?comboId=${id}`,
      }));
  }
  return visibleInformation(records)
    .filter(({ informationId }) => informationId === id)
    .map((post) => ({
      ...informationRow(records, post),
      shareLink: `${origin}/${type === '4' ? 'VideoListView' : 'ArticleDetail'}?comboId=${id}`,
    }));
}

export const collectionRows = (records: Records, userId: string, type: string, origin: string) =>
  newestFirst(collectedBy(records, userId, type)).flatMap(({ collectType, objId }) =>
    rowsOf(records, userId, collectType, objId, origin),
  );

export function removeCollected(records: Records, userId: string, type: string, ids: string[]) {
  const removed = collectedBy(records, userId, type).filter(({ objId }) => ids.includes(objId));
  records.collections = records.collections.filter((one) => !removed.includes(one));
}
