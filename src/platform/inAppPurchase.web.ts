/*
 * Simulates purchases with a dialog and keeps the charged ones in local storage. `buy` adds to
 * that queue, `unfinished` reads it and `finish` removes from it.
 */
import type { inAppPurchase as InAppPurchase, Purchase } from './inAppPurchase';
import type { Outcome } from './outcome';

export type { Purchase };

/** Simulates the App Store's queue of transactions. */
const QUEUE = 'appStoreTransactions';
const read = (): Purchase[] => JSON.parse(localStorage.getItem(QUEUE) ?? '[]');
const write = (purchases: Purchase[]) => localStorage.setItem(QUEUE, JSON.stringify(purchases));

export const inAppPurchase: typeof InAppPurchase = {
  buy: async (productId) => {
    const { simulateApp } = await import('./simulateApp.web');
    const outcome = await simulateApp<Outcome>({
      app: 'App Store',
      color: '#101010',
      title: '确认 App 内购买',
      text: `商品 ${productId}`,
      answers: { 购买: 'done', 购买失败: 'failed', 取消: 'cancelled' },
    });
    if (outcome !== 'done') return { outcome };
    const transactionId = String(Date.now());
    const purchase = { productId, transactionId, receiptData: `${productId}:${transactionId}` };
    // Stored before the caller hears of it, so a reload before `finish` leaves the purchase in
    // `unfinished`.
    write([...read(), purchase]);
    return { outcome, purchase };
  },
  unfinished: async () => read(),
  // Matches by transaction, so another purchase of the same product stays; an unknown id changes
  // nothing.
  finish: async ({ transactionId }) => write(read().filter((one) => one.transactionId !== transactionId)),
};
