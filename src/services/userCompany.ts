/*
 * Reads an organisation's account and its records, moves money between its parts and submits
 * offline top-ups. The records come as a `Statement`, so each page also carries the income and
 * expense totals of the whole query.
 */
import type { Code } from '@/base/codes';
import { type Value, get, post } from './call';
import type { Statement } from './userAccount';

/** The account of the user's organisation, in yuan. */
export interface CompanyAccount {
  /**
   * These amounts can be null, so handle that before calculating with them.
   */
  totalAccount: Code | null;
  remark: string | null;
  commonAccount: Code | null;
  promoteAccount: Code | null;
  tradeAccount: Code | null;
  otherAccount: Code | null;
}

export interface CompanyRecord {
  /** The direction: 1 is income, anything else an expense. */
  operationType: Code;
  operationTypeName: string;
  createTime: string;
  money: Code;
  description: string | null;
}

export interface OfflineTopUpForm {
  contractId: Code;
  contractName: string;
  contractNo: string;
  companyNameA: string;
  companyNameB: string;
  companyIdA: Code;
  companyIdB: Code;
  channel: string;
  accountNo: string;
  /** The pictures' addresses, joined by ",". */
  paymentVoucher: string;
  money: Code;
}

/**
 * `page` comes before `limit` here, the reverse of the paged calls in userShare. Both are numbers,
 * so swapped arguments would still compile.
 */
export const getCompanyAccountRecord = (
  page: number,
  limit: number,
  operationType: Value,
  operationMatters: Value,
  year: Value,
  month: Value,
) =>
  get('/user/company/accountRecord/listPage', {
    page,
    limit,
    operationType,
    operationMatters,
    year,
    month,
  }).returns<Statement<CompanyRecord>>();
export const postAddRechargeOrInvoice = (body: OfflineTopUpForm) =>
  post('/user/company/addRechargeOrInvoice', body);
export const getCompanyAccount = () => get('/user/company/companyAccount').returns<CompanyAccount>();
export const getOrderCategoryList = () =>
  get('/user/company/orderCategoryList').returns<{ orderCategory: Code; orderCategoryName: string }[]>();
/**
 * Both account types are plain codes: swapping them compiles but reverses the transfer.
 */
export const postTransferAccount = (body: { accountTypeOut: Code; accountTypeInto: Code; money: Code }) =>
  post('/user/company/transferAccount', body);
