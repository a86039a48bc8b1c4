import type { Code } from '@/base/codes';
import type { UserRecord } from '@/base/session';
import { type Body, type Value, get, post } from './call';

export interface ThirdLogin {
  /** 0: this third-party account is new, so a phone must be bound to it. */
  flag: Code;
  thirdId: Code;
  usersLoginInfo: UserRecord | null;
}

export const postBindPhoneNo = (body: Body<'phoneNo' | 'registerProtocolId' | 'thirdId' | 'verifyCode'>) =>
  post('/login/bindPhoneNo', body).returns<UserRecord>();
export const getEquipmentCode = () =>
  get('/login/equipmentCode', { registerProtocolId: '' }).returns<UserRecord>();
export const getExit = () => get('/login/exit');
export const getInvitationCodeVerificat = (invitationCode: Value) =>
  get('/login/invitationCodeVerificat', { invitationCode });
/** Answers 0 if the user can register at once; otherwise the task agreement must be played first. */
export const getIsCashUser = (phone: Value, taskCode: Value) =>
  get('/login/isCashUser', { phone, taskCode }).returns<Code>();
export const postLoginNoRegister = (
  body: Body<
    'invitationCode' | 'loginNo' | 'password' | 'registerProtocolId' | 'taskCode' | 'taskProtocolId'
  >,
) => post('/login/loginNoRegister', body).returns<UserRecord>();
export const getLoginNoVerificat = (loginNo: Value) => get('/login/loginNoVerificat', { loginNo });
export const postOneLogin = (body: Body<'loginToken' | 'registerProtocolId'>) =>
  post('/login/oneLogin', body).returns<UserRecord>();
export const postPhoneAndPwd = (body: Body<'loginNo' | 'password'>) =>
  post('/login/phoneAndPwd', body).returns<UserRecord>();
export const postPhoneAndVerifyCode = (body: Body<'phone' | 'verifyCode'>) =>
  post('/login/phoneAndVerifyCode', body).returns<UserRecord>();
export const postPhoneRegister = (
  body: Body<
    'phone' | 'verifyCode' | 'invitationCode' | 'registerProtocolId' | 'taskProtocolId' | 'taskCode'
  >,
) => post('/login/phoneRegister', body).returns<UserRecord>();
export const getRefresh = () => get('/login/refresh').returns<UserRecord>();
export const getSendPhoneVerifyCode = (phone: Value) => get('/login/sendPhoneVerifyCode', { phone });
export const postThirdLogin = (body: Body<'thirdKey' | 'thirdType'>) =>
  post('/login/thirdLogin', body).returns<ThirdLogin>();
export const getUrlZFB = () => get('/zfb/getUrlZFB').returns<string>();
