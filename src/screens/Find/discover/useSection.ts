import { createContext, use } from 'react';
import type { EventName } from '@/base/events';
import type { Answer } from '@/services/request';
import { useAnswer } from '@/shell/useAnswer';

export const FeedContext = createContext({
  /** Changes whenever the whole feed reloads. */
  version: 0,
  retry: () => {},
  /** A section's list has loaded or failed. */
  onSettled: (_failed: boolean) => {},
});

/** Loads the data of one section of a feed, and again with the feed. A failed reload keeps the data. */
export function useSection<Data>(call: () => Promise<Answer<Data>>, reloadOn?: EventName[]) {
  const { version } = use(FeedContext);
  return useAnswer(call, { key: version, reloadOn, fallback: null, keepPrevious: true });
}
