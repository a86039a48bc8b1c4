/*
 * Offers labels for posts: the 8 most popular, those that match a name, and suggestions for a text
 * being written.
 */
import type * as services from '@/services/label';
import type { Handlers } from '../core/call';
import { popularLabels } from '../domain/catalogue';
import { recommendLabels, searchLabels } from '../domain/publications';

/**
 * The space between title and content keeps their neighbouring words apart.
 */
export const label: Handlers<typeof services> = {
  'GET /label/hotRecommend': ({ records }) => popularLabels(records).slice(0, 8),

  'GET /label/listLabel': ({ records, text, page }) => page(searchLabels(records, text('labelName'))),

  'POST /label/recommendedLabels': ({ records, text }) =>
    recommendLabels(records, `${text('title')} ${text('articleContent')}`),
};
