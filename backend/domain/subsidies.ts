import { refuse } from '../core/call';
import type { Records } from '../records';
import { OFFERS } from '../records/subsidies';
import type { User } from '../records/users';

export const unclaimedOffers = ({ claims }: Records, { userId }: User) =>
  OFFERS.filter(({ id }) => !claims.some((one) => one.userId === userId && one.offerId === id));

/** All or nothing. */
export function claimOffers(records: Records, user: User, ids: string[]) {
  const offers = unclaimedOffers(records, user).filter(({ id }) => ids.includes(id));
  if (offers.length !== ids.length) refuse('该优惠券已被领取');
  records.claims.push(...offers.map(({ id }) => ({ userId: user.userId, offerId: id })));
}
