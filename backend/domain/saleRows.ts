/*
 * Prepares package sales for display: the state of a group buy, the groups a user can join or
 * already has, and the data for sharing a sale. Nothing is stored here. A group's state is worked
 * out on each call from its members, the clock and the unpaid orders, so it follows them without
 * any update step.
 */
import type { ActivityShare, CollageGroup } from '@/services/activity';
import type { Context } from '../core/call';
import type { Records } from '../records';
import { ORDER_STATUS } from '../records/orders';
import type { Group, Sale } from '../records/sales';
import type { User } from '../records/users';
import { readablePackage } from './packages';
import { activityOf, GROUP_SIZE, isFull, isOpen } from './sales';
import { findUser } from './users';

const GROUP_STATUS = { open: 2, beingJoined: 3, full: 4 };

/**
 * With `GROUP_SIZE` 2, a group with its founder alone has 1 place left and status 2. An unpaid
 * order for that place makes it 3, and the second member makes it 4.
 */
export function buyingGroupRow({ records, now }: Context, group: Group): CollageGroup {
  const members = group.memberIds.map((id) => findUser(records, id));
  // Any user's unpaid order that names this group counts. Such an order doesn't reserve the place:
  // `surplusPeopleNum` goes by the members alone.
  const isBeingJoined = records.orders.some(
    ({ status, collageGroupId }) => status === ORDER_STATUS.unpaid && collageGroupId === group.collageGroupId,
  );
  return {
    collageGroupId: group.collageGroupId,
    userList: members.map((user) => ({ headUrl: user?.headUrl ?? '', userNic: user?.nickname ?? '' })),
    status: isFull(group) ? GROUP_STATUS.full : isBeingJoined ? GROUP_STATUS.beingJoined : GROUP_STATUS.open,
    surplusPeopleNum: GROUP_SIZE - members.length,
    endTime: Math.floor(group.endsAt / 1000),
    nowTime: Math.floor(now / 1000),
  };
}

/**
 * New groups are pushed at the end, so this is oldest first. It returns a new array, which is why
 * `ownGroups` can reverse its result without turning `records.groups` round.
 */
const groupsOf = ({ groups }: Records, activGoodsId: string) =>
  groups.filter((group) => group.activGoodsId === activGoodsId);

/** The open groups that the caller isn't in. */
export const joinableGroups = ({ records, now, signedIn }: Context, activGoodsId: string) =>
  groupsOf(records, activGoodsId).filter(
    (group) => isOpen(group, now) && !group.memberIds.includes(signedIn?.userId ?? ''),
  );

/** The user's open and full groups, newest first. */
export const ownGroups = ({ records, now }: Context, { userId }: User, activGoodsId: string) =>
  groupsOf(records, activGoodsId)
    .filter((group) => group.memberIds.includes(userId) && (isFull(group) || isOpen(group, now)))
    .reverse();

/** The link opens the package in its sale. */
export function saleShare(context: Context, sale: Sale, invitation: string): ActivityShare {
  const { comboId, activId, activGoodsId, offer } = sale;
  const { comboName, describes, picUrlList } = readablePackage(context, comboId);
  const { activTypeId } = activityOf(context.records, sale);
  // `URLSearchParams` escapes the values. A group sale and any other kind open different pages
  // with the same four ids.
  const query = new URLSearchParams({ comboId, activId, activGoodsId, activTypeId });
  return {
    shareTheme: `${invitation}：${comboName}`,
    shareRemarks: describes,
    shareThumbnail: new URL(picUrlList[0] ?? '', context.origin).href,
    styleUrl: `${context.origin}/${offer.kind === 'group' ? 'CollageDetail' : 'PackageDetail'}?${query.toString()}`,
  };
}
