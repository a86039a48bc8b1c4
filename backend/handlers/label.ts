import type * as services from '@/services/label';
import type { Handlers } from '../core/call';
import { popularLabels } from '../domain/catalogue';

export const label: Handlers<typeof services> = {
  'GET /label/hotRecommend': ({ records }) => popularLabels(records).slice(0, 8),
};
