/*
 * Answers the app's requests about balances, statements, bank cards and withdrawals. Balances are
 * not stored with the user but asked from the ledger, which counts in hundredths, so the handlers
 * divide by 100 on the way out. Money moves through `transfer` and `withdraw`; the handlers for
 * statements filter entries first and cut out a page last.
 */
import type * as accountServices from '@/services/userAccount';
import type * as bankServices from '@/services/userBank';
import type * as withdrawServices from '@/services/userWithdraw';
import { type Handlers, refuse } from '../core/call';
import { addCard, cardRow, cardsOf, removeCard, setDefaultCard } from '../domain/bankCards';
import { balanceOf, entriesOf, parseAmount } from '../domain/ledger';
import {
  entryRow,
  findEntries,
  kindRow,
  KINDS_BY_FUND,
  requireWalletRight,
  totalsOf,
  transfer,
} from '../domain/wallet';
import { MIN_WITHDRAWAL, previewFee, withdraw, withdrawalOrder } from '../domain/withdrawals';
import type { Account } from '../records/ledger';

/**
 * The only accountType that `getAccountByType` answers; it stands for the earnedCoins account.
 */
const EARNED_COINS = '5';

export const wallet: Handlers<typeof accountServices & typeof bankServices & typeof withdrawServices> = {
  'GET /user/account/getAccount': ({ records, user }) => {
    const { userId, hidden } = user();
    // Adds the whole hundredths first and divides once at the end, so no fractions pile up: 38_000
    // becomes 380. Several accounts can be joined into one figure, as coinAmountSum does with both
    // kinds of coins.
    const sum = (...accounts: Account[]) =>
      accounts.reduce((all, account) => all + balanceOf(records, userId, account), 0) / 100;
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
    const { userId } = user();
    // `refuse` throws, so nothing below runs for another account type.
    if (text('accountType') !== EARNED_COINS) refuse('该账户不存在');
    const entries = entriesOf(records, userId).filter(({ account }) => account === 'earnedCoins');
    // `amount` is what is left now, while `amountSum` adds up all that ever came in, so it does
    // not fall when coins are moved out. The totals are texts, hence `Number`.
    return {
      amount: balanceOf(records, userId, 'earnedCoins') / 100,
      amountSum: Number(totalsOf(entries).income),
    };
  },

  'GET /user/account/getWithdrawShowMsg': ({ records, user }) => {
    // A user may have no default card, or no cards at all; the answer then holds null in its
    // place.
    const card = cardsOf(records, user()).find(({ isDefault }) => isDefault);
    const income = balanceOf(records, user().userId, 'income') / 100;
    // The available income and the amount for this withdrawal are the same figure, so the whole
    // income is offered at once. Both may lie below the minimum that is sent along.
    return {
      userBankReps: card ? cardRow(card) : null,
      minOperateWithdrawalAmount: MIN_WITHDRAWAL / 100,
      haveOperateWithdrawalAmount: income,
      thisOperateWithdrawalAmount: income,
      balance: balanceOf(records, user().userId, 'cash') / 100,
    };
  },

  'GET /user/account/accountRecords': ({ records, text, user, page }) => {
    // A filter the app leaves out arrives here as an empty text. The result is kept because the
    // rows and the totals must come from the same entries.
    const entries = findEntries(records, user().userId, {
      fundType: text('fundType'),
      direction: text('incomeType'),
      kinds: text('operationTypes'),
      year: text('year'),
      month: text('month'),
    });
    // Only the rows are paged. The totals cover every entry that matched, so page 2 shows the same
    // totals as page 1.
    return { ...page(entries.map(entryRow)), customMap: totalsOf(entries) };
  },

  'GET /user/account/coinRecord': ({ records, user, page }) =>
    page(findEntries(records, user().userId, { fundType: 'coin' }).map(entryRow)),

  'GET /user/account/listPage': ({ records, user, page }) =>
    page(findEntries(records, user().userId, { fundType: 'rmb' }).map(entryRow)),

  'GET /user/account/recordTypeList': ({ text }) =>
    (KINDS_BY_FUND.get(text('fundType')) ?? refuse('该账户不存在')).map(kindRow),

  'GET /user/account/manageCoinAccountRolloff': (call) => {
    // Comes before the amount is read, so a user without the right hears about that and not about
    // a mistyped amount. It can stop the request only by throwing, as its result is not used.
    requireWalletRight(call.user());
    const amount = parseAmount(call.text('money'));
    // The first pair names the account that pays and the second the one that receives, each with
    // the text for its own entry. Swapping them would reverse the transfer.
    transfer(
      call,
      call.user().userId,
      'transferOut',
      amount,
      ['earnedCoins', '转出到经营收益'],
      ['income', '由经营Quoricoin转入'],
    );
  },

  'GET /user/account/balanceToCoin': (call) => {
    requireWalletRight(call.user());
    const amount = parseAmount(call.text('money'));
    // Cash pays and coins receive. One amount serves both sides, so the exchange is one to one.
    transfer(
      call,
      call.user().userId,
      'exchange',
      amount,
      ['cash', '兑换为 Quoricoin'],
      ['coins', '由余额兑换'],
    );
  },

  'GET /user/bank/list': ({ records, user }) => cardsOf(records, user()).map(cardRow),

  'GET /user/bank/del': ({ records, text, user }) => removeCard(records, user(), text('id')),

  'POST /user/bank/updateIsDefault': ({ records, text, user }) =>
    setDefaultCard(records, user(), text('id'), text('isDefault') === '1'),

  'POST /user/bank/add': (call) => {
    const { text } = call;
    // Nothing is returned, so the app learns only that the card was added and has to ask for the
    // list again.
    addCard(call, call.user(), {
      idName: text('idName'),
      bankPhoneNo: text('bankPhoneNo'),
      idNo: text('idNo'),
      bankNo: text('bankNo'),
      isDefault: text('isDefault') === '1',
    });
  },

  'POST /user/withdraw/calculateFee': ({ records, text, user }) =>
    previewFee(records, user(), text('payAmount')),

  'POST /user/withdraw/applyForWithdraw': (call) => {
    const { text } = call;
    // The app sends back the fee and received amount that the user agreed to. `withdraw` refuses
    // if the fee has changed since, instead of charging another one.
    return withdraw(call, call.user(), {
      userBankId: text('userBankId'),
      paymentPwd: text('paymentPwd'),
      payAmount: text('payAmount'),
      receivedAmount: text('receivedAmount'),
      fee: text('fee'),
    });
  },

  'GET /user/withdraw/details': ({ records, text, user }) => withdrawalOrder(records, user(), text('payNo')),
};
