import type { MyGoodsRecord } from '@/services/goods';
import type { Context } from '../core/call';
import { formatDate } from '../core/time';
import type { User } from '../records/users';
import { newestFirst } from './catalogue';
import { findPackage } from './items';
import { findOwnership, giftStockOf, ownershipsOf } from './ownership';
import { publisher } from './rows';

const OWNED_TYPE = { package: 1, course: 2, giftBag: 3 };

/** The fields that packages and courses share; only delisted ones have `until`. */
const commonFields = (
  { records, now }: Context,
  { picUrlList, offerUserId, until }: { picUrlList: string[]; offerUserId: string; until?: number },
) => ({
  goodsPicUrl: picUrlList[0],
  ...publisher(records, offerUserId),
  onlineStatus: until ? 0 : 1,
  overdueTime: until ? formatDate(until) : null,
  isOverdue: until && until <= now ? 0 : 1,
});

/** One row per purchase of copies to give away, and one for each other package that the user owns. */
export function myPackages(context: Context, { userId }: User) {
  const { records } = context;
  const bought = giftStockOf(records, userId).filter(({ fromUserId }) => !fromUserId);
  const owned = ownershipsOf(records, userId)
    .filter(({ comboId }) => !bought.some((stock) => stock.comboId === comboId))
    .map(({ comboId, createTime }) => ({ id: comboId, comboId, createTime, left: 0, total: 0 }));
  return newestFirst([...bought, ...owned]).flatMap(({ id, comboId, left, total }): MyGoodsRecord[] => {
    const combo = findPackage(records, comboId);
    if (!combo) return [];
    const isGiftBag = findOwnership(records, userId, comboId)?.source === 'giveaway';
    return [
      {
        id,
        goodsId: comboId,
        goodsType: isGiftBag ? OWNED_TYPE.giftBag : OWNED_TYPE.package,
        goodsName: combo.comboName,
        surplusCount: left,
        sumCount: total,
        ...commonFields(context, combo),
      },
    ];
  });
}

/** The courses that the user owns outside a package, newest first. */
export function myCourses(context: Context, { hidden }: User) {
  const { courses, delisted } = context.records;
  // The same course can be won more than once.
  return [...new Set(hidden.givenCourses.toReversed())].flatMap((id) =>
    [...courses, ...delisted.courses]
      .filter(({ courseId }) => courseId === id)
      .map((course): MyGoodsRecord => ({
        id,
        goodsId: id,
        goodsType: OWNED_TYPE.course,
        goodsName: course.courseName,
        ...commonFields(context, course),
      })),
  );
}
