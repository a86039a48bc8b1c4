/*
 * Covers invitations: the link between a user and their superior, the friends below them,
 * address-book invitations, the income ranking and shares. Codes taken from one answer feed other
 * calls, as when a friend's `userId` is passed on to set their remark. Calls without `returns`
 * leave their answer untyped.
 */
import type { Code } from '@/base/codes';
import type { Reader } from './articles';
import { type Value, get, post } from './call';
import type { Page } from './request';
import type { EarnedMedal } from './userMedal';

/** The friend whose invitation code the user has entered. */
export type Superior = Partial<Record<'nickname' | 'headUrl' | 'phoneNo', string | null>>;

/** A friend who has entered the user's invitation code. */
export interface DistributorRecord {
  userId: Code;
  nickname?: string | null;
  headUrl?: string | null;
  createTime?: string | null;
  /** The user's remark for this friend. */
  userAlias?: string | null;
  /** The commission that this friend has brought. */
  operationAmount?: Code | null;
}

/**
 * Names the picture and nickname differently from `DistributorRecord`, so a row component can't
 * take both without mapping.
 */
export interface RankingRecord {
  userId: Code;
  userHeadImg?: string | null;
  userNickName?: string | null;
  accumulatedIncome: Code;
  shareCount: Code;
}

/**
 * Values for the `type` argument of `getRankingList`.
 */
export const RANKING_TYPE = { shares: 1, income: 2 };

/** Someone invited from the address book; both ids are null until they register. */
export interface FriendRecord {
  /**
   * Can't serve as a list key: two unregistered friends would both have null.
   */
  userId: Code | null;
  friendUserId: Code | null;
  friendUserName: string;
  friendUserPhoneNo: string;
  friendUserHeadUrl?: string | null;
  createTime: string;
  isDistributor: Code;
  isRegistered: Code;
}

export const getAddInvitationCode = (invitationCode: Value) =>
  get('/user/addInvitationCode', { invitationCode });
export const getAddUserAlias = (userAlias: Value, userId: Value) =>
  get('/user/addUserAlias', { userAlias, userId });
/**
 * `total` is added to the ordinary page and may be missing or null, so don't rely on it for
 * paging.
 */
export const getDistributorListPage = (limit: number, page: number, queryAllCount: Value) =>
  get('/user/distributorListPage', { limit, page, queryAllCount }).returns<
    Page<DistributorRecord> & { total?: Code | null }
  >();
/**
 * The body is the bare array, not an object around it.
 */
export const postAddBatch = (body: { friendUserName: string; friendUserPhoneNo: string }[]) =>
  post('/user/myFriend/addBatch', body);
/**
 * May answer null instead of an empty list, so guard before mapping.
 */
export const getMyFriendList = () => get('/user/myFriend/list').returns<FriendRecord[] | null>();
export const getUserMySuperior = () => get('/user/mySuperior').returns<Superior>();
export const getRankingList = (limit: number, page: number, type: Value, userId: Value) =>
  get('/user/rankingList', { limit, page, type, userId }).returns<Page<RankingRecord>>();
export const postShare = (body: { objId: Code; shareType: Code }) =>
  post('/user/share', body).returns<EarnedMedal>();
/**
 * `shareType` is fixed at 3, so shares posted with another type are not asked for here.
 */
export const getShareRecordListPage = (limit: number, page: number, objId: Value) =>
  get('/user/shareRecord/listPage', { limit, page, objId, shareType: 3 }).returns<Page<Reader>>();
export const getSignInAwardList1 = (limit: number, page: number, isFinish: Value, queryAllCount: Value) =>
  get('/user/signInAwardList1_1', { limit, page, isFinish, queryAllCount });
