import type { Outcome } from './outcome';

const missing = async (): Promise<{ outcome: Outcome; result?: string }> => ({ outcome: 'missing' });

/** Alipay. Its SDK isn't part of this build. */
export const alipay = {
  isInstalled: async () => false,
  /** Takes what our server has signed; the result proves to it who agreed. */
  authorise: (_signed: string) => missing(),
};
