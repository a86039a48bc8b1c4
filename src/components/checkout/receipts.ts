import { createQueue } from '@/base/queue';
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

/** Resolves to whether the server has credited it. A refusal may be temporary, so it finishes nothing either. */
async function redeem(orderNo: string, purchase: Purchase) {
  const body = { orderNo, paymentType: PAYMENT_TYPE.apple, receipt: purchase.receiptData };
  const answer = await postTopUpPayNew(body).catch(() => undefined);
  if (answer?.returnCode !== '0000') return false;
  await inAppPurchase.finish(purchase);
  await store(orderNo);
  return true;
}

/** One at a time, so that a screen that opens never resends a receipt that is on its way. */
const enqueue = createQueue();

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
    return (await redeem(orderNo, purchase)) ? 'credited' : 'notCredited';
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
      // Without an order of this user, the purchase stays in the App Store's queue.
      if (topUp?.userId === user('userId') && (await redeem(topUp.orderNo, purchase))) isCredited = true;
    }
    return isCredited;
  });
