import type { Code } from '@/base/codes';
import type { Activity } from './activity';
import type { Mixed } from './advert';
import { type Value, get } from './call';
import type { Combo } from './combo';
import type { InformationItem } from './information';
import type { Answer, Page } from './request';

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
  describes?: string;
}

/** The shelves of the first screen; each answer holds the one that was asked for. */
export interface RecommendedGoods {
  aiRecomdList?: Goods[] | null;
  handpickRecomdList?: Goods[] | null;
}

/** A course or a package as the search finds it. */
export interface FoundGoods {
  id: Code;
  /** 1 course, 2 package. */
  type: Code;
  name: string;
  picUrl?: string | null;
  /** Of a course. */
  watchCount?: Code;
  /** Of a package; its price is in Quoricoin. */
  labelName?: string;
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

/** 1 for you, 2 hot, 3 selected, 4 today's, 7 new; 6 is hot, too, but to read. */
export function getApiGoodsRecomdListPage(
  limit: Value,
  page: Value,
  queryAllCount: Value,
  recommendType: 6,
): Promise<Answer<Page<InformationItem>>>;
export function getApiGoodsRecomdListPage(
  limit: Value,
  page: Value,
  queryAllCount: Value,
  recommendType: 1 | 2 | 3 | 4 | 7,
): Promise<Answer<Page<Mixed<Goods>>>>;
export function getApiGoodsRecomdListPage(
  limit: Value,
  page: Value,
  queryAllCount: Value,
  recommendType: Value,
) {
  return get('/goods/apiGoodsRecomdListPage', { limit, page, queryAllCount, recommendType });
}
export const getGoodsListPage = (limit: Value, page: Value, name: Value, queryAllCount: Value) =>
  get<Page<Mixed<FoundGoods>>>('/goods/goodsListPage', { limit, page, name, queryAllCount });
export const getGoodsRecomdGoodsListPage = (limit: Value, page: Value, goodsId: Value, goodsType: Value) =>
  get<Page<Goods & Pick<Combo, 'originalPrice'>>>('/goods/goodsRecomdGoodsListPage', {
    limit,
    page,
    goodsId,
    goodsType,
  });
/** 1 for you, 3 selected. */
export const getGoodsRecomd = (recommendType: 1 | 3) =>
  get<RecommendedGoods>('/goods/goodsRecomdNew', { recommendType });
export const getCourseGuessWantToSee = () => get<Mixed<FoundGoods>[] | null>('/goods/guessWantToSee');
export const getGoodsHighlights = () => get<Mixed<InformationItem>[] | null>('/goods/highlights2');
export const getIsHaveGoods = () => get('/goods/isHaveGoods');
export const getMoreCombos = (limit: Value, page: Value) =>
  get<Page<Omit<Combo, 'comboId'> & { goodsId: Code }>>('/goods/moreCombos', { limit, page });
export const getMyGoodsListPage = (limit: Value, page: Value, goodsType: Value) =>
  get('/goods/myGoodsListPage', { limit, page, goodsType });
export const getRelatedGoods = (goodsId: Value, goodsType: Value) =>
  get<RelatedGoods>('/goods/relatedGoods', { goodsId, goodsType });
export const getRelevantInfors = (limit: Value, page: Value) =>
  get<Page<RelatedItem>>('/goods/relevantInfors', { limit, page });
