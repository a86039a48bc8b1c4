import type { Code } from '../base/codes';
import { type Body, type Value, get, post } from './call';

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

/** Without an `advertId` there is no advert today. */
export type LaunchAdvert = Partial<AdvertItem> & { displayDuration?: number };

export const getHighlightRotateAd = () => get('/advert/discover/highlight/rotateAd');
export const getRecommendRotateAd = () => get('/advert/discover/recommend/rotateAd');
export const getLaunchPageAd = () => get<LaunchAdvert>('/advert/launchPageAd');
export const getMyCourseRotateAd = () => get('/advert/myCourse/rotateAd');
export const getAdvertOrderListPage = (limit: Value, page: Value, orderStatus: Value) =>
  get('/advert/order/ListPage', { limit, page, orderStatus });
export const getAdvertDetail = (orderNo: Value) => get('/advert/order/detail', { orderNo });
export const getadvertRotateAd = (advertSpaceId: Value) => get('/advert/rotateAd', { advertSpaceId });
export const getadvertRotateAdCategoryId = (categoryId: Value) => get('/advert/rotateAd', { categoryId });
export const getRotateAdRelated = (goodsId: Value, goodsType: Value, isLableAdvert: Value) =>
  get('/advert/rotateAdRelated', { goodsId, goodsType, isLableAdvert });
export const postTriggerAdvert = (body: Body<'advertId' | 'operationMatter'>) =>
  post('/advert/triggerAdvert', body);
