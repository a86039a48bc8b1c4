import type { Subsidy } from '@/services/userTask';

/** Subsidies that every user can claim once. */
export const OFFERS: (Subsidy & { id: string })[] = [
  { id: '1', subsidyType: 1, subsidyValue: '12.5', discountDesc: '新人见面礼，购买任意课程可抵扣' },
  { id: '2', subsidyType: 1, subsidyValue: '10', discountDesc: '购买套餐满 50 Quoricoin 可用' },
  { id: '3', subsidyType: 2, subsidyValue: '8', discountDesc: '购买急救课程时可享折扣' },
];

/** An offer that a user has claimed. */
interface Claim {
  userId: string;
  offerId: string;
}

/** Seeded users have claimed everything, so only new accounts see the offer. */
export const seedSubsidies = (users: { userId: string }[]) => ({
  claims: users.flatMap(({ userId }) => OFFERS.map(({ id }): Claim => ({ userId, offerId: id }))),
});
