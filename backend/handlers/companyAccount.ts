/*
 * Serves a company's balances, account history, transfers, offline top-ups and contracts. The
 * company is always derived from the signed-in user, and the domain functions do the checks and
 * the bookkeeping. Amounts are read in hundredths and divided by 100 in the balance answer.
 */
import type * as contractServices from '@/services/companyContract';
import type * as companyServices from '@/services/userCompany';
import type { Handlers } from '../core/call';
import {
  contractsOf,
  reportOfflineTopUp,
  requireCompany,
  transferInCompany,
} from '../domain/companyAccounts';
import { balanceOf } from '../domain/ledger';
import { entryRow, findEntries, totalsOf } from '../domain/wallet';

export const companyAccount: Handlers<typeof companyServices & typeof contractServices> = {
  'GET /user/company/companyAccount': ({ records, user }) => {
    // The order matters: the balances below are unpacked by position, so both lists have to change
    // together.
    const accounts = ['commonAccount', 'promoteAccount', 'tradeAccount', 'otherAccount'] as const;
    const balances = accounts.map((account) => balanceOf(records, requireCompany(user()), account));
    // The total is added up before dividing, which keeps it exact: 10 + 20 hundredths gives 0.3,
    // while 0.1 + 0.2 would give 0.30000000000000004.
    const [common = 0, promote = 0, trade = 0, other = 0] = balances;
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
    // The month picker's '全年' (whole year) becomes an empty month, so that it isn't searched for
    // as a month.
    const entries = findEntries(records, requireCompany(user()), {
      direction: text('operationType'),
      kinds: text('operationMatters'),
      year: text('year'),
      month: text('month') === '全年' ? '' : text('month'),
    });
    // The wallet's row is reused under this screen's names: `incomeType` is sent as
    // `operationType`, and `describes` as `description`.
    const rows = entries
      .map(entryRow)
      .map(({ incomeType, operationTypeName, createTime, money, describes }) => ({
        operationType: incomeType,
        operationTypeName,
        createTime,
        money,
        description: describes,
      }));
    // The totals cover all entries that match the filter, not just the page being shown.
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
    // The fields are passed on as text, so checking the amount and the contract is left to
    // `reportOfflineTopUp`.
    const { text } = call;
    reportOfflineTopUp(call, call.user(), {
      contractId: text('contractId'),
      channel: text('channel'),
      accountNo: text('accountNo'),
      paymentVoucher: text('paymentVoucher'),
      money: text('money'),
    });
  },

  // The login decides whose contracts these are, not the `companyId` that was sent.
  'GET /companyContract/jointResList': ({ records, user }) =>
    contractsOf(records, user()).map((contract) => ({
      ...contract,
      jointRes: `${contract.contractNo} ${contract.contractName}`,
    })),
};
