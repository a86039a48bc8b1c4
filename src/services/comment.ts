import type { Code } from '@/base/codes';
import { type Body, type Value, get, post } from './call';
import type { Page } from './request';
import type { EarnedMedal } from './userMedal';

/** A comment or a reply. */
export interface Comment {
  id: Code;
  /** The comment at the head of the thread, its own id for that one. */
  pid: Code;
  /** What a reply answers. */
  toCommentId?: Code;
  userId: Code;
  userName?: string | null;
  /** The author of what a reply answers. */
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

/** The comment at the head of a thread, with its replies. */
export interface Thread extends Comment {
  isTop?: Code;
  isChoiceness?: Code;
  childList: Comment[];
}

export const postCommentAdd = (body: Body) => post('/comment/add', body);
export const postAddComment = (
  body: Body<'commentType' | 'content' | 'objId' | 'objName' | 'pid' | 'toCommentId'>,
) => post<EarnedMedal>('/comment/addComment', body);
export const postCommentApiListPage = (
  body: Body<'commentType' | 'objId'>,
  limit: Value,
  page: Value,
  queryAllCount: Value,
) => post('/comment/apiListPage', body, { limit, page, queryAllCount });
export const getChildPage = (limit: Value, page: Value, pid: Value, firstChildId: Value) =>
  get('/comment/childPage', { limit, page, pid, firstChildId });
export const postCommentDel = (body: Body<'id'>) => post('/comment/del', body);
export const postCommentLikeComment = (body: Body<'commentId' | 'status'>) =>
  post('/comment/likeComment', body);
export const postCommentList = (body: Body<'commentType' | 'objId'>) =>
  post<{ count: number }>('/comment/list', body);
export const getListPageComment = (limit: Value, page: Value, objId: Value, commentType: Value) =>
  get<Page<Thread>>('/comment/listPageComment', { limit, page, objId, commentType });
export const postToComment = (body: Body<'content' | 'commentId'>) => post('/comment/toComment', body);
