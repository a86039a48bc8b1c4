import type { Code } from '@/base/codes';
import { type Value, get } from './call';
import type { Page } from './request';
import type { Subsidy } from './userTask';

/** What the user can claim. */
export interface Unclaimed {
  /** 1: already claimed. */
  unclaimedFlag: Code;
  unclaimedSubsidyList: (Subsidy & { id: Code })[] | null;
}

/** A subsidy that the user holds. */
export interface SubsidyRecord extends Subsidy {
  subsidyId: Code;
  /** Identifies the user's copy. */
  subsidyRecordId: Code;
  subsidyName: string;
  subsidyEndTime: string;
  instructions: string;
  /** 0 usable, 1 used, 3 given away, else expired. */
  useStatus: Code;
  /** 1 new, else about to expire. */
  timeStatus: Code;
  isGiftSupported: Code;
  shareTitle: string;
  shareImgUrl: string;
  shareLink: string;
  /** The order that used it. */
  orderId: Code | null;
  orderStatus: Code | null;
}

export const getCartGoodsSubsidys = (goodsIds: Value, scIds?: string) =>
  get('/subsidy/cartGoodsSubsidys', { goodsIds, ...(scIds ? { scIds } : {}) }).returns<SubsidyRecord[]>();
export const getGoodsSubsidys = (comboId: Value, payCount: Value, subsidyRecordId: Value) =>
  get('/subsidy/goodsSubsidys', { comboId, payCount, subsidyRecordId }).returns<SubsidyRecord[]>();
export const getMySubsidys = (limit: number, page: number) =>
  get('/subsidy/mySubsidys', { limit, page }).returns<Page<SubsidyRecord>>();
export const getSubsidyReceive = (ids: Value) => get('/subsidy/receive', { ids });
export const getUnclaimedList = () => get('/subsidy/unclaimedList').returns<Unclaimed>();
