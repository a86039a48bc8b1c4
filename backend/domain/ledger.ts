import { type Context, refuse } from '../core/call';
import { formatTime } from '../core/time';
import type { Records } from '../records';
import { type Account, FUND_TYPES, type LedgerEntry } from '../records/ledger';
import { orderNumber } from '../records/orders';
import type { User } from '../records/users';
import { notifyOfMoney } from './messages';

/** An owner's entries in all accounts, oldest first. */
export const entriesOf = ({ ledger }: Records, ownerId: string) =>
  ledger.filter((entry) => entry.ownerId === ownerId);

/** Hundredths. No balance is stored: it is the opening amount plus the entries. */
export const balanceOf = (records: Records, ownerId: string, account: Account) =>
  entriesOf(records, ownerId)
    .filter((entry) => entry.account === account)
    .reduce((sum, { amount }) => sum + amount, records.openingBalances[ownerId]?.[account] ?? 0);

/** `amount` is positive hundredths. Without an `orderNo` the move gets a number of its own. */
type Move = Omit<LedgerEntry, 'createTime' | 'orderNo'> & {
  orderNo?: string;
  /** Shown in the owner's message, e.g. why a withdrawal was returned. */
  reason?: string;
};

export const newOrderNo = ({ now, newId }: Context) => orderNumber(now, newId());

function addEntry(context: Context, { orderNo = newOrderNo(context), reason, ...move }: Move, sign: 1 | -1) {
  const { records, now } = context;
  const { ownerId, account, kind, amount } = move;
  if (!Number.isSafeInteger(amount) || amount < 0) refuse('金额不正确');
  const isRepeat = entriesOf(records, ownerId).some(
    (entry) => entry.orderNo === orderNo && entry.account === account && entry.kind === kind,
  );
  if (isRepeat) refuse('该订单已处理，请勿重复提交');
  if (balanceOf(records, ownerId, account) + sign * amount < 0) {
    refuse(FUND_TYPES[account] === 'coin' ? 'Quoricoin余额不足' : '账户余额不足');
  }
  if (!amount) return;
  const entry = { ...move, orderNo, amount: sign * amount, createTime: formatTime(now) };
  records.ledger.push(entry);
  notifyOfMoney(context, entry, reason);
}

/** Refuses a second entry of one kind for the same order and account. */
export const credit = (context: Context, move: Move) => addEntry(context, move, 1);

/** Also refuses a short balance, so call it before changing anything else. */
export const debit = (context: Context, move: Move) => addEntry(context, move, -1);

/** A typed amount as positive hundredths. */
export function parseAmount(text: string) {
  const cents = /^\d{1,9}(\.\d{1,2})?$/.test(text) ? Math.round(Number(text) * 100) : 0;
  return cents || refuse('请输入正确的金额');
}

export function checkPaymentPassword({ hidden }: User, digest: string) {
  if (!hidden.paymentPwd) refuse('请先设置支付密码');
  if (hidden.paymentPwd !== digest) refuse('支付密码错误');
}
