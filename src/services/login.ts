import type { Code } from '@/base/codes';
import type { UserRecord } from '@/base/session';
import { type Value, get, post } from './call';

export interface ThirdLogin {
  /** 0: this third-party account is new, so a phone must be bound to it. */
  flag: Code;
  thirdId: Code;
  usersLoginInfo: UserRecord | null;
}

/** What both ways of registering send. The codes and the task agreement's id may be empty. */
interface Registration {
  invitationCode: string;
  registerProtocolId: Code;
  taskCode: string;
  taskProtocolId: Code;
}

export const postBindPhoneNo = (body: {
  phoneNo: string;
  registerProtocolId: Code;
  thirdId: Code;
  verifyCode: string;
}) => post('/login/bindPhoneNo', body).returns<UserRecord>();
export const getEquipmentCode = () =>
  get('/login/equipmentCode', { registerProtocolId: '' }).returns<UserRecord>();
export const getExit = () => get('/login/exit');
export const getInvitationCodeVerificat = (invitationCode: Value) =>
  get('/login/invitationCodeVerificat', { invitationCode });
/** Answers 0 if the user can register at once; otherwise the task agreement must be played first. */
export const getIsCashUser = (phone: Value, taskCode: Value) =>
  get('/login/isCashUser', { phone, taskCode }).returns<Code>();
export const postLoginNoRegister = (body: Registration & { loginNo: string; password: string }) =>
  post('/login/loginNoRegister', body).returns<UserRecord>();
export const getLoginNoVerificat = (loginNo: Value) => get('/login/loginNoVerificat', { loginNo });
export const postOneLogin = (body: { loginToken: string; registerProtocolId: Code }) =>
  post('/login/oneLogin', body).returns<UserRecord>();
export const postPhoneAndPwd = (body: { loginNo: string; password: string }) =>
  post('/login/phoneAndPwd', body).returns<UserRecord>();
export const postPhoneAndVerifyCode = (body: { phone: string; verifyCode: string }) =>
  post('/login/phoneAndVerifyCode', body).returns<UserRecord>();
export const postPhoneRegister = (body: Registration & { phone: string; verifyCode: string }) =>
  post('/login/phoneRegister', body).returns<UserRecord>();
export const getRefresh = () => get('/login/refresh').returns<UserRecord>();
export const getSendPhoneVerifyCode = (phone: Value) => get('/login/sendPhoneVerifyCode', { phone });
export const postThirdLogin = (body: { thirdKey: string; thirdType: Code }) =>
  post('/login/thirdLogin', body).returns<ThirdLogin>();
export const getUrlZFB = () => get('/zfb/getUrlZFB').returns<string>();
