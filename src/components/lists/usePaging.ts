import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { type EventName, listen } from '../../base/events';
import { type Paging, paging, START, type Step } from './paging';

export interface PagingOptions<Row> {
  /** The rows of a page, counted from 1. */
  fetchData: (page: number) => Promise<Row[]>;
  /** Whether these rows are the last ones. */
  judgeNoMoreData: (rows: Row[], page: number) => boolean;
  /** Page 1 is loaded anew when this changes, and on these events. */
  reloadKey?: string | number;
  reloadOn?: EventName[];
}

export function usePaging<Row>({ fetchData, judgeNoMoreData, reloadKey, reloadOn = [] }: PagingOptions<Row>) {
  const [state, dispatch] = useReducer(paging<Row>, START as Paging<Row>);
  const newest = useRef(0);

  const load = async (what: 'first' | 'more', fetchPage = fetchData) => {
    const number = ++newest.current;
    const page = what === 'first' ? 1 : state.page + 1;
    // The answer of a load that another one has replaced is dropped.
    const tell = (step: Step<Row>) => number === newest.current && dispatch(step);
    dispatch({ type: 'load', what });
    try {
      const rows = await fetchPage(page);
      tell({ type: 'taken', page, rows, ended: judgeNoMoreData(rows, page) });
    } catch (error) {
      tell({ type: 'failed', what, error });
    }
  };

  const reload = useEffectEvent(() => void load('first'));
  const events = reloadOn.join(' ');
  useEffect(() => {
    reload();
    const names = events.split(' ').filter(Boolean) as EventName[];
    const stops = names.map((name) => listen(name, () => reload()));
    return () => {
      for (const stop of stops) stop();
    };
  }, [reloadKey, events]);

  return {
    state,
    reload: (fetchPage?: (page: number) => Promise<Row[]>) => load('first', fetchPage),
    more: () => {
      const { loading, ended, rows } = state;
      if (!loading && !ended && rows.length) void load('more');
    },
    change: (change: (rows: Row[]) => Row[]) => dispatch({ type: 'changed', change }),
  };
}
