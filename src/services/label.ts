import { type Body, type Value, get, post } from './call';

export const getLabelHotRecommend = () => get('/label/hotRecommend').returns<string[] | null>();
export const getListLabel = (limit: Value, page: Value, labelName: Value) =>
  get('/label/listLabel', { limit, page, labelName });
export const postRecommendedLabels = (body: Body<'articleContent' | 'title'>) =>
  post('/label/recommendedLabels', body);
