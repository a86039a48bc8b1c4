import { DAY, formatDate } from '../core/time';
import type { Package } from './packages';

export const ORDER_STATUS = { cancelled: -1, unpaid: 0, paid: 1, completed: 2 } as const;

/** Copies of one package. Amounts are hundredths of a coin. */
export interface OrderLine {
  comboId: string;
  count: number;
  unitPrice: number;
  /** Set when the line is sold through an activity. */
  activGoodsId?: string;
  activDiscount: number;
}

/** What some lines cost. */
export interface Price {
  lines: OrderLine[];
  subsidyRecordId?: string;
  subsidyDiscount: number;
  payable: number;
}

export interface Order extends Price {
  orderId: string;
  orderNo: string;
  userId: string;
  /** "paid" lasts while a group buy waits for its members. */
  status: (typeof ORDER_STATUS)[keyof typeof ORDER_STATUS];
  /** Every copy goes to the gift stock; otherwise the buyer keeps the first. */
  asGift: boolean;
  electiveIds: string[];
  /** The group to join; once paid, also the group that was founded. */
  collageGroupId?: string;
  reservationId?: string;
  /** Milliseconds. */
  createdAt: number;
  completedAt?: number;
}

/** A price that was shown to a user, who may order at it for a while. */
interface Reservation extends Price {
  id: string;
  userId: string;
  validUntil: number;
}

export interface CartLine {
  scId: string;
  userId: string;
  comboId: string;
  count: number;
  /** 1 enterprise section, 2 gift section. */
  payType: '1' | '2';
}

type Row = [userId: string, comboId: string, count: number, daysAgo: number, more?: Partial<Order>];

// None is unpaid: Discover would prompt for it at every start.
const ORDERS: Row[] = [
  ['10001', '5019', 1, 96],
  ['10001', '5002', 1, 41, { subsidyRecordId: '7101', subsidyDiscount: 500 }],
  ['10001', '5020', 1, 23, { status: ORDER_STATUS.cancelled, completedAt: undefined }],
  ['10001', '5016', 3, 12, { asGift: true }],
  ['10001', '5017', 1, 3],
  ['10002', '5018', 1, 58],
  ['10002', '5015', 2, 9, { asGift: true }],
  ['10003', '5012', 1, 17],
];

const CART: [userId: string, comboId: string, count: number, payType: '1' | '2'][] = [
  ['10001', '5014', 1, '2'],
  ['10001', '5018', 2, '2'],
  ['10003', '5008', 20, '1'],
  ['10003', '5010', 5, '1'],
  ['10003', '5016', 3, '2'],
];

/** The day, then a serial number. */
export const orderNumber = (time: number, serial: string) =>
  formatDate(time).replaceAll('-', '') + serial.padStart(8, '0');

export function seedOrders(packages: Package[], now: number) {
  const orders = ORDERS.map(([userId, comboId, count, daysAgo, more], index): Order => {
    const combo = packages.find((one) => one.comboId === comboId)!;
    const orderId = String(6001 + index);
    const createdAt = now - daysAgo * DAY - index * 2_347_000;
    return {
      orderId,
      orderNo: orderNumber(createdAt, orderId),
      userId,
      status: ORDER_STATUS.completed,
      asGift: false,
      electiveIds: combo.electiveIds.slice(0, combo.electiveCount),
      lines: [{ comboId, count, unitPrice: combo.comboTemplatePrice, activDiscount: 0 }],
      subsidyDiscount: 0,
      payable: combo.comboTemplatePrice * count - (more?.subsidyDiscount ?? 0),
      createdAt,
      completedAt: createdAt + 26_000,
      ...more,
    };
  });
  const cartLines = CART.map(([userId, comboId, count, payType], index): CartLine => ({
    scId: String(6501 + index),
    userId,
    comboId,
    count,
    payType,
  }));
  return { orders, cartLines, reservations: [] as Reservation[] };
}
