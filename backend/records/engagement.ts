import { formatTime, HOUR } from '../core/time';
import type { Information } from './information';
import { ZHOU } from './people';
import { stableNumber } from './seeding';

interface Collected {
  userId: string;
  /** 1 course, 2 package, 3 article, 4 Watch video. */
  collectType: string;
  objId: string;
  createTime: string;
}

interface Shared {
  userId: string;
  /** 1 course, 2 package, 3 article. */
  shareType: string;
  objId: string;
  createTime: string;
}

const READERS = ['20007', '20008', '20009', '20010', '20011', '20012', '20013'];

/** A few readers for each article of the sample creator, so that his statistics have rows. */
const readersOf = (information: Information[], action: string, now: number) =>
  information
    .filter(({ offerUserId, informationType }) => offerUserId === ZHOU && informationType === '1')
    .flatMap(({ informationId: objId }) =>
      READERS.slice(stableNumber(objId + action, 0, 6)).map((userId) => ({
        userId,
        objId,
        createTime: formatTime(now - stableNumber(objId + action + userId, 1, 4 * HOUR) * 3),
      })),
    );

export const seedEngagement = (information: Information[], now: number) => ({
  collections: readersOf(information, 'collect', now).map((one): Collected => ({ ...one, collectType: '3' })),
  shares: readersOf(information, 'share', now).map((one): Shared => ({ ...one, shareType: '3' })),
});
