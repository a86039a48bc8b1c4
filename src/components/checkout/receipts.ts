import { type PendingTopUp, UserDefaults } from '@/base/storage';
import { inAppPurchase, type Purchase } from '@/platform/inAppPurchase';
import { postTopUpPayNew } from '@/services/topUp';
import { user } from '@/shell/user';
import { PAYMENT_TYPE } from './payMethods';

// The App Store charges before our server credits. A purchase is therefore finished only once its receipt
// was accepted, and until then its order number stays in storage.

const readPending = async () => (await UserDefaults.objectForKey('PENDING_TOP_UPS')) ?? [];

/** Replaces what is stored for an order; without `topUp`, forgets the order. */
async function store(orderNo: string, topUp?: PendingTopUp) {
  const others = (await readPending()).filter((one) => one.orderNo !== orderNo);
  await UserDefaults.setObject('PENDING_TOP_UPS', topUp ? [...others, topUp] : others);
}

const sendReceipt = (orderNo: string, { receiptData }: Purchase) =>
  postTopUpPayNew({ orderNo, paymentType: PAYMENT_TYPE.apple, receipt: receiptData }).then(
    ({ returnCode }) => (returnCode === '0000' ? 'credited' : 'refused'),
    () => 'unknown',
  );

async function finish(orderNo: string, purchase: Purchase) {
  await inAppPurchase.finish(purchase);
  await store(orderNo);
}

let queue: Promise<unknown> = Promise.resolve();

/** One at a time, so that a screen that opens never resends a receipt that is on its way. */
function enqueue<Result>(task: () => Promise<Result>) {
  const result = queue.then(task);
  queue = result.catch(() => {});
  return result;
}

export const buyInApp = (orderNo: string, productId: string) =>
  enqueue(async () => {
    const topUp = { orderNo, productId, userId: user('userId') };
    await store(orderNo, topUp);
    const { purchase } = await inAppPurchase.buy(productId);
    if (!purchase) {
      await store(orderNo);
      return 'notBought';
    }
    await store(orderNo, { ...topUp, transactionId: purchase.transactionId });
    if ((await sendReceipt(orderNo, purchase)) !== 'credited') return 'notCredited';
    await finish(orderNo, purchase);
    return 'credited';
  });

/** Sends the receipts that the server hasn't accepted yet. Resolves to whether coins arrived. */
export const resendReceipts = () =>
  enqueue(async () => {
    let isCredited = false;
    for (const purchase of await inAppPurchase.unfinished()) {
      const pending = await readPending();
      const topUp =
        pending.find(({ transactionId }) => transactionId === purchase.transactionId) ??
        // The app was closed while the App Store was still charging.
        pending.findLast(
          ({ transactionId, productId }) => !transactionId && productId === purchase.productId,
        );
      if (!topUp) await inAppPurchase.finish(purchase);
      else if (topUp.userId === user('userId')) {
        const outcome = await sendReceipt(topUp.orderNo, purchase);
        if (outcome !== 'unknown') await finish(topUp.orderNo, purchase);
        if (outcome === 'credited') isCredited = true;
      }
    }
    return isCredited;
  });
