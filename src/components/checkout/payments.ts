import { emit } from '@/base/events';
import { createQueue } from '@/base/queue';
import { userId } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import { getGoodsOrderListPage, postGoodsOrderComboPay } from '@/services/goodsOrder';
import { pageOf } from '@/shell/pageOf';

// When the answer to a payment gets lost, the server may have taken the coins. So a payment stays in storage
// from before it is sent until the server has said what became of it.

const readUnanswered = async () => (await UserDefaults.objectForKey('UNANSWERED_PAYMENTS')) ?? [];

async function forget(orderNos: string[]) {
  const others = (await readUnanswered()).filter(({ orderNo }) => !orderNos.includes(orderNo));
  await UserDefaults.setObject('UNANSWERED_PAYMENTS', others);
}

/** One at a time, so that no order is looked up while its payment is on its way. */
const enqueue = createQueue();

export const payOrder = (body: { orderNo: string; paymentPwd: string }) =>
  enqueue(async () => {
    const { orderNo } = body;
    await UserDefaults.setObject('UNANSWERED_PAYMENTS', [
      ...(await readUnanswered()),
      { orderNo, userId: userId() },
    ]);
    const answer = await postGoodsOrderComboPay(body);
    await forget([orderNo]);
    return answer;
  });

/**
 * Looks up the user's payments that got no answer, and resolves to the orders that were paid after all. Each is
 * found only once. Rejects if the server can't be asked.
 */
export const findPaidOrders = () =>
  enqueue(async () => {
    const unanswered = (await readUnanswered()).filter((payment) => payment.userId === userId());
    if (!unanswered.length) return [];
    // An order that can still be paid is minutes old, so the first page has it.
    const orders = (await pageOf(getGoodsOrderListPage(10, 1, ''))).filter((order) =>
      unanswered.some(({ orderNo }) => orderNo === order.orderNo),
    );
    const settled = orders.filter(({ orderStatus }) => Number(orderStatus) !== 0);
    await forget(settled.map(({ orderNo }) => orderNo));
    const paid = settled.filter(({ orderStatus }) => Number(orderStatus) > 0);
    if (paid.length) {
      emit('giftsChanged');
      emit('ordersChanged');
    }
    return paid;
  });
