import type { Code } from '@/base/codes';

/** How much of a course has been watched, in percent with at most two decimals. Without times it is 0. */
export function progressPercent(lookTime?: Code, sumTime?: Code) {
  const watched = parseInt(String(lookTime), 10);
  const whole = parseInt(String(sumTime), 10);
  return watched && whole ? Math.round((watched * 10000) / whole) / 100 : 0;
}
