/*
 * Answers requests about activities, newbie tasks and their prizes, question sets, and sales with
 * group buying and bargaining. Each key is a method and path, and its handler reads the
 * parameters, calls the domain functions and shapes their result for the app. Lookups come first
 * and refuse by throwing, so the later steps can rely on what was found. Lists that can grow long
 * go through the call's own paging.
 */
import type * as services from '@/services/activity';
import { type Handlers, listOf, refuse } from '../core/call';
import { activityRow, requireActivity } from '../domain/activities';
import { questionsOf, submitAnswers } from '../domain/articleQuestions';
import {
  claimPrizes,
  newbieTasksOf,
  PRIZE_POOL,
  PRIZE_SIZE,
  prizesFor,
  prizeStatus,
} from '../domain/newbieTasks';
import { placeOrder } from '../domain/orders';
import { parseCount, priceLine } from '../domain/pricing';
import { buyingGroupRow, joinableGroups, ownGroups, saleShare } from '../domain/saleRows';
import { bargain, isOpen, requireAnySale, requireGroup, requireSale, requireSaleOf } from '../domain/sales';
import { search } from '../domain/search';

export const activity: Handlers<typeof services> = {
  'GET /activ/manage/activeInfo': (call) =>
    activityRow(call, requireActivity(call.records, call.text('activeId'))),

  // The shared address has no ticket.
  'GET /activ/manage/shareActivInfo': ({ records, text }) => {
    // Only the fields for sharing are picked and renamed; the rest of the activity stays out of
    // the answer.
    const { activTheme, intro, activCover, styleUrl } = requireActivity(records, text('activId'));
    return { shareTheme: activTheme, shareRemarks: intro, shareThumbnail: activCover, styleUrl };
  },

  'GET /activ/manage/getNewbieTask': ({ records, user }) => ({
    activGoodsList: newbieTasksOf(records, user()),
    isPrize: prizeStatus(records, user()),
    prizeSize: PRIZE_SIZE,
  }),

  'GET /activ/manage/newbieTaskLoad': ({ records, user }) => {
    // The list is worked out once, so both counts describe the same state.
    const tasks = newbieTasksOf(records, user());
    return { completedTask: tasks.filter(({ isComplete }) => isComplete).length, totalTask: tasks.length };
  },

  'GET /activ/manage/newbieTaskRecord': ({ records, user }) =>
    newbieTasksOf(records, user())
      .filter(({ isComplete }) => isComplete)
      .sort((a, b) => b.completedTime.localeCompare(a.completedTime)),

  'GET /activ/manage/pagePrizePool': ({ records, user, page }) => ({
    ...PRIZE_POOL,
    prizePageInfo: page(prizesFor(records, user())),
  }),

  'POST /activ/manage/receivePrize': (call) => {
    // Ids may arrive as numbers or strings; they are made strings before they are claimed.
    const ids = listOf(call.body.prizeList).map(({ prizeInfoId }) => String(prizeInfoId));
    claimPrizes(call, call.user(), call.text('prizePoolId'), ids);
  },

  'GET /activ/manage/listPageToApp': (call) => {
    // Each activity is offered to the search by its theme as title and its labels as text, with
    // the finished row alongside.
    const all = call.records.activities.map((one) => ({
      title: one.activTheme,
      text: one.labels.join(' '),
      row: activityRow(call, one),
    }));
    // Paging comes after the search, so pages are cut from the matches and not from all
    // activities.
    return call.page(search(call.text('name'), all));
  },

  'GET /activ/manage/getUserAnswerRecord': ({ records, text, signedIn, now }) => ({
    ...questionsOf(records, text('id'), signedIn?.userId),
    openTime: String(now),
  }),

  'POST /activ/manage/userAnswer': (call) =>
    submitAnswers(call, call.user(), call.text('questionTemplateId'), call.body.questionList),

  'POST /activ/manage/addActivGoodsOrder': (call) => {
    const { records, text, body } = call;
    const user = call.user();
    // The client names only the sale; the package to be priced comes from the sale's own record.
    const sale = requireAnySale(records, text('activGoodsId'));
    // One line is priced with the sale passed in. The collage id goes along with the order, which
    // is never a gift here.
    return placeOrder(call, user, {
      lines: [priceLine(records, user, sale.comboId, parseCount(text('goodsCount')), sale)],
      reservationId: text('reservationOrderId'),
      asGift: false,
      electiveIds: listOf(body.electiveIds).map(String),
      collageId: text('collageId'),
    });
  },

  'GET /activ/manage/listByActivGoodsId': (call) =>
    joinableGroups(call, call.text('activGoodsId')).map((group) => buyingGroupRow(call, group)),

  'GET /activ/manage/myCollageGroups': (call) =>
    ownGroups(call, call.user(), call.text('activGoodsId')).map((group) => buyingGroupRow(call, group)),

  'GET /activ/manage/collageGroupDetails': (call) => {
    // The app expects the members under "list" here, so userList is taken out of the row and
    // returned under that name.
    const { userList, ...state } = buyingGroupRow(
      call,
      requireGroup(call.records, call.text('collageGroupId')),
    );
    return { ...state, list: userList };
  },

  'GET /activ/manage/shareCollageInfo': (call) => {
    const group = requireGroup(call.records, call.text('collageGroupId'));
    // Checked before the share text is built, so that nobody is invited into a group that has
    // ended.
    if (!isOpen(group, call.now)) refuse('该团已结束');
    return saleShare(call, requireSale(call, group.activGoodsId), '还差一人，和我一起拼');
  },

  'GET /activ/manage/hitShareInfo': (call) => {
    // The sale is found by package and activity together, and its kind of offer picks the title:
    // bargains ask for help, others announce a limited offer.
    const sale = requireSaleOf(call, call.text('comboId'), call.text('activId'));
    return saleShare(call, sale, sale.offer.kind === 'bargain' ? '一起来砍价' : '限时优惠');
  },

  'POST /activ/manage/giveItAGoodHit': (call) => ({
    hitPrice:
      bargain(call, call.user(), requireSaleOf(call, call.text('goodsId'), call.text('activId'))) / 100,
  }),

  'GET /activ/manage/shareActiv': ({ records, text }) => {
    const activity = requireActivity(records, text('activId'));
    // A GET that changes the record: each call counts one share. A missing count is taken as 0, so
    // the first share makes it 1.
    activity.shareCount = (activity.shareCount ?? 0) + 1;
  },

  'GET /activi/details': ({ records, text }) => {
    // The activId sent here is compared with the giveaway's comboId, not with an activity's id.
    const { activName, themePicUrl, activSynopsis } =
      records.giveaways.find(({ comboId }) => comboId === text('activId')) ?? refuse('该活动不存在');
    return { activName, themePicUrl, activSynopsis };
  },
};
