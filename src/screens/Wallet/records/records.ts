import { type Code, isOneOf, sameCode } from '@/base/codes';
import { type Amount, toCents } from '@/base/money';
import { type AccountRecord, getUserAccountListPage } from '@/services/userAccount';
import { go } from '@/shell/go';
import { pageOf } from '@/shell/pageOf';
import { addedRow } from '@/shell/traces';

/** The `operationType`s that are treated specially. */
export const OPERATION = {
  exchange: 2,
  transferOut: 3,
  taskReward: 5,
  withdrawal: 6,
  withdrawalReturned: 12,
  otherWithdrawal: 13,
};

const orderNoOf = ({ objId, orderNo }: AccountRecord) => String(objId ?? orderNo ?? '');

/** For `sendOnce`: a new cash move of this kind and amount. */
export const newMove = <Data>(operation: number, money: Amount, dataOf: (orderNo: string) => Data) =>
  addedRow(
    () => pageOf(getUserAccountListPage(20, 1)),
    (record) => `${record.createTime} ${orderNoOf(record)}`,
    (record) =>
      sameCode(record.operationType, operation) && toCents(record.money) === toCents(money)
        ? dataOf(orderNoOf(record))
        : undefined,
  );

export const signedAmount = (direction: Code, money: Amount) =>
  `${sameCode(direction, 1) ? '+' : '-'}${money ?? 0}`;

/** Opens the withdrawal behind a record of these kinds, or else the record itself. */
export function openRecord(record: AccountRecord, withdrawalKinds: number[]) {
  if (record.objId != null && isOneOf(record.operationType, withdrawalKinds)) {
    go.open('TransactionDetail', { orderNo: record.objId });
  } else go.push('TransactionResult', { item: record });
}
