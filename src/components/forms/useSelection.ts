import { useState } from 'react';
import type { Code } from '@/base/codes';

interface Options {
  /** With 1 a new row replaces the selected one; otherwise rows beyond the limit are refused. */
  max?: number;
  initial?: Code[];
}

/** Which of these rows are selected. A row that leaves the list leaves the selection too. */
export function useSelection<Row>(rows: Row[], idOf: (row: Row) => Code, options: Options = {}) {
  const { max = Infinity, initial = [] } = options;
  const [picked, setPicked] = useState(initial.map(String));
  const keyOf = (row: Row) => String(idOf(row));
  const byKey = new Map(rows.map((row) => [keyOf(row), row]));
  const keys = picked.filter((key) => byKey.has(key));
  const selected = keys.map((key) => byKey.get(key)!);
  const allSelected = keys.length > 0 && keys.length === byKey.size;
  const has = (row: Row) => keys.includes(keyOf(row));

  return {
    /** In the order in which they were selected, as are `ids`. */
    selected,
    ids: selected.map(idOf),
    allSelected,
    has,
    /** Returns false when `max` refuses the row. */
    toggle: (row: Row) => {
      const key = keyOf(row);
      if (has(row)) setPicked(keys.filter((other) => other !== key));
      else if (max === 1) setPicked([key]);
      else if (keys.length < max) setPicked([...keys, key]);
      else return false;
      return true;
    },
    toggleAll: () => setPicked(allSelected ? [] : [...new Set([...keys, ...byKey.keys()])].slice(0, max)),
    clear: () => setPicked([]),
  };
}
