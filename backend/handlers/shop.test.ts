/*
 * Follows purchases from the quoted price through the order to the payment, and checks what
 * arrives, what is charged and what is refused. Two buyers share one set of records and one clock,
 * so tests can mix their requests and move time for both. Replies give prices in whole units while
 * balances and ledger amounts are in hundredths: a price of 69.8 takes 6980 coins. Most tests
 * place an order with order, settle it with pay, and read coins() to see that money moved once or
 * not at all.
 */
import { PAYMENT_PASSWORD, testBackend } from '@test/backend';
import { DAY, MINUTE } from '../core/time';
import { balanceOf } from '../domain/ledger';
import { findOwnership, giftStockOf } from '../domain/ownership';

const paymentPwd = PAYMENT_PASSWORD;

async function setUp() {
  const { clock, records, anyone, signIn } = testBackend();
  // Wraps one signed-in user in short calls. The fields given by a test are spread last in order
  // and pay, so they replace the defaults, such as orderType or the right password.
  const buyer = async (loginNo: string) => {
    const ask = await signIn(loginNo);
    return {
      ask,
      quote: async (query: string) => (await ask(`/goods/order/calculateCombo?${query}`)).data,
      order: (body: object) => ask('/goods/order/addOrder', { orderType: 1, goodsCount: 1, ...body }),
      pay: (orderNo: string, more?: object) => ask('/goods/order/comboPay', { orderNo, paymentPwd, ...more }),
      newest: async () => (await ask('/goods/order/listPage')).data.rows[0],
    };
  };

  // Reads the balance from the records without sending a request.
  const coins = (userId = '10001') => balanceOf(records, userId, 'coins');
  return {
    clock,
    records,
    coins,
    anyone,
    learner: await buyer('13800000001'),
    other: await buyer('13800000003'),
  };
}

test('no seeded account opens below zero', async () => {
  const { records } = await setUp();
  // Collects the negative amounts instead of a yes or no, so a failure shows which ones they are.
  expect(
    Object.values(records.openingBalances)
      .flatMap(Object.values)
      .filter((amount) => amount < 0),
  ).toEqual([]);
});

test('paying takes the quoted price once, delivers the copies and pays the author', async () => {
  const { learner, records, coins } = await setUp();
  // The author already has income, so the sale is measured as a difference from this value.
  const earned = balanceOf(records, '20001', 'earnedCoins');
  const { reservationOrderId, payableMoney } = await learner.quote(
    'comboId=5001&payCount=2&isOperateSubsidy=0',
  );
  expect(payableMoney).toBe(69.8);
  const draft = {
    comboId: 5001,
    goodsCount: 2,
    orderType: 3,
    electiveIds: [2105, 2108, 2403],
    reservationOrderId,
  };
  const { orderNo } = (await learner.order(draft)).data;

  expect((await learner.pay(orderNo)).returnCode).toBe('0000');
  expect((await learner.pay(orderNo)).message).toBe('该订单已支付');
  expect((await learner.order(draft)).message).toBe('该订单已支付，请勿重复下单');
  // Two payments and a repeated order were sent, but 6980 is taken once, leaving 13,020.
  expect(coins()).toBe(20_000 - 6980);
  // Three electives were sent, and 2403 is not among those kept.
  expect(findOwnership(records, '10001', '5001')?.electiveIds).toEqual(['2105', '2108']);
  // Of the two copies bought, the buyer owns one and the other waits in stock to be given away.
  expect(giftStockOf(records, '10001').at(-1)).toMatchObject({ comboId: '5001', left: 1 });
  // The author gets 70% of the 6980 paid, which is 4886.
  expect(balanceOf(records, '20001', 'earnedCoins') - earned).toBe(4886);
});

// The list covers zero, negative, fractional, missing and non-numeric input, all of which get the
// same refusal.
test.each([0, -1, 1.5, '', 'abc'])('a quantity of %p is refused', async (goodsCount) => {
  const { learner } = await setUp();
  expect((await learner.order({ comboId: 5001, goodsCount })).message).toBe('数量至少为1');
});

test('a price counts only for its user, package and quantity, and a subsidy only once', async () => {
  const { learner, other } = await setUp();
  const quote = async () => (await learner.quote('comboId=5001&payCount=2')).reservationOrderId;
  // All three prices are quoted before any order exists, so each still counts on the same subsidy.
  const [first, second, third] = [await quote(), await quote(), await quote()];
  const draft = { comboId: 5001, goodsCount: 2, reservationOrderId: first };
  expect((await other.order(draft)).message).toBe('价格已失效，请重新确认');
  expect((await learner.order({ ...draft, goodsCount: 3 })).message).toBe('价格已变动，请重新确认');
  expect((await learner.order({ ...draft, comboId: 5009 })).message).toBe('价格已变动，请重新确认');

  // The three refusals above did not use up the first price, so its rightful order still goes
  // through.
  await learner.order(draft);
  // Repeating the order with the same price returns the existing one: the next line still counts a
  // single unpaid order.
  expect((await learner.order(draft)).data.payableMoney).toBe(69.8);
  expect((await learner.ask('/goods/order/getOrderNum?orderStatus=0')).data).toBe(1);
  // The unpaid order leaves the subsidy usable, until one of the two is paid.
  const again = { ...draft, reservationOrderId: second };
  // The newest order must be read before the second one is placed, or unpaid would name the wrong
  // order. Array elements are evaluated from left to right, which keeps that order.
  const [{ orderNo: unpaid }, paid] = [await learner.newest(), (await learner.order(again)).data];
  expect(paid.payableMoney).toBe(69.8);
  expect((await learner.quote('comboId=5001&payCount=2')).subsidyDiscount).toBe(10);
  await learner.pay(paid.orderNo);
  // Once one order has used the subsidy, neither the other unpaid order nor a price quoted earlier
  // can use it again.
  expect((await learner.pay(unpaid)).message).toBe('该补贴已使用或已过期');
  expect((await learner.order({ ...draft, reservationOrderId: third })).message).toBe('该补贴已使用或已过期');
});

test('a subsidy applies from its minimum and until its end, and a discount to what it covers', async () => {
  const { learner } = await setUp();
  const payable = async (query: string) => (await learner.quote(query)).payableMoney;
  // One copy of 5001 costs 39.9 with nothing taken off. Two come to 79.8, which reaches the
  // minimum, so 10 comes off and 69.8 remains.
  expect([
    await payable('comboId=5001&payCount=1'),
    await payable('comboId=5001&payCount=2'),
    await payable('comboId=5008&payCount=2'),
    await payable('comboId=5019&payCount=1'),
  ]).toEqual([39.9, 69.8, 106.76, 12.8]);
});

test('a quote ends after half an hour, and a course with its term', async () => {
  const { learner, other, clock } = await setUp();
  const { reservationOrderId } = await learner.quote('comboId=5001&payCount=1');
  const owns = async (id: number) => (await other.ask(`/course/detailsNew?courseId=${id}`)).data.isBuy;
  expect([await owns(2404), await owns(2408)]).toEqual([0, 1]);
  // Exactly 30 minutes pass, so this also fixes the boundary: at that moment the price has already
  // lapsed.
  clock.now += 30 * MINUTE;
  expect((await learner.order({ comboId: 5001, reservationOrderId })).message).toBe('价格已失效，请重新确认');
});

test('a subsidy that is worth more than the order makes it free', async () => {
  const { learner, records, coins } = await setUp();
  const worth = { subsidyType: 1, subsidyValue: '500', minimum: 0 } as const;
  // Changes all subsidies, so it does not matter which one the quote picks. 39.9 less 500 would be
  // below zero, and the price must stop at 0.
  for (const subsidy of records.subsidies) Object.assign(subsidy, worth);
  const { payableMoney, reservationOrderId } = await learner.quote('comboId=5001&payCount=1');
  expect(payableMoney).toBe(0);
  const { orderNo } = (await learner.order({ comboId: 5001, reservationOrderId })).data;
  // A free order still has to be paid to be completed, but takes no coins.
  expect((await learner.pay(orderNo)).returnCode).toBe('0000');
  expect(coins()).toBe(20_000);
});

test("a wrong password, someone else's order, a short balance and an expired order move no coins", async () => {
  const { learner, other, clock, coins } = await setUp();
  const { orderNo } = (await learner.order({ comboId: 5001 })).data;
  // Three copies of 5009 cost more than the 20,000 in the account.
  const dear = (await learner.order({ comboId: 5009, goodsCount: 3 })).data;
  expect((await learner.pay(orderNo, { paymentPwd: '' })).message).toBe('支付密码错误');
  expect((await other.pay(orderNo)).message).toBe('该订单不存在');
  expect((await learner.pay(dear.orderNo)).message).toBe('Quoricoin余额不足');
  expect((await learner.ask('/homePage/searchAndMsg')).data.isOrder).toBe(1);

  // The failed attempts leave the order unpaid. At exactly 15 minutes it counts as cancelled, and
  // the home page stops reporting it.
  clock.now += 15 * MINUTE;
  expect((await learner.pay(orderNo)).message).toBe('该订单已取消');
  expect((await learner.ask('/homePage/searchAndMsg')).data.isOrder).toBe(0);
  expect([coins(), coins('10003')]).toEqual([20_000, 6000]);
});

test("a cart's price counts only for all of its lines, whose authors share the income", async () => {
  const { learner, records } = await setUp();
  const { reservationOrderId } = (await learner.ask('/sp/cart/details?goodsIds=5014,5018&isOperateSubsidy=1'))
    .data;
  const settle = async (settlementId: string) =>
    (await learner.ask('/sp/cart/settlement', { settlementId, payType: 2, reservationOrderId })).message;
  // The price was quoted for two lines. Settling one of them is refused, and the price stays valid
  // for settling both.
  expect([await settle('6502'), await settle('6502,6501')]).toEqual(['价格已变动，请重新确认', '操作成功']);

  const { orderNo, payableMoney } = await learner.newest();
  await learner.pay(orderNo);
  const sales = records.ledger.filter((entry) => entry.orderNo === orderNo && entry.kind === 'sale');
  // The two authors' shares, 2016 and 2772, add up to 4788, which is 70% of the 6840 paid.
  expect([payableMoney, ...sales.map(({ amount }) => amount)]).toEqual([68.4, 2016, 2772]);
});

test('stock that ran out after ordering is not charged for', async () => {
  const { learner, records, coins } = await setUp();
  const { data } = await learner.ask('/activ/manage/addActivGoodsOrder', { activGoodsId: 13, goodsCount: 1 });
  // Emptied between ordering and paying, so the refusal has to come from a check made at payment.
  records.sales.find(({ activGoodsId }) => activGoodsId === '13')!.stock = 0;
  expect((await learner.pay(data.orderNo)).message).toBe('库存剩余不足');
  expect(coins()).toBe(20_000);
});

describe('a group buy', () => {
  type Buyer = Awaited<ReturnType<typeof setUp>>['learner'];
  // Orders and pays in one step and returns the group's id. Without a collageId the buyer starts a
  // group; with one, the buyer joins it.
  async function buy({ ask, pay }: Buyer, collageId = '') {
    const { data } = await ask('/activ/manage/addActivGoodsOrder', {
      activGoodsId: 3,
      goodsCount: 1,
      collageId,
    });
    return (await pay(data.orderNo)).data.collageGroupId;
  }

  test('delivers to both members once the second has paid', async () => {
    const { learner, other, records } = await setUp();
    const group = await buy(learner);
    // The first member has paid, but nothing is delivered while the group is incomplete.
    expect(findOwnership(records, '10001', '5001')).toBeUndefined();
    expect(await buy(other, group)).toBe(group);
    for (const userId of ['10001', '10003']) {
      expect(findOwnership(records, userId, '5001')).toBeDefined();
      expect(records.completions).toContainEqual(expect.objectContaining({ userId, taskType: '23' }));
    }
  });

  test('is refunded when nobody joins', async () => {
    const { learner, clock, records, coins } = await setUp();
    const subsidies = records.subsidies.length;
    await buy(learner);
    expect(coins()).toBe(20_000 - 2990);
    clock.now += DAY;
    // Asks for the order before reading the coins, since coins() sends no request of its own.
    expect((await learner.newest()).orderStatus).toBe(-1);
    expect(coins()).toBe(20_000);
    // Nor does the buyer's task reward stay.
    expect(records.subsidies).toHaveLength(subsidies);
  });
});

describe('a top-up is credited once', () => {
  const PAY = '/topUp/order/topUpPayNew';
  const orderOf = async ({ ask }: { ask: (path: string) => Promise<{ data: { orderNo: string } }> }) =>
    (await ask('/topUp/order/addOrderNew?coinRuleId=coins68')).data.orderNo;

  test('when the vendor confirms it', async () => {
    const { learner, anyone, coins } = await setUp();
    const { data } = await learner.ask(PAY, { orderNo: await orderOf(learner), paymentType: '1' });
    // Starting a payment credits nothing; the coins come only with the vendor's report.
    expect(coins()).toBe(20_000);
    expect((await anyone(`/pay/amount?prepayId=${data.prepayid}`)).data).toBe('68.00');
    await anyone('/pay/notify', { prepayId: data.prepayid });
    // The report is repeated on purpose. One credit of 7,000 gives 27,000, and a second would give
    // 34,000.
    await anyone('/pay/notify', { prepayId: data.prepayid });
    expect(coins()).toBe(27_000);
  });

  test('for a receipt of its own product', async () => {
    const { learner, coins } = await setUp();
    const [first, second] = [await orderOf(learner), await orderOf(learner)];
    const send = async (orderNo: string, receipt: string) =>
      (await learner.ask(PAY, { orderNo, paymentType: '6', receipt })).message;
    expect(await send(first, 'coins6:1')).toBe('支付凭证无效');
    // The same receipt for the same order succeeds again without another credit, so a client may
    // resend it. For a second order it is refused.
    expect([await send(first, 'coins68:2'), await send(first, 'coins68:2')]).toEqual([
      '操作成功',
      '操作成功',
    ]);
    expect(await send(second, 'coins68:2')).toBe('该支付凭证已使用');
    expect(coins()).toBe(27_000);
  });
});

test("a subsidy's gift link hands it to the first friend who opens it", async () => {
  const { learner, other, anyone } = await setUp();
  const [{ shareLink, subsidyName }] = (await learner.ask('/subsidy/mySubsidys')).data.rows;
  // The base address only lets a relative link be parsed; just the code is used.
  const code = new URL(shareLink, 'http://localhost').searchParams.get('code');
  const accept = (phone: string) => anyone('/subsidy/acceptGift', { code, phone });
  // The owner's refused attempt leaves the link usable for the first friend.
  expect((await accept('13800000001')).message).toBe('不能领取自己的补贴');
  await accept('13800000003');
  expect((await accept('13800000002')).message).toBe('该补贴已被领取或已失效');
  expect((await other.ask('/subsidy/mySubsidys')).data.rows).toContainEqual(
    expect.objectContaining({ subsidyName, useStatus: 0 }),
  );
});
