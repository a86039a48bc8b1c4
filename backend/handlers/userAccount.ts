/*
 * Shows a user the balances and entries of the money and coin accounts, and starts the two
 * exchanges between them. The ledger counts in hundredths, so balances are divided by 100 on the
 * way out. Lists are filtered and mapped to rows first and then handed to `page`. The exchanges
 * pass the amount on as the text that was sent and leave its checks to the wallet functions.
 */
import type * as services from '@/services/userAccount';
import { type Handlers, refuse } from '../core/call';
import { sumOf } from '../core/numbers';
import { DAY, parseTime } from '../core/time';
import { cardRow, cardsOf } from '../domain/bankCards';
import { earningsOf, totalCoins } from '../domain/distribution';
import { balanceOf } from '../domain/ledger';
import { findUser } from '../domain/users';
import {
  entryRow,
  exchangeCashForCoins,
  findEntries,
  kindRow,
  KINDS_BY_FUND,
  moveEarnedCoinsToIncome,
  totalsOf,
} from '../domain/wallet';
import { MIN_WITHDRAWAL } from '../domain/withdrawals';
import { POSTER_TEMPLATES } from '../records/distribution';
import { type Account, ENTRY_KINDS } from '../records/ledger';

/**
 * The accountType values that are accepted, each by one endpoint only: income for the details,
 * earned coins for `getAccountByType`.
 */
const ACCOUNT_TYPE = { income: '2', earnedCoins: '5' };

/** By `dateType`. */
const PERIOD_DAYS: Record<string, number> = { 1: 7, 2: 30, 3: 90 };

export const userAccount: Handlers<typeof services> = {
  'GET /user/account/getAccountDetailsByType': ({ records, text, user }) => {
    if (text('accountType') !== ACCOUNT_TYPE.income) refuse('该账户不存在');
    return { amount: balanceOf(records, user().userId, 'income') / 100 };
  },

  'GET /user/account/profitRecord': ({ records, now, user, text, page }) => {
    // A dateType of 1 gives the last 7 days. An unknown or missing one gives Infinity, so `since`
    // becomes -Infinity and the period excludes nothing.
    const since = now - (PERIOD_DAYS[text('dateType')] ?? Infinity) * DAY;
    // A buyer who no longer exists and one with an empty nickname both appear as anonymous, which
    // is why the fallback uses || and not ??.
    return page(
      earningsOf(records, user(), text('userId'))
        .filter(({ createTime }) => parseTime(createTime) >= since)
        .map(({ objId, describes, createTime, amount, kind }) => ({
          purchaserName: findUser(records, objId)?.nickname || '匿名用户',
          goodName: describes,
          createTime,
          money: amount / 100,
          describes: ENTRY_KINDS[kind].name,
        })),
    );
  },

  'GET /user/account/distributionTemplateList': () => POSTER_TEMPLATES,

  'GET /user/account/getAccount': ({ records, user }) => {
    const { userId, hidden } = user();
    // Adds whole hundredths and divides once at the end, which avoids rounding errors: 1050 coins
    // and 250 earned coins give 1300, shown as 13.
    const sum = (...accounts: Account[]) =>
      sumOf(accounts, (account) => balanceOf(records, userId, account)) / 100;
    return {
      balanceAmount: sum('cash'),
      freezeAmount: sum('frozen'),
      entryAmount: sum('pending'),
      manageAmount: sum('income'),
      taskAmount: sum('taskIncome'),
      coinAmountSum: sum('coins', 'earnedCoins'),
      coinAmount: sum('coins'),
      manageCoinAmount: sum('earnedCoins'),
      isPaymentPwd: hidden.paymentPwd ? 1 : 0,
    };
  },

  'GET /user/account/getAccountByType': ({ records, text, user }) => {
    if (text('accountType') !== ACCOUNT_TYPE.earnedCoins) refuse('该账户不存在');
    // The two figures have different sources: `amount` is what the account holds now, `amountSum`
    // is added up from the earnings.
    return {
      amount: balanceOf(records, user().userId, 'earnedCoins') / 100,
      amountSum: totalCoins(earningsOf(records, user())),
    };
  },

  'GET /user/account/getWithdrawShowMsg': ({ records, user }) => {
    // Without a default card the answer has null, even if the user has other cards.
    const card = cardsOf(records, user()).find(({ isDefault }) => isDefault);
    // Sent twice below, as the amount available and as the amount of this withdrawal, so the full
    // income is proposed.
    const income = balanceOf(records, user().userId, 'income') / 100;
    return {
      userBankReps: card ? cardRow(card) : null,
      minOperateWithdrawalAmount: MIN_WITHDRAWAL / 100,
      haveOperateWithdrawalAmount: income,
      thisOperateWithdrawalAmount: income,
      balance: balanceOf(records, user().userId, 'cash') / 100,
    };
  },

  'GET /user/account/accountRecords': ({ records, text, user, page }) => {
    const entries = findEntries(records, user().userId, {
      fundType: text('fundType'),
      direction: text('incomeType'),
      kinds: text('operationTypes'),
      year: text('year'),
      month: text('month'),
    });
    // The totals cover all entries that match the filters, not just the page that is returned.
    return { ...page(entries.map(entryRow)), customMap: totalsOf(entries) };
  },

  'GET /user/account/coinRecord': ({ records, user, page }) =>
    page(findEntries(records, user().userId, { fundType: 'coin' }).map(entryRow)),

  'GET /user/account/listPage': ({ records, user, page }) =>
    page(findEntries(records, user().userId, { fundType: 'rmb' }).map(entryRow)),

  'GET /user/account/recordTypeList': ({ text }) =>
    (KINDS_BY_FUND.get(text('fundType')) ?? refuse('该账户不存在')).map(kindRow),

  'GET /user/account/manageCoinAccountRolloff': (call) =>
    moveEarnedCoinsToIncome(call, call.user(), call.text('money')),

  'GET /user/account/balanceToCoin': (call) => exchangeCashForCoins(call, call.user(), call.text('money')),
};
