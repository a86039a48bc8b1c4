import { type Code, sameCode } from '@/base/codes';
import type { Category } from '@/services/homePage';

/** A row of a column; `isAll` marks the "全部" row, which is the parent category. */
export type Entry = Category & { isAll?: boolean };

export const COLUMNS = 3;

/** The rows of each column, given the selected id per column. */
export function columnsOf(tree: Category[], path: Code[], withAll = false): Entry[][] {
  const columns: Entry[][] = [tree];
  for (const id of path.slice(0, COLUMNS - 1)) {
    const parent = columns.at(-1)!.find(({ categoryId }) => sameCode(categoryId, id));
    if (!parent?.children) break;
    const all = withAll ? [{ ...parent, children: null, isAll: true }] : [];
    columns.push([...all, ...parent.children]);
  }
  return columns;
}

/** A tap either expands the next column or completes the choice. */
export const tap = (path: Code[], column: number, { categoryId, children }: Entry) => ({
  path: [...path.slice(0, column), categoryId],
  // An empty list of children still makes a parent.
  isChoice: column === COLUMNS - 1 || !children,
});
