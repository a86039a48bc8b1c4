type Item = string | number;

/** Describes a picker's wheels. `rows` holds the selected row of each column. */
export interface Wheels {
  names: string[];
  columns: (rows: number[], lastYear: number) => Item[][];
  start: (today: Date) => number[];
  /** Maps the selected items to the arguments of `onPress`; by default they are passed as they are. */
  choice?: (items: Item[]) => unknown[];
}

const FIRST_YEAR = 1970;

const count = (first: number, last: number) =>
  Array.from({ length: last - first + 1 }, (_, index) => first + index);

/** Day 0 of the next month is the last one of this. */
const daysIn = (year: number, month: number) => new Date(year, month, 0).getDate();

export const calendar: Wheels = {
  names: ['年', '月', '日'],
  columns: ([year = 0, month = 0], lastYear) => [
    count(FIRST_YEAR, lastYear),
    count(1, 12),
    count(1, daysIn(FIRST_YEAR + year, month + 1)),
  ],
  start: (today) => [today.getFullYear() - FIRST_YEAR, today.getMonth(), today.getDate() - 1],
  choice: ([year, month, day]) => [new Date(Number(year), Number(month) - 1, Number(day))],
};

export const period: Wheels = {
  names: ['年', '月'],
  columns: (_, lastYear) => [count(FIRST_YEAR, lastYear), ['全年', ...count(1, 12)]],
  start: (today) => [today.getFullYear() - FIRST_YEAR, today.getMonth() + 1],
};

export const texts = (name: string, items: string[]): Wheels => ({
  names: [name],
  columns: () => [items],
  start: () => [0],
});

/** Turns one wheel. A column that became shorter by it stays on its last row: 31 March, then April, is 30 April. */
export function turned({ columns }: Wheels, rows: number[], column: number, row: number, lastYear: number) {
  const next = rows.map((old, index) => (index === column ? row : old));
  return columns(next, lastYear).map((items, index) => Math.min(next[index]!, items.length - 1));
}
