import type { OneClickPage } from './oneClickPage';
import type { Outcome } from './outcome';

/** The carrier's login with the phone's own number. Its SDK isn't part of this build. */
export const oneClick = {
  /** Preloads the carrier's login page. */
  prepare: async (_appKey: string, _page: OneClickPage) => {},
  /** Shows that page; our server exchanges the token for the number. "offline" means no mobile network. */
  login: async (): Promise<{ outcome: Outcome | 'offline'; token?: string }> => ({ outcome: 'missing' }),
};
