import type { Code } from '@/base/codes';
import { type Value, get } from './call';

export const getAccountRecord = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/user/account/accountRecord', { limit, page, queryAllCount });
export const getAccountRecords = (
  limit: Value,
  page: Value,
  fundType: Value,
  incomeType: Value,
  month: Value,
  operationTypes: Value,
  year: Value,
) => get('/user/account/accountRecords', { limit, page, fundType, incomeType, month, operationTypes, year });
export const getBalanceToCoin = (money: Value) => get('/user/account/balanceToCoin', { money });
export const getCoinAccountRecords = (limit: Value, page: Value, operationTypes: Value) =>
  get('/user/account/coinAccountRecords', { limit, page, operationTypes });
export const getCoinRecord = (limit: Value, page: Value) => get('/user/account/coinRecord', { limit, page });
export const getDistributionRecord = (limit: Value, page: Value, queryAllCount: Value) =>
  get('/user/account/distributionRecord', { limit, page, queryAllCount });
export const getDistributionTemplateList = () => get('/user/account/distributionTemplateList');
export const getAccount = () => get('/user/account/getAccount');
export const getAccountByType = (accountType: Value) =>
  get('/user/account/getAccountByType', { accountType });
export const getAccountDetailsByType = (accountType: Value) =>
  get('/user/account/getAccountDetailsByType', { accountType }).returns<{ amount: Code }>();
export const getWithdrawShowMsg = () => get('/user/account/getWithdrawShowMsg');
export const getUserAccountListPage = (limit: Value, page: Value) =>
  get('/user/account/listPage', { limit, page });
export const getManageCoinAccountRolloff = (money: Value) =>
  get('/user/account/manageCoinAccountRolloff', { money });
export const getProfitRecord = (limit: Value, page: Value, dateType: Value, userId: Value) =>
  get('/user/account/profitRecord', { limit, page, dateType, userId });
export const getRecordTypeList = (fundType: Value) => get('/user/account/recordTypeList', { fundType });
