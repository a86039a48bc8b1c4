/*
 * Covers an organisation's bulk purchases: the quote, the payment, repeated orders, refusals and
 * who may see the results. Tests start from one valid `ORDER` and override the fields they care
 * about. Amounts in requests are in yuan, whereas `balanceOf` counts in cents, which is why 1012.5
 * shows up as 101,250. Each `setUp` makes a backend of its own, so the payments of one test don't
 * affect another.
 */
import { testBackend } from '@test/backend';
import { DAY } from '../core/time';
import { balanceOf } from '../domain/ledger';

/**
 * The unit price sent is 0.01, which for 25 copies would make 0.25. The tests expect 1012.5 to be
 * charged, so this field can't be what sets the price.
 */
const line = (objId: string, count: number, scId = '') => ({ objId, count, scId, demandUnitPrice: 0.01 });
/**
 * The sums must agree: `orderAmount` 1000 plus `fee` 12.5 is `totalAmount` 1012.5. A test that
 * changes one of them usually has to change the total too.
 */
const ORDER = {
  contractId: '801',
  subjects: '非学历教育服务*培训费',
  startOrderTime: '2026-03-10',
  endOrderTime: '2026-03-20',
  ruleId: 1,
  fee: '12.5',
  orderAmount: '1000',
  totalAmount: 1012.5,
  orderDataList: [line('5008', 20, '6503'), line('5010', 5, '6504')],
};

async function setUp(loginNo = '13800000003') {
  const { clock, records, signIn } = testBackend();
  const ask = await signIn(loginNo);
  return {
    clock,
    ask,
    records,
    rows: async (path: string) => (await ask(path)).data.rows,
    // Fields in `change` replace those of `ORDER` whole, so a new `orderDataList` drops both
    // original lines.
    order: (change?: object) => ask('/purchase/order/addOrder2', { ...ORDER, ...change }),
  };
}

// For the two smaller amounts the counts stay 20 and 5. At 50000 they grow to 1078 and 269, which
// keeps roughly the same four to one.
test.each([
  ['927', 0, [20, 5]],
  ['1000', 159, [20, 5]],
  ['50000', 12_450.2, [1078, 269]],
])('an amount of %s earns a discount of %s', async (orderAmount, discount, counts) => {
  const { ask } = await setUp();
  const { data } = await ask('/sp/cart/purchase/calculate', { ...ORDER, orderAmount });
  expect(data).toMatchObject({ discount, orderDataList: counts.map((count) => ({ count })) });
});

test('an order is paid once, leaves the cart, delivers its copies and ends with its period', async () => {
  const { order, rows, records, clock } = await setUp();
  // Taken before the first order and compared after the second, so a repeat that was charged as
  // well would show as 202,500.
  const before = balanceOf(records, '501', 'commonAccount');
  expect((await order()).returnCode).toBe('0000');
  expect((await order()).message).toBe('该订单已提交，请到订单管理查看');
  expect(before - balanceOf(records, '501', 'commonAccount')).toBe(101_250);
  // The 26 purchased copies include 6 beyond the 20 ordered here, so this row adds up more than
  // one purchase.
  expect((await rows('/purchase/order/goodsListPage'))[0]).toMatchObject({
    goodsId: '5008',
    purchaseCount: 26,
    surplusCount: 20,
  });
  expect(records.messages.at(-1)).toMatchObject({ userId: '10003', kind: 'purchaseOrder' });
  // Eleven days are more than the ten between the start and end dates of the order, so its period
  // is over.
  clock.now += 11 * DAY;
  expect((await rows('/integrateOrder/listPage'))[0]).toMatchObject({
    orderCategory: 1,
    orderStatus: 3,
    totalAmount: 1012.5,
  });
});

test('an order from a package page that is sent again is charged once', async () => {
  const { order, records, clock } = await setUp();
  // This line names no cart entry, so a repeat can't be recognised by an entry that has already
  // left the cart.
  const send = () => order({ orderDataList: [line('5008', 25)] });
  const before = balanceOf(records, '501', 'commonAccount');
  await send();
  expect((await send()).message).toBe('该订单已提交，请到订单管理查看');
  expect(before - balanceOf(records, '501', 'commonAccount')).toBe(101_250);
  // The same order counts as a repeat only for a while: a day later it is accepted as a new one.
  clock.now += DAY;
  expect((await send()).returnCode).toBe('0000');
});

test('an order that is refused as a repeat leaves the cart as it was', async () => {
  const { order, records } = await setUp();
  // Orders the same copies without their cart entries. The next order does name them, and must be
  // refused before it takes them out of the cart.
  await order({ orderDataList: [line('5008', 20), line('5010', 5)] });
  const cart = structuredClone(records.cartLines);
  expect((await order()).message).toBe('该订单已提交，请到订单管理查看');
  expect(records.cartLines).toEqual(cart);
});

test('an order beyond the balance stays unpaid', async () => {
  const { order, rows } = await setUp();
  // The total is adjusted to 50,012.5, so the order is valid and fails on the balance alone. It is
  // still recorded, with status 1.
  await order({ orderAmount: '50000', totalAmount: 50_012.5 });
  expect((await rows('/purchase/order/orderListPageNew'))[0]).toMatchObject({
    orderStatus: 1,
    totalAmount: 50_012.5,
  });
});

// Each row breaks one rule. With 500 the total is lowered to 512.5, so the threshold is what
// refuses it. With 9000000 the total is left wrong, which shows that the size limit is checked
// before the sum.
test.each([
  [{ totalAmount: 1000 }, '成交金额有误，请重新确认'],
  [{ orderAmount: '500', totalAmount: 512.5 }, '订单金额未达到本次课程采购套餐门槛'],
  [{ orderDataList: [line('5008', 4)] }, '采购订单数量不可低于5'],
  [{ orderDataList: [line('5008', 25, '6501')] }, '该商品已不在购物车中'],
  [{ orderAmount: '9000000' }, '订单金额过大，请分多次采购'],
  [{ contractId: '802' }, '该合同没有这个开票科目'],
  [{ endOrderTime: '2026-03-10' }, '结束时间必须大于开始时间'],
  [{ ruleId: 2, feeRate: '100' }, '服务费率不正确'],
])('an order with %j is refused', async (change, message) => {
  const { order } = await setUp();
  expect((await order(change)).message).toBe(message);
});

test("an employee sees the organisation's packages, but neither reads nor places orders", async () => {
  const { ask, order, rows } = await setUp('13800000006');
  // Makes sure that the employee does see packages, so the two refusals below concern orders and
  // not the whole area.
  expect(await rows('/purchase/order/goodsListPage')).not.toEqual([]);
  expect([(await order()).message, (await ask('/integrateOrder/listPage')).message]).toEqual([
    '暂无权限',
    '暂无权限',
  ]);
});

test('an employee owns the package of which a copy was handed out to him', async () => {
  const { ask, rows } = await setUp('13800000006');
  // The limit of 99 keeps the expected row from falling on a later page.
  expect(await rows('/purchase/order/orderRedeemListPage?limit=99')).toContainEqual(
    expect.objectContaining({ goodsName: '班组长能力提升', userName: '吴国强' }),
  );
  expect((await ask('/combo/details?comboId=5012')).data.isPayment).toBe(1);
});

test("another organisation's orders and contracts don't exist for a buyer", async () => {
  const { ask, order, rows, records } = await setUp();
  // Moves the buyer to another company after he has signed in. The requests must therefore go by
  // his current record for the orders to disappear.
  records.users.find(({ userId }) => userId === '10003')!.companyId = '777';
  for (const path of [
    '/integrateOrder/listPage',
    '/purchase/order/goodsListPage',
    '/purchase/order/orderRedeemListPage',
  ]) {
    expect(await rows(path)).toEqual([]);
  }
  // The order number is a real one, yet the answer is that the order doesn't exist, so it doesn't
  // reveal that someone else has it.
  expect((await ask(`/purchase/order/orderInfo2?orderNo=${records.companyOrders[0]!.orderNo}`)).message).toBe(
    '该订单不存在',
  );
  expect((await order()).message).toBe('该合同不存在');
});
