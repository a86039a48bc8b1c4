/*
 * Supplies the home page: its start-up values, banners, hot searches, category lists and the teen
 * mode notice. Most answers come straight from settings or fixed records. The notice is the
 * exception: `juvenileBounced` stores who has seen it, and `searchAndMsg` reads that list.
 */
import type * as services from '@/services/homePage';
import type { Call, Handlers } from '../core/call';
import { grantWelcomeCourse } from '../domain/catalogue';
import { unreadTotal } from '../domain/inbox';
import { ordersOf } from '../domain/orders';
import { ORDER_STATUS } from '../records/orders';
import { STORE_BANNERS } from '../records/stores';
import { TEEN_CATEGORIES } from '../records/teenMode';

/**
 * Visitors are known by their device, users by their id. A notice seen before signing in is
 * therefore not counted as seen for the user afterwards.
 */
const viewerId = ({ signedIn, device }: Call) => signedIn?.userId ?? device;

/**
 * Although it is a GET, `searchAndMsg` calls `grantWelcomeCourse`, and the banner picture appears
 * only if that returns something truthy. In `courseCategoryTopList` the top categories come before
 * their children: 8 top ones leave room for 6 children.
 */
export const homePage: Handlers<typeof services> = {
  'GET /homePage/searchAndMsg': (call) => ({
    tryAndTime: call.records.settings.trialSeconds,
    informPicUrl: grantWelcomeCourse(call) ? '/media/banner/health.jpg' : null,
    isJuvenileBounced: call.records.teenNoticeSeenBy.includes(viewerId(call)) ? 1 : 0,
    msgCount: unreadTotal(call),
    searchContent: call.records.settings.hotWords[0] ?? null,
    isOrder: ordersOf(call.records, call.signedIn?.userId, ORDER_STATUS.unpaid).length ? 1 : 0,
  }),

  // Only the local services, location 3, have banners of this kind.
  'GET /homePage/bannerList': ({ text }) => (text('showLocation') === '3' ? STORE_BANNERS : []),

  'GET /homePage/hotSearchList': ({ records }) => records.settings.hotWords.map((content) => ({ content })),

  // Always the whole tree: the app never asks for a branch.
  'GET /homePage/apiThreeSubsetList': ({ records }) => records.courseCategories,

  // Enough to fill two rows.
  'GET /homePage/courseCategoryTopList': ({ records: { courseCategories } }) =>
    [...courseCategories, ...courseCategories.flatMap(({ children }) => children ?? [])]
      .slice(0, 14)
      .map(({ categoryId, categoryName, categoryPicUrl }) => ({ categoryId, categoryName, categoryPicUrl })),

  'GET /homePage/juvenileCategoryTopList': () =>
    TEEN_CATEGORIES.map(({ categoryId, categoryName }) => ({ categoryId, categoryName })),

  'GET /homePage/juvenileBounced': (call) => {
    // Repeated calls add the same id again, which does no harm to the `includes` test in
    // `searchAndMsg`.
    call.records.teenNoticeSeenBy.push(viewerId(call));
  },
};
