import { type Value, get } from './call';

export const getGiveGain = (id: Value) => get('/give/pc/gain', { giveType: 2, id });
export const getShareInfo = (giveType: Value, id: Value) => get('/give/pc/getShareInfo', { giveType, id });
export const getMyCourseRdListPage = (limit: Value, page: Value) =>
  get('/give/pc/myCourseRdListPage', { limit, page });
export const getMyGivePcListPage = (limit: Value, page: Value) =>
  get('/give/pc/myGivePcListPage', { limit, page });
export const getMyGiveRdListPage = (limit: Value, page: Value) =>
  get('/give/pc/myGiveRdListPage', { limit, page });
export const getMyObtainListPage = (limit: Value, page: Value) =>
  get('/give/pc/myObtainListPage', { limit, page });
export const getPhoneGive = (giveType: Value, id: Value, phone: Value) =>
  get('/give/pc/phoneGive', { giveType, id, phone });
