import { type Body, type Value, get, post } from './call';

/** Temporary credentials for the video storage; they stay in memory. */
export interface StsCredentials {
  accessKeyId: string;
  accessKeySecret: string;
  securityToken: string;
  requestId: string;
}

export const getToken = () => get('/sts/getToken').returns<StsCredentials>();
/** The page on which a friend accepts a gift. */
export type GiftLink = Record<'title' | 'content' | 'coverUrl' | 'url', string>;

export const postUrlInfo = (body: Body<'type' | 'giveType' | 'id' | 'parentId'>) =>
  post('/templateManage/getUrlInfo', body).returns<GiftLink>();
export const getUploadVideoVoucher = (fileName: Value, title: Value) =>
  get('/video/getUploadVideoVoucher', { fileName, title });
