/*
 * Answers the app's advert requests from the backend's records: one reads the launch page's
 * advert, the other counts clicks on the record itself.
 */
import type { Handlers } from './call';
import { LAUNCH_PAGE } from './records/adverts';

export const advert: Handlers = {
  'GET /advert/launchPageAd': ({ records }) => {
    const shown = records.adverts.find(({ advertSpaceId }) => advertSpaceId === LAUNCH_PAGE);
    // The copy keeps the display time out of the record; without an advert the id is null.
    return shown ? { ...shown, displayDuration: 3 } : { advertId: null };
  },

  'POST /advert/triggerAdvert': ({ records, text }) => {
    const shown = records.adverts.find(({ advertId }) => advertId === text('advertId'));
    // 2 is a click, 3 hides the advert on that phone.
    if (shown && text('operationMatter') === '2') shown.advertClickNum += 1;
  },
};
