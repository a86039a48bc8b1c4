/*
 * Turns a set of record filters into a label for their period and into a request for one page of
 * records.
 */
import type { Code } from '@/base/codes';
import { twoDigits } from '@/base/time';
import { type FundType, getAccountRecords } from '@/services/userAccount';
import { getCompanyAccountRecord } from '@/services/userCompany';

const INCOME_TYPES = { 全部: '', 收入: '1', 支出: '2' };

export interface RecordQuery {
  fundType: FundType;
  direction: keyof typeof INCOME_TYPES;
  types: Code[];
  year: number;
  /**
   * Counts from 1, unlike `Date.getMonth`, hence the + 1 in `firstQuery`.
   */
  month: number | '全年';
}

export function firstQuery(): RecordQuery {
  const today = new Date();
  return {
    fundType: 'coin',
    direction: '全部',
    types: [],
    year: today.getFullYear(),
    month: today.getMonth() + 1,
  };
}

export const periodLabel = ({ year, month }: RecordQuery) =>
  month === '全年' ? String(year) : `${year}-${twoDigits(month)}`;

export function fetchRecords({ fundType, direction, types, year, month }: RecordQuery, page: number) {
  const incomeType = INCOME_TYPES[direction];
  // The picked order is kept: 12 and then 6 gives `12,6`.
  const codes = types.join(',');
  const monthText = month === '全年' ? '' : twoDigits(month);
  // The two services take `page` and the 10 in opposite order. For a whole year the company one
  // gets the word 全年, the other `monthText` as it is.
  return fundType === 'company'
    ? getCompanyAccountRecord(page, 10, incomeType, codes, year, monthText || '全年')
    : getAccountRecords(10, page, fundType, incomeType, monthText, codes, year);
}
