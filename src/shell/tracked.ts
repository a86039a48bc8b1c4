import { track } from '@/platform/analytics';

/** A handler that reports an analytics event before it runs. */
export const tracked = (event: string, action: () => unknown) => () => {
  track(event);
  action();
};
