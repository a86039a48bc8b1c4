import { type Value, get } from './call';

export const getApiLevelDownList = (parentId: Value) => get('/homePage/apiLevelDownList', { parentId });
export const getApiThreeSubsetList = (parentId: Value) => get('/homePage/apiThreeSubsetList', { parentId });
export const getBannerList = (showLocation: Value) => get('/homePage/bannerList', { showLocation });
export const getCourseCategoryTopList = () => get('/homePage/courseCategoryTopList');
export const getHotSearchList = () => get('/homePage/hotSearchList');
export const getJuvenileBounced = () => get('/homePage/juvenileBounced');
export const getJuvenileCategoryTopList = () => get('/homePage/juvenileCategoryTopList');
export const getSearchAndMsg = () => get('/homePage/searchAndMsg');
