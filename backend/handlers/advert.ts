/*
 * Serves adverts for the places in the app where they appear, counts clicks on them, and shows a
 * company's advert orders. Placements differ only in the space name given to the same lookup.
 * Order requests go through shared helpers that are told the advert category, and the handlers
 * then reshape the summary and parts.
 */
import type * as services from '@/services/advert';
import type { Handlers } from '../core/call';
import { advertsIn, countClick } from '../domain/adverts';
import { quantityOf } from '../domain/companyOrders';
import { LAUNCH_PAGE } from '../records/adverts';
import { CATEGORY } from '../records/companyOrders';
import { requestedCompanyOrders, requestedMarketingOrder } from '../requests';

export const advert: Handlers<typeof services> = {
  'GET /advert/launchPageAd': ({ records }) => {
    // Only the first launch advert is used, with the display time taken from the settings. When
    // there is none, an object with a null advertId is returned instead of nothing.
    const [first] = advertsIn(records, LAUNCH_PAGE);
    return first ? { ...first, displayDuration: records.settings.launchAdvertSeconds } : { advertId: null };
  },

  // A request without a space is for a category; all categories show the same adverts.
  'GET /advert/rotateAd': ({ records, text, signedIn }) => ({
    adverts: advertsIn(records, text('advertSpaceId') || 'category', signedIn),
  }),

  'GET /advert/discover/highlight/rotateAd': ({ records }) => ({ adverts: advertsIn(records, 'highlight') }),

  'GET /advert/myCourse/rotateAd': ({ records }) => ({ adverts: advertsIn(records, 'myCourse') }),

  'GET /advert/rotateAdRelated': ({ records }) => ({
    courseList: advertsIn(records, 'courseList'),
    comboList: advertsIn(records, 'comboList'),
    inforList: advertsIn(records, 'inforList'),
  }),

  'POST /advert/triggerAdvert': ({ records, text }) => {
    // 2 is a click; 3 hides the advert, which only the phone remembers.
    if (text('operationMatter') === '2') countClick(records, text('advertId'));
  },

  'GET /advert/order/ListPage': (call) =>
    call.page(
      requestedCompanyOrders(call, CATEGORY.advert).map(({ summary, parts }) => ({
        ...summary,
        advertNum: quantityOf(parts),
      })),
    ),

  'GET /advert/order/detail': (call) => {
    // The items are renamed to the title and money fields of the answer, while the summary is
    // spread in unchanged.
    const { summary, items } = requestedMarketingOrder(call, CATEGORY.advert);
    return {
      ...summary,
      advertAppList: items.map(({ name, amount, status }) => ({ title: name, money: amount, status })),
    };
  },
};
