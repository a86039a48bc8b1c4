/*
 * Builds the sample rows of who collected or shared what. The sample creator's articles are turned
 * into reader rows, once per action, and fixed id lists give the collections of accounts 10001 and
 * 10002. seedEngagement joins both and adds the type code that each table needs.
 */
import { formatTime, HOUR } from '../core/time';
import { type Information, POST_TYPE } from './information';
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
    .filter(
      ({ offerUserId, informationType }) => offerUserId === ZHOU && informationType === POST_TYPE.article,
    )
    .flatMap(({ informationId: objId }) =>
      READERS.slice(stableNumber(objId + action, 0, 6)).map((userId) => ({
        userId,
        objId,
        createTime: formatTime(now - stableNumber(objId + action + userId, 1, 4 * HOUR) * 3),
      })),
    );

/** The sample accounts' collections, by `collectType`. */
const LEARNER_COLLECTION = { 1: '2501 2602 2702', 2: '5003 5014 5020', 3: '3013 3005 3304', 4: '4012' };
const CREATOR_COLLECTION = { 1: '2203 2602' };

/**
 * The numeric keys come back from Object.entries as strings, which is what collectType holds: { 1:
 * '2203 2602' } becomes two rows, both with collectType '1'.
 */
const collectionOf = (userId: string, idsByType: Record<number, string>, now: number) =>
  Object.entries(idsByType).flatMap(([collectType, ids]) =>
    ids.split(' ').map((objId): Collected => {
      // Seeded by objId without the user, so 2602, which both sample accounts collected, gets the
      // same time in both rows.
      const createTime = formatTime(now - stableNumber(objId, 30, 900) * HOUR);
      return { userId, collectType, objId, createTime };
    }),
  );

/**
 * The readers' rows carry type '3' because readersOf lets through articles only.
 */
export const seedEngagement = (information: Information[], now: number) => ({
  collections: [
    ...readersOf(information, 'collect', now).map((one): Collected => ({ ...one, collectType: '3' })),
    ...collectionOf('10001', LEARNER_COLLECTION, now),
    ...collectionOf('10002', CREATOR_COLLECTION, now),
  ],
  shares: readersOf(information, 'share', now).map((one): Shared => ({ ...one, shareType: '3' })),
});
