/*
 * Lists, hands out and matches subsidies. Both matching paths first build order lines, from one
 * package or from the selected cart lines, and then share offeredFor, so they apply the same
 * rules.
 */
import type * as services from '@/services/subsidy';
import type { Call, Handlers } from '../core/call';
import { selectedLines } from '../domain/cart';
import { applicableSubsidies, parseCount, priceLine } from '../domain/pricing';
import { claimOffers, subsidiesOf, subsidyRow, unclaimedOffers } from '../domain/subsidies';
import type { OrderLine } from '../records/orders';

/**
 * Judges the lines for the signed-in user and turns each match into a row for the reply.
 */
const offeredFor = (call: Call<never>, lines: OrderLine[]) =>
  applicableSubsidies(call, call.user(), lines).map((one) => subsidyRow(call, one));

export const subsidy: Handlers<typeof services> = {
  'GET /subsidy/unclaimedList': ({ records, signedIn }) => {
    const offers = signedIn ? unclaimedOffers(records, signedIn) : [];
    // The flag is 1 only for a signed-in user with nothing left to claim; a guest gets 0 and an
    // empty list.
    return { unclaimedFlag: signedIn && !offers.length ? 1 : 0, unclaimedSubsidyList: offers };
  },

  'GET /subsidy/receive': (call) => claimOffers(call, call.user(), call.text('ids').split(',')),

  'GET /subsidy/mySubsidys': (call) =>
    call.page(subsidiesOf(call, call.user()).map((one) => subsidyRow(call, one))),

  'GET /subsidy/goodsSubsidys': (call) => {
    const { records, text, user } = call;
    return offeredFor(call, [priceLine(records, user(), text('comboId'), parseCount(text('payCount')))]);
  },

  'GET /subsidy/cartGoodsSubsidys': (call) =>
    offeredFor(call, selectedLines(call, call.user(), call.text('goodsIds'), call.text('scIds')).gifts),
};
