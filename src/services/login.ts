import type { UserRecord } from '../base/session';
import { type Body, type Value, get, post } from './call';

export const postBindPhoneNo = (body: Body<'phoneNo' | 'registerProtocolId' | 'thirdId' | 'verifyCode'>) =>
  post('/login/bindPhoneNo', body);
export const getEquipmentCode = () => get('/login/equipmentCode', { registerProtocolId: '' });
export const getExit = () => get('/login/exit');
export const getInvitationCodeVerificat = (invitationCode: Value) =>
  get('/login/invitationCodeVerificat', { invitationCode });
export const getIsCashUser = (phone: Value, taskCode: Value) => get('/login/isCashUser', { phone, taskCode });
export const postLoginNoRegister = (
  body: Body<
    'invitationCode' | 'loginNo' | 'password' | 'registerProtocolId' | 'taskCode' | 'taskProtocolId'
  >,
) => post('/login/loginNoRegister', body);
export const getLoginNoVerificat = (loginNo: Value) => get('/login/loginNoVerificat', { loginNo });
export const postOneLogin = (body: Body<'loginToken' | 'registerProtocolId'>) =>
  post('/login/oneLogin', body);
export const postPhoneAndPwd = (body: Body<'loginNo' | 'password'>) => post('/login/phoneAndPwd', body);
export const postPhoneAndVerifyCode = (body: Body<'phone' | 'verifyCode'>) =>
  post('/login/phoneAndVerifyCode', body);
export const postPhoneRegister = (
  body: Body<
    'phone' | 'verifyCode' | 'invitationCode' | 'registerProtocolId' | 'taskProtocolId' | 'taskCode'
  >,
) => post('/login/phoneRegister', body);
export const getRefresh = () => get<UserRecord>('/login/refresh');
export const getSendPhoneVerifyCode = (phone: Value) => get('/login/sendPhoneVerifyCode', { phone });
export const postThirdLogin = (body: Body<'thirdKey' | 'thirdType'>) => post('/login/thirdLogin', body);
export const getUrlZFB = () => get('/zfb/getUrlZFB');
