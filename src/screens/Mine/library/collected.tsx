/*
 * Handles the three kinds of collected items, courses, packages and articles, for drawing, opening
 * and sharing. The kind is never stored: each function finds it by testing which id key the record
 * has, courses first, then packages, with articles as the remainder. A new kind therefore needs a
 * branch in each of them, or it would be treated as an article.
 */
import type { Code } from '@/base/codes';
import {
  ArticleCell,
  ColectSetmealCell,
  CurriculumCell,
  NoPhoto,
  PhotoCell,
} from '@/components/cells/collected';
import { SHARE_KINDS } from '@/components/sharing/kinds';
import { sendShare } from '@/components/sharing/sendShare';
import type { ShareTarget } from '@/components/sharing/ShareSheet';
import type { CollectRecord } from '@/services/collect';
import { postShare } from '@/services/userShare';
import { informationKind, openContent } from '@/shell/content';
import { dataOf } from '@/shell/dataOf';
import { user } from '@/shell/user';

/** What the three kinds of rows have in common. */
export function describeCollected(item: CollectRecord) {
  if ('courseId' in item) return { id: item.courseId, title: item.courseName, type: '课程' } as const;
  if ('comboId' in item) return { id: item.comboId, title: item.comboName ?? '', type: '套餐' } as const;
  return { id: item.informationId, title: item.informationName, type: '文章' } as const;
}

/**
 * Information whose kind isn't 'article' matches no branch, so pressing it does nothing.
 */
export function openCollected(item: CollectRecord) {
  if ('courseId' in item) openContent('course', item.courseId);
  else if ('comboId' in item) openContent('package', item.comboId);
  else if (informationKind(item.informationType) === 'article') openContent('article', item.informationId);
}

export async function shareCollected(item: CollectRecord, target: ShareTarget) {
  const { id, title, type } = describeCollected(item);
  // An article's share has no description here, and isn't recorded.
  const isArticle = type === '文章';
  // Recording needs a logged-in user and isn't awaited, so it can't delay the share sheet's
  // action. It also precedes the sending, so a share that is then cancelled has been recorded all
  // the same.
  if (!isArticle && user('userId')) void dataOf(postShare({ objId: id, shareType: SHARE_KINDS[type].code }));
  await sendShare(
    target,
    { type, id, shareLink: item.shareLink ?? '', title },
    { description: (!isArticle && item.describes) || '', cover: item.picUrlList?.[0] ?? '' },
    { toastOutcome: false },
  );
}

interface Props {
  item: CollectRecord;
  /** The selected ids; undefined outside manage mode. */
  ids?: Code[];
  onToggle: () => void;
}

export function CollectedRow({ item, ids, onToggle }: Props) {
  // An empty array is truthy, so manage mode with nothing selected still counts as open; only
  // undefined closes it.
  const props = { open: !!ids, ids, seleteIconBtn: onToggle, onPress: openCollected };
  if ('courseId' in item) return <CurriculumCell item={item} {...props} />;
  if ('comboId' in item) return <ColectSetmealCell item={item} {...props} />;
  const pictures = item.picUrlList?.length ?? 0;
  // Three or more pictures take the photo cell, one or two the article cell, and none, or a
  // missing list, the cell without a photo.
  const Cell = pictures >= 3 ? PhotoCell : pictures ? ArticleCell : NoPhoto;
  return <Cell item={item} {...props} />;
}
