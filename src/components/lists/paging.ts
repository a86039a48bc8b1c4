import { failureText } from '@/shell/failureText';

/** `first`: page 1 with the refresh indicator; `reload`: page 1 in the background; `more`: the next page. */
export type Load = 'first' | 'reload' | 'more';

export interface Paging<Row> {
  rows: Row[];
  /** The last page received; 0 before the first. */
  page: number;
  /** The request in flight. */
  loading?: Load;
  /** The request that failed; `reason` is its message. */
  failed?: Load;
  reason?: string;
  /** There are no further pages. */
  ended: boolean;
  /** The server has no rows at all. Removing rows locally doesn't set it. */
  empty: boolean;
}

export const INITIAL: Paging<never> = { rows: [], page: 0, loading: 'first', ended: false, empty: false };

export type Action<Row> =
  | { type: 'load'; what: Load }
  | { type: 'loaded'; page: number; rows: Row[]; ended: boolean }
  | { type: 'failed'; error: unknown }
  | { type: 'changed'; change: (rows: Row[]) => Row[] }
  | { type: 'moved'; page: number };

export function paging<Row>(state: Paging<Row>, action: Action<Row>): Paging<Row> {
  switch (action.type) {
    case 'load': {
      const needsFirstPage = state.loading === 'first' || state.failed === 'first';
      return { ...state, loading: needsFirstPage ? 'first' : action.what, failed: undefined };
    }
    case 'loaded':
      return {
        rows: action.page === 1 ? action.rows : [...state.rows, ...action.rows],
        page: action.page,
        ended: action.ended,
        empty: action.page === 1 && !action.rows.length,
      };
    case 'failed': {
      // Past page 1, a failed reload keeps the rows and shows in the footer.
      const failed = state.loading === 'reload' && state.page === 1 ? 'first' : state.loading;
      return { ...state, loading: undefined, failed, reason: failureText(action.error) };
    }
    case 'changed': {
      const rows = action.change(state.rows);
      return { ...state, rows, empty: state.empty && !rows.length };
    }
    case 'moved':
      return { ...state, page: action.page };
  }
}
