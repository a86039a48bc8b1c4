import type { Code } from '@/base/codes';
import type { Mixed } from './advert';
import { type Value, get, post } from './call';
import type {
  ComboCourseChange,
  ComboDraft,
  ComboEditRecord,
  ComboLaunchRecord,
  ComboPublishRecord,
  ComboTemplate,
  WholeCombo,
} from './comboDraft';
import type { ComboCourseRow, Course } from './course';
import type { PublicationRow } from './publication';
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

export interface CatalogueItem {
  courseId: Code;
  courseName: string;
  picUrlList?: string[] | null;
  describes?: string;
  /** The number of comments. */
  courseCount?: Code;
  videoUrl?: string | null;
  audioUrl?: string | null;
  /** 1 on sale, 0 taken off sale. */
  onlineStatus: Code;
  /** 0 its term has ended. */
  isOverdue: Code;
  overdueTime?: string;
}

/** The play list of a package. */
export interface PackageCatalogue {
  requiredList?: CatalogueItem[] | null;
  electiveList?: CatalogueItem[] | null;
  /** The course to start with. */
  courseId?: Code | null;
}

/** A package as it is sold in an activity. Times are seconds of the server's clock. */
export interface ActivityGoods {
  /** 4 group buy, 5 flash sale, 7 full reduction, 8 bargain. */
  activTypeId: Code;
  activId: Code;
  activGoodsId: Code;
  activPrice: Code;
  /** The lowest price that bargaining can reach. */
  activPriceMin: Code;
  /** 0 until the user has bargained. */
  isHit: Code;
  surplusStock: Code;
  purchaseQuantityMax: Code;
  endSeckillTime: Code;
  nowTime: Code;
}

/** Whether the user may buy a package, or procure it for an enterprise. */
export const PURCHASE_RIGHT = { buy: 1, procure: 2, none: 3 };
export const COMBO_TYPE = { withElectives: 1, fixed: 2 };
/** A package's electives: the buyer chooses them, they are fixed as `selectedCourses`, or there are none. */
export const ELECTIVES = { toChoose: 0, chosen: 1, none: 2 };

export interface PackageDetailRecord extends Combo {
  comboName: string;
  comboTemplatePrice: Code;
  describes: string | null;
  offerUserId: Code;
  collectCount: Code | null;
  isCollect: Code | null;
  shareCount: Code | null;
  shareLink: string;
  /** 1 owned, 3 a copy waits to be claimed. */
  isPayment: Code | null;
  /** One of `PURCHASE_RIGHT`. */
  operatAuth: Code;
  /** One of `COMBO_TYPE`. */
  comboType: Code;
  /** One of `ELECTIVES`. */
  isShowSelectCourse: Code;
  selectedCourses: Course[] | null;
  electiveCount: Code | null;
  /** The price to pay now, and the price before discounts. */
  goodsMoney: Code;
  basePrice: Code;
  activGoods: ActivityGoods | null;
  subsidyGoodsInfo: { subsidyId: Code; subsidyRecordId: Code; discountDesc: string } | null;
}

export interface PackageCourse extends Course {
  /** 0 until the user has taken its quiz. */
  isAnswer?: Code;
  lookCount?: Code;
  isCollect?: Code;
  /** A remark. */
  courseCommen?: string;
}

export interface PackageCourses {
  courseCount: Code | null;
  requiredList?: PackageCourse[] | null;
  electiveList?: PackageCourse[] | null;
}

/** A compulsory course that the buyer already owns, and the course offered in its place. */
export interface Replacement {
  oldCourse: Course;
  newCourse: Course;
}

/** What a buyer gets and has to choose. */
export interface PackageChoice {
  requiredIds: Code[] | null;
  electiveCount: Code | null;
  courseReplaceList: Replacement[] | null;
}

export const postComboAdd = (body: ComboLaunchRecord) => post('/combo/add', body);
export const getComboAddNew = (comboTemplateId: Value) =>
  get('/combo/addNew', { comboTemplateId }).returns<ComboDraft>();
export const getComboCatalog = (comboId: Value) => get('/combo/comboCatalog', { comboId });
export const getComboCatalogNew = (comboId: Value) =>
  get('/combo/comboCatalogNew', { comboId }).returns<PackageCatalogue>();
export const getComboCourse = (comboId: Value) =>
  get('/combo/comboCourse', { comboId }).returns<PackageCourses>();
export const getComboComboCourseList = (comboId: Value) =>
  get('/combo/comboCourseList', { comboId }).returns<PackageChoice>();
export const getComboCourseListByType = (comboId: Value, courseType: Value) =>
  get('/combo/comboCourseListByType', { comboId, courseType }).returns<ComboCourseRow[]>();
export const getComboUpdateInfo = (comboId: Value) =>
  get('/combo/comboUpdateInfo', { comboId }).returns<WholeCombo>();
export const getCombosWithThisCourse = (courseId: Value) => get('/combo/combosWithThisCourse', { courseId });
export const getCompanyListPage = (limit: number, page: number, queryAllCount: Value) =>
  get('/combo/companyListPage', { limit, page, queryAllCount, comboName: '' }).returns<Page<Combo>>();
export const getContainComboList = (limit: number, page: number, courseId: Value) =>
  get('/combo/containComboList', { limit, page, courseId }).returns<Page<Combo & { courseNum?: Code }>>();
export const getComboCourseRecommendListPage = (
  limit: number,
  page: number,
  courseId: Value,
  queryAllCount: Value,
) => get('/combo/courseRecommendListPage', { limit, page, courseId, queryAllCount }).returns<Page<Combo>>();
export const getComboComboCourseReplace = (body: { comboId: Code; oldCourseId: Code; newCourseId: Code }) =>
  post('/combo/courseReplace', body).returns<Replacement | null>();
export const getComboDel = (comboId: Value) => get('/combo/del', { comboId });
export const getComboDetails = (comboId: Value, activGoodsId: Value) =>
  get('/combo/details', { comboId, activGoodsId }).returns<PackageDetailRecord>();
export const getElectiveList = (categoryId: Value, comboId: Value) =>
  get('/combo/electiveList', { categoryId, comboId }).returns<Course[]>();
export const getExchangeCombo = (redeemCode: Value) => get('/combo/exchangeCombo', { redeemCode });
export const getHandpickList = (limit: number, page: number, labelIds: Value, queryAllCount: Value) =>
  get('/combo/handpickList', { limit, page, labelIds, queryAllCount });
export const getHandpicklabelList = () => get('/combo/handpicklabelList');
export const getComboLabelList = () => get('/combo/labelList').returns<{ id: Code; label: string }[]>();
export const getComboList = (name: Value) => get('/combo/list', { name }).returns<ComboTemplate[]>();
/** `labelIds` is the text of one label, or empty. */
export const getComboListPage = (limit: number, page: number, labelIds: Value, queryAllCount: Value) =>
  get('/combo/listPage', { limit, page, labelIds, queryAllCount }).returns<Page<Combo>>();
export const getPackComboMyListPage = (
  limit: number,
  page: number,
  queryAllCount: Value,
  isDrafts: Value,
  userId: Value,
  auditStatus: Value,
) =>
  get('/combo/myListPage', { limit, page, queryAllCount, isDrafts, userId, auditStatus }).returns<
    Page<PublicationRow>
  >();
export const getComboPublish = (comboId: Value) => get('/combo/publish', { comboId });
export const getRecommendedCombos = (limit: number, page: number, labelIds: Value) =>
  get('/combo/recommendedCombos', { limit, page, labelIds }).returns<Page<Mixed<Combo>>>();
export const postComboUpdate = (body: ComboLaunchRecord) => post('/combo/update', body);
export const postUpdateComboCourse = (body: ComboCourseChange) =>
  post('/combo/updateComboCourse', body).returns<Code>();
export const getUpdateInfo = (comboId: Value) =>
  get('/combo/updateInfo', { comboId }).returns<ComboEditRecord>();
export const postUpdateNew = (body: ComboPublishRecord) => post('/combo/updateNew', body);
