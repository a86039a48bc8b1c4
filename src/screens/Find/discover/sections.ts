import { createContext, use, useEffect, useEffectEvent, useState } from 'react';
import { type EventName, listen } from '@/base/events';
import type { Answer } from '@/services/request';
import { granted } from '@/shell/pageOf';

type Load = () => Promise<void>;

/** What the sections of one feed load. */
export function createLoads() {
  /** Whether each brings what the feed is there for. */
  const loads = new Map<Load, boolean>();
  let content: Promise<void>[] = [];
  let all: Promise<void>[] = [];
  const run = (load: Load) => {
    const running = load();
    // The feed tells of it only when nothing comes at all.
    running.catch(() => {});
    all.push(running);
    if (loads.get(load)) content.push(running);
  };
  return {
    join: (load: Load, isContent: boolean) => {
      loads.set(load, isContent);
      run(load);
      return () => void loads.delete(load);
    },
    again: () => {
      [content, all] = [[], []];
      for (const load of loads.keys()) run(load);
    },
    /** Ends when some content has come, and fails when none does. */
    first: () =>
      new Promise<void>((come, fail) => {
        for (const one of content) one.then(come, () => {});
        void Promise.all(content.map((one) => one.catch((error) => error))).then(([error]) => fail(error));
      }),
    all: () => Promise.allSettled(all),
  };
}

export const Loads = createContext(createLoads());

interface Options {
  reloadOn?: EventName;
  /** Nobody comes for this alone. */
  aside?: boolean;
}

/** What a section shows: nothing yet, or null when it didn't come. A failure later on changes nothing. */
export function useSection<Data>(
  call: () => Promise<Answer<Data>>,
  { reloadOn, aside = false }: Options = {},
) {
  const [value, setValue] = useState<Data | null>();
  const loads = use(Loads);
  const load = useEffectEvent(() =>
    granted(call()).then(setValue, (error) => {
      setValue((before) => before ?? null);
      throw error;
    }),
  );
  useEffect(() => loads.join(() => load(), !aside), [loads, aside]);
  useEffect(() => reloadOn && listen(reloadOn, () => void load().catch(() => {})), [reloadOn]);
  return value;
}
