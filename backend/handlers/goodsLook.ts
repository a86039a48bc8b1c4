/*
 * Records when a user opens and finishes viewing an item, and lists the viewing history page by
 * page.
 */
import type * as services from '@/services/goodsLook';
import type { Handlers } from '../core/call';
import { finishViewing, historyRows, recordViewing } from '../domain/viewings';

/**
 * `void` discards the result of `recordViewing`, so that route answers without data, while
 * `lookOver` passes its result on.
 */
export const goodsLook: Handlers<typeof services> = {
  'POST /api/goods/look/addUserLookRecord': (call) => void recordViewing(call, call.user(), call.body),

  'POST /api/goods/look/lookOver': (call) => finishViewing(call, call.user(), call.body),

  'GET /api/goods/look/recentlyBrowseRecord': ({ records, user, page }) =>
    page(historyRows(records, user().userId)),
};
