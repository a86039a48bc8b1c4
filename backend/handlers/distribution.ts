/*
 * Answers the requests about a user's invitees, the commissions earned from them, the income
 * ranking and the friends list. The handlers hold no state: they read the query through `text`,
 * take the caller from `user()`, and let the domain functions find or change the records. What
 * remains here is shaping rows, choosing a period and cutting pages.
 */
import type * as accountServices from '@/services/userAccount';
import type * as services from '@/services/userShare';
import type { Handlers } from '../core/call';
import { DAY, parseTime } from '../core/time';
import { findUser } from '../domain/accounts';
import { commissionsOf, inviteesOf, rankingOf, setAlias, totalCoins } from '../domain/distribution';
import { addFriends, friendsOf } from '../domain/friends';
import { POSTER_TEMPLATES } from '../records/distribution';
import { ENTRY_KINDS } from '../records/ledger';

/** By `dateType`. */
const PERIOD_DAYS: Record<string, number> = { 1: 7, 2: 30, 3: 90 };

/**
 * Turns a missing or non-string field of an `addBatch` entry into an empty string, so `addFriends`
 * gets strings for both name and phone whatever the client sent.
 */
const asText = (value: unknown) => (typeof value === 'string' ? value : '');

export const distribution: Handlers<typeof services & typeof accountServices> = {
  'GET /user/distributorListPage': ({ records, user, page }) =>
    page(
      inviteesOf(records, user()).map(({ userId, nickname, headUrl, hidden: { binding } }) => ({
        userId,
        nickname,
        headUrl,
        createTime: binding?.createTime,
        userAlias: binding?.alias ?? null,
        operationAmount: totalCoins(commissionsOf(records, user(), userId)),
      })),
    ),

  'GET /user/addUserAlias': ({ records, user, text }) =>
    setAlias(records, user(), text('userId'), text('userAlias')),

  'GET /user/rankingList': ({ records, user, text, page }) =>
    page(rankingOf(records, user(), text('type') === '1' ? 'shareCount' : 'accumulatedIncome')),

  'GET /user/account/profitRecord': ({ records, now, user, text, page }) => {
    // Type 1 gives the moment 7 days before `now`. An unknown or empty type falls back to
    // Infinity, which makes `since` -Infinity, so commissions of any age pass the filter.
    const since = now - (PERIOD_DAYS[text('dateType')] ?? Infinity) * DAY;
    // The period filter runs before paging, so pages are cut from matching entries alone. `||`
    // also replaces an empty nickname, which `??` would let through.
    return page(
      commissionsOf(records, user(), text('userId'))
        .filter(({ createTime }) => parseTime(createTime) >= since)
        .map(({ objId, describes, createTime, amount }) => ({
          purchaserName: findUser(records, objId)?.nickname || '匿名用户',
          goodName: describes,
          createTime,
          money: amount / 100,
          describes: ENTRY_KINDS.commission.name,
        })),
    );
  },

  'GET /user/account/distributionTemplateList': () => POSTER_TEMPLATES,

  'GET /user/myFriend/list': ({ records, user }) => friendsOf(records, user()),

  'POST /user/myFriend/addBatch': (call) =>
    addFriends(
      call,
      call.user(),
      (Array.isArray(call.body) ? call.body : []).map((entry) => ({
        name: asText(entry.friendUserName),
        phone: asText(entry.friendUserPhoneNo),
      })),
    ),
};
