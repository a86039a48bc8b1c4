import { DAY, formatTime } from '../core/time';
import { ORDER_STATUS, type Order, orderNumber } from './orders';
import type { Package } from './packages';

/** Every account, with its `fundType`. A user owns the "coin" and "rmb" ones, an organisation the others. */
export const FUND_TYPES = {
  /** `coinAmount`: what orders are paid from. */
  coins: 'coin',
  /** `manageCoinAmount`: earned by selling; can be moved to `income`. */
  earnedCoins: 'coin',
  /** `balanceAmount` */
  cash: 'rmb',
  /** `manageAmount`, the operating income: can be withdrawn, or pay a top-up. */
  income: 'rmb',
  /** `taskAmount` */
  taskIncome: 'rmb',
  /** `freezeAmount` */
  frozen: 'rmb',
  /** `entryAmount` */
  pending: 'rmb',
  commonAccount: 'company',
  promoteAccount: 'company',
  tradeAccount: 'company',
  otherAccount: 'company',
} as const;

export type Account = keyof typeof FUND_TYPES;

/** Why money moves: each kind's `operationType` and its name. */
export const ENTRY_KINDS = {
  topUp: { code: 1, name: '充值' },
  exchange: { code: 2, name: '余额兑换' },
  transferOut: { code: 3, name: '经营Quoricoin转出' },
  purchase: { code: 4, name: '购买套餐' },
  taskReward: { code: 5, name: '任务奖励' },
  withdrawal: { code: 6, name: '提现' },
  sale: { code: 7, name: '套餐收益' },
  commission: { code: 8, name: '分销收益' },
  refund: { code: 9, name: '订单退款' },
  serviceOrder: { code: 10, name: '服务订单' },
  withdrawalReturned: { code: 12, name: '提现退回' },
  companyTopUp: { code: 21, name: '线下充值' },
  companyTransfer: { code: 22, name: '账户转账' },
  procurement: { code: 23, name: '课程采购' },
  marketing: { code: 24, name: '营销推广' },
};

export type EntryKind = keyof typeof ENTRY_KINDS;

/** One change of one balance. */
export interface LedgerEntry {
  /** A `userId`, or a `companyId` for an organisation's accounts. */
  ownerId: string;
  account: Account;
  kind: EntryKind;
  /** Hundredths; negative for an expense. */
  amount: number;
  orderNo: string;
  describes: string;
  createTime: string;
  /** The object behind it: a withdrawal's number, or the buyer who earned the owner this. */
  objId?: string;
  companyName?: string;
}

type Balances = Record<string, Partial<Record<Account, number>>>;

/** Today's balances. The opening amounts are worked out from them, so history can be added freely. */
const BALANCES: Balances = {
  10001: { coins: 20_000, earnedCoins: 1860, cash: 5880, taskIncome: 1500 },
  10002: {
    coins: 200,
    earnedCoins: 26_450,
    cash: 126_050,
    income: 38_000,
    taskIncome: 8000,
    frozen: 5000,
    pending: 1280,
  },
  10003: { coins: 6000 },
  501: { commonAccount: 3_860_000, promoteAccount: 820_000, tradeAccount: 1_250_000, otherAccount: 60_000 },
};

type Row = [
  ownerId: string,
  daysAgo: number,
  account: Account,
  kind: EntryKind,
  amount: number,
  describes: string,
  more?: Partial<LedgerEntry>,
];

// prettier-ignore
const HISTORY: Row[] = [
  ['10001', 97, 'coins', 'topUp', 7000, '微信支付'],
  ['10001', 42, 'coins', 'topUp', 13_600, '支付宝支付'],
  ['10001', 20, 'taskIncome', 'taskReward', 1500, '完成“居家消防自查”任务', { companyName: '杭州市西湖区消防协会' }],
  ['10001', 6, 'cash', 'exchange', -2000, '兑换为 Quoricoin'],
  ['10001', 6, 'coins', 'exchange', 2000, '由余额兑换'],
  ['10001', 0, 'coins', 'topUp', 3000, '微信支付'],
  ['10002', 60, 'coins', 'topUp', 3000, '微信支付'],
  ['10002', 33, 'earnedCoins', 'sale', 14_448, '高处作业人员必修'],
  ['10002', 15, 'earnedCoins', 'transferOut', -20_000, '转出到经营收益'],
  ['10002', 15, 'income', 'transferOut', 20_000, '由经营Quoricoin转入'],
  ['10002', 10, 'coins', 'topUp', 3000, '支付宝支付'],
  ['10002', 4, 'earnedCoins', 'sale', 9632, '高处作业人员必修'],
  ['10002', 0, 'taskIncome', 'taskReward', 8000, '完成“班组安全宣讲”任务', { companyName: '苏州安衡精密制造有限公司' }],
  ['10003', 18, 'coins', 'topUp', 7000, '支付宝支付'],
  ['501', 75, 'commonAccount', 'companyTopUp', 3_000_000, '银行转账'],
  ['501', 30, 'commonAccount', 'companyTransfer', -500_000, '转入推广账户'],
  ['501', 30, 'promoteAccount', 'companyTransfer', 500_000, '由余额账户转入'],
  ['501', 0, 'commonAccount', 'companyTopUp', 1_000_000, '银行转账'],
];

/** The part of a sale that the package's author earns. */
export const AUTHOR_SHARE = 0.7;

function orderEntries({ status, userId, lines, orderNo, payable, createdAt }: Order, packages: Package[]) {
  if (status !== ORDER_STATUS.completed) return [];
  const { comboName, offerUserId } = packages.find(({ comboId }) => comboId === lines[0]?.comboId)!;
  const shared = { orderNo, describes: comboName, createTime: formatTime(createdAt) };
  const earned = Math.round(payable * AUTHOR_SHARE);
  return [
    { ...shared, ownerId: userId, account: 'coins', kind: 'purchase', amount: -payable },
    {
      ...shared,
      ownerId: offerUserId,
      account: 'earnedCoins',
      kind: 'sale',
      amount: earned,
      objId: userId,
    },
  ] satisfies LedgerEntry[];
}

/** `more` are the entries behind other areas' seeds, such as withdrawals. */
export function seedLedger(orders: Order[], packages: Package[], now: number, more: LedgerEntry[] = []) {
  const history = HISTORY.map(([ownerId, daysAgo, account, kind, amount, describes, rest], index) => {
    const time = now - daysAgo * DAY - 600_000;
    const orderNo = orderNumber(time, String(8001 + index));
    return { ownerId, account, kind, amount, describes, orderNo, createTime: formatTime(time), ...rest };
  });
  const ledger: LedgerEntry[] = [
    ...history,
    ...orders.flatMap((order) => orderEntries(order, packages)),
    ...more,
  ].sort((a, b) => a.createTime.localeCompare(b.createTime));

  const openingBalances = structuredClone(BALANCES);
  for (const { ownerId, account, amount } of ledger) {
    const balances = openingBalances[ownerId];
    if (balances?.[account] !== undefined) balances[account] -= amount;
  }
  return { ledger, openingBalances };
}
