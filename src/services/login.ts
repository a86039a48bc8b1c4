import type { Code } from '@/base/codes';
import type { UserRecord } from '@/base/session';
import { type Body, type Value, get, post } from './call';

export interface ThirdLogin {
  /** 0: nobody uses this outside account yet, a phone must be bound to it. */
  flag: Code;
  thirdId: Code;
  usersLoginInfo: UserRecord | null;
}

export const postBindPhoneNo = (body: Body<'phoneNo' | 'registerProtocolId' | 'thirdId' | 'verifyCode'>) =>
  post<UserRecord>('/login/bindPhoneNo', body);
export const getEquipmentCode = () => get<UserRecord>('/login/equipmentCode', { registerProtocolId: '' });
export const getExit = () => get('/login/exit');
export const getInvitationCodeVerificat = (invitationCode: Value) =>
  get('/login/invitationCodeVerificat', { invitationCode });
/** Answers 0 when nothing stands before the registration, else the task agreement must be heard first. */
export const getIsCashUser = (phone: Value, taskCode: Value) =>
  get<Code>('/login/isCashUser', { phone, taskCode });
export const postLoginNoRegister = (
  body: Body<
    'invitationCode' | 'loginNo' | 'password' | 'registerProtocolId' | 'taskCode' | 'taskProtocolId'
  >,
) => post<UserRecord>('/login/loginNoRegister', body);
export const getLoginNoVerificat = (loginNo: Value) => get('/login/loginNoVerificat', { loginNo });
export const postOneLogin = (body: Body<'loginToken' | 'registerProtocolId'>) =>
  post<UserRecord>('/login/oneLogin', body);
export const postPhoneAndPwd = (body: Body<'loginNo' | 'password'>) =>
  post<UserRecord>('/login/phoneAndPwd', body);
export const postPhoneAndVerifyCode = (body: Body<'phone' | 'verifyCode'>) =>
  post<UserRecord>('/login/phoneAndVerifyCode', body);
export const postPhoneRegister = (
  body: Body<
    'phone' | 'verifyCode' | 'invitationCode' | 'registerProtocolId' | 'taskProtocolId' | 'taskCode'
  >,
) => post<UserRecord>('/login/phoneRegister', body);
export const getRefresh = () => get<UserRecord>('/login/refresh');
export const getSendPhoneVerifyCode = (phone: Value) => get('/login/sendPhoneVerifyCode', { phone });
export const postThirdLogin = (body: Body<'thirdKey' | 'thirdType'>) =>
  post<ThirdLogin>('/login/thirdLogin', body);
export const getUrlZFB = () => get<string>('/zfb/getUrlZFB');
