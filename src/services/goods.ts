import type { Code } from '../base/codes';
import type { Activity } from './activity';
import type { Mixed } from './advert';
import { type Value, get } from './call';

/** A course or a package. */
export interface Goods {
  goodsId: Code;
  /** 1 course, 2 package. */
  goodsType: Code;
  goodsName: string;
  goodsPicUrl?: string | null;
  /** Of a course. */
  watchCount?: Code;
  /** Of a package, in Quoricoin. */
  comboTemplatePrice?: Code;
}

/** What stands beside the page of something else: a course, a package or something to read. */
export interface RelatedItem {
  goodsId: Code;
  goodsName: string;
  picUrlList?: string[] | null;
  offerUserName?: string;
  offerPicUrl?: string | null;
  /** 1 course, 2 package. */
  goodsType?: Code;
  /** 1 and 3 article, else Watch video. */
  informationType?: Code;
  watchCount?: Code;
}

export interface RelatedGoods {
  courseList: Mixed<RelatedItem>[];
  comboList: Mixed<RelatedItem>[];
  inforList: Mixed<RelatedItem>[];
  activList?: Activity[] | null;
  /** Courses that an article names itself. */
  relationInfo?: RelatedItem[] | null;
}

export const getApiGoodsRecomdListPage = (
  limit: Value,
  page: Value,
  queryAllCount: Value,
  recommendType: Value,
) => get('/goods/apiGoodsRecomdListPage', { limit, page, queryAllCount, recommendType });
export const getGoodsListPage = (limit: Value, page: Value, name: Value, queryAllCount: Value) =>
  get('/goods/goodsListPage', { limit, page, name, queryAllCount });
export const getGoodsRecomdGoodsListPage = (limit: Value, page: Value, goodsId: Value, goodsType: Value) =>
  get('/goods/goodsRecomdGoodsListPage', { limit, page, goodsId, goodsType });
export const getGoodsRecomd = (recommendType: Value) => get('/goods/goodsRecomdNew', { recommendType });
export const getCourseGuessWantToSee = () => get('/goods/guessWantToSee');
export const getGoodsHighlights = () => get('/goods/highlights2');
export const getIsHaveGoods = () => get('/goods/isHaveGoods');
export const getMoreCombos = (limit: Value, page: Value) => get('/goods/moreCombos', { limit, page });
export const getMyGoodsListPage = (limit: Value, page: Value, goodsType: Value) =>
  get('/goods/myGoodsListPage', { limit, page, goodsType });
export const getRelatedGoods = (goodsId: Value, goodsType: Value) =>
  get<RelatedGoods>('/goods/relatedGoods', { goodsId, goodsType });
export const getRelevantInfors = (limit: Value, page: Value) => get('/goods/relevantInfors', { limit, page });
