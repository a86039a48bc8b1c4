import { type Code, isOneOf } from '@/base/codes';
import { emit } from '@/base/events';
import { createQueue } from '@/base/queue';
import { userId } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import {
  getGoodsOrderListPage,
  getOrderRevocation,
  type GoodsOrder,
  postGoodsOrderComboPay,
} from '@/services/goodsOrder';
import { RequestFailure } from '@/services/request';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { dataOrThrow } from '@/shell/pageOf';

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
    const unanswered = await readUnanswered();
    const isRepeat = unanswered.some((payment) => payment.orderNo === orderNo);
    if (!isRepeat) {
      await UserDefaults.setObject('UNANSWERED_PAYMENTS', [...unanswered, { orderNo, userId: userId() }]);
    }
    const answer = await postGoodsOrderComboPay(body);
    // A refused second try doesn't say what became of the first.
    if (answer.returnCode === '0000' || !isRepeat) await forget([orderNo]);
    return answer;
  });

async function newestOrders() {
  // An order that can still be paid is minutes old, so the first page has it.
  const page = await dataOrThrow(getGoodsOrderListPage(10, 1, ''));
  // Without order numbers, the answer doesn't say what became of a payment.
  if (!page?.rows.every(({ orderNo }) => orderNo)) throw new RequestFailure(UNEXPECTED_ANSWER);
  return page.rows;
}

export const hasPackage = ({ goodsList }: GoodsOrder, packageIds: Code[]) =>
  !!goodsList?.some(({ goodsId }) => isOneOf(goodsId, packageIds));

const hasOnly = ({ goodsList }: GoodsOrder, packageIds: Code[]) =>
  !!goodsList?.length && goodsList.every(({ goodsId }) => isOneOf(goodsId, packageIds));

function announce(paid: GoodsOrder[]) {
  const names = paid.flatMap(({ goodsList }) => (goodsList ?? []).map(({ goodsName }) => `《${goodsName}》`));
  toast(`${names.join('')}已支付成功`);
  emit('giftsChanged');
  emit('ordersChanged');
}

/**
 * Finds out what became of the user's payments that got no answer. Tells the user about those that were made, and
 * resolves to their orders; each is found only once. Rejects if the server can't be asked.
 *
 * `reordered` are packages that are about to be ordered again. An unpaid order of nothing else is cancelled, because
 * its payment may still be on its way. One with other packages stays, and is looked up again before the next payment.
 */
export const settlePayments = (reordered: Code[] = []) =>
  enqueue(async () => {
    const unanswered = (await readUnanswered())
      .filter((payment) => payment.userId === userId())
      .map(({ orderNo }) => orderNo);
    if (!unanswered.length) return [];
    const orders = (await newestOrders()).filter(({ orderNo }) => unanswered.includes(orderNo));
    const unpaid = orders.filter(({ orderStatus }) => Number(orderStatus) === 0);
    const replaced = unpaid.filter((order) => hasOnly(order, reordered));
    for (const { orderId } of replaced) await dataOrThrow(getOrderRevocation(orderId));

    const open = unpaid.filter((order) => !replaced.includes(order)).map(({ orderNo }) => orderNo);
    await forget(unanswered.filter((orderNo) => !open.includes(orderNo)));
    const paid = orders.filter(({ orderStatus }) => Number(orderStatus) > 0);
    if (paid.length) announce(paid);
    return paid;
  });
