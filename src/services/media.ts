import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';

/** Temporary credentials for the video storage; they stay in memory. */
export interface StsCredentials {
  accessKeyId: string;
  accessKeySecret: string;
  securityToken: string;
  requestId: string;
}

/** The page on which a friend accepts a gift. */
export type GiftLink = Record<'title' | 'content' | 'coverUrl' | 'url', string>;

export const getToken = () => get('/sts/getToken').returns<StsCredentials>();
export const postUrlInfo = (body: { type: Code; giveType: Code; id: Code; parentId?: Code | null }) =>
  post('/templateManage/getUrlInfo', body).returns<GiftLink>();
export const getUploadVideoVoucher = (fileName: Value, title: Value) =>
  get('/video/getUploadVideoVoucher', { fileName, title });
