import type * as services from '@/services/collect';
import { type Handlers, refuse } from '../core/call';
import { collectionRows, removeCollected } from '../domain/collections';
import { setCollected } from '../domain/engagement';

export const collect: Handlers<typeof services> = {
  'POST /collect/add': (call) =>
    setCollected(call, call.user(), call.text('collectType'), call.text('objId'), call.text('type') !== '2'),

  'GET /collect/listPage': ({ records, user, text, origin, page }) =>
    page(collectionRows(records, user().userId, text('collectType'), origin)),

  'POST /collect/delAll': ({ records, user, text, body }) => {
    const { userId } = user();
    if (!Array.isArray(body.objIds) || !body.objIds.length) refuse('请选择要删除的收藏');
    removeCollected(records, userId, text('collectType'), body.objIds.map(String));
  },
};
