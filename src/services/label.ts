/*
 * Fetches labels for publications: popular ones, a search by name, and suggestions.
 */
import { type Value, get, post } from './call';
import type { LabelRecord } from './publication';
import type { Page } from './request';

export const getLabelHotRecommend = () => get('/label/hotRecommend').returns<string[] | null>();
export const getListLabel = (limit: number, page: number, labelName: Value) =>
  get('/label/listLabel', { limit, page, labelName }).returns<Page<LabelRecord>>();
/**
 * Suggests labels from both title and text; null must be handled like an empty list.
 */
export const postRecommendedLabels = (body: { articleContent: string; title: string }) =>
  post('/label/recommendedLabels', body).returns<LabelRecord[] | null>();
