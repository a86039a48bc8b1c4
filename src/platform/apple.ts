import type { Outcome } from './outcome';

/** Sign in with Apple. Its native part isn't linked in this build. */
export const apple = {
  signIn: async (): Promise<{ outcome: Outcome; credential?: string }> => ({ outcome: 'missing' }),
};
