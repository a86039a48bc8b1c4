import type { Code } from '@/base/codes';
import { type Value, get } from './call';
import type { Page } from './request';
import type { BankCardRecord } from './userBank';

/** A user's own accounts: cash in yuan, the rest in Quoricoin. */
export interface UserAccount {
  /** Cash, without the frozen part. */
  balanceAmount: Code | null;
  freezeAmount: Code | null;
  /** Still being credited. */
  entryAmount: Code | null;
  /** Operating income. */
  manageAmount: Code | null;
  taskAmount: Code | null;
  coinAmountSum: Code | null;
  coinAmount: Code | null;
  /** Earned by selling; can be moved to the operating income. */
  manageCoinAmount: Code | null;
  isPaymentPwd: Code;
}

export type FundType = 'coin' | 'rmb' | 'company';

export interface RecordType {
  operationType: Code;
  operationTypeName: string;
}

export interface AccountRecord extends RecordType {
  createTime: string;
  /** Without a sign. */
  money: Code;
  /** 1 is income, anything else an expense. */
  incomeType: Code;
  describes: string | null;
  /** For a withdrawal, its number. */
  objId: Code | null;
  orderNo: string | null;
  fundType: FundType;
  companyName: string | null;
}

/** A page of records, with the totals of all that match the query. */
export interface Statement<Row> extends Page<Row> {
  customMap: { income: Code | null; expend: Code | null } | null;
}

export interface WithdrawalFigures {
  /** The default card. */
  userBankReps: BankCardRecord | null;
  minOperateWithdrawalAmount: Code | null;
  haveOperateWithdrawalAmount: Code | null;
  /** The most that can be withdrawn now. */
  thisOperateWithdrawalAmount: Code | null;
  /** The cash balance. */
  balance: Code | null;
}

export interface DistributionTemplate {
  backgroundImg: string;
  /** The poster's promotional line. */
  shareContent: string;
}

/** One commission. */
export interface ProfitRecord {
  purchaserName: string;
  goodName: string;
  createTime: string;
  describes: string;
  money: Code;
}

export const getAccountRecord = (limit: number, page: number, queryAllCount: Value) =>
  get('/user/account/accountRecord', { limit, page, queryAllCount });
export const getAccountRecords = (
  limit: number,
  page: number,
  fundType: Value,
  incomeType: Value,
  month: Value,
  operationTypes: Value,
  year: Value,
) =>
  get('/user/account/accountRecords', {
    limit,
    page,
    fundType,
    incomeType,
    month,
    operationTypes,
    year,
  }).returns<Statement<AccountRecord>>();
export const getBalanceToCoin = (money: Value) => get('/user/account/balanceToCoin', { money });
export const getCoinAccountRecords = (limit: number, page: number, operationTypes: Value) =>
  get('/user/account/coinAccountRecords', { limit, page, operationTypes });
export const getCoinRecord = (limit: number, page: number) =>
  get('/user/account/coinRecord', { limit, page }).returns<Page<AccountRecord>>();
export const getDistributionRecord = (limit: number, page: number, queryAllCount: Value) =>
  get('/user/account/distributionRecord', { limit, page, queryAllCount });
export const getDistributionTemplateList = () =>
  get('/user/account/distributionTemplateList').returns<DistributionTemplate[]>();
export const getAccount = () => get('/user/account/getAccount').returns<UserAccount>();

/** The `accountType` of the next two calls. */
export const ACCOUNT_TYPE = { operatingIncome: '2', earnedCoins: '5' };
export const getAccountByType = (accountType: Value) =>
  get('/user/account/getAccountByType', { accountType }).returns<{ amount: Code; amountSum: Code }>();
export const getAccountDetailsByType = (accountType: Value) =>
  get('/user/account/getAccountDetailsByType', { accountType }).returns<{ amount: Code }>();
export const getWithdrawShowMsg = () => get('/user/account/getWithdrawShowMsg').returns<WithdrawalFigures>();
export const getUserAccountListPage = (limit: number, page: number) =>
  get('/user/account/listPage', { limit, page }).returns<Page<AccountRecord>>();
export const getManageCoinAccountRolloff = (money: Value) =>
  get('/user/account/manageCoinAccountRolloff', { money });
export const getProfitRecord = (limit: number, page: number, dateType: Value, userId: Value) =>
  get('/user/account/profitRecord', { limit, page, dateType, userId }).returns<Page<ProfitRecord>>();
export const getRecordTypeList = (fundType: Value) =>
  get('/user/account/recordTypeList', { fundType }).returns<RecordType[]>();
