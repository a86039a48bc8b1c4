import type { Outcome } from './outcome';

/** QQ. Its SDK isn't part of this build. */
export const qq = {
  /** `answer` is QQ's raw response, by which our server identifies the user. */
  login: async (): Promise<{ outcome: Outcome; answer?: string }> => ({ outcome: 'missing' }),
};
