import { type Body, type Value, get, post } from './call';

export const postBankAdd = (
  body: Body<'idName' | 'bankPhoneNo' | 'idNo' | 'bankNo' | 'bankName' | 'isDefault'>,
) => post('/user/bank/add', body);
export const getBankDel = (id: Value) => get('/user/bank/del', { id });
export const getBankList = () => get('/user/bank/list');
export const postUpdateIsDefault = (body: Body<'isDefault' | 'id'>) =>
  post('/user/bank/updateIsDefault', body);
