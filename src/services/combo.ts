import type { Code } from '@/base/codes';
import type { Mixed } from './advert';
import { type Body, type Value, get, post } from './call';
import type { Page } from './request';

/** A package of courses. Prices are in Quoricoin. */
export interface Combo {
  comboId: Code;
  comboName?: string;
  /** Some lists name a package only here. */
  goodsName?: string;
  /** The first is the cover. */
  picUrlList?: string[] | null;
  offerUserName?: string;
  offerPicUrl?: string | null;
  isHandpick?: Code;
  comboTemplatePrice?: Code;
  /** What organisations pay. */
  originalPrice?: Code;
}

export const postComboAdd = (
  body: Body<
    | 'auditStatus'
    | 'comboName'
    | 'comboTemplateId'
    | 'comboTemplateName'
    | 'comboTemplatePrice'
    | 'courseList'
    | 'describes'
    | 'originalPrice'
    | 'requiredCount'
    | 'isHandpick'
    | 'electiveCount'
    | 'optionalElectiveCount'
    | 'picUrlList'
  >,
) => post('/combo/add', body);
export const getComboAddNew = (comboTemplateId: Value) => get('/combo/addNew', { comboTemplateId });
export const getComboCatalog = (comboId: Value) => get('/combo/comboCatalog', { comboId });
export const getComboCatalogNew = (comboId: Value) => get('/combo/comboCatalogNew', { comboId });
export const getComboCourse = (comboId: Value) => get('/combo/comboCourse', { comboId });
export const getComboComboCourseList = (comboId: Value) => get('/combo/comboCourseList', { comboId });
export const getComboCourseListByType = (comboId: Value, courseType: Value) =>
  get('/combo/comboCourseListByType', { comboId, courseType });
export const getComboUpdateInfo = (comboId: Value) => get('/combo/comboUpdateInfo', { comboId });
export const getCombosWithThisCourse = (courseId: Value) => get('/combo/combosWithThisCourse', { courseId });
export const getCompanyListPage = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/combo/companyListPage', { limit, page, queryAllCount, comboName: '' }).returns<Page<Combo>>();
export const getContainComboList = (limit: Value, page: Value, courseId: Value) =>
  get('/combo/containComboList', { limit, page, courseId });
export const getComboCourseRecommendListPage = (
  limit: Value,
  page: Value,
  courseId: Value,
  queryAllCount: Value,
) => get('/combo/courseRecommendListPage', { limit, page, courseId, queryAllCount });
export const getComboComboCourseReplace = (body: Body<'comboId' | 'oldCourseId' | 'newCourseId'>) =>
  post('/combo/courseReplace', body);
export const getComboDel = (comboId: Value) => get('/combo/del', { comboId });
export const getComboDetails = (comboId: Value, activGoodsId: Value) =>
  get('/combo/details', { comboId, activGoodsId });
export const getElectiveList = (categoryId: Value, comboId: Value) =>
  get('/combo/electiveList', { categoryId, comboId });
export const getExchangeCombo = (redeemCode: Value) => get('/combo/exchangeCombo', { redeemCode });
export const getHandpickList = (limit: Value, page: Value, labelIds: Value, queryAllCount: Value) =>
  get('/combo/handpickList', { limit, page, labelIds, queryAllCount });
export const getHandpicklabelList = () => get('/combo/handpicklabelList');
export const getComboLabelList = () => get('/combo/labelList').returns<{ id: Code; label: string }[]>();
export const getComboList = (name: Value) => get('/combo/list', { name });
/** `labelIds` is the text of one label, or empty. */
export const getComboListPage = (limit: Value, page: Value, labelIds: Value, queryAllCount: Value) =>
  get('/combo/listPage', { limit, page, labelIds, queryAllCount }).returns<Page<Combo>>();
export const getPackComboMyListPage = (
  limit: Value,
  page: Value,
  queryAllCount: Value,
  isDrafts: Value,
  userId: Value,
  auditStatus: Value,
) => get('/combo/myListPage', { limit, page, queryAllCount, isDrafts, userId, auditStatus });
export const getComboPublish = (comboId: Value) => get('/combo/publish', { comboId });
export const getRecommendedCombos = (limit: Value, page: Value, labelIds: Value) =>
  get('/combo/recommendedCombos', { limit, page, labelIds }).returns<Page<Mixed<Combo>>>();
export const postComboUpdate = (
  body: Body<
    | 'auditStatus'
    | 'comboId'
    | 'comboName'
    | 'comboTemplateId'
    | 'comboTemplateName'
    | 'comboTemplatePrice'
    | 'courseList'
    | 'describes'
    | 'originalPrice'
    | 'requiredCount'
    | 'isHandpick'
    | 'electiveCount'
    | 'optionalElectiveCount'
    | 'picUrlList'
  >,
) => post('/combo/update', body);
export const postUpdateComboCourse = (body: Body<'comboId' | 'courseId' | 'courseType' | 'operationsType'>) =>
  post('/combo/updateComboCourse', body);
export const getUpdateInfo = (comboId: Value) => get('/combo/updateInfo', { comboId });
export const postUpdateNew = (
  body: Body<
    | 'auditStatus'
    | 'comboId'
    | 'comboName'
    | 'comboTemplateId'
    | 'originalPrice'
    | 'describes'
    | 'picUrl'
    | 'labelList'
    | 'templateType'
    | 'relatedCourses'
    | 'relatedCombo'
    | 'relatedInfor'
  >,
) => post('/combo/updateNew', body);
