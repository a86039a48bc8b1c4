import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';
import type { Page } from './request';
import type { EarnedMedal } from './userMedal';

/** A comment or a reply. */
export interface Comment {
  id: Code;
  /** The id of the thread's top comment; its own id for a top comment. */
  pid: Code;
  /** The comment that this one replies to. */
  toCommentId?: Code;
  userId: Code;
  userName?: string | null;
  /** The author of the comment replied to. */
  toUserName?: string;
  picurl?: string | null;
  content: string;
  createTime: string;
  likeCount: number;
  /** 1 the user likes it, else not. */
  isLike?: Code;
  /** The medal that the author wears. */
  medalUrl?: string | null;
  medalName?: string | null;
  /** 1 grey, 2 bronze, else gold. */
  medalLevel?: Code;
  medalCategory?: Code;
}

/** A thread's top comment, with its replies. */
export interface Thread extends Comment {
  isTop?: Code;
  isChoiceness?: Code;
  childList: Comment[];
}

export interface NewComment {
  commentType: Code;
  content: string;
  objId: Code;
  objName: string;
  pid: Code;
  toCommentId: Code;
}

export const postCommentAdd = (body: object) => post('/comment/add', body);
export const postAddComment = (body: NewComment) => post('/comment/addComment', body).returns<EarnedMedal>();
export const postCommentApiListPage = (
  body: { commentType: Code; objId: Code },
  limit: number,
  page: number,
  queryAllCount: Value,
) => post('/comment/apiListPage', body, { limit, page, queryAllCount });
export const getChildPage = (limit: number, page: number, pid: Value, firstChildId: Value) =>
  get('/comment/childPage', { limit, page, pid, firstChildId });
export const postCommentDel = (body: { id: Code }) => post('/comment/del', body);
export const postCommentLikeComment = (body: { commentId: Code; status: number }) =>
  post('/comment/likeComment', body);
export const postCommentList = (body: { commentType: Code; objId: Code }) =>
  post('/comment/list', body).returns<{ count: number }>();
export const getListPageComment = (limit: number, page: number, objId: Value, commentType: Value) =>
  get('/comment/listPageComment', { limit, page, objId, commentType }).returns<Page<Thread>>();
export const postToComment = (body: { content: string; commentId?: Code }) =>
  post('/comment/toComment', body);
