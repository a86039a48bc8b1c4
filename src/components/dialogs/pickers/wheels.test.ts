/*
 * Checks that turning one wheel of the calendar never leaves a day that the month lacks.
 */
import { calendar, turned } from './wheels';

const LAST_YEAR = 2026;
/**
 * Rows count from 0: 29 February 2024 is [54, 1, 28].
 */
const rowsOf = ([year = 0, month = 0, day = 0]: number[]) => [year - 1970, month - 1, day - 1];

test.each([
  { from: [2023, 3, 31], to: [undefined, 4], then: [2023, 4, 30] },
  { from: [2024, 1, 31], to: [undefined, 2], then: [2024, 2, 29] },
  { from: [2024, 2, 29], to: [2023], then: [2023, 2, 28] },
  { from: [2000, 2, 29], to: [1996], then: [1996, 2, 29] },
  { from: [2023, 12, 31], to: [undefined, 1], then: [2023, 1, 31] },
  { from: [2024, 2, 29], to: [undefined, undefined, 1], then: [2024, 2, 1] },
])('a date stays within its month: $from turned to $to is $then', ({ from, to, then }) => {
  // The last entry of `to` names the wheel: [undefined, 4] turns column 1 to row 3.
  const column = to.length - 1;
  const row = rowsOf(to as number[])[column]!;
  const rows = turned(calendar, rowsOf(from), column, row, LAST_YEAR);
  expect(rows).toEqual(rowsOf(then));
});
