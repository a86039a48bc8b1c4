import { type Code, isOneOf, sameCode } from '@/base/codes';
import { type Amount, toCents } from '@/base/money';
import { type AccountRecord, getAccountRecords } from '@/services/userAccount';
import { go } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';

/** The `operationType`s that are treated specially. */
export const OPERATION = {
  exchange: 2,
  transferOut: 3,
  taskReward: 5,
  withdrawal: 6,
  withdrawalReturned: 12,
  otherWithdrawal: 13,
};

/** For `sendOnce`: reads the number of this year's newest cash move of this kind and amount, or an empty text. */
export async function newestOrderNo(operation: number, money: Amount) {
  const year = new Date().getFullYear();
  const records = await pageOf(getAccountRecords(10, 1, 'rmb', '', '', operation, year));
  const newest = records.find((record) => toCents(record.money) === toCents(money));
  return String(newest?.objId ?? newest?.orderNo ?? '');
}

export const signedAmount = (direction: Code, money: Amount) =>
  `${sameCode(direction, 1) ? '+' : '-'}${money ?? 0}`;

/** Opens the withdrawal behind a record of these kinds, or else the record itself. */
export function openRecord(record: AccountRecord, withdrawalKinds: number[]) {
  if (record.objId != null && isOneOf(record.operationType, withdrawalKinds)) {
    go.open('TransactionDetail', { orderNo: record.objId });
  } else go.push('TransactionResult', { item: record });
}
