import type { Context } from '../core/call';
import type { Comment } from '../records/comments';
import type { ItemRef } from '../records/items';
import type { LedgerEntry } from '../records/ledger';
import { type Kind, type Message, moneyMessage } from '../records/messages';
import { describeItem } from './items';

/** With a later `now`, the message arrives then: that is how the end of a review is announced. */
type When = Pick<Context, 'records' | 'now'>;

function send({ records: { messages }, now }: When, message: Omit<Message, 'id' | 'time' | 'isRead'>) {
  if (message.userId === message.senderId) return;
  messages.push({ ...message, id: String(Number(messages.at(-1)?.id ?? 0) + 1), time: now, isRead: false });
}

/** Tells a user something in the platform's name. The kind decides the tab, and what a tap opens. */
export const notify = (
  when: When,
  userId: string,
  kind: Kind<'system' | 'activity'>,
  message: Pick<Message, 'title' | 'content' | 'objId'>,
) => send(when, { ...message, userId, kind });

/** The ledger calls this for every entry. */
export function notifyOfMoney(when: When, entry: LedgerEntry, reason?: string) {
  const message = moneyMessage(entry);
  if (message) send(when, { ...message, reason: reason ?? message.reason });
}

const subjectOf = ({ commentType, objId }: Comment): ItemRef => ({ type: commentType, id: objId });

/** Tells the author of the comment that was answered, or else the author of the content. */
export function notifyOfComment(when: When, comment: Comment) {
  const item = subjectOf(comment);
  const subject = describeItem(when.records, item);
  if (!subject) return;
  const answered = when.records.comments.find(({ id }) => id === comment.toCommentId);
  send(when, {
    userId: answered?.userId ?? subject.offerUserId,
    senderId: comment.userId,
    kind: 'comment',
    title: answered ? '回复了你的评论' : '评论了你的作品',
    content: comment.content,
    quote: answered?.content ?? subject.name,
    objId: comment.id,
    item,
  });
}

/** Liking or collecting the same thing again sends no second message. */
function sendOnce(when: When, message: Parameters<typeof send>[1]) {
  const keys = ['userId', 'senderId', 'kind', 'title', 'objId'] as const;
  if (!when.records.messages.some((sent) => keys.every((key) => sent[key] === message[key]))) {
    send(when, message);
  }
}

export const notifyOfLike = (when: When, senderId: string, comment: Comment) =>
  sendOnce(when, {
    userId: comment.userId,
    senderId,
    kind: 'like',
    title: '赞了你的评论',
    content: comment.content,
    objId: comment.id,
    item: subjectOf(comment),
  });

/** Tells an author that somebody has collected the item, or shared it outside the app. */
export function notifyAuthor(when: When, senderId: string, kind: 'collect' | 'share', item: ItemRef) {
  const subject = describeItem(when.records, item);
  if (!subject) return;
  const title = `${kind === 'collect' ? '收藏' : '分享'}了你的${subject.noun}`;
  sendOnce(when, {
    userId: subject.offerUserId,
    senderId,
    kind,
    title,
    content: subject.name,
    objId: item.id,
    item,
  });
}

/** Sends a friend a piece of content, or a comment. */
export function notifyOfShare(when: When, senderId: string, userId: string, shared: ItemRef | Comment) {
  const isComment = 'content' in shared;
  const item = isComment ? subjectOf(shared) : shared;
  const subject = describeItem(when.records, item);
  if (!subject) return;
  send(when, {
    userId,
    senderId,
    item,
    kind: 'share',
    ...(isComment
      ? { title: '分享给你一条评论', content: shared.content, objId: shared.id, quote: subject.name }
      : { title: `给你分享了${subject.noun}`, content: subject.name }),
  });
}
