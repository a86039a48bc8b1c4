import { type Code, isOneOf, sameCode } from '@/base/codes';
import type { Amount } from '@/base/money';
import { type AccountRecord, getUserAccountListPage } from '@/services/userAccount';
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

/** For `sendOnce`: reads the number of the newest cash order of this kind, empty if there is none. */
export const newestOrderNo = async (operation: number) => {
  const records = await pageOf(getUserAccountListPage(10, 1));
  const newest = records.find(({ operationType }) => sameCode(operationType, operation));
  return String(newest?.objId ?? newest?.orderNo ?? '');
};

export const signedAmount = (direction: Code, money: Amount) =>
  `${sameCode(direction, 1) ? '+' : '-'}${money ?? 0}`;

/** Opens the withdrawal behind a record of these kinds, or else the record itself. */
export function openRecord(record: AccountRecord, withdrawalKinds: number[]) {
  if (record.objId != null && isOneOf(record.operationType, withdrawalKinds)) {
    go.open('TransactionDetail', { orderNo: record.objId });
  } else go.push('TransactionResult', { item: record });
}
