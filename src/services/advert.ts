import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';
import type { CompanyOrderRow, MarketingOrderDetail } from './companyOrder';
import type { Page } from './request';

interface AdvertOrderDetail extends MarketingOrderDetail {
  orderNo: string;
  advertAppList: { title: string; money: Code; status: Code }[] | null;
}

export interface AdvertItem {
  advertId: Code;
  /** 1 course, 2 package, 3 article or Watch video, 4 activity, 5 web page. */
  advertType: Code;
  objId: Code;
  /** An article's kind (2 Watch video) or an activity's type. */
  objType?: Code;
  /** The page of an activity, or a web page. */
  link?: string;
  cover: string;
  title?: string;
  forShort?: string;
  advertClickNum?: Code;
}

/** A row of a list that adverts are mixed into. Only 0 marks a row as not an advert. */
export type Mixed<Row> = { isAdvert: Code } & (Row | AdvertItem);

/** The adverts of one space. */
export interface Adverts {
  adverts: AdvertItem[] | null;
}

/** The adverts above the lists of related items. */
export interface RelatedAdverts {
  courseList: AdvertItem[] | null;
  comboList: AdvertItem[] | null;
  inforList: AdvertItem[] | null;
}

/** Closes after this many seconds. */
export interface TimedAdvert extends AdvertItem {
  displayDuration: number;
}

export const getHighlightRotateAd = () => get('/advert/discover/highlight/rotateAd').returns<Adverts>();
export const getRecommendRotateAd = () => get('/advert/discover/recommend/rotateAd');
export const getLaunchPageAd = () => get('/advert/launchPageAd').returns<TimedAdvert | { advertId?: null }>();
export const getMyCourseRotateAd = () => get('/advert/myCourse/rotateAd').returns<Adverts>();
export const getAdvertOrderListPage = (limit: number, page: number, orderStatus: Value) =>
  get('/advert/order/ListPage', { limit, page, orderStatus }).returns<
    Page<CompanyOrderRow & { orderNo: string; advertNum: Code }>
  >();
export const getAdvertDetail = (orderNo: Value) =>
  get('/advert/order/detail', { orderNo }).returns<AdvertOrderDetail>();
export const getadvertRotateAd = (advertSpaceId: Value) =>
  get('/advert/rotateAd', { advertSpaceId }).returns<Adverts>();
export const getadvertRotateAdCategoryId = (categoryId: Value) =>
  get('/advert/rotateAd', { categoryId }).returns<Adverts>();
export const getRotateAdRelated = (goodsId: Value, goodsType: Value, isLableAdvert: Value) =>
  get('/advert/rotateAdRelated', { goodsId, goodsType, isLableAdvert }).returns<RelatedAdverts>();
export const postTriggerAdvert = (body: { advertId: Code; operationMatter: number }) =>
  post('/advert/triggerAdvert', body);
