import { type Code, sameCode } from '@/base/codes';
import type { Category } from '@/services/homePage';

/** A row of a column. The first one may stand for everything in it: then it is the category above. */
export type Entry = Category & { isAll?: boolean };

export const COLUMNS = 3;

/** What stands in the columns when the ids of `path` are chosen, one in each column. */
export function columnsOf(tree: Category[], path: Code[], withAll = false): Entry[][] {
  const columns: Entry[][] = [tree];
  for (const id of path.slice(0, COLUMNS - 1)) {
    const above = columns.at(-1)!.find(({ categoryId }) => sameCode(categoryId, id));
    if (!above?.children?.length) break;
    const all = withAll ? [{ ...above, children: null, isAll: true }] : [];
    columns.push([...all, ...above.children]);
  }
  return columns;
}

/** A tap opens the next column, or it is the choice. */
export const tap = (path: Code[], column: number, { categoryId, children }: Entry) => ({
  path: [...path.slice(0, column), categoryId],
  isChoice: column === COLUMNS - 1 || !children?.length,
});
