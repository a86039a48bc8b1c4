import { failureText } from '../../shell/useAnswer';

/** A list that is loaded page by page. */
export interface Paging<Row> {
  rows: Row[];
  /** The last page that was taken in; 0 before the first. */
  page: number;
  /** What is on its way: the first page, or the next one. */
  loading?: 'first' | 'more';
  /** What didn't come, and why. */
  failed?: 'first' | 'more';
  reason?: string;
  /** There are no further pages. */
  ended: boolean;
}

export const START: Paging<never> = { rows: [], page: 0, loading: 'first', ended: false };

export type Step<Row> =
  | { type: 'load'; what: 'first' | 'more' }
  | { type: 'taken'; page: number; rows: Row[]; ended: boolean }
  | { type: 'failed'; what: 'first' | 'more'; error: unknown }
  | { type: 'changed'; change: (rows: Row[]) => Row[] };

export function paging<Row>(state: Paging<Row>, step: Step<Row>): Paging<Row> {
  switch (step.type) {
    case 'load':
      return { ...state, loading: step.what, failed: undefined };
    case 'taken':
      return {
        rows: step.page === 1 ? step.rows : [...state.rows, ...step.rows],
        page: step.page,
        ended: step.ended,
      };
    case 'failed':
      return { ...state, loading: undefined, failed: step.what, reason: failureText(step.error) };
    case 'changed':
      return { ...state, rows: step.change(state.rows) };
  }
}
