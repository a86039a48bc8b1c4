/*
 * Typed calls that list, add and delete the user's bank cards and choose the default one, each
 * returning its request.
 */
import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';

export interface BankCardRecord {
  id: Code;
  /** The bank's wide logo. */
  iconUrl: string | null;
  /**
   * Can be null in a listed card, unlike in the form, so a display needs a fallback.
   */
  bankNo: string | null;
  bankName: string;
  /** Anything but 0 marks the default card for withdrawals. */
  isDefault: Code;
}

export interface BankCardForm {
  idName: string;
  bankPhoneNo: string;
  idNo: string;
  bankNo: string;
  bankName: string;
  isDefault: number;
}

export const postBankAdd = (body: BankCardForm) => post('/user/bank/add', body);
export const getBankDel = (id: Value) => get('/user/bank/del', { id });
export const getBankList = () => get('/user/bank/list').returns<BankCardRecord[]>();
export const postUpdateIsDefault = (body: { isDefault: number; id: Code }) =>
  post('/user/bank/updateIsDefault', body);
