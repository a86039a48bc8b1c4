/*
 * Builds what a package page shows: the details with price and sale, the course lists, and the
 * choice of electives and replacement courses. `readablePackage` decides whether the user may see
 * a package, and the other exported functions work on a `Package` that they are handed.
 * `packageDetails` first settles which sale applies, then passes that one sale to the price and
 * the activity block so that both agree. Amounts are held in hundredths and divided by 100 only
 * when they go into a result.
 */
import type { ActivityGoods, PackageChoice, PackageCourses, PackageDetailRecord } from '@/services/combo';
import { type Context, refuse } from '../core/call';
import type { Records } from '../records';
import { ITEM_TYPE } from '../records/items';
import type { Package } from '../records/packages';
import type { Sale } from '../records/sales';
import { stableNumber } from '../records/seeding';
import { AUDIT } from '../records/submission';
import { activityRow } from './activities';
import { inCategory } from './catalogue';
import { collectionsOf, isCollected, sharesOf } from './engagement';
import { findCourses, findPackage, shareLinkOf } from './items';
import { findOwnership, hasWaitingGift, ownedCourseIds } from './ownership';
import { priceLine, priceOf, unitPriceOf } from './pricing';
import { findReadable } from './review';
import { comboRow, courseCard, publisher } from './rows';
import { activityOf, findSale, reductionText, requireSale, saleDiscount, salePrice } from './sales';
import { findSubsidy, subsidyText } from './subsidies';
import { courseProgress } from './viewings';

/** A public package, the signed-in author's own in any state, or a delisted one that the user owns. */
export function readablePackage(context: Context, comboId: string) {
  const { records, signedIn } = context;
  const owned = findOwnership(records, signedIn?.userId, comboId) && findPackage(records, comboId);
  // The order matters: ownership counts only when the ordinary lookup yields nothing, and the
  // refusal is reached only when both are nullish.
  return findReadable(context, 'packages', comboId) ?? owned ?? refuse('该套餐不存在或已下架');
}

/**
 * Compares by object identity, so `combo` has to be the very object held in `records.packages`; a
 * copy with the same id would count as unlisted.
 */
const isListed = ({ packages }: Records, combo: Package) => packages.includes(combo);

export const electivesOf = (records: Records, combo: Package, categoryId = '') =>
  inCategory(findCourses(records, combo.electiveIds), categoryId).map(courseCard);

function activityGoods(context: Context, sale: Sale, unitPrice: number): ActivityGoods {
  const { offer, activId, activGoodsId } = sale;
  const { activTypeId, endActivTime, nowTime } = activityRow(context, activityOf(context.records, sale));
  const price = salePrice(sale, context.signedIn, unitPrice);
  // Only a bargain has a floor below its current price and a record of who has hit it. Other kinds
  // repeat the current price as the minimum and report `isHit` as 0.
  const isBargain = offer.kind === 'bargain';
  return {
    activTypeId,
    activId,
    activGoodsId,
    nowTime,
    activPrice: price / 100,
    activPriceMin: (isBargain ? offer.floor : price) / 100,
    isHit: isBargain && offer.hits[context.signedIn?.userId ?? ''] ? 1 : 0,
    surplusStock: sale.stock,
    purchaseQuantityMax: sale.limit,
    endSeckillTime: endActivTime,
  };
}

/** What one copy costs in its sale, with the user's best subsidy. A full reduction explains itself in place of it. */
function priceOfOne(context: Context, combo: Package, sale?: Sale) {
  const { records, signedIn, enterprise } = context;
  const unitPrice = unitPriceOf(combo, signedIn);
  // On an activity's page an organisation's buyer orders like anyone else.
  const isProcured = enterprise && !sale;
  // A full quote needs a signed-in user, a listed package and no procurement. Everyone else gets
  // `undefined` here and falls back to the plain sum at `payable`.
  const price =
    signedIn && !isProcured && isListed(records, combo)
      ? priceOf(context, signedIn, [priceLine(records, signedIn, combo.comboId, 1, sale)], { orBest: true })
      : undefined;
  const subsidy = findSubsidy(records, price?.subsidyRecordId);
  const { subsidyId = '', subsidyRecordId = '' } = subsidy ?? {};
  // The reduction text wins over the subsidy text, but the ids of a subsidy that was applied are
  // still sent along with it.
  const discountDesc = (sale && reductionText(sale)) || (subsidy && subsidyText(subsidy));
  // With a unit price of 10000, 1500 off in the sale and a fixed subsidy worth 20, the quote is
  // 10000 - 1500 - 2000 = 6500, shown as 65. Without a quote the same sale gives 8500, shown as
  // 85. A quoted 0 is kept, because `??` replaces only a missing price.
  const payable = price?.payable ?? unitPrice - (sale ? saleDiscount(sale, signedIn, unitPrice, 1) : 0);
  return {
    basePrice: unitPrice / 100,
    goodsMoney: (isProcured ? combo.originalPrice : payable) / 100,
    subsidyGoodsInfo: discountDesc ? { subsidyId, subsidyRecordId, discountDesc } : null,
  };
}

const OPERATION = { buy: 1, procure: 2, none: 3 };

/** Authors don't buy their own packages; what is in review is shown with its price. */
function rightToBuy({ records, signedIn, enterprise }: Context, combo: Package) {
  // Must come before the next check, which would answer `none` for an author's own or unlisted
  // package.
  if (combo.submission?.auditStatus === AUDIT.inReview) return OPERATION.buy;
  // This also covers a delisted package that its owner can still open: it stays readable but can't
  // be ordered again.
  if (!isListed(records, combo) || combo.offerUserId === signedIn?.userId) return OPERATION.none;
  return enterprise ? OPERATION.procure : OPERATION.buy;
}

/** With `activGoodsId` the package must be in that running sale; without, it shows whichever is running. */
export function packageDetails(context: Context, combo: Package, activGoodsId: string): PackageDetailRecord {
  const { records, signedIn } = context;
  const { comboId, comboName, describes, electiveCount } = combo;
  const sale = activGoodsId ? requireSale(context, activGoodsId) : findSale(context, comboId);
  // `requireSale` is given only the sale's id, so the sale it returns may belong to another
  // package.
  if (sale && sale.comboId !== comboId) refuse('该套餐未参加此活动');
  const owned = findOwnership(records, signedIn?.userId, comboId);
  // Collectors and sharers who have no account here; a package written in the app starts at 0.
  const others = (what: string) => (combo.submission ? 0 : stableNumber(`${comboId} ${what}`, 20, 900));
  // Later fields override earlier ones of the same name, so the explicit values and the prices win
  // over the spread rows. `isPayment` is 1 for an owner, 3 while a gift is waiting and 0
  // otherwise. `isShowSelectCourse` is 2 when there are no electives to choose, 1 for an owner and
  // 0 for anyone else.
  return {
    ...comboRow(combo),
    ...publisher(records, combo.offerUserId),
    comboName,
    describes,
    electiveCount,
    comboTemplatePrice: combo.comboTemplatePrice / 100,
    isCollect: isCollected(context, ITEM_TYPE.package, comboId) ? 1 : 0,
    collectCount: others('collected') + collectionsOf(records, ITEM_TYPE.package, comboId).length,
    shareCount: others('shared') + sharesOf(records, ITEM_TYPE.package, comboId).length,
    shareLink: shareLinkOf(context, combo),
    isPayment: owned ? 1 : hasWaitingGift(records, signedIn?.userId, comboId) ? 3 : 0,
    operatAuth: rightToBuy(context, combo),
    comboType: electiveCount ? 1 : 2,
    isShowSelectCourse: !electiveCount ? 2 : owned ? 1 : 0,
    selectedCourses: findCourses(records, owned?.electiveIds ?? []).map(courseCard),
    ...priceOfOne(context, combo, sale),
    activGoods: sale ? activityGoods(context, sale, unitPriceOf(combo, signedIn)) : null,
  };
}

export function packageCourses(
  context: Context,
  { comboId, requiredIds, electiveIds }: Package,
): PackageCourses {
  const { records, signedIn } = context;
  // Remarks are looked up by course id in the first giveaway of this package; without one,
  // `courseCommen` stays undefined.
  const remarks = records.giveaways.find((one) => one.comboId === comboId)?.remarks;
  const rows = (ids: string[]) =>
    findCourses(records, ids).map((course) => ({
      ...courseCard(course),
      ...courseProgress(records, signedIn?.userId, course.courseId),
      isCollect: isCollected(context, ITEM_TYPE.course, course.courseId) ? 1 : 0,
      courseCommen: remarks?.[course.courseId],
    }));
  const requiredList = rows(requiredIds);
  const electiveList = rows(electiveIds);
  // Counts the rows of both lists, so every elective on offer is included, not just the
  // `electiveCount` that a buyer may pick.
  return { courseCount: requiredList.length + electiveList.length, requiredList, electiveList };
}

/** The compulsory courses that the user owns, and the electives that may replace them. */
function replaceable(context: Context, combo: Package) {
  const { records, signedIn } = context;
  // Ownership splits both lists: it selects the compulsory courses to swap out and removes
  // electives that the user already has, so a swap can't offer a course twice.
  const ownedIds = ownedCourseIds(context, signedIn?.userId);
  return {
    owned: findCourses(
      records,
      combo.requiredIds.filter((id) => ownedIds.includes(id)),
    ).map(courseCard),
    substitutes: electivesOf(records, combo).filter(({ courseId }) => !ownedIds.includes(courseId)),
  };
}

export function packageChoice(context: Context, combo: Package): PackageChoice {
  const { owned, substitutes } = replaceable(context, combo);
  // The number to choose is capped by the electives that exist: 3 allowed with 2 available gives
  // 2. Pairs are formed by position, and cutting `owned` to the number of substitutes keeps
  // `substitutes[index]` in range. With 3 owned courses and 2 substitutes, the third owned course
  // gets no proposal.
  return {
    requiredIds: combo.requiredIds,
    electiveCount: Math.min(combo.electiveCount, electivesOf(context.records, combo).length),
    courseReplaceList: owned
      .slice(0, substitutes.length)
      .map((oldCourse, index) => ({ oldCourse, newCourse: substitutes[index]! })),
  };
}

/** The substitute after `proposedId`; null when there is no other. */
export function nextReplacement(context: Context, combo: Package, ownedId: string, proposedId: string) {
  const { owned, substitutes } = replaceable(context, combo);
  const oldCourse = owned.find(({ courseId }) => courseId === ownedId) ?? refuse('该课程无需替换');
  const index = substitutes.findIndex(({ courseId }) => courseId === proposedId);
  // Steps round the list: with 3 substitutes, index 2 leads to 3 % 3 = 0, the first. An unknown
  // `proposedId` has index -1 and also starts at the first. An empty list gives 0 % 0, which is
  // NaN, so `newCourse` is undefined.
  const newCourse = substitutes[(index + 1) % substitutes.length];
  // A sole substitute that is already proposed wraps round to itself, which counts as no other.
  return newCourse && newCourse.courseId !== proposedId ? { oldCourse, newCourse } : null;
}
