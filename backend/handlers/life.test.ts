/*
 * Tests ordering and paying for local services, and finding shops, through the same requests that
 * the app sends. Each test builds its own backend in `setUp` and signs in as one learner, so
 * payments in one don't affect the others. Refusals are recognised by their message.
 */
import { PAYMENT_PASSWORD, testBackend } from '@test/backend';
import { balanceOf } from '../domain/ledger';

const byBalance = { paymentType: 'yue', paymentPwd: PAYMENT_PASSWORD };
const PAY = '/api/pay/payInfo';
const SAVE = '/api/order/serveOrder/save';

/**
 * `order` saves an order in shop 7102 and reads its number from the last record, so it has to be
 * used before another order is added.
 */
async function setUp() {
  const { records, signIn } = testBackend();
  const learner = await signIn('13800000001');
  const order = async (serviceIds: string) => {
    await learner(SAVE, { shopId: '7102', serviceIds });
    return records.serviceOrders.at(-1)!.orderNo;
  };
  return { records, learner, order };
}

// The second case shows that a service named twice counts once; the third names a service that
// this shop doesn't have.
test.each([
  ['', '最少选择2项服务'],
  ['7301,7301', '最少选择2项服务'],
  ['7301,7101', '该门店没有这项服务'],
])('an order of "%s" is refused', async (serviceIds, message) => {
  const { learner } = await setUp();
  expect((await learner(SAVE, { shopId: '7101', serviceIds })).message).toBe(message);
});

test('an order is paid once, also while a WeChat payment is open', async () => {
  const { records, learner, order } = await setUp();
  const before = balanceOf(records, '10001', 'cash');
  const orderNo = await order('7101,7103');
  // The WeChat payment must be opened while the order is still unpaid. The balance then pays it,
  // so the later notification for the same `prepayid` has to be refused.
  const { data } = await learner(PAY, { orderNo, paymentType: 'weixin' });
  expect((await learner(PAY, { orderNo, ...byBalance })).returnCode).toBe('0000');
  expect((await learner(PAY, { orderNo, ...byBalance })).message).toBe('该订单已支付');
  expect((await learner('/pay/notify', { prepayId: data.prepayid })).returnCode).toBe('9999');
  // An exact difference of 4250 shows that the balance was charged once, despite three further
  // attempts to complete a payment.
  expect(balanceOf(records, '10001', 'cash')).toBe(before - 4250);
});

test('a wrong password, a short balance, a closed order and the order of another user are refused', async () => {
  const { records, learner, order } = await setUp();
  // `more` is spread last, so a test can replace the correct password with an empty one.
  const pay = async (orderNo: string, more?: object) =>
    (await learner(PAY, { orderNo, ...byBalance, ...more })).message;
  // This test needs records with an order of another user and one with status 3.
  const foreign = records.serviceOrders.find(({ userId }) => userId !== '10001')!;
  expect(await pay(await order('7101,7103'), { paymentPwd: '' })).toBe('支付密码错误');
  expect(await pay(await order('7104'))).toBe('账户余额不足');
  expect(await pay(records.serviceOrders.find(({ status }) => status === 3)!.orderNo)).toBe('该订单已关闭');
  expect(await pay(foreign.orderNo)).toBe('该订单不存在');
  expect((await learner(`/api/order/serveOrder/detail?orderId=${foreign.orderId}`)).message).toBe(
    '该订单不存在',
  );
});

test('without a known city name, the position finds the shops, nearest first', async () => {
  const { learner } = await setUp();
  // The Latin spelling matches no city, which leaves the coordinates to decide. They are those of
  // the first shop, hence the distance of 0.
  const { data } = await learner(
    '/api/merchant/shop/nearbyListPage?city=Shanghai&latitude=31.2338&longitude=121.4531',
  );
  expect(data.total).toBe(4);
  expect(data.rows[0]).toMatchObject({ shopName: '守望消防服务站（静安站）', distance: 0 });
});
