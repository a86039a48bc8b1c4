import type { Context } from '../core/call';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import type { GiftStock, Ownership } from '../records/ownership';
import type { Package } from '../records/packages';
import { findPackage } from './items';

// `userId` may be undefined, for a caller who is signed out and owns nothing.

export const ownershipsOf = ({ ownerships }: Records, userId?: string) =>
  ownerships.filter((one) => one.userId === userId);

export const findOwnership = (records: Records, userId: string | undefined, comboId: string) =>
  ownershipsOf(records, userId).find((one) => one.comboId === comboId);

export const hasEnded = ({ terms }: Package, courseId: string, now: number) =>
  (terms?.[courseId] ?? Infinity) <= now;

/** The required courses and the chosen electives of every package that the user owns, until their terms end. */
export const ownedCourseIds = ({ records, now }: Context, userId?: string) => [
  ...new Set(
    ownershipsOf(records, userId).flatMap(({ comboId, electiveIds }) => {
      const combo = findPackage(records, comboId);
      return combo ? [...combo.requiredIds, ...electiveIds].filter((id) => !hasEnded(combo, id, now)) : [];
    }),
  ),
];

type Grant = Pick<Ownership, 'userId' | 'comboId' | 'source'> & { electiveIds?: string[] };

/** Without chosen electives the owner gets the first ones. False if the user already owns the package. */
export function grantPackage(
  { records, now }: Context,
  { userId, comboId, source, electiveIds = [] }: Grant,
) {
  if (findOwnership(records, userId, comboId)) return false;
  const combo = findPackage(records, comboId);
  records.ownerships.push({
    userId,
    comboId,
    source,
    electiveIds: electiveIds.length ? electiveIds : (combo?.electiveIds.slice(0, combo.electiveCount) ?? []),
    createTime: formatTime(now),
  });
  return true;
}

export const giftStockOf = ({ giftStock }: Records, userId?: string) =>
  giftStock.filter((one) => one.userId === userId);

export function addGiftStock(
  { records, now, newId }: Context,
  stock: Pick<GiftStock, 'userId' | 'comboId' | 'total' | 'fromUserId'>,
  left = stock.total,
) {
  records.giftStock.push({ ...stock, id: newId(), left, createTime: formatTime(now) });
}

/** The user doesn't own the package, but holds a copy that can be claimed. */
export const hasWaitingGift = (records: Records, userId: string | undefined, comboId: string) =>
  !findOwnership(records, userId, comboId) &&
  giftStockOf(records, userId).some((stock) => stock.comboId === comboId && stock.left > 0);
