/*
 * Ties users to the person who invited them and pays that person a commission on their orders. The
 * tie is the `referrerId` on the invited user, and the lists of friends, the commission and the
 * ranking all start from it. Earnings have no stored total: they are added up from the positive
 * `earnedCoins` entries of the ledger, so entries that take coins away don't lower them.
 */
import { type Context, refuse } from '../core/call';
import { sumOf } from '../core/numbers';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import { COMMISSION_RATE } from '../records/distribution';
import type { LedgerEntry } from '../records/ledger';
import type { Order } from '../records/orders';
import { TASK } from '../records/tasks';
import type { User } from '../records/users';
import { credit, entriesOf } from './ledger';
import { notify } from './messages';
import { completeTask } from './tasks';
import { findUser } from './users';

/** Binds the user to the inviter, who becomes a distributor with the first friend. */
export function addInvitee(context: Context, inviter: User, user: User) {
  // Overwrites an earlier referrer, so the caller has to make sure that the user isn't bound yet.
  user.referrerId = inviter.userId;
  user.hidden.binding = { createTime: formatTime(context.now) };
  inviter.isDistributor = '1';
  completeTask(context, inviter, TASK.inviteFriend, user.userId);
  notify(context, inviter.userId, 'invitation', {
    title: '邀请成功',
    content: `${user.nickname || '一位用户'}填写了您的邀请码，已成为您的好友。`,
  });
}

/** Newest first. */
export const inviteesOf = ({ users }: Records, { userId }: User) =>
  users
    .filter(({ referrerId }) => referrerId === userId)
    .sort((a, b) => (b.hidden.binding?.createTime ?? '').localeCompare(a.hidden.binding?.createTime ?? ''));

export function setAlias(records: Records, user: User, friendId: string, alias: string) {
  const friend = inviteesOf(records, user).find(({ userId }) => userId === friendId);
  // Refuses an unknown id, somebody else's friend, and a friend without a stored binding alike.
  // What it returns is the stored object, so setting `alias` on it changes the record.
  const binding = friend?.hidden.binding ?? refuse('该用户不是您的绑定好友');
  if (alias.length > 20) refuse('备注不能超过20个字');
  binding.alias = alias;
}

export function payCommission(context: Context, { userId, payable, orderNo }: Order, describes: string) {
  // Goes up one level only: the referrer's own referrer gets nothing from this order.
  const referrerId = findUser(context.records, userId)?.referrerId;
  if (!referrerId) return;
  // Rounding keeps the amount whole: if the rate were 0.15, a `payable` of 333 would give 49.95
  // and be credited as 50. `objId` holds the buyer, which is what `earningsOf` compares with
  // `buyerId`.
  credit(context, {
    ownerId: String(referrerId),
    account: 'earnedCoins',
    kind: 'commission',
    amount: Math.round(payable * COMMISSION_RATE),
    orderNo,
    describes,
    objId: userId,
  });
}

/** What sales and commissions have earned, newest first; with `buyerId`, only through that user's purchases. */
export const earningsOf = (records: Records, { userId }: User, buyerId?: string) =>
  entriesOf(records, userId)
    .filter(
      ({ account, amount, objId }) =>
        account === 'earnedCoins' && amount > 0 && (!buyerId || objId === buyerId),
    )
    .reverse();

/**
 * Amounts are kept in hundredths of a coin, so entries of 1250 and 50 give 13.
 */
export const totalCoins = (entries: LedgerEntry[]) => sumOf(entries, ({ amount }) => amount) / 100;

/** The user and the bound friends; without friends there is no team. */
export function rankingOf(records: Records, user: User, by: 'accumulatedIncome' | 'shareCount') {
  const invitees = inviteesOf(records, user);
  const team = invitees.length ? [user, ...invitees] : [];
  // Both figures are worked out whichever one sorts. The sort is stable, so members with equal
  // figures keep the team's order: the user first, then the friends from newest to oldest.
  return team
    .map((member) => ({
      userId: member.userId,
      userHeadImg: member.headUrl,
      userNickName: member.nickname || '匿名用户',
      accumulatedIncome: totalCoins(earningsOf(records, member)),
      shareCount: records.shares.filter(({ userId }) => userId === member.userId).length,
    }))
    .sort((a, b) => b[by] - a[by]);
}
