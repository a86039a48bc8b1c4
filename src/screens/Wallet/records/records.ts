import { type Code, isOneOf, sameCode } from '@/base/codes';
import type { Amount } from '@/base/money';
import type { AccountRecord } from '@/services/userAccount';
import { go } from '@/shell/go';

/** The `operationType`s that are treated specially. */
export const OPERATION = {
  exchange: 2,
  transferOut: 3,
  taskReward: 5,
  withdrawal: 6,
  withdrawalReturned: 12,
  otherWithdrawal: 13,
};

export const signedAmount = (direction: Code, money: Amount) =>
  `${sameCode(direction, 1) ? '+' : '-'}${money ?? 0}`;

/** Opens the withdrawal behind a record of these kinds, or else the record itself. */
export function openRecord(record: AccountRecord, withdrawalKinds: number[]) {
  if (record.objId != null && isOneOf(record.operationType, withdrawalKinds)) {
    go.open('TransactionDetail', { orderNo: record.objId });
  } else go.push('TransactionResult', { item: record });
}
