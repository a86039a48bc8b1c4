import { type Body, type Value, get, post } from './call';

export const postAddUserLookRecord = (body: Body<'lookId' | 'lookTime' | 'sumTime' | 'lookType' | 'type'>) =>
  post('/api/goods/look/addUserLookRecord', body);
export const postLookOver = (body: Body<'lookId' | 'lookTime' | 'sumTime' | 'lookType' | 'type'>) =>
  post('/api/goods/look/lookOver', body);
export const getRecentlyBrowseRecord = (limit: Value, page: Value) =>
  get('/api/goods/look/recentlyBrowseRecord', { limit, page });
