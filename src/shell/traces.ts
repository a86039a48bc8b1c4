import { type Code, sameCode } from '@/base/codes';

/** What a call leaves on the server, by which one can tell whether it was carried out. */
export interface Trace<State, Data> {
  read: () => Promise<State>;
  /** What was left between two readings, in the form of the call's data; undefined if nothing was. */
  find(before: State, now: State): Data | undefined;
  /** Carrying the call out again does no harm, so a repetition is sent without a look. */
  isRepeatable?: boolean;
}

/** The trace of a call that sets a value. An emptied value is none. */
export const setValue = <Value>(read: () => Promise<Value>): Trace<Value, Value> => ({
  read,
  find: (before, now) => (now && JSON.stringify(now) !== JSON.stringify(before) ? now : undefined),
});

/** The trace of a call that adds to a list, newest first. `dataOf` returns undefined for rows that it can't have added. */
export const addedRow = <Row, Data>(
  read: () => Promise<Row[]>,
  idOf: (row: Row) => Code | null | undefined,
  dataOf: (row: Row) => Data | undefined,
): Trace<Row[], Data> => ({
  read,
  find(before, now) {
    const isKnown = (row: Row) => before.some((other) => sameCode(idOf(other), idOf(row)));
    const lastKnown = now.findLastIndex(isKnown);
    // What follows may have moved up from the next page because rows were deleted. A page that has grown was the last.
    const end = lastKnown < 0 || now.length > before.length ? now.length : lastKnown;
    const added = now.slice(0, end).filter((row) => !isKnown(row));
    return added.map(dataOf).find((data) => data !== undefined);
  },
});
