/*
 * Answers the app's requests about invitations, shares, invited users and friends. Each entry
 * reads its input through the call and hands the work to a domain function, so the rules for
 * codes, coins and friends live there. Several lists pass through `page`, which cuts out the asked
 * part after the whole list is built.
 */
import type * as services from '@/services/userShare';
import { type Handlers, listOf, refuse, textOf } from '../core/call';
import { statisticsOf } from '../domain/articleStatistics';
import { bindInviter } from '../domain/codes';
import { earningsOf, inviteesOf, rankingOf, setAlias, totalCoins } from '../domain/distribution';
import { recordShare } from '../domain/engagement';
import { addFriends, friendsOf } from '../domain/friends';
import { findUser } from '../domain/users';

/**
 * Any `type` but '1' in the ranking, even a missing one, ranks by accumulatedIncome. An invitee
 * without a binding still gets a row, with null as the alias.
 */
export const userShare: Handlers<typeof services> = {
  'GET /user/addInvitationCode': (call) => bindInviter(call, call.user(), call.text('invitationCode')),

  'GET /user/mySuperior': ({ records, user }) => {
    // `String` turns a missing referrerId into plain text, so such a user takes the same path as
    // one whose referrer can't be found: the refusal.
    const { nickname, headUrl, phoneNo } =
      findUser(records, String(user().referrerId)) ?? refuse('您还没有上级好友');
    // Picks three fields because the whole record also carries `hidden`.
    return { nickname, headUrl, phoneNo };
  },

  'POST /user/share': (call) => recordShare(call, call.user(), call.text('shareType'), call.text('objId')),

  'GET /user/shareRecord/listPage': ({ records, user, text, page }) =>
    page(statisticsOf(records, user(), text('objId')).shares),

  'GET /user/distributorListPage': ({ records, user, page }) =>
    page(
      inviteesOf(records, user()).map(({ userId, nickname, headUrl, hidden: { binding } }) => ({
        userId,
        nickname,
        headUrl,
        createTime: binding?.createTime,
        userAlias: binding?.alias ?? null,
        operationAmount: totalCoins(earningsOf(records, user(), userId)),
      })),
    ),

  'GET /user/addUserAlias': ({ records, user, text }) =>
    setAlias(records, user(), text('userId'), text('userAlias')),

  'GET /user/rankingList': ({ records, user, text, page }) =>
    page(rankingOf(records, user(), text('type') === '1' ? 'shareCount' : 'accumulatedIncome')),

  'GET /user/myFriend/list': ({ records, user }) => friendsOf(records, user()),

  'POST /user/myFriend/addBatch': (call) =>
    addFriends(
      call,
      call.user(),
      listOf(call.body).map((entry) => ({
        name: textOf(entry.friendUserName),
        phone: textOf(entry.friendUserPhoneNo),
      })),
    ),
};
