/*
 * Builds one sample creator's payout history: bank cards, withdrawals and the ledger rows that
 * match them. The `withdraw` helper records a withdrawal and books its rows through `add`, so both
 * lists grow together and their lengths supply the number suffixes. Rows come out in the order
 * they are booked, newest month first, not sorted by time.
 */
import { DAY, formatTime, HOUR, MINUTE } from '../core/time';
import type { Account, EntryKind, LedgerEntry } from './ledger';
import { orderNumber } from './orders';
import { stableNumber } from './seeding';

/** `logo` names a file in media/bank. The last one takes every number that no other bank claims. */
export const BANKS = [
  { logo: 'industrial', name: '工商银行', prefixes: ['622202', '621226'] },
  { logo: 'agricultural', name: '农业银行', prefixes: ['622848'] },
  { logo: 'construction', name: '建设银行', prefixes: ['621700'] },
  { logo: 'merchants', name: '招商银行', prefixes: ['622588', '621483'] },
  { logo: 'postal', name: '邮储银行', prefixes: ['621098'] },
  { logo: 'other', name: '储蓄卡', prefixes: [''] },
];

export interface BankCard {
  id: string;
  userId: string;
  holder: string;
  bankNo: string;
  isDefault: boolean;
}

export interface Withdrawal {
  payNo: string;
  userId: string;
  account: 'income' | 'taskIncome';
  /** Hundredths, the fee included. */
  amount: number;
  /** A copy: the card may be unbound later. */
  card: Pick<BankCard, 'holder' | 'bankNo'>;
  createdAt: number;
  /** When the bank answers. */
  endsAt: number;
  state: 'pending' | 'paid' | 'failed';
}

export const RETURN_REASON = '收款账户状态异常，款项已退回';

const CREATOR = '10002';

const bankCards = (): BankCard[] => [
  { id: '701', userId: CREATOR, holder: '周建国', bankNo: '6228480462817305516', isDefault: true },
  { id: '702', userId: CREATOR, holder: '周建国', bankNo: '6225880283946172', isDefault: false },
  { id: '703', userId: CREATOR, holder: '周建华', bankNo: '6217003810052640000', isDefault: false },
];

export const withdrawalText = ({ card }: Pick<Withdrawal, 'card'>) =>
  `提现到尾号${card.bankNo.slice(-4)}的银行卡`;

/** The creator's cards, and two years in which he sold, moved the coins out and withdrew them every month. */
export function seedWallet(now: number) {
  const cards = bankCards();
  const withdrawals: Withdrawal[] = [];
  const entries: LedgerEntry[] = [];

  // `amount` is signed: negative takes money out of `account`. `more` is spread last, so it can
  // replace the generated `orderNo`.
  const add = (
    time: number,
    account: Account,
    kind: EntryKind,
    amount: number,
    describes: string,
    more = {},
  ) => {
    const orderNo = orderNumber(time, String(60_001 + entries.length));
    entries.push({
      ownerId: CREATOR,
      account,
      kind,
      amount,
      describes,
      orderNo,
      createTime: formatTime(time),
      ...more,
    });
  };
  const withdraw = (
    createdAt: number,
    amount: number,
    state: Withdrawal['state'],
    account: Withdrawal['account'] = 'income',
  ) => {
    const payNo = orderNumber(createdAt, String(70_001 + withdrawals.length));
    // A failed withdrawal uses the third card, whose holder differs from that of the other two.
    const card = cards[state === 'failed' ? 2 : 0]!;
    const endsAt = createdAt + 20 * HOUR;
    // Replaces the row's own number, so a withdrawal and its return both carry the `payNo`.
    const numbers = { orderNo: payNo, objId: payNo };
    withdrawals.push({ payNo, userId: CREATOR, account, amount, card, createdAt, endsAt, state });
    add(createdAt, account, 'withdrawal', -amount, withdrawalText({ card }), numbers);
    // The return is a second, positive row dated 20 hours later; the first stays, and the two
    // cancel out.
    if (state === 'failed') add(endsAt, account, 'withdrawalReturned', amount, RETURN_REASON, numbers);
  };

  for (let month = 1; month <= 24; month++) {
    const time = now - (month * 30 + 8) * DAY - stableNumber(`sold ${month}`, 0, 300) * MINUTE;
    // With a stable number of 3, 14,448 is sold, moved to `income` a day later and withdrawn the
    // day after, so each month nets to zero.
    const earned = stableNumber(`copies ${month}`, 2, 14) * 4816;
    add(time, 'earnedCoins', 'sale', earned, '高处作业人员必修');
    add(time + DAY, 'earnedCoins', 'transferOut', -earned, '转出到经营收益');
    // Both sides of the transfer have the kind `transferOut`; only account and sign differ.
    add(time + DAY, 'income', 'transferOut', earned, '由经营Quoricoin转入');
    withdraw(time + 2 * DAY + 17 * MINUTE, earned, 'paid');
  }
  withdraw(now - 9 * DAY, 6000, 'paid', 'taskIncome');
  withdraw(now - 5 * DAY, 20_000, 'paid');
  withdraw(now - 2 * DAY, 15_000, 'failed');
  // Started 40 minutes ago, so its `endsAt` is still over 19 hours ahead. With the two above,
  // `income` ends 30,000 lower: 20,000 paid, 10,000 pending, and the failed 15,000 returned.
  withdraw(now - 40 * MINUTE, 10_000, 'pending');

  return { entries, tables: { bankCards: cards, withdrawals } };
}
