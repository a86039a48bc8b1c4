import type { UserMessage } from '@/services/message';
import { type Context, refuse } from '../core/call';
import { formatAmount } from '../core/numbers';
import { DAY, formatDate, formatTime } from '../core/time';
import { ITEM_TYPE } from '../records/items';
import { type Kind, KINDS, type Message, type Tab } from '../records/messages';
import { describeItem } from './items';
import { findUser } from './users';

/** In the order of their `type`, which counts from 1. */
export const TABS = Object.keys(KINDS) as Tab[];
const MESSAGE_TYPES: Record<Kind, number> = Object.assign({}, ...Object.values(KINDS));

/** The signed-in user's messages that have arrived, newest first. */
export const inbox = ({ records, signedIn, now }: Context, tab?: Tab) =>
  records.messages
    .filter(
      ({ userId, time, kind }) => userId === signedIn?.userId && time <= now && (!tab || kind in KINDS[tab]),
    )
    .sort((a, b) => b.time - a.time || Number(b.id) - Number(a.id));

export const countUnread = (messages: Message[]) => messages.filter(({ isRead }) => !isRead).length;

export const teenNotices = (messages: Message[]) => messages.filter(({ kind }) => kind === 'feedback');

/** In teen mode only its notices can be read, so only they count. */
export const unreadTotal = (context: Context) =>
  countUnread(context.signedIn?.isJuvenile === '1' ? teenNotices(inbox(context)) : inbox(context));

export function markRead(messages: Message[]) {
  for (const message of messages) Object.assign(message, { isRead: true, isNew: false });
}

/** A tap on these opens nothing. */
const UNTAPPABLE_KINDS: Kind[] = ['info', 'feedback', 'warning'];

/** The app marks only money and system messages read, and only those that can be tapped. */
const isReadByTap = ({ kind }: Message) =>
  kind in KINDS.money || (kind in KINDS.system && !UNTAPPABLE_KINDS.includes(kind));

/** All other messages are read when their tab is loaded. */
export function markListed(messages: Message[]) {
  for (const message of messages) {
    if (!isReadByTap(message)) Object.assign(message, { isRead: true, isNew: !message.isRead });
  }
}

export function readMessage(context: Context, id: string) {
  const message = inbox(context).find((one) => one.id === id) ?? refuse('该消息不存在');
  message.isRead = true;
  return message;
}

/** "今天", "昨天" or the date. */
export function dayText(time: number, now: number) {
  const day = formatDate(time);
  return { [formatDate(now)]: '今天', [formatDate(now - DAY)]: '昨天' }[day] ?? day;
}

export function messageRow({ records, now }: Context, message: Message): UserMessage {
  const { kind, item, amount, reason, quote, objId } = message;
  const sender = findUser(records, message.senderId);
  const subject = item && describeItem(records, item);
  const isVideo = subject?.type === ITEM_TYPE.video;
  return {
    recordId: message.id,
    messageType: MESSAGE_TYPES[kind],
    objId,
    objType: quote ? 4 : item?.type,
    topType: isVideo ? 5 : item?.type,
    topId: item?.id,
    topPics: subject?.picUrlList ?? [],
    topStr: message.title,
    createUserName: sender && (sender.nickname || '匿名用户'),
    createUserPic: sender?.headUrl,
    createTimeStr: `${dayText(message.time, now)} ${formatTime(message.time).slice(11, 16)}`,
    messageTitle: message.title,
    content: message.content,
    theme: amount === undefined ? (quote ?? message.title) : (amount > 0 ? '+' : '') + formatAmount(amount),
    remarks: message.unit,
    remarks2Type: reason ? 1 : 0,
    remarks2: reason,
    isRead: Number(message.isRead),
    isReplyToComments: Number(kind === 'comment' && records.comments.some(({ id }) => id === objId)),
  };
}
