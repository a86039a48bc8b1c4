import type { Outcome } from './outcome';

/** A purchase that the App Store has charged. The store keeps it, also over a restart, until it is finished. */
export interface Purchase {
  productId: string;
  transactionId: string;
  receiptData: string;
}

/** Apple's in-app purchase. Its native part isn't linked in this build. */
export const inAppPurchase = {
  buy: async (_productId: string): Promise<{ outcome: Outcome; purchase?: Purchase }> => ({
    outcome: 'missing',
  }),
  unfinished: async (): Promise<Purchase[]> => [],
  finish: async (_purchase: Purchase) => {},
};
