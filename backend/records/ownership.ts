import { DAY, formatTime } from '../core/time';
import { ORDER_STATUS, type Order } from './orders';

/** A package that a user may study. */
export interface Ownership {
  userId: string;
  comboId: string;
  /** The electives that the owner chose. */
  electiveIds: string[];
  /** A giveaway comes with all the electives, and is listed as a gift package. */
  source: 'bought' | 'gift' | 'reward' | 'giveaway';
  createTime: string;
}

/** Copies of a package that a user can claim or give away. */
export interface GiftStock {
  id: string;
  userId: string;
  comboId: string;
  total: number;
  left: number;
  /** The giver, for copies that were received and not bought. */
  fromUserId?: string;
  createTime: string;
}

export function seedOwnership(orders: Order[], now: number) {
  const ownerships: Ownership[] = [];
  const giftStock: GiftStock[] = [];
  for (const { status, userId, lines, asGift, electiveIds, orderId, createdAt } of orders) {
    if (status !== ORDER_STATUS.completed) continue;
    const createTime = formatTime(createdAt);
    for (const { comboId, count } of lines) {
      if (asGift) giftStock.push({ id: orderId, userId, comboId, total: count, left: count, createTime });
      else ownerships.push({ userId, comboId, electiveIds, source: 'bought', createTime });
    }
  }
  // An activity has turned one of the learner's packages into a gift package.
  Object.assign(
    ownerships.find(({ comboId }) => comboId === '5017')!,
    {
      source: 'giveaway',
      electiveIds: ['2303', '2304', '2305'],
    } satisfies Partial<Ownership>,
  );
  // The creator has passed one copy on to the learner, who hasn't claimed it yet.
  const given = giftStock.find(({ userId }) => userId === '10002')!;
  given.left -= 1;
  giftStock.push({
    id: '6901',
    userId: '10001',
    comboId: given.comboId,
    total: 1,
    left: 1,
    fromUserId: given.userId,
    createTime: formatTime(now - 2 * DAY),
  });
  // The learner bought two packages that have been delisted since.
  const longAgo = { userId: '10001', createTime: formatTime(now - 200 * DAY) };
  for (const comboId of ['5092', '5091'])
    ownerships.push({ ...longAgo, comboId, electiveIds: [], source: 'bought' });
  // The organisation's log of copies handed out names its employee.
  const received = { userId: '10006', createTime: formatTime(now - 9 * DAY) };
  ownerships.push({ ...received, comboId: '5012', electiveIds: ['2401'], source: 'gift' });
  // Of two spare copies, one went to a bound friend. Stock is kept oldest first.
  const friend = { userId: '20008', comboId: '5091', createTime: formatTime(now - 130 * DAY) };
  ownerships.push({ ...friend, electiveIds: [], source: 'gift' });
  giftStock.unshift(
    { ...longAgo, id: '6902', comboId: '5091', total: 2, left: 1 },
    { ...friend, id: '6903', total: 1, left: 0, fromUserId: '10001' },
  );
  return { ownerships, giftStock };
}
