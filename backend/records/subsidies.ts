import type { Subsidy } from '@/services/userTask';
import { DAY } from '../core/time';

/** What a subsidy gives, and when it applies. `subsidyValue` is coins, or tenths of the price to pay. */
export interface SubsidyTerms extends Subsidy {
  subsidyName: string;
  /** Hundredths that the packages it applies to must cost together. */
  minimum?: number;
  /** Only packages with this label. */
  label?: string;
  giftable?: boolean;
}

/** A user's copy of a subsidy. It counts as used while a paid order names it. */
export interface HeldSubsidy extends SubsidyTerms {
  subsidyId: string;
  subsidyRecordId: string;
  userId: string;
  /** Milliseconds. */
  expiresAt: number;
  givenAway?: boolean;
}

const terms = (
  subsidyName: string,
  subsidyType: 1 | 2,
  subsidyValue: string,
  discountDesc: string,
  more?: Partial<SubsidyTerms>,
): SubsidyTerms => ({ subsidyName, subsidyType, subsidyValue, discountDesc, ...more });

/** Subsidies that every user can claim once. */
export const OFFERS: (SubsidyTerms & { id: string })[] = [
  { id: '1', ...terms('新人见面礼', 1, '12.5', '新人见面礼，购买任意课程可抵扣') },
  { id: '2', ...terms('套餐满减补贴', 1, '10', '购买套餐满 50 Quoricoin 可用', { minimum: 5000 }) },
  { id: '3', ...terms('急救课程补贴', 2, '8', '购买急救课程时可享折扣', { label: '急救' }) },
];

/** An offer that a user has claimed. */
interface Claim {
  userId: string;
  offerId: string;
}

// prettier-ignore
const HELD: [userId: string, daysLeft: number, terms: SubsidyTerms, more?: Partial<HeldSubsidy>][] = [
  ['10001', -20, terms('消防宣传月补贴', 1, '5', '无门槛')],
  ['10001', 26, terms('安全学习季补贴', 1, '10', '满60可用', { minimum: 6000, giftable: true })],
  ['10001', 2, terms('家庭守护补贴', 1, '3', '满40可用', { minimum: 4000, giftable: true })],
  ['10001', 18, terms('职场安全专享折扣', 2, '8.5', '企业类套餐', { label: '企业' })],
  ['10001', -6, terms('暑期防溺水补贴', 2, '9', '溺水类套餐', { label: '溺水' })],
  ['10001', 11, terms('好友同学补贴', 1, '8', '满50可用', { minimum: 5000, giftable: true }), { givenAway: true }],
  ['10003', 24, terms('班组学习补贴', 1, '5', '满25可用', { minimum: 2500 })],
];

export const seedSubsidies = (users: { userId: string }[], now: number) => ({
  /** Seeded users have claimed everything, so only new accounts see the offer. */
  claims: users.flatMap(({ userId }) => OFFERS.map(({ id }): Claim => ({ userId, offerId: id }))),
  subsidies: HELD.map(([userId, daysLeft, held, more], index): HeldSubsidy => ({
    ...held,
    subsidyId: String(101 + index),
    subsidyRecordId: String(7101 + index),
    userId,
    expiresAt: now + daysLeft * DAY,
    ...more,
  })),
});
