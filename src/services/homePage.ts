import type { Code } from '../base/codes';
import { type Value, get } from './call';

export interface Category {
  categoryId: Code;
  categoryName: string;
  categoryPicUrl?: string;
  /** None on a leaf. */
  children?: Category[] | null;
}

export const getApiLevelDownList = (parentId: Value) => get('/homePage/apiLevelDownList', { parentId });
export const getApiThreeSubsetList = (parentId: Value) =>
  get<Category[]>('/homePage/apiThreeSubsetList', { parentId });
export const getBannerList = (showLocation: Value) => get('/homePage/bannerList', { showLocation });
export const getCourseCategoryTopList = () => get('/homePage/courseCategoryTopList');
export const getHotSearchList = () => get('/homePage/hotSearchList');
export const getJuvenileBounced = () => get('/homePage/juvenileBounced');
export const getJuvenileCategoryTopList = () => get('/homePage/juvenileCategoryTopList');
export const getSearchAndMsg = () => get('/homePage/searchAndMsg');
