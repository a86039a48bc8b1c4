import type { Code } from '@/base/codes';
import type { UserRecord } from '@/base/session';
import { type Body, type Value, get, post } from './call';

export interface ThirdBinding {
  /** 0: a phone must be bound together with `thirdId`. */
  flag: Code;
  thirdId: Code;
}

/** A third-party provider, and whether the user has bound an account of it. */
export interface ThirdInfo {
  /** 1 QQ, 2 WeChat, 3 Alipay, 11 WeChat official account. */
  thirdType: Code;
  thirdName: string;
  status: Code;
}

export interface HomepageInfo {
  userName: string;
  userHeadImg: string;
  medalCnt: Code;
  /** The medal worn, if any. */
  medalUrl?: string | null;
  medalName?: string | null;
  /** 1 grey, 2 bronze, else gold. */
  medalLevel?: Code;
}

export interface Attestation {
  idName: string;
  idNo: string;
  /** Why it was refused. */
  auditReason?: string | null;
}

export const postAddAttestation = (body: Body<'idName' | 'idNo' | 'cardContraryUrl' | 'cardFrontUrl'>) =>
  post('/user/addAttestation', body);
export const postAddJuvenilePwd = (body: Body<'isJuvenile' | 'juvenilePwd'>) =>
  post('/user/addJuvenilePwd', body);
export const postAddPwd = (body: Body<'paymentPwd'>) => post('/user/addPwd', body);
export const getAddSignIn = () => get('/user/addSignIn');
export const getAddUseTime = (dateTime: Value) => get('/user/addUseTime', { dateTime });
export const postAddUserFeedback = (body: Body<'feedbackContent'>) => post('/user/addUserFeedback', body);
export const getAiUpdateSurplusNum = () =>
  get('/user/aiUpdateSurplusNum').returns<{ totalNum: number; usedNum: number }>();
export const postBindPhoneForThird = (body: Body<'phoneNo' | 'thirdId' | 'verifyCode'>) =>
  post('/user/bindPhoneForThird', body).returns<UserRecord>();
export const postBindThird = (body: Body<'thirdKey' | 'thirdType'>) =>
  post('/user/bindThird', body).returns<ThirdBinding>();
export const postForgetPassword = (body: Body<'password' | 'phoneNo' | 'verifyCode'>) =>
  post('/user/forgetPassword', body);
export const postUserForgetPwd = (body: Body<'phone' | 'appPwd' | 'paymentPwd'>) =>
  post('/user/forgetPwd', body);
export const getCourseTrialNum = () => get('/user/getCourseTrialNum').returns<number>();
export const getThirdInfo = () => get('/user/getThirdInfo').returns<ThirdInfo[]>();
export const getUserHomepageInfo = (userId: Value) =>
  get('/user/getUserHomepageInfo', { userId }).returns<HomepageInfo>();
export const postGetpublishedNum = () =>
  post('/user/getpublishedNum').returns<{ usedCount: number; totalCount: number }>();
export const postUserLookVideo = (body: Body) => post('/user/lookVideo', body);
export const postOpenOrCloseJuvenile = (juvenilePwd: Value) =>
  get('/user/openOrCloseJuvenile', { juvenilePwd });
export const postPersonalization = (
  body: Body<'isAttestationRemind' | 'isAttestationFailRemind' | 'isAttestationPrizeRemind'>,
) => post('/user/personalization/update', body);
export const getsSveUserTryRecord = (courseId: Value) => get('/user/saveUserTryRecord', { courseId });
export const getSignIn = () => get('/user/signIn');
export const getSignInAwardList = () => get('/user/signInAwardList');
export const getUnboundThird = (thirdType: Value) => get('/user/unboundThird', { thirdType });
export const postUpdate = (
  body: Body<
    | 'nickname'
    | 'age'
    | 'profession'
    | 'headUrl'
    | 'province'
    | 'city'
    | 'counties'
    | 'maritalStatus'
    | 'childrenStatus'
    | 'birthday'
  >,
) => post('/user/update', body);
export const postUpdatePhoneNo = (body: Body<'verifyCode' | 'phone' | 'protocolId'>) =>
  post('/user/updatePhoneNo', body).returns<UserRecord>();
export const postUpdatePwd = (body: Body<'paymentOldPwd' | 'paymentPwd' | 'appPwd' | 'appOldPwd'>) =>
  post('/user/updatePwd', body);
export const getUserAttestation = () => get('/user/userAttestation').returns<Attestation>();
export const postVerificationPhoneNo = (body: Body<'verifyCode' | 'phone'>) =>
  post('/user/verificationPhoneNo', body);
