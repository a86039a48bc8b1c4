/*
 * Covers articles and Watch videos: browsing, details, publishing, correcting, drafts, and the
 * categories and labels they are filed under. Posts arrive in two shapes, `Information` and
 * `InformationItem`, which name the same kind of data differently. Lists typed with `Mixed` can
 * have adverts between the posts, while the user's own lists use `PublicationRow`.
 */
import type { Code } from '@/base/codes';
import type { Mixed } from './advert';
import type { ArticleCounts, ArticleRecord, RecommendedArticle, WatchCategory } from './articles';
import { type Value, get, post } from './call';
import type { Category } from './homePage';
import type { PublicationRow, RelatedItem } from './publication';
import type { Page } from './request';

/**
 * In lists, 3 counts as an article, so a check against `article` alone would treat a note as a
 * video; test for both 1 and 3.
 */
export const POST_TYPE = { article: 1, video: 2, note: 3 };

/** An article or a Watch video. */
export interface Information {
  /**
   * The same role is played by `goodsId` in `InformationItem`, so code that opens a post from
   * either list must pick the right field.
   */
  informationId: Code;
  /** 1 and 3 article, else Watch video. */
  informationType?: Code;
  informationName: string;
  picUrlList?: string[] | null;
  offerUserName?: string | null;
  offerPicUrl?: string | null;
  watchCount?: Code;
}

/** The details of an article or a Watch video. */
export interface InformationDetails extends Information {
  /** One of `POST_TYPE`. */
  informationType: Code;
  offerUserId: Code;
  createTime: string;
  /** HTML; plain text for a video. */
  content?: string | null;
  /** 0 not collected. */
  isCollect: Code | null;
  shareLink: string;
  categoryId?: Code | null;
  categoryName?: string | null;
  /** Videos only. */
  videoUrl?: string;
  commentCount?: Code;
}

/** An article or a video in a list that mixes them with adverts. */
export interface InformationItem {
  /**
   * Named like the id of a course or package, but `informationType` decides what it opens.
   * Pictures differ from `Information` too: one `goodsPicUrl` here, an array there.
   */
  goodsId: Code;
  /** 1 and 3 article, else Watch video. */
  informationType: Code;
  goodsName: string;
  goodsPicUrl?: string | null;
  offerUserName?: string | null;
  offerPicUrl?: string | null;
  watchCount?: Code;
}

/**
 * Every field is required, so a correction also sends the values that did not change.
 */
export interface PostCorrection {
  auditStatus: Code;
  categoryId: Code;
  categoryName: string;
  content: string;
  informationId: Code;
  informationName: string;
}

export const getInforCategoryDropDownBox = () => get('/inforCategory/dropDownBox').returns<Category[]>();
export const getAboutRecordCount = (inforId: Value) =>
  get('/information/aboutRecordCount', { inforId }).returns<ArticleCounts>();
/**
 * Takes a batch: even a single article is sent as `{ publishArticleList: [record] }`, whereas
 * `postUpdateArticle` sends the bare record.
 */
export const postAddArticle = (body: { publishArticleList: ArticleRecord[] }) =>
  post('/information/addArticle', body);
export const getCategoryList = () => get('/information/categoryList').returns<WatchCategory[]>();
export const getDeleteArticle = (id: Value) => get('/information/deleteArticle', { id });
/**
 * Removes several at once by `ids`, together with one `typeId`; `getDeleteArticle` takes a single
 * id.
 */
export const postDeleteDrafts = (body: { typeId: number; ids: Code[] }) =>
  post('/information/deleteDrafts', body);
/**
 * The post's id travels under the key `comboId`. The shorthand property makes the parameter's name
 * part of the request, so renaming it changes what is sent.
 */
export const getInformationDetails = (comboId: Value) =>
  get('/information/details', { comboId }).returns<InformationDetails>();
export const getTotalDrafts = () => get('/information/getTotalDrafts').returns<Code>();
/**
 * Not paged, and may be null instead of an empty array.
 */
export const getGuessWantToSee = () =>
  get('/information/guessWantToSee').returns<Mixed<InformationItem>[] | null>();
export const getInformationInforListPage = (limit: number, page: number, name: Value) =>
  get('/information/inforListPage', { limit, page, name }).returns<Page<Mixed<InformationItem>>>();
export const getLabelList = () => get('/information/labelList').returns<{ id: Code; label: string }[]>();
/**
 * Answers with `Category` nodes that can nest through `children`, unlike the flat id and label
 * pairs of `getLabelList`, so callers of one can't switch to the other unchanged.
 */
export const getLabelListNew = () => get('/information/labelListNew').returns<Category[]>();
/** The `startPosition` of an answer is sent with the next request. */
export const getListPage = (
  limit: number,
  page: number,
  labelIds: Value,
  queryAllCount: Value,
  startPosition?: Value,
) =>
  get('/information/listPage', {
    limit,
    page,
    labelIds,
    queryAllCount,
    startPosition,
  }).returns<Page<Mixed<Information>> & { startPosition: Code }>();
/**
 * Has the same arguments and row type as `getInformationMyListPage`; just the path tells them
 * apart.
 */
export const getMyArticleListPage = (
  limit: number,
  page: number,
  isDrafts: Value,
  userId: Value,
  auditStatus: Value,
) =>
  get('/information/myArticleListPage', { limit, page, isDrafts, userId, auditStatus }).returns<
    Page<PublicationRow>
  >();
export const getInformationMyListPage = (
  limit: number,
  page: number,
  isDrafts: Value,
  userId: Value,
  auditStatus: Value,
) =>
  get('/information/myListPage', { limit, page, isDrafts, userId, auditStatus }).returns<
    Page<PublicationRow>
  >();
export const getInformation = (courseId: Value, type: Value) =>
  get('/information/preview', { courseId, type });
/**
 * Neither paged nor mixed with adverts: the whole answer is one plain array.
 */
export const getRecommendListPage = (type: Value, comboId: Value) =>
  get('/information/recommendListPage', { type, comboId }).returns<Information[]>();
export const getRecommendPublish = (limit: number, page: number, typeId: Value) =>
  get('/information/recommendPublish', { limit, page, typeId }).returns<Page<RecommendedArticle>>();
export const getRecommendPublishDetail = (id: Value) =>
  get('/information/recommendPublishDetail', { id }).returns<RecommendedArticle>();
/**
 * `RelatedItem` comes from `./publication` here, not from `./goods`, which exports a type of the
 * same name.
 */
export const getRelatedInfor = (limit: number, page: number, searchName: Value, type: Value) =>
  get('/information/relatedInfor', { limit, page, searchName, type }).returns<Page<RelatedItem>>();
export const postInformationUpdate = (body: PostCorrection) => post('/information/update', body);
export const postUpdateArticle = (body: ArticleRecord) => post('/information/updateArticle', body);
export const getUpdateHideStatus = (id: Value, isHide: Value) =>
  get('/information/updateHideStatus', { id, isHide });
