import type { Code } from '@/base/codes';
import { toCents } from '@/base/money';

/** 0 without a total. Multiplies first, so that 29 of 100 is exactly 29. */
function percent(done: Code = 0, total: Code = 0) {
  return toCents(total) ? (toCents(done) * 100) / toCents(total) : 0;
}

/** Cut to a whole number. */
export const wholePercent = (done?: Code, total?: Code) => Math.floor(percent(done, total));

/** Rounded half up to two decimals. */
export const exactPercent = (done?: Code, total?: Code) => toCents(percent(done, total)) / 100;
