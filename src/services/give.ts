/*
 * Builds the GET requests for copies of goods that can be given away: claiming one, fetching what
 * is needed to share one, sending one to a phone number, and paging through stock and past gifts.
 * `giveType` takes its codes from `GIVE_TYPE`.
 */
import type { Code } from '@/base/codes';
import { type Value, get } from './call';
import type { Page } from './request';

/** Where a copy comes from. */
export const GIVE_TYPE = { bought: 1, received: 2 };

/**
 * Row type of both `getMyGivePcListPage` and `getMyObtainListPage`, so a change here affects both
 * lists.
 */
export interface GiftStockRecord {
  id: Code;
  parentId?: Code | null;
  goodsName: string;
  goodsPicUrl?: string | null;
  payCount?: Code | null;
  /** Copies still available. */
  surplusCount?: Code | null;
  sumCount?: Code | null;
}

export interface GiveAwayRecord {
  courseNameDesc: string;
  giveNum: Code;
  createTime: string;
  userName: string;
}

/**
 * Fixes `giveType` at 2, the code of `GIVE_TYPE.received`, so callers pass only the id.
 */
export const getGiveGain = (id: Value) => get('/give/pc/gain', { giveType: 2, id });
export const getShareInfo = (giveType: Value, id: Value) => get('/give/pc/getShareInfo', { giveType, id });
export const getMyCourseRdListPage = (limit: number, page: number) =>
  get('/give/pc/myCourseRdListPage', { limit, page }).returns<Page<GiveAwayRecord>>();
export const getMyGivePcListPage = (limit: number, page: number) =>
  get('/give/pc/myGivePcListPage', { limit, page }).returns<Page<GiftStockRecord>>();
export const getMyGiveRdListPage = (limit: number, page: number) =>
  get('/give/pc/myGiveRdListPage', { limit, page });
export const getMyObtainListPage = (limit: number, page: number) =>
  get('/give/pc/myObtainListPage', { limit, page }).returns<Page<GiftStockRecord>>();
/**
 * Unlike `getGiveGain`, leaves `giveType` to the caller.
 */
export const getPhoneGive = (giveType: Value, id: Value, phone: Value) =>
  get('/give/pc/phoneGive', { giveType, id, phone });
