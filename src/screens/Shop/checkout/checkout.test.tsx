/*
 * Drives the app through its own buttons against the backend that withBackend supplies, and checks
 * what the user and that server end up with. A test opens a page, sets faults per path so that
 * answers come late, fail or never arrive, presses on, and then reads the requests, the toast, the
 * navigation stack or the records. Much of it is about payments without an answer: they have to be
 * looked up, and neither sent twice nor forgotten. The order of calls matters, as a fault affects
 * requests made after it is set, and pass or the second argument of press moves time on.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  type Backend,
  openApp,
  pass,
  press,
  requestsTo,
  run,
  stack,
  startApp,
  toastText,
  type,
  withBackend,
} from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { API_HOST } from '@/base/config';
import { Theme } from '@/base/theme';
import { alipay } from '@/platform/alipay';
import { inAppPurchase } from '@/platform/inAppPurchase';
import { wechat } from '@/platform/wechat';
import { go } from '@/shell/go';
import type { Routes } from '@/shell/routes';

const PAY = '/goods/order/comboPay';
const ORDER = '/goods/order/addOrder';
const QUOTE = '/goods/order/calculateCombo';
/**
 * The look-up of an unanswered payment reads the same path as the orders page, so a fault here
 * hits both.
 */
const ORDERS = '/goods/order/listPage';
const TOP_UP = '/topUp/order/topUpPayNew';

let backend: Backend;
/**
 * One mock serves all the tests, so its calls must be cleared before each or the counts would add
 * up.
 */
const callBack = jest.fn();
beforeEach(() => {
  backend = withBackend();
  callBack.mockClear();
});
// Puts back what jest.spyOn replaced, so that a faked payment does not reach the next test.
afterEach(() => jest.restoreAllMocks());

/**
 * Opens the confirmation page for one package. The fields of `more` are spread last and win, so {
 * type: 4 } replaces type 1.
 */
const confirm = (more?: Partial<Routes['CourseConfirmationOrder']>) =>
  go.push('CourseConfirmationOrder', {
    ...{ comboId: '5001', comboName: '平安之家必修套餐', url: '', type: 1, source: '立即购买' },
    ...{ comboTemplatePrice: 39.9, comboTemplatePrice1: 39.9, sumNumber: '39.90', kanjiaStatus: false },
    requiredList: [],
    callBack,
    ...more,
  });

/**
 * Submitting creates an unpaid order and opens the sheet on it. The learner can pay at once; the
 * creator has too few coins and no payment password yet, so that sheet starts with a top-up.
 */
async function openSheet(as: 'learner' | 'creator') {
  await openApp({ as, at: confirm });
  await press('提交订单', 500);
}

async function enter(digits: string) {
  type('支付密码', digits);
  await press('完成', 300);
}

/** Pays, but the connection fails until the payment and its look-up have ended. */
async function loseAnswer(fault: object, more?: Partial<Routes['CourseConfirmationOrder']>) {
  await openApp({ as: 'learner', at: () => confirm(more) });
  await press('提交订单', 500);
  await press('立即支付', 300);
  // Set only now, because the order and the sheet had to succeed first.
  backend.faults.set(PAY, fault);
  backend.faults.set(ORDERS, { status: 503 });
  await enter('123456');
  // Long enough for a payment that never answers to time out; the pause after it lets the failing
  // look-up end as well.
  await pass(20_000);
  await pass(300);
  // The sheet is still open at this point, and whatever the test does next reaches a working
  // server.
  backend.faults.clear();
}

describe('paying', () => {
  test('a wrong password empties the boxes; the right one pays once and ends on the result', async () => {
    await openSheet('learner');
    await press('立即支付', 300);
    // Six valid digits are replaced by six characters with a letter among them, which must not be
    // sent.
    type('支付密码', '123456');
    await enter('12345a');
    expect(requestsTo(PAY)).toHaveLength(0);

    await enter('654321');
    expect(toastText()).toBe('支付密码错误');
    expect(screen.getByLabelText('支付密码')).toHaveDisplayValue('');

    // The answer takes a second, so the second press below falls while the first payment is still
    // under way.
    backend.faults.set(PAY, { late: 1000 });
    type('支付密码', '123456');
    const done = screen.getByRole('button', { name: '完成' });
    await press(done);
    await press(done, 1500);
    // Requests are listed newest first: the accepted payment, then the refused password. A double
    // payment would show as a third entry.
    expect(requestsTo(PAY).map(({ returnCode }) => returnCode)).toEqual(['0000', '9999']);
    expect(callBack).toHaveBeenCalledTimes(1);
    expect(stack()).toEqual(['TabNav', 'PaymentResult']);
  });

  test('a payment that times out is looked up, not sent again', async () => {
    await openSheet('learner');
    await press('立即支付', 300);
    // With `never` the server carries the payment out and only its answer is lost, so the look-up
    // finds a paid order. With a 503 the order stays unpaid until a test changes its status.
    backend.faults.set(PAY, { never: true });
    await enter('123456');
    await pass(20_000);
    expect(requestsTo(PAY)).toHaveLength(1);
    expect(stack()).toEqual(['TabNav', 'PaymentResult']);
  });

  test('a payment whose look-up fails too is looked up at the next press, and reports its group', async () => {
    await loseAnswer({ never: true }, { activId: 3, activGoodsId: 3 });
    expect(callBack).not.toHaveBeenCalled();

    await press('立即支付', 300);
    // The count is still that of the first attempt: this press asked about the payment and did not
    // repeat it.
    expect(requestsTo(PAY)).toHaveLength(1);
    expect(callBack.mock.calls).toEqual([
      [{ collageGroupId: backend.records.groups.at(-1)!.collageGroupId }],
    ]);
  });

  test('after an unanswered payment, no top-up starts for an order that was paid', async () => {
    await loseAnswer({ never: true }, { type: 4 });

    // The button offers a top-up, although the order has been paid. The press must look the
    // payment up first, find it and go to the result without creating a top-up order.
    await press('确认充值¥6', 300);
    expect(requestsTo('/topUp/order/addOrderNew')).toHaveLength(0);
    expect(stack()).toEqual(['TabNav', 'PaymentResult']);
  });

  test('a press whose look-up outlasts the sheet does nothing on the next one', async () => {
    await openSheet('learner');
    await press('立即支付', 300);
    backend.faults.set(PAY, { status: 503 });
    await enter('123456');
    await run(() => go.replace('MyOrder'));
    await pass(20);
    await press(/^去支付/, 500);

    // The look-up takes 3000 ms. The first sheet closes after 300 ms and the second is open when
    // the answer comes, so a press that outlived its sheet would ask for the password there.
    backend.faults.set(ORDERS, { late: 3000 });
    await press('立即支付');
    await press('关闭', 300);
    await press(/^去支付/, 3000);
    expect(screen.getByText('立即支付')).toBeOnTheScreen();
    expect(screen.queryByText('请输入支付密码')).toBeNull();
  });

  describe('whose answer is lost, with the connection,', () => {
    test.each([
      ['closing the sheet', () => press('关闭', 300)],
      [
        'leaving the page',
        async () => {
          await run(go.back);
          await run(confirm);
        },
      ],
      [
        'restarting the app',
        async () => {
          // Only the stored values pass to the new start, so the unanswered payment has to be in
          // storage to be found. Each value is parsed because startApp is given objects, not JSON
          // text.
          const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
          await startApp(Object.fromEntries(stored.map(([key, value]) => [key, JSON.parse(value!)])));
          await run(confirm);
        },
      ],
    ])('is found after %s, before the package is ordered again', async (_, leave) => {
      await loseAnswer({ never: true });
      await leave();
      await pass(20);
      await press('提交订单', 500);
      expect(toastText()).toBe('《平安之家必修套餐》已支付成功');
      expect(stack().at(-1)).toBe('PaymentResult');
      // Still the first order: the look-up came before ordering, so no second one was created.
      expect(requestsTo(ORDER)).toHaveLength(1);
      // The user knows now, so a second copy can be bought.
      await run(confirm);
      await pass(500);
      await press('提交订单', 500);
      expect(requestsTo(ORDER)).toHaveLength(2);
    });

    test.each([
      ['unpaid', 0],
      ['cancelled', -1],
    ] as const)(
      'leaves the package for sale if the order is %s, and can’t arrive later',
      async (_, status) => {
        await loseAnswer({ status: 503 });
        // Keeps the record itself, so the status read at the end shows what the app did to it.
        const order = backend.records.orders.at(-1)!;
        order.status = status;
        await press('关闭', 300);
        // A quantity of two makes the new order differ from the first.
        await press('增加数量', 300);
        await press('提交订单', 500);
        expect(requestsTo(ORDER)).toHaveLength(2);
        expect(stack().at(-1)).toBe('CourseConfirmationOrder');
        // For the row that starts at 0 this shows that the old order was cancelled before the
        // package was sold again. Left open, it could still be paid by the lost request.
        expect(order.status).toBe(-1);
      },
    );

    test('is still looked for after a second try was refused, as the first may arrive later', async () => {
      await loseAnswer({ status: 503 });
      await press('立即支付', 300);
      await enter('654321');
      expect(toastText()).toBe('支付密码错误');
      // Plays the first payment arriving late: 2 is the status of a paid order. The refused
      // password says nothing about that earlier request, so it must not end the search.
      backend.records.orders.at(-1)!.status = 2;
      // A refused password leaves its dialog open above the sheet, hence two closes.
      await press('关闭', 300);
      await press('关闭', 300);
      await press('增加数量', 300);
      await press('提交订单', 500);
      expect(requestsTo(ORDER)).toHaveLength(1);
      expect(stack().at(-1)).toBe('PaymentResult');
    });

    test('leaves an order with other packages payable, and is looked for before the package is paid alone', async () => {
      await openApp({ as: 'learner', at: () => go.push('ShoppingCart', { ids: '5014,5018' }) });
      await pass(300);
      await press('结算 (2)', 500);
      await press('立即支付', 300);
      // Just the payment fails; the look-up after it works and finds the order unpaid.
      backend.faults.set(PAY, { status: 503, once: true });
      await enter('123456');
      await press('关闭', 300);
      await run(() => confirm({ comboId: '5014' }));
      await press('提交订单', 500);
      // Records are listed oldest first, unlike requests, so the cart's order comes before the
      // single one.
      const [both, alone] = backend.records.orders.slice(-2);
      // Both orders are still open at 0. The one with two lines is not cancelled, as that would
      // also drop the package that is not being bought again.
      expect([both!.status, both!.lines.length, alone!.status, alone!.lines.length]).toEqual([0, 2, 0, 1]);

      // The cart's payment arrives after the single order was made, so the check has to run again
      // when paying, before the password is asked for.
      both!.status = 2;
      await press('立即支付', 300);
      expect(toastText()).toBe('《宝宝看护急救》《防灾减灾家庭包》已支付成功');
      expect(screen.queryByText('请输入支付密码')).toBeNull();
    });

    test('stops a cart that holds the package once, and a look-up without orders proves nothing', async () => {
      await loseAnswer({ never: true }, { comboId: '5014' });
      await run(() => go.replace('ShoppingCart', { ids: '5014,5018' }));
      await pass(300);
      // A successful answer with null data must not be read as "no such payment": the cart stops
      // with an error and settles nothing.
      backend.faults.set(ORDERS, { nullData: true, once: true });
      await press('结算 (2)', 500);
      expect(toastText()).toBe('系统异常，请稍后再试');
      await press('结算 (2)', 500);
      expect(toastText()).toBe('《宝宝看护急救》已支付成功');
      expect(requestsTo('/sp/cart/settlement')).toHaveLength(0);
      // The user has been told about the paid package by now, so the same cart goes through.
      await press('结算 (2)', 500);
      expect(requestsTo('/sp/cart/settlement')).toHaveLength(1);
    });
  });

  test('a first password whose answer was lost is asked for, not set again', async () => {
    // Enough coins to pay, so the sheet offers payment instead of a top-up and leads straight to
    // choosing a password.
    backend.records.openingBalances['10002']!.coins! += 10_000;
    await openSheet('creator');
    // The server stores the password but its answer is lost. The next press must therefore ask for
    // the password, as choosing one again would no longer fit the account.
    backend.faults.set('/user/addPwd', { never: true });
    await press('立即支付', 300);
    await enter('111111');
    await enter('111111');
    await pass(20_000);
    await press('立即支付', 300);
    expect(screen.getByText('请输入支付密码')).toBeOnTheScreen();
  });

  test('leaving during the payment still tells the opener, and opens nothing', async () => {
    await openSheet('learner');
    await press('立即支付', 300);
    backend.faults.set(PAY, { late: 3000 });
    await enter('123456');
    // The page is gone before the answer comes. The opener must still hear of the purchase once,
    // but the result page may not open over whatever the user went to.
    await run(go.back);
    await pass(3000);
    expect(callBack).toHaveBeenCalledTimes(1);
    expect(stack()).toEqual(['TabNav']);
  });

  test.each([
    [3990, '立即支付'],
    [3989, '确认充值¥6'],
  ])('with %i hundredths against 39.90 the button reads %s', async (coins, button) => {
    // Shifts the balance instead of setting it: 3990 - 20000 adds -16010, which takes 20000 to
    // 3990. That is exactly the price of 39.90 and enough to pay; one hundredth less turns the
    // button into a top-up.
    backend.records.openingBalances['10001']!.coins! += coins - 20_000;
    await openSheet('learner');
    expect(screen.getByRole('button', { name: button })).toBeOnTheScreen();
  });

  test('a first password is typed twice and pays nothing; the income then tops up', async () => {
    await openSheet('creator');
    await press('¥68');
    await press(/^经营收益账户/);
    // The income cannot cover this amount, so the pick is refused and ¥68 stays chosen, as the
    // button pressed next shows.
    await press('¥648');
    expect(toastText()).toBe('经营账户余额不足！');

    await press('确认充值¥68', 300);
    await enter('111111');
    await enter('111112');
    expect(toastText()).toBe('两次输入密码不一致');
    // One entry is enough after the mismatch: the first 111111 was kept and only its repetition is
    // typed again.
    await enter('111111');
    expect(toastText()).toBe('设置成功');
    // Setting the password does not go on to pay with it; the top-up needs another press.
    expect(requestsTo(TOP_UP)).toHaveLength(0);

    await press('确认充值¥68', 300);
    await enter('111111');
    expect(screen.getByText('可用Quoricoin 72 枚')).toBeOnTheScreen();
    expect(screen.getByRole('button', { name: '立即支付' })).toBeOnTheScreen();
  });
});

describe('the confirmation', () => {
  test('a quantity typed just before submitting is ordered at its own price', async () => {
    await openApp({ as: 'learner', at: confirm });
    backend.faults.set(QUOTE, { late: 2000 });
    // Asks for the price of two, which is still on its way when the quantity becomes five.
    await press('增加数量');
    type('数量', '5');
    // The wait covers the 2000 ms that the price takes. The order must carry 5 and the sheet the
    // total for 5, not those of a quantity passed on the way.
    await press('提交订单', 3000);
    expect(requestsTo(ORDER)).toMatchObject([
      { returnCode: '0000', body: { goodsCount: 5, electiveIds: null } },
    ]);
    expect(screen.getAllByText('189.5').length).toBeGreaterThan(0);
  });

  test('a quantity that could not be priced is not ordered while the old price is shown', async () => {
    await openApp({ as: 'learner', at: confirm });
    // Set after the page has its first price, so an old total remains on screen that no longer
    // matches the quantity.
    backend.faults.set(QUOTE, { status: 503 });
    await press('增加数量');
    await press('提交订单', 500);
    expect(requestsTo(ORDER)).toHaveLength(0);
    expect(toastText()).toMatch('服务不可用');

    // Replaces the 503 for this path with a nearly immediate answer, so the next submit can price
    // and order.
    backend.faults.set(QUOTE, { late: 1 });
    await press('提交订单', 500);
    // Both the page and the coin sheet over it show the new price.
    expect(screen.getAllByText('69.8', { includeHiddenElements: true })).toHaveLength(2);
  });

  test.each([{ status: 503 }, { nullData: true }, { nullFields: true }])(
    'buying at the full price founds no group when the price answers %j',
    async (fault) => {
      // Set before the page opens, so there has never been a price. The three faults are a failed
      // request, an answer without data and one whose fields are null; none of them may lead to an
      // order.
      backend.faults.set(QUOTE, fault);
      await openApp({
        as: 'learner',
        at: () => confirm({ source: '原价购买', activId: 3, activGoodsId: 3 }),
      });
      await press('提交订单', 500);
      expect(requestsTo('/activ/manage/addActivGoodsOrder')).toHaveLength(0);
    },
  );

  test('closing the subsidy sheet discards the pick; confirming prices it', async () => {
    await openApp({ as: 'learner', at: () => confirm({ type: 2, subsidyId: 102, subsidyRecordId: 7102 }) });
    // Opens the subsidy sheet, presses one checkbox and leaves by the given button, either 关闭 or
    // 确定.
    const pick = async (name: string, button: string) => {
      await press(/^补贴/, 300);
      await run(() => fireEvent.press(screen.getByRole('checkbox', { name })));
      await press(button, 300);
    };
    await pick('家庭守护补贴', '关闭');
    expect(screen.getByText('69.8')).toBeOnTheScreen();
    // This subsidy is the one in use, so pressing it takes the tick away and the new price is
    // asked for with an empty record id. The pick closed before must not show up in that request.
    await pick('安全学习季补贴', '确定');
    expect(requestsTo(QUOTE)[0]?.query).toMatchObject({ isOperateSubsidy: '1', subsidyRecordId: '' });
    expect(screen.getByText('2张可用')).toBeOnTheScreen();
    await pick('家庭守护补贴', '确定');
    expect(screen.getByText('76.8')).toBeOnTheScreen();
  });

  // Both rows pass the same group and differ in `source` alone: 2990 hundredths within group 701,
  // or the full 3990 and no group.
  test.each([
    ['立即购买', 2990, '701'],
    ['原价购买', 3990, undefined],
  ] as const)('%s in a group buy costs %i and joins group %s', async (source, payable, collageGroupId) => {
    await openApp({
      as: 'learner',
      at: () => confirm({ source, activId: 3, activGoodsId: 3, collageId: '701' }),
    });
    await press('提交订单', 500);
    expect(backend.records.orders.at(-1)).toMatchObject({ payable, collageGroupId });
  });
});

// These payments leave for another app, which is not how iOS tops up; the in-app purchase below
// covers that platform.
(Theme.isIOS ? describe.skip : describe)('a top-up in another app', () => {
  test.each([
    ['微信支付', 'cancelled', undefined],
    ['微信支付', 'failed', '充值失败'],
    ['支付宝支付', 'cancelled', '充值失败'],
    ['支付宝支付', 'done', '充值成功'],
  ] as const)('%s ending as %s toasts %p and reads the balance again', async (method, outcome, text) => {
    const sdk = jest.spyOn(method === '微信支付' ? wechat : alipay, 'pay').mockResolvedValue(outcome);
    await openSheet('creator');
    await press(method);
    await press('确认充值¥6');
    expect(sdk).toHaveBeenCalledTimes(1);
    expect(toastText()).toBe(text);
    // One read when the sheet opened and one after the return, whatever the outcome was, since
    // coins may have arrived in any case.
    expect(requestsTo('/qlxCoinRule/coinInfo')).toHaveLength(2);
  });

  test('is not repeated while its coins may have arrived unseen', async () => {
    // Notifies the server before returning, so the coins are credited while the app has not yet
    // seen them.
    jest.spyOn(wechat, 'pay').mockImplementation(async ({ prepayId }) => {
      await fetch(`${API_HOST}/pay/notify`, { method: 'POST', body: JSON.stringify({ prepayId }) });
      return 'done';
    });
    await openSheet('creator');
    await press('¥68');
    // The sheet has read its balance already, so the read that fails is the one after the payment.
    // The second press has to read again, not buy again.
    backend.faults.set('/qlxCoinRule/coinInfo', { status: 503, once: true });
    await press('确认充值¥68', 300);
    await press('确认充值¥68', 300);
    expect(requestsTo(TOP_UP)).toHaveLength(1);
    expect(screen.getByText('可用Quoricoin 72 枚')).toBeOnTheScreen();
  });

  test('is not opened once the sheet was closed', async () => {
    const sdk = jest.spyOn(wechat, 'pay');
    await openSheet('creator');
    backend.faults.set(TOP_UP, { late: 2000 });
    await press('确认充值¥6', 300);
    // Closed 300 ms after the press, while the top-up order takes 2000 ms. It is created on the
    // server, but WeChat must not open for a sheet that has gone.
    await press('关闭', 2000);
    expect(requestsTo(TOP_UP)).toHaveLength(1);
    expect(sdk).not.toHaveBeenCalled();
  });

  test('locks the button until the app is in the foreground again', async () => {
    // A promise that never settles stands for a user who has not come back from the other app.
    jest.spyOn(wechat, 'pay').mockReturnValue(new Promise(() => {}));
    await openSheet('creator');
    await press('确认充值¥6');
    await press('确认充值¥6');
    expect(requestsTo(TOP_UP)).toHaveLength(1);

    // Takes the listener registered last, so this relies on nothing else subscribing after the
    // sheet did.
    const [, onChange] = jest.mocked(AppState.addEventListener).mock.lastCall!;
    await run(() => onChange('active'));
    expect(requestsTo('/qlxCoinRule/coinInfo')).toHaveLength(2);
    await press('确认充值¥6');
    expect(requestsTo(TOP_UP)).toHaveLength(2);
  });
});

(Theme.isIOS ? test : test.skip)(
  'an in-app purchase stays unfinished until the server has credited it under its own order',
  async () => {
    const purchase = { productId: 'coins6', transactionId: '1', receiptData: 'coins6:1' };
    // A purchase that this app has no order for. It must be neither sent under another order nor
    // finished.
    const stray = { productId: 'coins30', transactionId: '2', receiptData: 'coins30:2' };
    jest.spyOn(inAppPurchase, 'buy').mockResolvedValue({ outcome: 'done', purchase });
    const finish = jest.spyOn(inAppPurchase, 'finish');
    await openSheet('creator');
    backend.faults.set(TOP_UP, { status: 503, once: true });
    await press('确认充值¥6');
    expect(toastText()).toBe('充值失败');
    expect(finish).not.toHaveBeenCalled();

    // Both purchases are reported from here on, and opening a page makes the app try again. The
    // first retry is refused, the second accepted.
    jest.spyOn(inAppPurchase, 'unfinished').mockResolvedValue([stray, purchase]);
    backend.faults.set(TOP_UP, { refuse: '验证服务繁忙', once: true });
    await run(() => go.push('MyOrder'));
    await pass(20);
    expect(finish).not.toHaveBeenCalled();

    await run(() => go.push('ShoppingCart'));
    await pass(20);
    // Newest first again: the accepted retry, the refused one, the original. Equal bodies show
    // that the retry kept its order, and a count of three that the stray purchase was not sent.
    const [last, , first] = requestsTo(TOP_UP);
    expect(requestsTo(TOP_UP)).toHaveLength(3);
    expect(last).toMatchObject({ returnCode: '0000', body: first?.body });
    expect(finish.mock.calls).toEqual([[purchase]]);
  },
);

describe('orders', () => {
  // Leaves an unpaid order behind by submitting without paying, then puts the list in place of the
  // confirmation page.
  async function openOrders() {
    await openSheet('learner');
    await run(() => go.replace('MyOrder'));
    await pass(20);
  }

  test('an order can be neither changed nor cancelled until its payment sheet has opened', async () => {
    backend.faults.set('/qlxCoinRule/coinInfo', { late: 3000 });
    await openSheet('learner');
    // getByText throws when the text is missing, so a bare call is already a check.
    screen.getByText('加载中');
    await pass(3000);
    await run(() => go.replace('MyOrder'));
    await pass(20);
    await press(/^去支付/, 500);
    screen.getByText('加载中');
    await pass(3000);
    expect(screen.queryByText('加载中')).toBeNull();
    screen.getByText('立即支付');
  });

  test('an unpaid card counts down, and shows as cancelled at the end without asking the server', async () => {
    await openOrders();
    // 61 seconds off 15 minutes leave 13:59; the short waits before may make it 13:58.
    await pass(61_000);
    expect(screen.getByText(/^去支付 13:5[89]$/)).toBeOnTheScreen();
    // 61 seconds and 14 minutes make 901 seconds, just past the 900 that an order stays payable.
    await pass(14 * 60_000);
    expect(screen.queryByText(/^去支付/)).toBeNull();
    expect(screen.getAllByText('已取消').length).toBeGreaterThan(1);
    // Just the first load: the card turned to cancelled by the clock alone.
    expect(requestsTo('/goods/order/listPage')).toHaveLength(1);
  });

  test.each([
    ['paying', '已完成'],
    ['cancelling', '已取消'],
    ['waiting', '已取消'],
  ])('%s in the details changes them and the list behind', async (action, status) => {
    await openOrders();
    await press('平安之家必修套餐', 20);
    if (action === 'paying') {
      await press(/^去支付/, 500);
      await press('立即支付', 300);
      await enter('123456');
    } else if (action === 'cancelling') await press('取消订单');
    else await pass(15 * 60_000 + 2000);
    await pass(300);
    expect(screen.getByText(status)).toBeOnTheScreen();
    await run(go.back);
    expect(screen.queryByText(/^去支付/)).toBeNull();
  });

  test('a payment that the package page finds shows in the details below', async () => {
    await openOrders();
    await press('平安之家必修套餐', 20);
    await press(/^去支付/, 500);
    await press('立即支付', 300);
    backend.faults.set(PAY, { never: true });
    backend.faults.set(ORDERS, { status: 503 });
    await enter('123456');
    await pass(20_000);
    backend.faults.clear();
    await press('关闭', 300);
    // Opening the package looks for its unanswered payment. The details page lies below it in the
    // stack and must have changed by the time the user returns.
    await run(() => go.push('PackageDetail', { comboId: '5001' }));
    await pass(300);
    await run(go.back);
    expect(screen.getByText('已完成')).toBeOnTheScreen();
  });

  test('a purchase made above the list shows in it', async () => {
    await openOrders();
    const orders = screen.getAllByText(/^订单号/).length;
    await run(confirm);
    await press('提交订单', 500);
    await press('立即支付', 300);
    await enter('123456');
    await run(go.back);
    await pass(300);
    expect(screen.getAllByText(/^订单号/)).toHaveLength(orders + 1);
  });

  test('without the right to order, the list refuses to pay', async () => {
    await openSheet('learner');
    backend.records.users[0]!.generalOrder = '0';
    // Opened again after the change, so that the app reads the user without the right; the unpaid
    // order is still on the backend.
    await openApp({ as: 'learner', at: () => go.push('MyOrder') });
    await press(/^去支付/, 500);
    expect(toastText()).toBe('暂无权限');
    expect(screen.queryByText('订单金额')).toBeNull();
  });

  test('the older list pays behind the password too', async () => {
    await openSheet('learner');
    await run(() => go.replace('Orders'));
    await pass(20);
    await press('待付款', 500);
    await press('立即支付', 300);
    await enter('123456');
    expect(screen.queryByText('待付款')).toBeNull();
  });
});

test('a subsidy can be given away, and a used one opens its order', async () => {
  const share = jest.spyOn(wechat, 'sharePage');
  await openApp({ as: 'learner', at: () => go.push('MyCoupon') });
  await press('可转赠', 300);
  await press('朋友圈', 300);
  expect(share).toHaveBeenCalledWith(
    expect.objectContaining({ scene: 1, title: expect.stringContaining('家庭守护') }),
  );
  await press('消防宣传月补贴', 20);
  expect(screen.getByText('-5')).toBeOnTheScreen();
});
