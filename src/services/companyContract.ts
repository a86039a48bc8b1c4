/*
 * Reads the contracts of an organisation, the subjects under a contract, companies to choose from
 * and the service fee rules. All calls are GET requests that keep no state.
 */
import type { Code } from '@/base/codes';
import { type Value, get } from './call';
import type { Page } from './request';

/** Party A is the user's own organisation. */
export interface ContractRecord {
  id: Code;
  /** The contract's label. */
  jointRes: string;
  contractNo: string;
  contractName: string;
  companyIdA: Code;
  companyNameA: string;
  companyIdB: Code;
  companyNameB: string;
}

/**
 * `key` decides how `value` is read, and `value` is text, so convert it before calculating.
 */
export interface ServiceFeeRule {
  /** 1 a fixed fee, 2 a rate. */
  key: Code;
  value: string;
}

export const getJointResList = (companyId: Value) =>
  get('/companyContract/jointResList', { companyId }).returns<ContractRecord[]>();
export const getSubjects = (limit: number, page: number, contractId: Value) =>
  get('/companyContract/page/subjects', { limit, page, contractId }).returns<Page<{ subjectName: string }>>();
/**
 * Declares no answer type, so `data` stays unknown and callers must narrow it.
 */
export const getSelectCompanyPage = (limit: number, page: number, companyName: Value, id: Value) =>
  get('/companyContract/selectCompanyPage', { limit, page, companyName, id });
export const getSelectServiceFeeRules = () =>
  get('/companyContract/selectServiceFeeRules').returns<ServiceFeeRule[]>();
