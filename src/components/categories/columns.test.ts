/*
 * Tests `columnsOf` and `tap` together by replaying taps on a small tree. `walk` feeds the path
 * from one tap into the columns for the next, then returns the visible columns and the name chosen
 * by the last tap, which the table compares with its last two strings.
 */
import type { Category } from '@/services/homePage';
import { columnsOf, tap } from './columns';

const category = (categoryId: string, children: Category[] | null = null): Category => ({
  categoryId,
  categoryName: `类${categoryId}`,
  children,
});
/**
 * Includes a category below the third column, leaves with null children and a parent with an empty
 * list.
 */
const tree = [
  category('1', [category('11', [category('111', [category('1111')]), category('112')]), category('12')]),
  category('2'),
  category('3', []),
];

/** Applies taps, each written as a column digit and a row digit. */
function walk(taps: string, withAll: boolean) {
  let path: (string | number)[] = [];
  let choice = '';
  // Destructures a two-character string: '10' is column 1, row 0.
  for (const [column, place] of taps.split(' ').filter(Boolean)) {
    const entry = columnsOf(tree, path, withAll)[Number(column)]![Number(place)]!;
    const next = tap(path, Number(column), entry);
    path = next.path;
    // Reset on each tap, so an expanding tap clears an earlier choice.
    choice = next.isChoice ? entry.categoryName : '';
  }
  const shown = columnsOf(tree, path, withAll).map((column) =>
    column.map(({ categoryId, isAll }) => (isAll ? '全' : '') + categoryId).join(' '),
  );
  // The first column is the whole tree in all cases, so it is left out.
  return [shown.slice(1).join(' | '), choice];
}

test.each([
  ['nothing', '', true, '', ''],
  ['a parent, twice', '00 00', true, '全1 11 12', ''],
  ['all of a parent', '00 10', true, '全1 11 12', '类1'],
  ['all of a child', '00 11 20', true, '全1 11 12 | 全11 111 112', '类11'],
  ['a leaf in the second column', '00 11 12', true, '全1 11 12', '类12'],
  ['the last column, even with children', '00 11 21', true, '全1 11 12 | 全11 111 112', '类111'],
  ['another parent', '00 11 21 01', true, '', '类2'],
  ['an empty child list, which is no choice', '02', false, '', ''],
  ['all of a category with an empty child list', '02 10', true, '全3', '类3'],
  ['without “all”', '00 10', false, '11 12 | 111 112', ''],
])('%s', (_, taps, withAll, columns, choice) => {
  // Compared again after the walk to prove that the tree was not mutated.
  const before = JSON.stringify(tree);
  expect(walk(taps, withAll)).toEqual([columns, choice]);
  expect(JSON.stringify(tree)).toBe(before);
});
