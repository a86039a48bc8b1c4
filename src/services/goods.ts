import { type Value, get } from './call';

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
  get('/goods/relatedGoods', { goodsId, goodsType });
export const getRelevantInfors = (limit: Value, page: Value) => get('/goods/relevantInfors', { limit, page });
