import type { Code } from '@/base/codes';
import type { Activity } from './activity';
import type { Mixed } from './advert';
import { type Value, get } from './call';
import type { Combo } from './combo';
import type { InformationItem } from './information';
import type { Page } from './request';

/** What the user owns has other codes: see `MyGoodsRecord`. */
export const GOODS_TYPE = { course: 1, package: 2 };

/** A course or a package. */
export interface Goods {
  goodsId: Code;
  /** One of `GOODS_TYPE`. */
  goodsType: Code;
  goodsName: string;
  goodsPicUrl?: string | null;
  /** Courses only. */
  watchCount?: Code;
  /** Packages only; in Quoricoin. */
  comboTemplatePrice?: Code;
  describes?: string;
}

/** The sections of the Discover tab; each answer holds only the requested one. */
export interface RecommendedGoods {
  aiRecomdList?: Goods[] | null;
  handpickRecomdList?: Goods[] | null;
}

/** A course or a package in search results. */
export interface FoundGoods {
  id: Code;
  /** 1 course, 2 package. */
  type: Code;
  name: string;
  picUrl?: string | null;
  /** Courses only. */
  watchCount?: Code;
  /** Packages only; the price is in Quoricoin. */
  labelName?: string;
  comboTemplatePrice?: Code;
}

/** A related item: a course, a package, an article or a video. */
export interface RelatedItem {
  goodsId: Code;
  goodsName: string;
  picUrlList?: string[] | null;
  offerUserName?: string;
  offerPicUrl?: string | null;
  /** One of `GOODS_TYPE`. */
  goodsType?: Code;
  /** One of `POST_TYPE`. */
  informationType?: Code;
  watchCount?: Code;
}

export interface RelatedGoods {
  courseList: Mixed<RelatedItem>[] | null;
  comboList: Mixed<RelatedItem>[] | null;
  inforList: Mixed<RelatedItem>[] | null;
  activList?: Activity[] | null;
  /** Courses that the article's author linked. */
  relationInfo?: RelatedItem[] | null;
}

/** Something that the user has bought or been given. */
export interface MyGoodsRecord {
  /** The purchase, whose spare copies can be given away. */
  id: Code;
  parentId?: Code | null;
  goodsId: Code;
  /** The reverse of other lists: 1 package, 2 course, else gift bag. */
  goodsType: Code;
  goodsName: string;
  goodsPicUrl?: string | null;
  offerPicUrl?: string | null;
  offerUserName?: string | null;
  surplusCount?: Code | null;
  sumCount?: Code | null;
  /** 1 on sale, else delisted and available until `overdueTime`. */
  onlineStatus: Code;
  overdueTime?: string | null;
  /** Despite its name: 1 still available, 0 expired. */
  isOverdue: Code;
}

/** 1 for you, 2 hot, 3 selected, 4 today's, 7 new; 6 hot articles. */
export const getApiGoodsRecomdListPage = <Type extends 1 | 2 | 3 | 4 | 6 | 7>(
  limit: number,
  page: number,
  queryAllCount: Value,
  recommendType: Type,
) =>
  get('/goods/apiGoodsRecomdListPage', { limit, page, queryAllCount, recommendType }).returns<
    Page<Type extends 6 ? InformationItem : Mixed<Goods>>
  >();
export const getGoodsListPage = (limit: number, page: number, name: Value, queryAllCount: Value) =>
  get('/goods/goodsListPage', { limit, page, name, queryAllCount }).returns<Page<Mixed<FoundGoods>>>();
export const getGoodsRecomdGoodsListPage = (limit: number, page: number, goodsId: Value, goodsType: Value) =>
  get('/goods/goodsRecomdGoodsListPage', {
    limit,
    page,
    goodsId,
    goodsType,
  }).returns<Page<Goods & Pick<Combo, 'originalPrice'>>>();
/** 1 for you, 3 selected. */
export const getGoodsRecomd = (recommendType: 1 | 3) =>
  get('/goods/goodsRecomdNew', { recommendType }).returns<RecommendedGoods>();
export const getCourseGuessWantToSee = () =>
  get('/goods/guessWantToSee').returns<Mixed<FoundGoods>[] | null>();
export const getGoodsHighlights = () => get('/goods/highlights2').returns<Mixed<InformationItem>[] | null>();
export const getIsHaveGoods = () => get('/goods/isHaveGoods').returns<Code>();
export const getMoreCombos = (limit: number, page: number) =>
  get('/goods/moreCombos', { limit, page }).returns<Page<Omit<Combo, 'comboId'> & { goodsId: Code }>>();
export const getMyGoodsListPage = (limit: number, page: number, goodsType: Value) =>
  get('/goods/myGoodsListPage', { limit, page, goodsType }).returns<Page<MyGoodsRecord>>();
export const getRelatedGoods = (goodsId: Value, goodsType: Value) =>
  get('/goods/relatedGoods', { goodsId, goodsType }).returns<RelatedGoods>();
export const getRelevantInfors = (limit: number, page: number) =>
  get('/goods/relevantInfors', { limit, page }).returns<Page<RelatedItem>>();
