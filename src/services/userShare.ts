import type { Reader } from './articles';
import { type Body, type Value, get, post } from './call';
import type { Page } from './request';
import type { EarnedMedal } from './userMedal';

/** The friend whose invitation code the user has entered. */
export type Superior = Partial<Record<'nickname' | 'headUrl' | 'phoneNo', string | null>>;

export const getAddInvitationCode = (invitationCode: Value) =>
  get('/user/addInvitationCode', { invitationCode });
export const getAddUserAlias = (userAlias: Value, userId: Value) =>
  get('/user/addUserAlias', { userAlias, userId });
export const getDistributorListPage = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/user/distributorListPage', { limit, page, queryAllCount });
export const postAddBatch = (body: Body<'friendUserName' | 'friendUserPhoneNo'>[]) =>
  post('/user/myFriend/addBatch', body);
export const getMyFriendList = () => get('/user/myFriend/list');
export const getUserMySuperior = () => get('/user/mySuperior').returns<Superior>();
export const getRankingList = (limit: Value, page: Value, type: Value, userId: Value) =>
  get('/user/rankingList', { limit, page, type, userId });
export const postShare = (body: Body<'objId' | 'shareType'>) =>
  post('/user/share', body).returns<EarnedMedal>();
export const getShareRecordListPage = (limit: Value, page: Value, objId: Value) =>
  get('/user/shareRecord/listPage', { limit, page, objId, shareType: 3 }).returns<Page<Reader>>();
export const getSignInAwardList1 = (limit: Value, page: Value, isFinish: Value, queryAllCount: Value) =>
  get('/user/signInAwardList1_1', { limit, page, isFinish, queryAllCount });
