import type * as services from '@/services/homePage';
import type { Call, Handlers } from '../core/call';
import { grantWelcomeCourse } from '../domain/catalogue';
import { unreadTotal } from '../domain/inbox';
import { ordersOf } from '../domain/orders';
import { ORDER_STATUS } from '../records/orders';
import { STORE_BANNERS } from '../records/stores';
import { TEEN_CATEGORIES } from '../records/teenMode';

/** The first is shown in Discover's search bar. */
const HOT_WORDS = [
  '灭火器',
  '心肺复苏',
  '燃气',
  '电动自行车',
  '溺水',
  '应急包',
  '反诈',
  '高处作业',
  '地震',
  '头盔',
];

const viewerId = ({ signedIn, device }: Call) => signedIn?.userId ?? device;

export const homePage: Handlers<typeof services> = {
  'GET /homePage/searchAndMsg': (call) => ({
    tryAndTime: 10,
    informPicUrl: grantWelcomeCourse(call) ? '/media/banner/health.jpg' : null,
    isJuvenileBounced: call.records.toldOfTeenMode.includes(viewerId(call)) ? 1 : 0,
    msgCount: unreadTotal(call),
    searchContent: HOT_WORDS[0]!,
    isOrder: ordersOf(call.records, call.signedIn?.userId, ORDER_STATUS.unpaid).length ? 1 : 0,
  }),

  // Only the local services, location 3, have banners of this kind.
  'GET /homePage/bannerList': ({ text }) => (text('showLocation') === '3' ? STORE_BANNERS : []),

  'GET /homePage/hotSearchList': () => HOT_WORDS.map((content) => ({ content })),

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
    call.records.toldOfTeenMode.push(viewerId(call));
  },
};
