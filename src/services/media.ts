import { type Body, type Value, get, post } from './call';

export const getToken = () => get('/sts/getToken');
export const postUrlInfo = (body: Body<'type' | 'giveType' | 'id' | 'parentId'>) =>
  post('/templateManage/getUrlInfo', body);
export const getUploadVideoVoucher = (fileName: Value, title: Value) =>
  get('/video/getUploadVideoVoucher', { fileName, title });
