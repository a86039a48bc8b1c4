/*
 * Moves package copies from a giver's stock to friends, either directly by phone number or through
 * a link, and lets users claim copies for themselves. Each stock row counts the copies it has
 * left, and one with `fromUserId` was received as a gift. Both routes to a friend end in giveCopy,
 * and requireCopy decides beforehand whether a row can still be given from. Counts go down only
 * after the checks have passed, since nothing here rolls a change back.
 */
import type { GiftStockRecord } from '@/services/give';
import { type Context, refuse } from '../core/call';
import { fingerprint } from '../core/fingerprint';
import type { Records } from '../records';
import type { GiftStock } from '../records/ownership';
import { TASK } from '../records/tasks';
import type { User } from '../records/users';
import { findPackage } from './items';
import { notify } from './messages';
import { addGiftStock, findOwnership, giftStockOf, grantPackage, hasWaitingGift } from './ownership';
import { completeTask } from './tasks';
import { findByPhone, plainPhone, requireUser } from './users';

export const BOUGHT = '1';
export const RECEIVED = '2';

/** Newest first. Only the received list has a claim button, so it also shows claimable bought copies. */
export const stockOf = (records: Records, { userId }: User, giveType: string) =>
  giftStockOf(records, userId)
    .filter(({ fromUserId, comboId, left }) =>
      giveType === RECEIVED ? fromUserId || (left && hasWaitingGift(records, userId, comboId)) : !fromUserId,
    )
    .reverse();

export function stockRow(records: Records, stock: GiftStock): GiftStockRecord {
  // The lookup covers delisted packages too; the fallback name is for one that is in neither list.
  const combo = findPackage(records, stock.comboId);
  return {
    id: stock.id,
    parentId: null,
    goodsName: combo?.comboName ?? '已下架的套餐',
    goodsPicUrl: combo?.picUrlList[0],
    payCount: stock.total,
    sumCount: stock.total,
    surplusCount: stock.left,
  };
}

/** A delisted package can be given until its owners' access ends. */
function requireCopy({ records, now }: Context, stock?: GiftStock) {
  if (!stock) refuse('该赠送记录不存在');
  if (!stock.left) refuse('该课程已赠完');
  // Access ends at `until` itself: a copy is refused when `now` equals it. A package that isn't
  // delisted has no such limit.
  const delisted = records.delisted.packages.find(({ comboId }) => comboId === stock.comboId);
  if (delisted && delisted.until <= now) refuse('该套餐已到期');
  return {
    stock,
    combo: findPackage(records, stock.comboId) ?? refuse('该套餐已下架'),
    isDelisted: !!delisted,
  };
}

/**
 * Searches only the user's own list of that type, so the id of somebody else's stock gives
 * undefined, which requireCopy refuses.
 */
export const findStock = (records: Records, user: User, giveType: string, id: string) =>
  stockOf(records, user, giveType).find((stock) => stock.id === id);

export function claimCopy(context: Context, user: User, id: string) {
  const { stock } = requireCopy(context, findStock(context.records, user, RECEIVED, id));
  // The grant comes before the count goes down, so a user who can't be granted the package keeps
  // the copy to give away.
  if (!grantPackage(context, { userId: user.userId, comboId: stock.comboId, source: 'gift' }))
    refuse('您已拥有该套餐，可以赠送给好友');
  stock.left -= 1;
}

/** Owned, or received and not claimed yet: another copy would be of no use. */
const hasPackage = (records: Records, { userId }: User, comboId: string) =>
  !!findOwnership(records, userId, comboId) ||
  giftStockOf(records, userId).some((stock) => stock.comboId === comboId && stock.fromUserId && stock.left);

export function giveCopy(
  context: Context,
  from: GiftStock | undefined,
  phone: string,
  ifOwned = '该好友已拥有或已收到这个套餐，请送给其他好友',
) {
  const { records } = context;
  // From here to the decrement there are only checks. Keep new refusals above it, or a failed gift
  // would cost the giver a copy.
  const { stock, combo, isDelisted } = requireCopy(context, from);
  const giver = requireUser(records, stock.userId);
  const friend = findByPhone(records, plainPhone(phone)) ?? refuse('该手机号还没有注册Quorilex');
  if (friend === giver) refuse('不能赠送给自己');
  if (hasPackage(records, friend, combo.comboId)) refuse(ifOwned);
  stock.left -= 1;
  const copy = { userId: friend.userId, comboId: combo.comboId };
  // A delisted package has no page that leads to the claim, so the friend gets it at once.
  const isClaimed = isDelisted && grantPackage(context, { ...copy, source: 'gift' });
  // The friend's row has a total of 1. It starts with 0 left if the package was granted just now,
  // otherwise with 1 left, which waits to be claimed.
  addGiftStock(context, { ...copy, total: 1, fromUserId: giver.userId }, isClaimed ? 0 : 1);
  completeTask(context, giver, TASK.giveCourse);
  notify(context, friend.userId, isDelisted ? 'courseReceived' : 'package', {
    title: '收到好友赠送的课程',
    content: `${giver.nickname}送给您一份《${combo.comboName}》，${isClaimed ? '已放入“我的课程”' : '领取后即可学习'}。`,
    objId: combo.comboId,
  });
}

/** The copy stays with the giver until someone accepts it. */
export function createGiftLink(context: Context, user: User, from?: GiftStock) {
  const { records, random, newId } = context;
  const { stock, combo } = requireCopy(context, from);
  const code = fingerprint(`${newId()} ${random()}`);
  // The link reserves nothing. If a row with 1 copy left has two links, the first to be accepted
  // takes the copy and requireCopy refuses the second.
  records.giftLinks.push({ code, stockId: stock.id });
  return {
    title: `${user.nickname}送你一份《${combo.comboName}》`,
    content: combo.describes,
    coverUrl: combo.picUrlList[0] ?? '',
    url: `/pages/gift.html?code=${code}`,
  };
}

function openGiftLink({ giftLinks, giftStock }: Records, code: string) {
  // An unknown code and a used one look the same, because acceptGiftLink deletes the link. The
  // stock may come back undefined; callers pass it on to requireCopy, which refuses that.
  const link = giftLinks.find((one) => one.code === code) ?? refuse('该课程已被领取或链接已失效');
  return { link, stock: giftStock.find(({ id }) => id === link.stockId) };
}

/** What the page behind the link calls the gift. */
export const linkedGiftName = (context: Context, code: string) =>
  `《${requireCopy(context, openGiftLink(context.records, code).stock).combo.comboName}》`;

export function acceptGiftLink(context: Context, code: string, phone: string) {
  const { records } = context;
  const { link, stock } = openGiftLink(records, code);
  giveCopy(context, stock, phone, '您已拥有或已收到这个套餐，可以把链接转给其他好友');
  // Runs only if giveCopy succeeded, so a refusal, for example of an unregistered number, leaves
  // the link usable for another try.
  records.giftLinks = records.giftLinks.filter((one) => one !== link);
}
