/*
 * Adds and removes a user's collected items and pages through them, and also through the readers
 * of one article. Items are addressed by a type together with an id, and the paged calls take
 * `limit` before `page`.
 */
import type { Code } from '@/base/codes';
import type { Reader } from './articles';
import { type Value, get, post } from './call';
import type { Combo } from './combo';
import type { Course } from './course';
import type { Information } from './information';
import type { Page } from './request';
import type { EarnedMedal } from './userMedal';

/**
 * A union: until the kind is known, only fields common to all three shapes, and the two added
 * here, can be read.
 */
export type CollectRecord = (Course | Combo | Information) & {
  describes?: string | null;
  shareLink?: string | null;
};

export const postCollectAdd = (body: { collectType: Code; objId: Code; type: Code; objName?: string }) =>
  post('/collect/add', body).returns<EarnedMedal>();
export const getComboMyCourseListPage = (limit: number, page: number, queryAllCount: Value) =>
  get('/collect/comboMyCourseListPage', { limit, page, queryAllCount }).returns<Page<Course>>();
/**
 * One `collectType` covers the whole `objIds` array, so a selection of mixed types needs one call
 * per type.
 */
export const postCollectDelAll = (body: { collectType: number; objIds: Code[] }) =>
  post('/collect/delAll', body);
export const getCollectInforListPage = (inforId: Value, limit: number, page: number) =>
  get('/collect/inforListPage', { inforId, limit, page }).returns<Page<Reader>>();
export const getCollectListPage = (limit: number, page: number, queryAllCount: Value, collectType: Value) =>
  get('/collect/listPage', { limit, page, queryAllCount, collectType }).returns<Page<CollectRecord>>();
