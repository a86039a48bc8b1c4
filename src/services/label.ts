import { type Body, type Value, get, post } from './call';
import type { LabelRecord } from './publication';
import type { Page } from './request';

export const getLabelHotRecommend = () => get('/label/hotRecommend').returns<string[] | null>();
export const getListLabel = (limit: Value, page: Value, labelName: Value) =>
  get('/label/listLabel', { limit, page, labelName }).returns<Page<LabelRecord>>();
export const postRecommendedLabels = (body: Body<'articleContent' | 'title'>) =>
  post('/label/recommendedLabels', body).returns<LabelRecord[] | null>();
