import { failureText } from '@/shell/useAnswer';

/** The first page while the user waits for it, the same unnoticed behind the rows that he has, or the next page. */
export type Load = 'first' | 'again' | 'more';

/** A list that is loaded page by page. */
export interface Paging<Row> {
  rows: Row[];
  /** The last page that was taken in; 0 before the first. */
  page: number;
  /** What is on its way. */
  loading?: Load;
  /** What didn't come, and why. */
  failed?: Load;
  reason?: string;
  /** There are no further pages. */
  ended: boolean;
}

export const START: Paging<never> = { rows: [], page: 0, loading: 'first', ended: false };

export type Step<Row> =
  | { type: 'load'; what: Load }
  | { type: 'taken'; page: number; rows: Row[]; ended: boolean }
  | { type: 'failed'; error: unknown }
  | { type: 'changed'; change: (rows: Row[]) => Row[] };

export function paging<Row>(state: Paging<Row>, step: Step<Row>): Paging<Row> {
  switch (step.type) {
    case 'load': {
      const waits = state.loading === 'first' || state.failed === 'first';
      return { ...state, loading: waits ? 'first' : step.what, failed: undefined };
    }
    case 'taken':
      return {
        rows: step.page === 1 ? step.rows : [...state.rows, ...step.rows],
        page: step.page,
        ended: step.ended,
      };
    case 'failed': {
      // Who has read on beyond the first page keeps his place.
      const failed = state.loading === 'again' && state.page === 1 ? 'first' : state.loading;
      return { ...state, loading: undefined, failed, reason: failureText(step.error) };
    }
    case 'changed':
      return { ...state, rows: step.change(state.rows) };
  }
}
