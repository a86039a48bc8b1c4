/*
 * Serves the accounts of a company to the user who acts for it: balances, entries, transfers and
 * reports of offline payments. The two reading endpoints use the id from `requireCompany` where a
 * personal account would use the userId, so both kinds share the same ledger and entry functions.
 * Balances are stored in hundredths and divided by 100 for the answer.
 */
import type * as services from '@/services/userCompany';
import type { Handlers } from '../core/call';
import { reportOfflineTopUp, requireCompany, transferInCompany } from '../domain/companyAccounts';
import { balanceOf } from '../domain/ledger';
import { entryRow, findEntries, totalsOf } from '../domain/wallet';
import { CATEGORY_NAMES } from '../records/companyOrders';

export const userCompany: Handlers<typeof services> = {
  'GET /user/company/companyAccount': ({ records, user }) => {
    const companyId = requireCompany(user());
    const common = balanceOf(records, companyId, 'commonAccount');
    const promote = balanceOf(records, companyId, 'promoteAccount');
    const trade = balanceOf(records, companyId, 'tradeAccount');
    const other = balanceOf(records, companyId, 'otherAccount');

    // Added before dividing, so the total is exact to the hundredth.
    return {
      totalAccount: (common + promote + trade + other) / 100,
      remark: '线下打款经审核后计入余额账户',
      commonAccount: common / 100,
      promoteAccount: promote / 100,
      tradeAccount: trade / 100,
      otherAccount: other / 100,
    };
  },

  'GET /user/company/accountRecord/listPage': ({ records, text, user, page }) => {
    // The month filter may arrive as the label for the whole year, which becomes an empty string
    // so that no single month is selected.
    const entries = findEntries(records, requireCompany(user()), {
      direction: text('operationType'),
      kinds: text('operationMatters'),
      year: text('year'),
      month: text('month') === '全年' ? '' : text('month'),
    });
    // The rows are those of the personal wallet with two fields renamed: incomeType becomes
    // operationType, and describes becomes description.
    const rows = entries
      .map(entryRow)
      .map(({ incomeType, operationTypeName, createTime, money, describes }) => ({
        operationType: incomeType,
        operationTypeName,
        createTime,
        money,
        description: describes,
      }));
    // Totals are taken from the entries, not the renamed rows, and cover every page.
    return { ...page(rows), customMap: totalsOf(entries) };
  },

  'POST /user/company/transferAccount': (call) =>
    transferInCompany(
      call,
      call.user(),
      call.text('accountTypeOut'),
      call.text('accountTypeInto'),
      call.text('money'),
    ),

  'POST /user/company/addRechargeOrInvoice': (call) => {
    const { text } = call;
    reportOfflineTopUp(call, call.user(), {
      contractId: text('contractId'),
      channel: text('channel'),
      accountNo: text('accountNo'),
      paymentVoucher: text('paymentVoucher'),
      money: text('money'),
    });
  },

  'GET /user/company/orderCategoryList': () =>
    Object.entries(CATEGORY_NAMES).map(([orderCategory, orderCategoryName]) => ({
      orderCategory,
      orderCategoryName,
    })),
};
