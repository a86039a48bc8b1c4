/*
 * Turns sale, group and activity records into the replies for group buying, bargaining and
 * sharing. The domain functions decide whether a sale runs, a group is open or full, and what a
 * bargain takes off; the handlers look records up, refuse and reshape. Group replies go through
 * groupRow and links to a package through sharedPage, so a change in either reaches several paths.
 * Times are kept in milliseconds and sent in whole seconds.
 */
import type * as services from '@/services/activity';
import { type Call, type Context, type Handlers, refuse } from '../core/call';
import { findUser } from '../domain/accounts';
import { readablePackage } from '../domain/packages';
import {
  GROUP_SIZE,
  activityOf,
  bargain,
  findSale,
  isFull,
  isOpen,
  requireGroup,
  requireSale,
} from '../domain/sales';
import { ORDER_STATUS } from '../records/orders';
import type { Group, Sale } from '../records/sales';

/**
 * The order of the status checks matters: a full group is 4 even if an unpaid order still names
 * it, an unpaid order makes it 3, and otherwise it is 2. A member whose user is not found still
 * fills a place and is shown with blank details.
 */
function groupRow({ records, now }: Context, group: Group): services.CollageGroup {
  const members = group.memberIds.map((id) => findUser(records, id));
  const isBeingJoined = records.orders.some(
    ({ status, collageGroupId }) => status === ORDER_STATUS.unpaid && collageGroupId === group.collageGroupId,
  );
  return {
    collageGroupId: group.collageGroupId,
    userList: members.map((user) => ({ headUrl: user?.headUrl ?? '', userNic: user?.nickname ?? '' })),
    status: isFull(group) ? 4 : isBeingJoined ? 3 : 2,
    surplusPeopleNum: GROUP_SIZE - members.length,
    endTime: Math.floor(group.endsAt / 1000),
    nowTime: Math.floor(now / 1000),
  };
}

const groupsOf = ({ records }: Context, activGoodsId: string) =>
  records.groups.filter((group) => group.activGoodsId === activGoodsId);

/**
 * Refusing ends the call, so callers can use the result as a sale without checking it.
 */
const runningSale = (context: Context, comboId: string, activId: string) =>
  findSale(context, comboId, activId) ?? refuse('活动未开始或已结束');

/** The link opens the package in its sale. */
function sharedPage(
  call: Context & Pick<Call, 'origin'>,
  sale: Sale,
  invitation: string,
): services.ActivityShare {
  const { comboId, activId, activGoodsId, offer } = sale;
  const { comboName, describes, picUrlList } = readablePackage(call, comboId);
  const { activTypeId } = activityOf(call.records, sale);
  const query = new URLSearchParams({ comboId, activId, activGoodsId, activTypeId });
  // Resolving the picture against the origin turns a relative path into a full address and leaves
  // a full one unchanged.
  return {
    shareTheme: `${invitation}：${comboName}`,
    shareRemarks: describes,
    shareThumbnail: new URL(picUrlList[0] ?? '', call.origin).href,
    styleUrl: `${call.origin}/${offer.kind === 'group' ? 'CollageDetail' : 'PackageDetail'}?${query.toString()}`,
  };
}

/** Groups, bargains and giveaways. Their orders are made with all other orders. */
export const sales: Handlers<typeof services> = {
  'GET /activ/manage/listByActivGoodsId': (call) =>
    groupsOf(call, call.text('activGoodsId'))
      .filter((group) => isOpen(group, call.now) && !group.memberIds.includes(call.signedIn?.userId ?? ''))
      .map((group) => groupRow(call, group)),

  'GET /activ/manage/myCollageGroups': (call) => {
    const { userId } = call.user();
    // Keeps a full group even after its end, but drops one that ended without filling up. The
    // result is in reverse record order.
    return groupsOf(call, call.text('activGoodsId'))
      .filter((group) => group.memberIds.includes(userId) && (isFull(group) || isOpen(group, call.now)))
      .map((group) => groupRow(call, group))
      .toReversed();
  },

  'GET /activ/manage/collageGroupDetails': (call) => {
    // Takes userList out of the row because this reply carries the members under list.
    const { userList, ...state } = groupRow(call, requireGroup(call.records, call.text('collageGroupId')));
    return { ...state, list: userList };
  },

  'GET /activ/manage/shareCollageInfo': (call) => {
    const group = requireGroup(call.records, call.text('collageGroupId'));
    // A full or ended group cannot be shared, as the invitation says that one person is still
    // needed.
    if (!isOpen(group, call.now)) refuse('该团已结束');
    return sharedPage(call, requireSale(call, group.activGoodsId), '还差一人，和我一起拼');
  },

  'GET /activ/manage/hitShareInfo': (call) => {
    const sale = runningSale(call, call.text('comboId'), call.text('activId'));
    return sharedPage(call, sale, sale.offer.kind === 'bargain' ? '一起来砍价' : '限时优惠');
  },

  'POST /activ/manage/giveItAGoodHit': (call) => ({
    hitPrice: bargain(call, call.user(), runningSale(call, call.text('goodsId'), call.text('activId'))) / 100,
  }),

  'GET /activ/manage/shareActiv': ({ records, text }) => {
    const activity = records.activities.find(({ id }) => id === text('activId')) ?? refuse('该活动不存在');
    // An activity without a count starts from 0, so its first share makes it 1.
    activity.shareCount = (activity.shareCount ?? 0) + 1;
  },

  'GET /activi/details': ({ records, text }) => {
    // The activId sent here is matched with a giveaway's comboId, not with an activity's id as in
    // the handler above.
    const { activName, themePicUrl, activSynopsis } =
      records.giveaways.find(({ comboId }) => comboId === text('activId')) ?? refuse('该活动不存在');
    return { activName, themePicUrl, activSynopsis };
  },
};
