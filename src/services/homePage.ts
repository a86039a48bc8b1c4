import type { Code } from '@/base/codes';
import { type Value, get } from './call';

export interface Category {
  categoryId: Code;
  categoryName: string;
  categoryPicUrl?: string;
  /** None on a leaf. */
  children?: Category[] | null;
}

/** The badges, hints and settings that the Discover tab loads. */
export interface HomeInformation {
  /** Unread messages. */
  msgCount: number | null;
  searchContent: string | null;
  /** Seconds of a course that are free to watch. */
  tryAndTime: Code;
  /** The picture of a gift that waits for the user. */
  informPicUrl?: string | null;
  /** 0 until the user has been shown the teen-mode notice. */
  isJuvenileBounced: Code;
  /** 1 while an order waits to be paid. */
  isOrder: Code;
}

/** A word that many people search for. */
export interface HotSearch {
  content: string;
}

export const getApiLevelDownList = (parentId: Value) => get('/homePage/apiLevelDownList', { parentId });
export const getApiThreeSubsetList = (parentId: Value) =>
  get('/homePage/apiThreeSubsetList', { parentId }).returns<Category[]>();
export const getBannerList = (showLocation: Value) =>
  get('/homePage/bannerList', { showLocation }).returns<
    { bannerPicUrl: string; bannerContent: string }[] | null
  >();
export const getCourseCategoryTopList = () =>
  get('/homePage/courseCategoryTopList').returns<Category[] | null>();
export const getHotSearchList = () => get('/homePage/hotSearchList').returns<HotSearch[] | null>();
export const getJuvenileBounced = () => get('/homePage/juvenileBounced');
export const getJuvenileCategoryTopList = () =>
  get('/homePage/juvenileCategoryTopList').returns<Category[]>();
export const getSearchAndMsg = () => get('/homePage/searchAndMsg').returns<HomeInformation>();
