import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type EventName, useEvents } from '@/base/events';
import { useOnLogin } from '@/shell/useOnLogin';
import { type Action, INITIAL, type Load, type Paging, paging } from './paging';

export interface PagingOptions<Row> {
  /** The rows of a page, counted from 1. */
  fetchData: (page: number) => Promise<Row[]>;
  /** Recognises a row that newer ones have moved on to a later page. */
  identify: (row: Row) => string;
  /** Whether these rows are the last ones. */
  judgeNoMoreData: (rows: Row[], page: number) => boolean;
  /** Called with the error of every failed load, once the list shows it. */
  catchHandle?: (error: unknown) => void;
  /** Page 1 is reloaded when this changes, and on these events. */
  reloadKey?: string | number;
  reloadOn?: EventName[];
}

/** How many pages without a new row are passed over in search of one. */
const MOST_SKIPPED = 3;

export function usePaging<Row>({
  fetchData,
  identify,
  judgeNoMoreData,
  catchHandle,
  reloadKey,
  reloadOn = [],
}: PagingOptions<Row>) {
  const [state, setState] = useState<Paging<Row>>(INITIAL);
  // Scroll events come faster than renders, so the handlers must not decide on `state`.
  const latest = useRef(state);
  const newestRequest = useRef(0);
  const dispatch = (action: Action<Row>) => {
    latest.current = paging(latest.current, action);
    setState(latest.current);
  };

  // A `reload` handed out earlier, say to a running call, must load what the list shows now.
  const latestFetch = useRef(fetchData);
  useEffect(() => {
    latestFetch.current = fetchData;
  });

  const fetchNewRows = async (fetch: typeof fetchData, page: number, skipped = 0): Promise<Action<Row>> => {
    const received = await fetch(page);
    const known = new Set(page > 1 ? latest.current.rows.map(identify) : []);
    const rows = received.filter((row) => !known.has(identify(row)));
    // Some servers repeat their last page instead of sending an empty one.
    const ended = judgeNoMoreData(received, page) || (!rows.length && skipped === MOST_SKIPPED);
    // Newer rows have moved a whole page on.
    if (!rows.length && !ended) return fetchNewRows(fetch, page + 1, skipped + 1);
    return { type: 'loaded', page, rows, ended };
  };

  const load = async (what: Load, fetchPage?: PagingOptions<Row>['fetchData']) => {
    const request = ++newestRequest.current;
    const page = what === 'more' ? latest.current.page + 1 : 1;
    const fetch = fetchPage ?? latestFetch.current;
    const finish = (action: Action<Row>) => {
      if (request !== newestRequest.current) return;
      dispatch(action);
      if (action.type === 'failed') catchHandle?.(action.error);
    };
    dispatch({ type: 'load', what });
    try {
      finish(await fetchNewRows(fetch, page));
    } catch (error) {
      finish({ type: 'failed', error });
    }
  };

  const loadFirst = useEffectEvent(() => void load('first'));
  useEffect(() => loadFirst(), [reloadKey]);
  useEvents(reloadOn, () => void load('reload'));
  useOnLogin(() => {
    // What is still on its way may yet be refused for want of the login.
    const unfinished = latest.current.loading ?? latest.current.failed;
    if (unfinished) void load(unfinished);
  });

  return {
    state,
    /** Loads page 1 with the refresh indicator. */
    refresh: () => void load('first'),
    /** Loads page 1 in the background. */
    reload: (fetchPage?: (page: number) => Promise<Row[]>) => load('reload', fetchPage),
    /** Retries the failed request, or else loads the next page. */
    more: () => {
      const { loading, failed, ended, rows } = latest.current;
      if (failed) void load(failed);
      else if (!loading && !ended && rows.length) void load('more');
    },
    change: (change: (rows: Row[]) => Row[]) => dispatch({ type: 'changed', change }),
    changePage: (page: number) => dispatch({ type: 'moved', page }),
  };
}
