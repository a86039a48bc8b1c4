import { HOUR, MINUTE } from '../core/time';

/** What a sale offers, by the type of its activity. Amounts are hundredths of a coin. */
type Offer =
  | { kind: 'group' | 'flash'; price: number }
  | { kind: 'reduction'; threshold: number; reduction: number }
  /** Each user may knock `price` down once, never below `floor`; `hits` holds the amounts by user id. */
  | { kind: 'bargain'; price: number; floor: number; hits: Record<string, number> };

/** A package that is sold in an activity. */
export interface Sale {
  activGoodsId: string;
  activId: string;
  comboId: string;
  offer: Offer;
  stock: number;
  /** The most that one user may buy, and what each has bought. */
  limit: number;
  bought: Record<string, number>;
}

/** Buyers who share a group price; the first member is the founder. */
export interface Group {
  collageGroupId: string;
  activGoodsId: string;
  memberIds: string[];
  /** Milliseconds. */
  endsAt: number;
}

/** An activity that gives a package away. Its id is the package's. */
interface Giveaway {
  comboId: string;
  activName: string;
  themePicUrl: string;
  activSynopsis: string;
  /** The organiser's notes, by course id. */
  remarks: Record<string, string>;
}

const giveaways = (): Giveaway[] => [
  {
    comboId: '5017',
    activName: '交通安全周出行礼包',
    themePicUrl: '/media/cover/traffic.jpg',
    activSynopsis: '交通安全周送给每个家庭的课程：带孩子坐车、自己开车、遇上坏天气，各学一门。',
    remarks: { 2303: '建议把安全座椅搬到身边，边看边装一遍。' },
  },
];

type Row = [id: string, activId: string, comboId: string, offer: Offer, stock: number, limit: number];

const bargain = (price: number, floor: number): Offer => ({ kind: 'bargain', price, floor, hits: {} });

const rows = (): Row[] => [
  ['2', '2', '5014', { kind: 'flash', price: 990 }, 20, 1],
  ['3', '3', '5001', { kind: 'group', price: 2990 }, 500, 20],
  ['5', '5', '5013', bargain(3380, 1980), 80, 5],
  ['6', '6', '5003', { kind: 'reduction', threshold: 5000, reduction: 800 }, 2000, 200],
  ['9', '9', '5007', { kind: 'flash', price: 100 }, 50, 1],
  ['11', '11', '5006', { kind: 'group', price: 4680 }, 300, 50],
  ['13', '13', '5009', { kind: 'flash', price: 4990 }, 3, 2],
  ['14', '14', '5018', { kind: 'reduction', threshold: 4000, reduction: 600 }, 2000, 200],
  ['15', '5', '5020', bargain(3880, 2580), 0, 5],
  ['16', '5', '5005', bargain(3680, 3680), 40, 5],
];

export function seedSales(now: number) {
  const group = (id: string, activGoodsId: string, memberIds: string[], left: number): Group => ({
    collageGroupId: id,
    activGoodsId,
    memberIds,
    endsAt: now + left,
  });
  return {
    sales: rows().map(([activGoodsId, activId, comboId, offer, stock, limit]): Sale => ({
      activGoodsId,
      activId,
      comboId,
      offer,
      stock,
      limit,
      bought: {},
    })),
    giveaways: giveaways(),
    groups: [
      group('701', '3', ['20008'], 5 * HOUR + 12 * MINUTE),
      group('702', '3', ['20007'], 11 * HOUR + 47 * MINUTE),
      group('703', '3', ['20012'], 22 * HOUR + 30 * MINUTE),
      group('704', '11', ['20009'], 18 * HOUR + 5 * MINUTE),
    ],
  };
}
