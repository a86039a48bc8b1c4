/*
 * Stores the contacts a user invites as friends, keyed by phone number, and lists them with
 * whatever account currently belongs to that number. A friend therefore needs no account when
 * added.
 */
import type { FriendRecord } from '@/services/userShare';
import { type Context, refuse } from '../core/call';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import type { User } from '../records/users';
import { findByPhone, plainPhone } from './users';

/** Skips the user's own number and those who are friends already. */
export function addFriends(
  { records, now }: Context,
  user: User,
  contacts: { name: string; phone: string }[],
) {
  if (!contacts.length) refuse('请选择要邀请的好友');
  // Checks the whole list before the loop adds anyone, so one nameless contact leaves no
  // half-saved batch.
  if (contacts.some(({ name }) => !name)) refuse('好友的姓名不能为空');
  const { userId } = user;
  const known = new Set(records.friends.filter((one) => one.userId === userId).map(({ phone }) => phone));
  for (const contact of contacts) {
    const phone = plainPhone(contact.phone);
    if (!phone || phone === user.phoneNo || known.has(phone)) continue;
    // Also catches duplicates within the batch: of two contacts with the same number, the first is
    // kept.
    known.add(phone);
    records.friends.push({ userId, name: contact.name, phone, createTime: formatTime(now) });
  }
}

/** Newest first. */
export const friendsOf = (records: Records, { userId }: User) =>
  records.friends
    .filter((friend) => friend.userId === userId)
    .reverse()
    .map(({ name, phone, createTime }): FriendRecord => {
      // Looked up on each read, so a friend who registers later turns from `isRegistered` 0 to 1
      // without a change to the stored row.
      const account = findByPhone(records, phone);
      return {
        userId: account?.userId ?? null,
        friendUserId: account?.userId ?? null,
        friendUserName: name,
        friendUserPhoneNo: phone,
        friendUserHeadUrl: account?.headUrl,
        createTime,
        isDistributor: Number(account?.isDistributor ?? 0),
        isRegistered: account ? 1 : 0,
      };
    });
