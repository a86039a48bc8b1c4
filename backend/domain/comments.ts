/*
 * Keeps comments and replies in one flat list and builds the displayed threads from it. A comment
 * whose `pid` equals its own `id` starts a thread; a reply carries the id of that start as `pid`,
 * while `toCommentId` names the comment that it answers. Adding a comment checks the text and the
 * item first, then stores, notifies and finally advances a task or a medal. Likes are held on the
 * comment as a list of user ids.
 */
import type { Comment as CommentRow, Thread } from '@/services/comment';
import { type Context, refuse } from '../core/call';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import type { Comment } from '../records/comments';
import { ITEM_TYPE } from '../records/items';
import { AWARDS } from '../records/medals';
import { TASK } from '../records/tasks';
import type { User } from '../records/users';
import { requireItem } from './items';
import { advanceMedal, MEDAL_CATEGORY } from './medals';
import { notifyOfComment, notifyOfLike } from './messages';
import { completeTask } from './tasks';
import { findUser } from './users';

const MAX_LENGTH = 200;

/** What is commented on. */
type Subject = Pick<Comment, 'commentType' | 'objId'>;

/** Replies included. */
export const commentsOn = ({ comments }: Records, subject: Subject) =>
  comments.filter(({ commentType, objId }) => commentType === subject.commentType && objId === subject.objId);

/** The id breaks ties within one second. */
const oldestFirst = (a: Comment, b: Comment) =>
  a.createTime.localeCompare(b.createTime) || Number(a.id) - Number(b.id);

/** The first comment of each thread: pinned ones, then the newest. */
export const threadStarts = (records: Records, subject: Subject) =>
  commentsOn(records, subject)
    .filter(({ id, pid }) => id === pid)
    .sort((a, b) => b.isTop.localeCompare(a.isTop) || oldestFirst(b, a));

function commentRow({ records, signedIn }: Context, comment: Comment): CommentRow {
  const author = findUser(records, comment.userId);
  const repliedTo = records.comments.find(({ id }) => id === comment.toCommentId);
  // `liked` is taken out so that the row carries a count and not the user ids. With three ids in
  // `liked` and `others` at 10, `likeCount` is 13.
  const { liked, others, commentType: _, objId: __, ...rest } = comment;
  return {
    ...rest,
    // A reply to a deleted reply becomes a reply to the thread.
    toCommentId: repliedTo?.id ?? comment.pid,
    userName: author?.nickname || null,
    picurl: author?.headUrl,
    toUserName: findUser(records, repliedTo?.userId)?.nickname,
    likeCount: liked.length + others,
    isLike: signedIn && liked.includes(signedIn.userId) ? 1 : 2,
    medalUrl: author?.medalUrl,
    medalName: author?.medalName,
    medalLevel: author?.hidden.medalLevel,
    medalCategory: AWARDS.find(({ medalName }) => medalName === author?.medalName)?.medalCategory,
  };
}

/**
 * Replies run oldest first, although the threads themselves run newest first. The start shares its
 * `pid` with its replies, so `id !== pid` is needed to keep it out of its own list.
 */
export const threadRow = (context: Context, start: Comment): Thread => ({
  ...commentRow(context, start),
  childList: context.records.comments
    .filter(({ id, pid }) => pid === start.id && id !== pid)
    .sort(oldestFirst)
    .map((reply) => commentRow(context, reply)),
});

export const requireComment = ({ comments }: Records, wanted: string) =>
  comments.find(({ id }) => id === wanted) ?? refuse('该评论已删除');

/** Counts as the app does: a non-ASCII character counts twice. */
const lengthOf = (content: string) => content.replace(/[^ -~]/g, '··').length;

/** Starts a thread on a subject, or replies to a comment. Returns the medal that this earns. */
export function addComment(context: Context, user: User, to: Subject | Comment, content: string) {
  const { records, now, newId } = context;
  if (!content) refuse('评论不能为空');
  // With Chinese text the limit is 100 characters, as each counts as 2. A line break is outside
  // the printable ASCII range and counts as 2 as well.
  if (lengthOf(content) > MAX_LENGTH) refuse(`最多只能输入${MAX_LENGTH}个字符`);
  // A subject and a comment both have these two fields, so a reply lands on the same item as the
  // comment that it answers.
  const { commentType, objId } = to;
  requireItem(records, commentType, objId);
  const id = newId();
  // A reply takes over the `pid` of its target, not the target's id, so threads stay one level
  // deep. Answering reply 7 in thread 5 gives `pid` 5 and `toCommentId` 7.
  const comment: Comment = {
    id,
    commentType,
    objId,
    ...('id' in to ? { pid: to.pid, toCommentId: to.id } : { pid: id, toCommentId: '' }),
    userId: user.userId,
    content,
    createTime: formatTime(now),
    isTop: '0',
    isChoiceness: '0',
    liked: [],
    others: 0,
  };
  records.comments.push(comment);
  notifyOfComment({ records, now }, comment);
  return commentType === ITEM_TYPE.course
    ? completeTask(context, user, TASK.commentCourse)
    : advanceMedal(context, user, MEDAL_CATEGORY.engagement);
}

export function setLiked(context: Context, { userId }: User, commentId: string, liked: boolean) {
  const comment = requireComment(context.records, commentId);
  // Taking the user out first serves both directions: it is the whole of an unlike, and it keeps a
  // repeated like from being counted twice.
  comment.liked = comment.liked.filter((id) => id !== userId);
  if (!liked) return;
  comment.liked.push(userId);
  notifyOfLike(context, userId, comment);
}

/** Removing a thread's first comment removes its replies too. */
export function removeComment(records: Records, commentId: string) {
  records.comments = records.comments.filter(({ id, pid }) => id !== commentId && pid !== commentId);
}

export function deleteComment(records: Records, { userId }: User, commentId: string) {
  // Ownership is checked here and not in `removeComment`, because an upheld complaint uses that
  // function to delete somebody else's comment.
  if (requireComment(records, commentId).userId !== userId) refuse('只能删除自己的评论');
  removeComment(records, commentId);
}
