import type { Code } from '@/base/codes';
import { type Body, type Value, get, post } from './call';

export interface BankCardRecord {
  id: Code;
  /** The bank's wide logo. */
  iconUrl: string | null;
  bankNo: string | null;
  bankName: string;
  /** Anything but 0 marks the default card for withdrawals. */
  isDefault: Code;
}

export const postBankAdd = (
  body: Body<'idName' | 'bankPhoneNo' | 'idNo' | 'bankNo' | 'bankName' | 'isDefault'>,
) => post('/user/bank/add', body);
export const getBankDel = (id: Value) => get('/user/bank/del', { id });
export const getBankList = () => get('/user/bank/list').returns<BankCardRecord[]>();
export const postUpdateIsDefault = (body: Body<'isDefault' | 'id'>) =>
  post('/user/bank/updateIsDefault', body);
