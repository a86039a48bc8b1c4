import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';
import type { Page } from './request';

type Text = string | null;

export interface UserMessage {
  recordId: Code;
  messageType: Code;
  /** The comment, withdrawal order, notice or package that the message is about. */
  objId?: Code;
  /** 4: a comment. */
  objType?: Code;
  /** 1 course, 2 package, 3 and 6 article, 5 Watch video. */
  topType?: Code;
  topId?: Code;
  topPics: string[] | null;
  topStr: Text;
  createUserName?: Text;
  createUserPic?: Text;
  createTimeStr: Text;
  messageTitle: Text;
  content: Text;
  /** The quoted text, the amount or the title, depending on the list. */
  theme: Text;
  /** The amount's unit. */
  remarks?: Text;
  /** 0: there is no reason in `remarks2`. */
  remarks2Type: Code | null;
  remarks2?: Text;
  isRead: Code;
  isReplyToComments: Code;
}

export interface MessageDay {
  createTime: Text;
  list: UserMessage[] | null;
}

export interface MessageGroup {
  type: Code;
  content: Text;
  createTimeStr: Text;
  noReadNum: number | null;
}

/** A message as the paths under "/message" give it. */
export interface PlainMessage {
  id: Code;
  offerPicUrl?: Text;
  offerUserName: Text;
  theme: Text;
  content: Text;
  createTime: Text;
  isRead: Code;
}

export type UnreadCounts = Record<`type${1 | 2 | 3 | 4 | 5}`, number>;

export const getMessageListPage = (limit: number, page: number, queryAllCount: Value) =>
  get('/message/listPage', { limit, page, queryAllCount }).returns<Page<PlainMessage>>();
export const getMessageMessageDetails = (id: Value) =>
  get('/message/messageDetails', { id }).returns<PlainMessage>();
export const getOneClickRead = () => get('/message/oneClickRead');
export const getNoticeDetail = (noticeId: Value) =>
  get('/notice/detail', { noticeId }).returns<{ noticeTheme: Text; noticeContent: Text }>();
/** The rows of `type` 5 are days. */
export const getUserMsgListPage = <Row extends UserMessage | MessageDay>(
  limit: number,
  page: number,
  type: Value,
) => get('/userMsg/listPage', { limit, page, type }).returns<Page<Row>>();
export const getListPageForTeenagers = (limit: number, page: number, type: Value) =>
  get('/userMsg/listPageForTeenagers', { limit, page, type }).returns<Page<UserMessage>>();
export const getNewListPage = (limit: number, page: number, type: Value) =>
  get('/userMsg/newListPage', { limit, page, type }).returns<Page<UserMessage>>();
export const getNoReadMsgCount = () => get('/userMsg/noReadMsgCount').returns<UnreadCounts>();
export const getUserMsgRead = (id: Value) => get('/userMsg/read', { id });
/** `objType` is 1 course, 2 package, 3 article or 4 comment. */
export const postShareToUserMsg = (body: Record<'objId' | 'objType' | 'friendUserId', Code>) =>
  post('/userMsg/shareToUserMsg', body);
export const getShowMsg = () => get('/userMsg/showMsg').returns<MessageGroup[]>();
