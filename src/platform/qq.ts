import type { Outcome } from './outcome';

/** QQ. Its SDK isn't part of this build. */
export const qq = {
  /** The whole answer as text, by which our server knows who agreed. */
  login: async (): Promise<{ outcome: Outcome; answer?: string }> => ({ outcome: 'missing' }),
};
