import type { Outcome } from './outcome';

const missing = async (): Promise<{ outcome: Outcome; result?: string }> => ({ outcome: 'missing' });

/** Alipay. Its SDK isn't part of this build. */
export const alipay = {
  isInstalled: async () => false,
  /** Takes the request that our server signed; the server identifies the user by the result. */
  authorise: (_signed: string) => missing(),
  /** Takes the order string that our server signed. */
  pay: async (_order: string): Promise<Outcome> => 'missing',
};
