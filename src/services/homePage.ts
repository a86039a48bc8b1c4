import type { Code } from '@/base/codes';
import { type Value, get } from './call';

export interface Category {
  categoryId: Code;
  categoryName: string;
  categoryPicUrl?: string;
  /** None on a leaf. */
  children?: Category[] | null;
}

/** What the first screen tells the user of himself and of the app. */
export interface HomeInformation {
  /** Unread messages. */
  msgCount: number;
  searchContent: string;
  /** Seconds of a course that are free to watch. */
  tryAndTime: Code;
  /** The picture of a gift that waits for the user. */
  informPicUrl?: string | null;
  /** 0 until the user has been told of teen mode. */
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
  get<Category[]>('/homePage/apiThreeSubsetList', { parentId });
export const getBannerList = (showLocation: Value) => get('/homePage/bannerList', { showLocation });
export const getCourseCategoryTopList = () => get<Category[] | null>('/homePage/courseCategoryTopList');
export const getHotSearchList = () => get<HotSearch[] | null>('/homePage/hotSearchList');
export const getJuvenileBounced = () => get('/homePage/juvenileBounced');
export const getJuvenileCategoryTopList = () => get('/homePage/juvenileCategoryTopList');
export const getSearchAndMsg = () => get<HomeInformation>('/homePage/searchAndMsg');
