import { type Body, type Value, get, post } from './call';

/** Temporary credentials for the video storage; they stay in memory. */
export interface StsCredentials {
  accessKeyId: string;
  accessKeySecret: string;
  securityToken: string;
  requestId: string;
}

export const getToken = () => get('/sts/getToken').returns<StsCredentials>();
export const postUrlInfo = (body: Body<'type' | 'giveType' | 'id' | 'parentId'>) =>
  post('/templateManage/getUrlInfo', body);
export const getUploadVideoVoucher = (fileName: Value, title: Value) =>
  get('/video/getUploadVideoVoucher', { fileName, title });
