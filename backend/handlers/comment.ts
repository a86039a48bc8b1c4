/*
 * Handles comment threads on a subject, which is a `commentType` and `objId` together. New
 * comments are attached either to a subject or to an existing comment, and reading returns thread
 * starts with their replies.
 */
import type * as services from '@/services/comment';
import type { Call, Handlers } from '../core/call';
import {
  addComment,
  commentsOn,
  deleteComment,
  requireComment,
  setLiked,
  threadRow,
  threadStarts,
} from '../domain/comments';

/**
 * Both parts are needed, as courses and articles are told apart by type.
 */
const subjectOf = ({ text }: Call) => ({ commentType: text('commentType'), objId: text('objId') });

export const comment: Handlers<typeof services> = {
  'GET /comment/listPageComment': (call) => {
    // Pages count threads, not single comments, and replies are gathered only for the threads on
    // this page.
    const { rows, total } = call.page(threadStarts(call.records, subjectOf(call)));
    return { rows: rows.map((start) => threadRow(call, start)), total };
  },

  'POST /comment/list': (call) => ({ count: commentsOn(call.records, subjectOf(call)).length }),

  'POST /comment/addComment': (call) => {
    const { records, text, user } = call;
    const author = user();
    // When a comment to answer is named, it replaces the sent subject as the target. An unknown id
    // is then refused instead of starting a new thread.
    const to = text('toCommentId') ? requireComment(records, text('toCommentId')) : subjectOf(call);
    return addComment(call, author, to, text('content'));
  },

  'POST /comment/toComment': (call) => {
    addComment(call, call.user(), requireComment(call.records, call.text('commentId')), call.text('content'));
  },

  'POST /comment/likeComment': (call) =>
    setLiked(call, call.user(), call.text('commentId'), call.text('status') === '1'),

  'POST /comment/del': ({ records, text, user }) => deleteComment(records, user(), text('id')),
};
