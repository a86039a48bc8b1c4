import type * as services from '@/services/subsidy';
import type { Handlers } from '../core/call';
import { claimOffers, unclaimedOffers } from '../domain/subsidies';

export const subsidy: Handlers<typeof services> = {
  'GET /subsidy/unclaimedList': ({ records, signedIn }) => ({
    unclaimedFlag: 0,
    unclaimedSubsidyList: signedIn ? unclaimedOffers(records, signedIn) : [],
  }),

  'GET /subsidy/receive': ({ records, text, user }) => claimOffers(records, user(), text('ids').split(',')),
};
