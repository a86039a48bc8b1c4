import type { RelatedAdverts } from '@/services/advert';
import type { Handlers } from '../core/call';
import { advertsIn } from '../domain/rows';
import { LAUNCH_PAGE } from '../records/adverts';

export const advert: Handlers = {
  'GET /advert/launchPageAd': ({ records }) => {
    const [shown] = advertsIn(records, LAUNCH_PAGE);
    return shown ? { ...shown, displayDuration: 3 } : { advertId: null };
  },

  // Without a space somebody asks for a category, which all show the same.
  'GET /advert/rotateAd': ({ records, text }) => ({
    adverts: advertsIn(records, text('advertSpaceId') || 'category'),
  }),
  'GET /advert/discover/highlight/rotateAd': ({ records }) => ({ adverts: advertsIn(records, 'highlight') }),
  'GET /advert/myCourse/rotateAd': ({ records }) => ({ adverts: advertsIn(records, 'myCourse') }),

  'GET /advert/rotateAdRelated': ({ records }): RelatedAdverts => ({
    courseList: advertsIn(records, 'courseList'),
    comboList: advertsIn(records, 'comboList'),
    inforList: advertsIn(records, 'inforList'),
  }),

  'POST /advert/triggerAdvert': ({ records, text }) => {
    const shown = records.adverts.find(({ advertId }) => advertId === text('advertId'));
    // 2 is a click, 3 hides the advert on that phone.
    if (shown && text('operationMatter') === '2') shown.advertClickNum += 1;
  },
};
