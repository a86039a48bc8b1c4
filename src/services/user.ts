/*
 * Describes the calls under `/user` and the shapes they send and receive. Each function only names
 * a path and its parameters and hands them to `get` or `post`; where the answer is used, `returns`
 * gives it a type. That type is a statement to the compiler, so it has to be kept in step with the
 * backend by hand. No state is held here.
 */
import type { Code } from '@/base/codes';
import type { UserRecord } from '@/base/session';
import { type Value, get, post } from './call';

/**
 * The answer of `postBindThird`. When a phone is still needed, its `thirdId` is passed on to
 * `postBindPhoneForThird`, which answers with a user record.
 */
export interface ThirdBinding {
  /** 0: a phone must be bound together with `thirdId`. */
  flag: Code;
  thirdId: Code;
}

/** The `thirdType` of the WeChat official account that a creator's articles are synced to. */
export const OFFICIAL_ACCOUNT = 11;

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

/**
 * The names of these four fields are all in the list that `masked` hides. A renamed field would
 * appear in the debug log in plain text until that list is changed too.
 */
export interface IdentityCardForm {
  idName: string;
  idNo: string;
  cardContraryUrl: string;
  cardFrontUrl: string;
}

export interface ReminderSwitches {
  isAttestationRemind?: Code;
  isAttestationFailRemind?: Code;
  isAttestationPrizeRemind?: Code;
}

/**
 * `as const` keeps the names as literal types, and `ProfileUpdate` takes its keys from them.
 * Adding a name here therefore also allows it in the body of `postUpdate`.
 */
export const PROFILE_FIELDS = [
  'nickname',
  'age',
  'profession',
  'headUrl',
  'province',
  'city',
  'counties',
  'maritalStatus',
  'childrenStatus',
  'birthday',
] as const;

/**
 * Every value is a string, the age included; `postUpdate` accepts any subset of the fields.
 */
export type ProfileUpdate = Record<(typeof PROFILE_FIELDS)[number], string>;

export const postAddAttestation = (body: IdentityCardForm) => post('/user/addAttestation', body);
export const postAddJuvenilePwd = (body: { isJuvenile: number; juvenilePwd: string }) =>
  post('/user/addJuvenilePwd', body);
export const postAddPwd = (body: { paymentPwd: string }) => post('/user/addPwd', body);
/**
 * `signIn.ts` exports functions with this name and with the names `getSignIn` and
 * `getSignInAwardList`, but for paths under `/signIn` and with typed answers. The import decides
 * which endpoint is called.
 */
export const getAddSignIn = () => get('/user/addSignIn');
export const getAddUseTime = (dateTime: Value) => get('/user/addUseTime', { dateTime });
export const postAddUserFeedback = (body: { feedbackContent: string }) => post('/user/addUserFeedback', body);
export const getAiUpdateSurplusNum = () =>
  get('/user/aiUpdateSurplusNum').returns<{ totalNum: number; usedNum: number }>();
export const postBindPhoneForThird = (body: { phoneNo: string; thirdId?: Code; verifyCode: string }) =>
  post('/user/bindPhoneForThird', body).returns<UserRecord>();
export const postBindThird = (body: { thirdKey: string; thirdType: Code }) =>
  post('/user/bindThird', body).returns<ThirdBinding>();
export const postForgetPassword = (body: { password: string; phoneNo: string; verifyCode: string }) =>
  post('/user/forgetPassword', body);
export const postUserForgetPwd = (body: { phone?: string; appPwd?: string; paymentPwd?: string }) =>
  post('/user/forgetPwd', body);
export const getCourseTrialNum = () => get('/user/getCourseTrialNum').returns<number>();
export const getThirdInfo = () => get('/user/getThirdInfo').returns<ThirdInfo[]>();
export const getUserHomepageInfo = (userId: Value) =>
  get('/user/getUserHomepageInfo', { userId }).returns<HomepageInfo>();
export const postGetpublishedNum = () =>
  post('/user/getpublishedNum').returns<{ usedCount: number; totalCount: number }>();
export const postUserLookVideo = (body: object) => post('/user/lookVideo', body);
/**
 * Sent with `get` despite its name, so the code travels in the query string. `masked` recognises
 * it by the key: `juvenilePwd=b6af` is logged as `juvenilePwd=***`.
 */
export const postOpenOrCloseJuvenile = (juvenilePwd: Value) =>
  get('/user/openOrCloseJuvenile', { juvenilePwd });
export const postPersonalization = (body: ReminderSwitches) => post('/user/personalization/update', body);
export const getsSveUserTryRecord = (courseId: Value) => get('/user/saveUserTryRecord', { courseId });
export const getSignIn = () => get('/user/signIn');
export const getSignInAwardList = () => get('/user/signInAwardList');
export const getUnboundThird = (thirdType: Value) => get('/user/unboundThird', { thirdType });
export const postUpdate = (body: Partial<ProfileUpdate>) => post('/user/update', body);
export const postUpdatePhoneNo = (body: { verifyCode: string; phone: string; protocolId?: Code }) =>
  post('/user/updatePhoneNo', body).returns<UserRecord>();
/**
 * The old and new password must be of the same kind: a body with `paymentOldPwd` and `appPwd` fits
 * neither side of the union and doesn't compile.
 */
export const postUpdatePwd = (
  body: { paymentOldPwd: string; paymentPwd: string } | { appOldPwd: string; appPwd: string },
) => post('/user/updatePwd', body);
export const getUserAttestation = () => get('/user/userAttestation').returns<Attestation>();
export const postVerificationPhoneNo = (body: { verifyCode: string; phone: string }) =>
  post('/user/verificationPhoneNo', body);
