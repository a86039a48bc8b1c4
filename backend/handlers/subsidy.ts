import type { Unclaimed } from '@/services/subsidy';
import { type Call, type Handlers, refuse } from '../core/call';
import { OFFERS } from '../records/subsidies';
import type { User } from '../records/users';

const unclaimed = ({ records: { claims } }: Call, { userId }: User) =>
  OFFERS.filter(({ id }) => !claims.some((one) => one.userId === userId && one.offerId === id));

export const subsidy: Handlers = {
  'GET /subsidy/unclaimedList': (call): Unclaimed => ({
    unclaimedFlag: 0,
    unclaimedSubsidyList: call.signedIn ? unclaimed(call, call.signedIn) : [],
  }),

  'GET /subsidy/receive': (call) => {
    const user = call.user();
    const open = unclaimed(call, user).map(({ id }) => id);
    const ids = call.text('ids').split(',');
    if (!ids.every((id) => open.includes(id))) refuse('该优惠券已被领取');
    call.records.claims.push(...ids.map((offerId) => ({ userId: user.userId, offerId })));
  },
};
