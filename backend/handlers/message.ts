/*
 * Serves two generations of the message centre, and the teenagers' notices, from one inbox. Nearly
 * all lists start in `ownMessages`, which insists on a signed-in caller, and end in `rowsOf` or
 * `plainRow`, which shape messages for the screen. The newer centre picks a tab by number, while
 * the older one picks one of five groups that are cut from the same tabs. Several of the GET
 * routes also change messages, by marking them listed or read.
 */
import type * as services from '@/services/message';
import { type Call, type Handlers, refuse } from '../core/call';
import { formatTime } from '../core/time';
import { shareWithFriend } from '../domain/engagement';
import {
  countUnread,
  dayText,
  inbox,
  markListed,
  markRead,
  messageRow,
  readMessage,
  TABS,
  teenNotices,
} from '../domain/inbox';
import { findUser } from '../domain/users';
import { ITEM_TYPE } from '../records/items';
import type { Message, Tab } from '../records/messages';

/** Refuses a caller who isn't signed in. */
function ownMessages(call: Call, tab?: Tab) {
  // Called for its refusal alone; the inbox isn't read before it.
  call.user();
  return inbox(call, tab);
}

/**
 * Pages before it converts, so rows are built just for the messages shown, while `total` still
 * covers the whole list.
 */
function rowsOf(call: Call, messages: Message[]) {
  const { rows, total } = call.page(messages);
  return { rows: rows.map((one) => messageRow(call, one)), total };
}

/** The five groups of the older message centre, in the order of their `type`. */
const groupsOf = (call: Call) => [
  ownMessages(call, 'system'),
  ownMessages(call, 'activity'),
  ownMessages(call, 'interaction').filter(({ kind }) => kind === 'comment'),
  ownMessages(call, 'interaction').filter(({ kind }) => kind !== 'comment'),
  // Its rows can only open articles.
  ownMessages(call, 'watch').filter(({ item }) => item?.type === ITEM_TYPE.article),
];

/**
 * Types count from 1, so '1' picks the first value. Zero, a number past the end or a word finds
 * nothing and is refused.
 */
const ofType = <Value>(call: Call, values: Value[]) =>
  values[Number(call.text('type')) - 1] ?? refuse('消息类型不存在');

/**
 * A message whose sender can't be found, or has no nickname, goes out under the name Quorilex.
 */
function plainRow({ records }: Call, { id, senderId, title, content, time, isRead }: Message) {
  const sender = findUser(records, senderId);
  return {
    id,
    offerPicUrl: sender?.headUrl,
    offerUserName: sender?.nickname || 'Quorilex',
    theme: title,
    content,
    createTime: formatTime(time),
    isRead: Number(isRead),
  };
}

export const message: Handlers<typeof services> = {
  'GET /userMsg/newListPage': (call) => {
    const messages = ownMessages(call, ofType(call, TABS));
    // Later pages skip this, but page 1 passes on the whole tab and not just the rows it shows.
    if (call.text('page') === '1') markListed(messages);
    return rowsOf(call, messages);
  },

  'GET /userMsg/noReadMsgCount': (call) => {
    // A message that is both unread and new counts once.
    const unread = (tab: Tab) =>
      ownMessages(call, tab).filter(({ isRead, isNew }) => !isRead || isNew).length;
    return {
      type1: unread('interaction'),
      type2: unread('money'),
      type3: unread('activity'),
      type4: unread('watch'),
      type5: unread('system'),
    };
  },

  'GET /userMsg/read': (call) => {
    call.user();
    readMessage(call, call.text('id'));
  },

  'GET /message/oneClickRead': (call) => markRead(ownMessages(call)),

  'GET /notice/detail': ({ records, text }) =>
    records.announcements.find(({ id }) => id === text('noticeId')) ?? refuse('该公告不存在或已撤回'),

  'POST /userMsg/shareToUserMsg': (call) =>
    shareWithFriend(call, call.user(), call.text('friendUserId'), {
      type: call.text('objType'),
      id: call.text('objId'),
    }),

  // These notices are shown whole, so loading them is reading them.
  'GET /userMsg/listPageForTeenagers': (call) => {
    const notices = teenNotices(ownMessages(call));
    // Just the requested page is marked; notices on later pages stay as they are until they are
    // loaded.
    markRead(call.page(notices).rows);
    return rowsOf(call, notices);
  },

  'GET /userMsg/showMsg': (call) =>
    groupsOf(call).flatMap((messages, index) => {
      // Empty groups vanish from the answer, but `index` still counts them: if the second group is
      // empty, the types run 1, 3, 4, 5.
      if (!messages[0]) return [];
      const { content, createTimeStr } = messageRow(call, messages[0]);
      return { type: index + 1, content, createTimeStr, noReadNum: countUnread(messages) };
    }),

  'GET /userMsg/listPage': (call) => {
    const messages = ofType(call, groupsOf(call));
    // The older centre can't mark single messages, so opening a group reads it.
    markRead(messages);
    // Group 5 is the one answered by day, so its pages count days and not messages.
    if (call.text('type') !== '5') return rowsOf(call, messages);
    const dayOf = ({ time }: Message) => dayText(time, call.now);
    // A Set keeps the order of first appearance, so the days follow the order of the messages.
    // Three messages from two days become two entries.
    return call.page(
      [...new Set(messages.map(dayOf))].map((createTime) => ({
        createTime,
        list: messages.filter((one) => dayOf(one) === createTime).map((one) => messageRow(call, one)),
      })),
    );
  },

  'GET /message/listPage': (call) => call.page(ownMessages(call).map((one) => plainRow(call, one))),

  'GET /message/messageDetails': (call) => {
    call.user();
    return plainRow(call, readMessage(call, call.text('id')));
  },
};
