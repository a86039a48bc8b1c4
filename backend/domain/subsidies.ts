/*
 * A subsidy is a record held by one user, and whether it is usable, used, expired or given away is
 * worked out on each read from its gift flag, the orders and the clock. Claiming an offer and
 * accepting a gift both add records to the same list. The listing, the check before use and the
 * rows for the app share one status rule, so they agree within a request.
 */
import type { SubsidyRecord } from '@/services/subsidy';
import { type Context, refuse } from '../core/call';
import { fingerprint } from '../core/fingerprint';
import { DAY, formatDate } from '../core/time';
import type { Records } from '../records';
import { ORDER_STATUS } from '../records/orders';
import { type HeldSubsidy, OFFERS, type SubsidyTerms } from '../records/subsidies';
import type { User } from '../records/users';
import { findByPhone, plainPhone } from './users';

const VALIDITY = 30 * DAY;
/**
 * The limit itself counts as soon: exactly 3 days left gives `timeStatus` 2, and so does an end
 * date that has passed.
 */
const EXPIRES_SOON = 3 * DAY;
/**
 * `subsidiesOf` sorts by these numbers, so usable has to stay the lowest.
 */
const USE_STATUS = { usable: 0, used: 1, expired: 2, givenAway: 3 };

/**
 * Both ids start out the same. They part when the subsidy is given away: the friend's copy keeps
 * `subsidyId` but gets its own `subsidyRecordId`.
 */
export function grantSubsidy({ records, now, newId }: Context, userId: string, terms: SubsidyTerms) {
  const id = newId();
  records.subsidies.push({ ...terms, subsidyId: id, subsidyRecordId: id, userId, expiresAt: now + VALIDITY });
}

export const unclaimedOffers = ({ claims }: Records, { userId }: User) =>
  OFFERS.filter(({ id }) => !claims.some((one) => one.userId === userId && one.offerId === id));

/** All or nothing. */
export function claimOffers(context: Context, user: User, ids: string[]) {
  const offers = unclaimedOffers(context.records, user).filter(({ id }) => ids.includes(id));
  // Checked before anything is written, which is what makes the claim all or nothing. An unknown,
  // already claimed or repeated id makes the lengths differ: `['a', 'a']` finds one offer for two
  // ids.
  if (offers.length !== ids.length) refuse('该优惠券已被领取');
  for (const { id, ...terms } of offers) {
    context.records.claims.push({ userId: user.userId, offerId: id });
    grantSubsidy(context, user.userId, terms);
  }
}

export const findSubsidy = ({ subsidies }: Records, id?: string) =>
  subsidies.find(({ subsidyRecordId }) => subsidyRecordId === id);

/** Only paying spends a subsidy, so an order that was never paid doesn't take it away. */
const orderUsing = ({ orders }: Records, { subsidyRecordId }: HeldSubsidy) =>
  orders.find((one) => one.subsidyRecordId === subsidyRecordId && one.status > ORDER_STATUS.unpaid);

/**
 * The order of the checks matters: a subsidy that was paid with stays used even after its end
 * date. At exactly `expiresAt` it has already expired.
 */
function statusOf({ records, now }: Context, subsidy: HeldSubsidy) {
  if (subsidy.givenAway) return USE_STATUS.givenAway;
  if (orderUsing(records, subsidy)) return USE_STATUS.used;
  return now < subsidy.expiresAt ? USE_STATUS.usable : USE_STATUS.expired;
}

/** The usable ones first. */
export const subsidiesOf = (context: Context, { userId }: User) =>
  context.records.subsidies
    .filter((one) => one.userId === userId)
    .sort((a, b) => statusOf(context, a) - statusOf(context, b) || b.expiresAt - a.expiresAt);

export const usableSubsidies = (context: Context, user: User) =>
  subsidiesOf(context, user).filter((one) => statusOf(context, one) === USE_STATUS.usable);

export function requireUsable(context: Context, user: User, id: string) {
  if (!usableSubsidies(context, user).some(({ subsidyRecordId }) => subsidyRecordId === id)) {
    refuse('该补贴已使用或已过期');
  }
}

/** Only the holder can know it: the app never sees `expiresAt` to the millisecond. */
const giftCodeOf = ({ subsidyRecordId, expiresAt }: HeldSubsidy) =>
  fingerprint(`${subsidyRecordId} ${expiresAt}`);

export function requireGiftedSubsidy(context: Context, code: string) {
  const subsidy = context.records.subsidies.find((one) => one.giftable && giftCodeOf(one) === code);
  if (!subsidy || statusOf(context, subsidy) !== USE_STATUS.usable) refuse('该补贴已被领取或已失效');
  return subsidy;
}

/** A friend has opened the gift link. The subsidy keeps its end date. */
export function acceptSubsidyGift(context: Context, code: string, phone: string) {
  const friend = findByPhone(context.records, plainPhone(phone));
  const subsidy = requireGiftedSubsidy(context, code);
  if (!friend) refuse('该手机号还没有注册，请先注册');
  if (friend.userId === subsidy.userId) refuse('不能领取自己的补贴');
  // Copied before the original is marked, or the friend's copy would count as given away too. The
  // new record id also goes into the copy's own gift code, so the old link doesn't lead to it.
  context.records.subsidies.push({ ...subsidy, subsidyRecordId: context.newId(), userId: friend.userId });
  subsidy.givenAway = true;
}

export const subsidyText = ({ subsidyName, discountDesc }: SubsidyTerms) => `${subsidyName}：${discountDesc}`;

/**
 * `minimum` is in hundredths, so 5000 is printed as 50. A missing label or a minimum of 0 means no
 * such restriction.
 */
const instructionsOf = ({ label, minimum, giftable }: HeldSubsidy) =>
  [
    label ? `适用于“${label}”类套餐。` : '适用于全部套餐。',
    minimum ? `活动优惠后满 ${minimum / 100} Quoricoin 可用。` : '',
    '每笔订单限用一张，订单取消后退回。',
    giftable ? '可转赠给好友。' : '',
  ].join('');

export function subsidyRow(context: Context, subsidy: HeldSubsidy): SubsidyRecord {
  const { subsidyId, subsidyRecordId, subsidyType, subsidyValue, subsidyName, discountDesc } = subsidy;
  const order = orderUsing(context.records, subsidy);
  return {
    subsidyId,
    subsidyRecordId,
    subsidyType,
    subsidyValue,
    subsidyName,
    discountDesc,
    subsidyEndTime: formatDate(subsidy.expiresAt),
    instructions: instructionsOf(subsidy),
    useStatus: statusOf(context, subsidy),
    timeStatus: subsidy.expiresAt - context.now > EXPIRES_SOON ? 1 : 2,
    isGiftSupported: subsidy.giftable ? 1 : 0,
    shareTitle: `送你一张“${subsidyName}”，一起学安全`,
    shareImgUrl: '/media/cover/home.jpg',
    shareLink: `/pages/gift.html?code=${giftCodeOf(subsidy)}&kind=subsidy`,
    orderId: order?.orderId ?? null,
    orderStatus: order?.status ?? null,
  };
}
