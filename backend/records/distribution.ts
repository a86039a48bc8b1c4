/*
 * Seeds who was invited by whom, the commissions from friends' purchases, and the friend lists.
 * seedDistribution first writes the bindings into the given users, then derives ledger entries
 * from PURCHASES with the prices in packages, and returns them with the friends and an empty gift
 * table. Users and packages therefore have to be built before it runs.
 */
import { DAY, formatTime } from '../core/time';
import type { LedgerEntry } from './ledger';
import { orderNumber } from './orders';
import type { Package } from './packages';
import { LIU, ZHOU } from './people';
import { stableNumber } from './seeding';
import type { User } from './users';

/** The part of a bound friend's payment that the distributor earns. */
export const COMMISSION_RATE = 0.1;

/** An entry of a user's friend list. The phone number tells whether the friend has an account. */
export interface Friend {
  userId: string;
  name: string;
  phone: string;
  createTime: string;
}

/** A gift sent through WeChat: whoever opens it first gets one copy. */
interface GiftLink {
  code: string;
  stockId: string;
}

const LEARNER = '10001';

// prettier-ignore
const BINDINGS: [userId: string, inviterId: string, daysAgo: number, alias?: string][] = [
  ['20008', LEARNER, 140, '朵朵妈（同班家长）'], ['20007', LEARNER, 131, '赵阿姨'], ['20009', LEARNER, 118],
  ['20010', LEARNER, 104, '表弟阿杰'], ['20011', LEARNER, 88], ['20012', LEARNER, 71], ['20003', LEARNER, 63],
  ['20002', LEARNER, 50], ['20004', LEARNER, 37], ['20005', LEARNER, 24], ['20006', LEARNER, 11],
  ['20013', LEARNER, 4], [LIU, ZHOU, 200], ['10004', ZHOU, 45],
];

/** What the learner's friends have bought. */
// prettier-ignore
const PURCHASES: [userId: string, comboId: string, daysAgo: number][] = [
  ['20008', '5019', 125], ['20007', '5015', 112], ['20009', '5016', 96], ['20008', '5016', 80],
  ['20010', '5017', 66], ['20011', '5019', 54], ['20012', '5019', 40], ['20007', '5016', 28],
  ['20011', '5016', 19], ['20008', '5018', 13], ['20004', '5016', 8], ['20009', '5015', 5], ['20010', '5016', 2],
];

/**
 * userId is the owner of the list, so the first three rows belong to the learner and the last to
 * ZHOU.
 */
const FRIENDS: [userId: string, name: string, phone: string, daysAgo: number][] = [
  [LEARNER, '周教官', '13800000002', 76],
  [LEARNER, '陈雨', '13800000003', 33],
  [LEARNER, '妈妈', '13957100668', 15],
  [ZHOU, '林晓安', '13800000001', 76],
];

export const POSTER_TEMPLATES = [
  { backgroundImg: '/media/poster/day.jpg', shareContent: '我正在学这个，推荐给在乎家人平安的你' },
  { backgroundImg: '/media/poster/dusk.jpg', shareContent: '每天十分钟，关键时刻多一分从容' },
  { backgroundImg: '/media/poster/night.jpg', shareContent: '安全知识不怕用不上，就怕用时不知道' },
];

/** Also binds the sample friends. `entries` are their commissions, for the ledger. */
export function seedDistribution(users: User[], packages: Package[], now: number) {
  // Takes up to four hours (14,400,000 ms) off the whole days. The offset is keyed by daysAgo
  // alone, so an order number and its createTime come from the same moment.
  const timeOf = (daysAgo: number) => now - daysAgo * DAY - stableNumber(`${daysAgo}`, 0, 14_400_000);
  // Changes the user objects in place. An id missing from users throws, and alias stays undefined
  // for rows without one.
  for (const [userId, inviterId, daysAgo, alias] of BINDINGS) {
    const user = users.find((one) => one.userId === userId)!;
    user.referrerId = inviterId;
    user.hidden.binding = { createTime: formatTime(timeOf(daysAgo)), alias };
  }
  // Each buyer was bound to the learner before buying: 20008 was bound 140 days ago and first
  // bought 125 days ago. A comboTemplatePrice of 1980 earns 198, rounded to a whole number.
  const entries = PURCHASES.map(([buyerId, id, daysAgo], index): LedgerEntry => {
    const { comboName, comboTemplatePrice } = packages.find(({ comboId }) => comboId === id)!;
    return {
      ownerId: LEARNER,
      account: 'earnedCoins',
      kind: 'commission',
      amount: Math.round(comboTemplatePrice * COMMISSION_RATE),
      orderNo: orderNumber(timeOf(daysAgo), String(8601 + index)),
      describes: comboName,
      createTime: formatTime(timeOf(daysAgo)),
      objId: buyerId,
    };
  });
  const friends = FRIENDS.map(([userId, name, phone, daysAgo]): Friend => ({
    userId,
    name,
    phone,
    createTime: formatTime(timeOf(daysAgo)),
  }));
  return { entries, tables: { friends, giftLinks: [] as GiftLink[] } };
}
