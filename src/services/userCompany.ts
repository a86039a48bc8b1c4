import { type Body, type Value, get, post } from './call';

export const getCompanyAccountRecord = (
  page: Value,
  limit: Value,
  operationType: Value,
  operationMatters: Value,
  year: Value,
  month: Value,
) =>
  get('/user/company/accountRecord/listPage', { page, limit, operationType, operationMatters, year, month });
export const postAddRechargeOrInvoice = (
  body: Body<
    | 'contractId'
    | 'contractName'
    | 'contractNo'
    | 'companyNameA'
    | 'companyNameB'
    | 'companyIdA'
    | 'companyIdB'
    | 'channel'
    | 'accountNo'
    | 'paymentVoucher'
    | 'money'
  >,
) => post('/user/company/addRechargeOrInvoice', body);
export const getCompanyAccount = () => get('/user/company/companyAccount');
export const getOrderCategoryList = () => get('/user/company/orderCategoryList');
export const postTransferAccount = (body: Body<'accountTypeOut' | 'accountTypeInto' | 'money'>) =>
  post('/user/company/transferAccount', body);
