import type { Code } from '@/base/codes';
import type { Reader } from './articles';
import { type Body, type Value, get, post } from './call';
import type { Combo } from './combo';
import type { Course } from './course';
import type { Information } from './information';
import type { Page } from './request';
import type { EarnedMedal } from './userMedal';

export type CollectRecord = (Course | Combo | Information) & {
  describes?: string | null;
  shareLink?: string | null;
};

export const postCollectAdd = (body: Body<'collectType' | 'objId' | 'type' | 'objName'>) =>
  post('/collect/add', body).returns<EarnedMedal>();
export const getComboMyCourseListPage = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/collect/comboMyCourseListPage', { limit, page, queryAllCount }).returns<Page<Course>>();
export const postCollectDelAll = (body: { collectType: number; objIds: Code[] }) =>
  post('/collect/delAll', body);
export const getCollectInforListPage = (inforId: Value, limit: Value, page: Value) =>
  get('/collect/inforListPage', { inforId, limit, page }).returns<Page<Reader>>();
export const getCollectListPage = (limit: Value, page: Value, queryAllCount: Value, collectType: Value) =>
  get('/collect/listPage', { limit, page, queryAllCount, collectType }).returns<Page<CollectRecord>>();
