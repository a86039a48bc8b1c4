import { type Code, sameCode } from '@/base/codes';
import type { CatalogueItem } from '@/services/combo';

export const hasExpired = ({ isOverdue }: CatalogueItem) => sameCode(isOverdue, 0);

/** The item that plays after a course: the next one whose term hasn't ended. */
export function nextItem(playList: CatalogueItem[], courseId: Code) {
  // Counted from the last occurrence, so that a course in both lists can't start a loop.
  const index = playList.findLastIndex((item) => sameCode(item.courseId, courseId));
  return playList.slice(index + 1).find((item) => !hasExpired(item));
}
