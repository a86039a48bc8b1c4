import { type Body, type Value, get, post } from './call';

export const postCommentAdd = (body: Body) => post('/comment/add', body);
export const postAddComment = (
  body: Body<'commentType' | 'content' | 'objId' | 'objName' | 'pid' | 'toCommentId'>,
) => post('/comment/addComment', body);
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
export const postCommentList = (body: Body<'commentType' | 'objId'>) => post('/comment/list', body);
export const getListPageComment = (limit: Value, page: Value, objId: Value, commentType: Value) =>
  get('/comment/listPageComment', { limit, page, objId, commentType });
export const postToComment = (body: Body<'content' | 'commentId'>) => post('/comment/toComment', body);
