import { type Body, type Value, get, post } from './call';

export const getMessageListPage = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/message/listPage', { limit, page, queryAllCount });
export const getMessageMessageDetails = (id: Value) => get('/message/messageDetails', { id });
export const getOneClickRead = () => get('/message/oneClickRead');
export const getNoticeDetail = (noticeId: Value) => get('/notice/detail', { noticeId });
export const getUserMsgListPage = (limit: Value, page: Value, type: Value) =>
  get('/userMsg/listPage', { limit, page, type });
export const getListPageForTeenagers = (limit: Value, page: Value, type: Value) =>
  get('/userMsg/listPageForTeenagers', { limit, page, type });
export const getNewListPage = (limit: Value, page: Value, type: Value) =>
  get('/userMsg/newListPage', { limit, page, type });
export const getNoReadMsgCount = () => get('/userMsg/noReadMsgCount');
export const getUserMsgRead = (id: Value) => get('/userMsg/read', { id });
export const postShareToUserMsg = (body: Body<'objId' | 'objType' | 'friendUserId'>) =>
  post('/userMsg/shareToUserMsg', body);
export const getShowMsg = () => get('/userMsg/showMsg');
