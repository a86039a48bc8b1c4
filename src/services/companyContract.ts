import { type Value, get } from './call';

export const getJointResList = (companyId: Value) => get('/companyContract/jointResList', { companyId });
export const getSubjects = (limit: Value, page: Value, contractId: Value) =>
  get('/companyContract/page/subjects', { limit, page, contractId });
export const getSelectCompanyPage = (limit: Value, page: Value, companyName: Value, id: Value) =>
  get('/companyContract/selectCompanyPage', { limit, page, companyName, id });
export const getSelectServiceFeeRules = () => get('/companyContract/selectServiceFeeRules');
