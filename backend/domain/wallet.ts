/*
 * Moves money between a user's own accounts and presents the ledger behind them. The two public
 * moves check the wallet right, parse the amount into hundredths and hand over to one transfer,
 * which writes a debit and a matching credit. For reading, entries are filtered first and then
 * turned into totals or rows. A ledger amount is signed, and that sign alone decides whether an
 * entry counts as income or expense.
 */
import type { AccountRecord } from '@/services/userAccount';
import type { Context } from '../core/call';
import { formatAmount, sumOf } from '../core/numbers';
import type { Records } from '../records';
import { type Account, ENTRY_KINDS, type EntryKind, FUND_TYPES, type LedgerEntry } from '../records/ledger';
import type { User } from '../records/users';
import { credit, debit, entriesOf, newOrderNo, parseAmount } from './ledger';
import { requireRight } from './users';

/** An account, and what its entry says. */
type Side = [account: Account, describes: string];

/** Moves hundredths between two accounts of one owner. */
export function transfer(
  context: Context,
  ownerId: string,
  kind: EntryKind,
  amount: number,
  from: Side,
  to: Side,
) {
  // Both entries share one order number, so the two halves of a move can be matched later.
  const move = { ownerId, kind, amount, orderNo: newOrderNo(context) };
  // The debit goes first: if it throws, the credit is never reached and no money appears from
  // nowhere.
  debit(context, { ...move, account: from[0], describes: from[1] });
  credit(context, { ...move, account: to[0], describes: to[1] });
}

export function moveEarnedCoinsToIncome(context: Context, user: User, money: string) {
  requireRight(user, 'myWallet');
  transfer(
    context,
    user.userId,
    'transferOut',
    parseAmount(money),
    ['earnedCoins', '转出到经营收益'],
    ['income', '由经营Quoricoin转入'],
  );
}

/**
 * The same parsed amount is used on both sides, so cash becomes coins one to one.
 */
export function exchangeCashForCoins(context: Context, user: User, money: string) {
  requireRight(user, 'myWallet');
  transfer(
    context,
    user.userId,
    'exchange',
    parseAmount(money),
    ['cash', '兑换为 Quoricoin'],
    ['coins', '由余额兑换'],
  );
}

/** An empty or missing value matches everything. */
interface Filter {
  fundType?: string;
  /** "1" income, "2" expenses. */
  direction?: string;
  /** Codes of entry kinds, joined by commas. */
  kinds?: string;
  year?: string;
  month?: string;
}

/**
 * A zero amount counts as 2, an expense.
 */
const directionOf = ({ amount }: LedgerEntry) => (amount > 0 ? 1 : 2);

/** An owner's entries, newest first. */
export function findEntries(records: Records, ownerId: string, filter: Filter = {}) {
  const { fundType, direction, kinds, year, month } = filter;
  // Matched as a prefix of createTime: year 2024 alone gives "2024-", with month 03 it gives
  // "2024-03". A month without a year is ignored. The month must be written the way createTime
  // writes it.
  const period = year ? `${year}-${month ?? ''}` : '';
  // The filter makes a new array, so reversing it leaves the ledger's own order alone.
  return entriesOf(records, ownerId)
    .filter(
      (entry) =>
        entry.createTime.startsWith(period) &&
        (!fundType || FUND_TYPES[entry.account] === fundType) &&
        (!direction || String(directionOf(entry)) === direction) &&
        (!kinds || kinds.split(',').includes(String(ENTRY_KINDS[entry.kind].code))),
    )
    .reverse();
}

export function totalsOf(entries: LedgerEntry[]) {
  // Clamping at zero drops the entries of the other sign. With 500 and -200, sign 1 adds 500 + 0
  // and sign -1 adds 0 + 200, so both totals come out positive.
  const sum = (sign: 1 | -1) => sumOf(entries, ({ amount }) => Math.max(sign * amount, 0));
  return { income: formatAmount(sum(1)), expend: formatAmount(sum(-1)) };
}

/** The kinds that can occur in each type of account. */
export const KINDS_BY_FUND = new Map<string, EntryKind[]>(
  Object.entries({
    coin: ['topUp', 'exchange', 'purchase', 'sale', 'commission', 'taskReward', 'transferOut', 'refund'],
    rmb: [
      'topUp',
      'exchange',
      'transferOut',
      'taskReward',
      'withdrawal',
      'withdrawalReturned',
      'serviceOrder',
      'refund',
    ],
    company: ['companyTopUp', 'companyTransfer', 'procurement', 'marketing', 'refund'],
  }),
);

export const kindRow = (kind: EntryKind) => ({
  operationType: ENTRY_KINDS[kind].code,
  operationTypeName: ENTRY_KINDS[kind].name,
});

/**
 * The money is shown without its sign; incomeType carries the direction instead.
 */
export const entryRow = (entry: LedgerEntry): AccountRecord => ({
  ...kindRow(entry.kind),
  createTime: entry.createTime,
  money: formatAmount(Math.abs(entry.amount)),
  incomeType: directionOf(entry),
  describes: entry.describes,
  objId: entry.objId ?? null,
  orderNo: entry.orderNo,
  fundType: FUND_TYPES[entry.account],
  companyName: entry.companyName ?? null,
});
