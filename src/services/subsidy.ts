import type { Code } from '@/base/codes';
import { type Value, get } from './call';
import type { Subsidy } from './userTask';

/** What the user can claim. */
export interface Unclaimed {
  /** 1: already claimed. */
  unclaimedFlag: Code;
  unclaimedSubsidyList: (Subsidy & { id: Code })[] | null;
}

export const getCartGoodsSubsidys = (goodsIds: Value) => get('/subsidy/cartGoodsSubsidys', { goodsIds });
export const getGoodsSubsidys = (comboId: Value, payCount: Value, subsidyRecordId: Value) =>
  get('/subsidy/goodsSubsidys', { comboId, payCount, subsidyRecordId });
export const getMySubsidys = (limit: Value, page: Value) => get('/subsidy/mySubsidys', { limit, page });
export const getSubsidyReceive = (ids: Value) => get('/subsidy/receive', { ids });
export const getUnclaimedList = () => get('/subsidy/unclaimedList').returns<Unclaimed>();
