import type { Reader } from './articles';
import { type Body, type Value, get, post } from './call';
import type { Page } from './request';
import type { EarnedMedal } from './userMedal';

export const postCollectAdd = (body: Body<'collectType' | 'objId' | 'type' | 'objName'>) =>
  post('/collect/add', body).returns<EarnedMedal>();
export const getComboMyCourseListPage = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/collect/comboMyCourseListPage', { limit, page, queryAllCount });
export const postCollectDelAll = (body: Body<'collectType' | 'objIds'>) => post('/collect/delAll', body);
export const getCollectInforListPage = (inforId: Value, limit: Value, page: Value) =>
  get('/collect/inforListPage', { inforId, limit, page }).returns<Page<Reader>>();
export const getCollectListPage = (limit: Value, page: Value, queryAllCount: Value, collectType: Value) =>
  get('/collect/listPage', { limit, page, queryAllCount, collectType });
