import { useEffect, useEffectEvent, useReducer, useRef } from 'react';
import { type EventName, listen } from '@/base/events';
import { type Load, type Paging, paging, START, type Step } from './paging';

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

  const load = async (what: Load, fetchPage = fetchData) => {
    const number = ++newest.current;
    const page = what === 'more' ? state.page + 1 : 1;
    // The answer of a load that another one has replaced is dropped.
    const tell = (step: Step<Row>) => number === newest.current && dispatch(step);
    dispatch({ type: 'load', what });
    try {
      const rows = await fetchPage(page);
      tell({ type: 'taken', page, rows, ended: judgeNoMoreData(rows, page) });
    } catch (error) {
      tell({ type: 'failed', error });
    }
  };

  const begin = useEffectEvent((what: Load) => void load(what));
  const events = reloadOn.join(' ');
  useEffect(() => {
    begin('first');
    const names = events.split(' ').filter(Boolean) as EventName[];
    const stops = names.map((name) => listen(name, () => begin('again')));
    return () => {
      for (const stop of stops) stop();
    };
  }, [reloadKey, events]);

  return {
    state,
    /** Page 1 at the user's wish. */
    refresh: () => void load('first'),
    /** Page 1 after a change. */
    reload: (fetchPage?: (page: number) => Promise<Row[]>) => load('again', fetchPage),
    /** What has failed, or else the next page. */
    more: () => {
      const { loading, failed, ended, rows } = state;
      if (failed) void load(failed);
      else if (!loading && !ended && rows.length) void load('more');
    },
    change: (change: (rows: Row[]) => Row[]) => dispatch({ type: 'changed', change }),
  };
}
