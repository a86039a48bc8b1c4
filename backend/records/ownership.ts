import { DAY, formatTime } from '../core/time';
import { ORDER_STATUS, type Order } from './orders';

/** A package that a user may study. */
export interface Ownership {
  userId: string;
  comboId: string;
  /** The electives that the owner chose. */
  electiveIds: string[];
  source: 'bought' | 'gift' | 'reward';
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
  giftStock.push({ ...longAgo, id: '6902', comboId: '5091', total: 2, left: 1 });
  return { ownerships, giftStock };
}
