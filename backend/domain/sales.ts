import { type Context, refuse } from '../core/call';
import { DAY } from '../core/time';
import type { Records } from '../records';
import type { Group, Sale } from '../records/sales';
import type { User } from '../records/users';
import { ACTIVITY_STATUS, activityStatusOf, joinActivity, requireActivity } from './activities';
import { isOrganisation } from './users';

export const GROUP_SIZE = 2;

export const activityOf = (records: Records, { activId }: Sale) => requireActivity(records, activId);

const isRunning = ({ records, now }: Context, sale: Sale) =>
  activityStatusOf(activityOf(records, sale), now) === ACTIVITY_STATUS.running;

/**
 * The running sale of a package, if any; with `activId`, only that activity's. An organisation's member, who has a
 * price of their own, gets a sale only by its activity.
 */
export function findSale(context: Context, comboId: string, activId = '') {
  const { records, signedIn } = context;
  if (!activId && signedIn && isOrganisation(signedIn)) return undefined;
  return records.sales.find(
    (sale) => sale.comboId === comboId && (!activId || sale.activId === activId) && isRunning(context, sale),
  );
}

/** Whether it is running or not. */
export const requireAnySale = ({ sales }: Records, activGoodsId: string) =>
  sales.find((one) => one.activGoodsId === activGoodsId) ?? refuse('该活动商品不存在');

const refuseNotRunning = () => refuse('活动未开始或已结束');

/** Refuses unless the sale's activity is running. */
export function requireSale(context: Context, activGoodsId: string) {
  const sale = requireAnySale(context.records, activGoodsId);
  return isRunning(context, sale) ? sale : refuseNotRunning();
}

export const requireSaleOf = (context: Context, comboId: string, activId: string) =>
  findSale(context, comboId, activId) ?? refuseNotRunning();

/** What a user pays for one copy; a full reduction leaves the unit price as it is. */
export function salePrice({ offer }: Sale, user: User | undefined, unitPrice: number) {
  if (offer.kind === 'reduction') return unitPrice;
  const hit = offer.kind === 'bargain' && user ? (offer.hits[user.userId] ?? 0) : 0;
  return Math.min(unitPrice, offer.price - hit);
}

/** What the sale takes off `count` copies at `unitPrice`. A sold-out bargain is bought at the full price. */
export function saleDiscount(sale: Sale, user: User | undefined, unitPrice: number, count: number) {
  const { offer, stock } = sale;
  if (offer.kind === 'reduction') return unitPrice * count >= offer.threshold ? offer.reduction : 0;
  if (offer.kind === 'bargain' && !stock) return 0;
  return (unitPrice - salePrice(sale, user, unitPrice)) * count;
}

/** The rule of a full reduction in words; empty for other sales. */
export const reductionText = ({ offer }: Sale) =>
  offer.kind === 'reduction' ? `满${offer.threshold / 100}减${offer.reduction / 100}` : '';

export const requireGroup = ({ groups }: Records, id: string) =>
  groups.find(({ collageGroupId }) => collageGroupId === id) ?? refuse('该团不存在');

export const isFull = (group: Group) => group.memberIds.length >= GROUP_SIZE;

export const isOpen = (group: Group, now: number) => !isFull(group) && now < group.endsAt;

export interface SalePurchase {
  sale: Sale;
  count: number;
  /** The group to join; without it, a group buy founds a new one. */
  collageId?: string;
}

/** Refuses what the stock, the buyer's limit or the group don't allow. Runs at ordering and at paying. */
export function checkSalePurchase({ records, now }: Context, user: User, purchase: SalePurchase) {
  const { sale, count, collageId } = purchase;
  if (count > sale.stock) refuse('库存剩余不足');
  if (count + (sale.bought[user.userId] ?? 0) > sale.limit) refuse(`每人限购${sale.limit}件`);
  if (!collageId) return;
  const group = requireGroup(records, collageId);
  if (group.activGoodsId !== sale.activGoodsId) refuse('该团不存在');
  if (group.memberIds.includes(user.userId)) refuse('不能参加自己发起的团');
  if (!isOpen(group, now)) refuse('该团已结束，请选择其他团');
}

/** Books a paid purchase at the sale's price. For a group buy, returns the id of the group joined or founded. */
export function completeSalePurchase(context: Context, user: User, purchase: SalePurchase) {
  const { records, now, newId } = context;
  const { sale, count, collageId } = purchase;
  const { userId } = user;
  sale.stock -= count;
  sale.bought[userId] = (sale.bought[userId] ?? 0) + count;
  joinActivity(context, user, activityOf(records, sale));
  if (sale.offer.kind !== 'group') return undefined;

  if (collageId) {
    requireGroup(records, collageId).memberIds.push(userId);
    return collageId;
  }
  const collageGroupId = newId();
  records.groups.push({
    collageGroupId,
    activGoodsId: sale.activGoodsId,
    memberIds: [userId],
    endsAt: now + DAY,
  });
  return collageGroupId;
}

/** Knocks between a quarter and all of the margin off this user's price, and returns the amount. */
export function bargain({ random }: Context, user: User, { offer, stock }: Sale) {
  if (offer.kind !== 'bargain') refuse('该套餐不参与砍价');
  if (!stock) refuse('砍价套餐已抢光');
  if (offer.hits[user.userId]) refuse('您已经砍过价了');
  if (offer.price === offer.floor) refuse('已经是最低价了');
  const hit = Math.round((offer.price - offer.floor) * (0.25 + 0.75 * random()));
  offer.hits[user.userId] = hit;
  return hit;
}
