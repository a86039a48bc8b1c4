import type { OneClickPage } from './oneClickPage';
import type { Outcome } from './outcome';

/** The carrier's login with the phone's own number. Its SDK isn't part of this build. */
export const oneClick = {
  /** Readies the page before it is asked for. */
  prepare: async (_appKey: string, _page: OneClickPage) => {},
  /** Shows the page; the token proves the number to our server. "missing" without a mobile network. */
  login: async (): Promise<{ outcome: Outcome; token?: string }> => ({ outcome: 'missing' }),
};
