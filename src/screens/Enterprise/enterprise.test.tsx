/*
 * Drives the enterprise screens through the whole app against a fake backend, with the clock under
 * the test's control. The helpers build on each other: a package is opened, priced into a
 * confirmation, and the terms are filled in. The tests then check what the user sees, which route
 * is on top and which requests went out. Faults set on a path make its answers late, failed or
 * lost, which covers repeated taps and unknown outcomes.
 */
import {
  type Backend,
  changeAnswer,
  openApp,
  pass,
  press,
  recordOf,
  requestsTo,
  run,
  SECOND_START,
  stack,
  startApp,
  toastText,
  type,
  withBackend,
} from '@test/app';
import { fireEvent, screen, within } from '@testing-library/react-native';
import { ROW } from '@/components/dialogs/pickers/Wheel';
import { go } from '@/shell/go';

const PRICE = '/sp/cart/purchase/calculate';
const ORDER = '/purchase/order/addOrder2';
const AMOUNT = '请输入订单金额';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
  // The last day of a year, as months count from 0. An end date later than today's thus falls into
  // the next year. The clock is set before the app starts because the date pickers take their
  // range from it.
  jest.setSystemTime(new Date(2026, 11, 31, 12));
  backend.reset();
});

const shows = (text: string | RegExp) => screen.queryAllByText(text).length > 0;
/**
 * Leaving the amount field is what asks for a price, so the tests fire the blur themselves.
 */
const leave = (placeholder: string) => run(() => fireEvent(screen.getByPlaceholderText(placeholder), 'blur'));

/**
 * Signs in with the enterprise token of the record in place of its usual one, then opens one
 * package. The advert list is emptied first.
 */
async function openPackage() {
  backend.records.adverts = [];
  const record = await recordOf(backend, '13800000003');
  await startApp({ ...SECOND_START, isQiye: '1', USER_INFO: { ...record, token: record.enterpriseToken } });
  await run(() => go.push('PackageDetail', { comboId: '5006' }));
  await pass(300);
}

/**
 * The amount is priced on leaving the field, before the purchase is started.
 */
async function openConfirmation() {
  await openPackage();
  await press('采购课程', 300);
  type(AMOUNT, '1000');
  await leave(AMOUNT);
  await press('发起采购单', 300);
}

/**
 * Without a year the date that the picker opens on is accepted.
 */
async function pickDate(row: string, year?: number) {
  await press(new RegExp(row), 300);
  if (year) {
    // The year wheel counts rows from 1970, so 2027 sits at an offset of 57 rows.
    const nativeEvent = { contentOffset: { y: (year - 1970) * ROW }, layoutMeasurement: { height: 5 * ROW } };
    await run(() => fireEvent.scroll(screen.getByLabelText('年'), { nativeEvent }));
    await pass(200);
  }
  await press('确定', 300);
}

/**
 * The order matters: the subject sheet needs a contract, and the end date needs a start.
 */
async function fillTerms() {
  await press(/合同编号/, 300);
  await press(/员工安全培训合同/, 300);
  await press(/开票科目/, 300);
  await press(/培训费/, 300);
  await pickDate('开始时间');
  await pickDate('结束时间', 2027);
}

describe('the procurement sheets', () => {
  test('the cart takes no fewer than five copies', async () => {
    await openPackage();
    await press('加入购物车', 300);
    // The stepper already stands at the minimum, so the tap brings a toast and the price stays at
    // 210.00.
    await press('减少数量');
    expect([toastText(), shows('210.00')]).toEqual(['采购订单数量不可低于5', true]);
    // Typing gets past the stepper, so the confirm button has to refuse 3 as well, without sending
    // anything.
    type('数量', '3');
    await press('确定');
    expect(requestsTo('/sp/cart/addCartReq')).toEqual([]);
    type('数量', '12');
    await press('确定', 300);
    expect(requestsTo('/sp/cart/addCartReq')).toMatchObject([{ body: { payCount: 12, payType: 1 } }]);
    expect(shows('购买数量')).toBe(false);
  });

  test('copies count as added although the answer got lost', async () => {
    await openPackage();
    await press('加入购物车', 300);
    // The request never gets an answer; the long wait below outlasts it, and the copies must then
    // be found in the cart.
    backend.faults.set('/sp/cart/addCartReq', { never: true });
    await press('确定', 20_000);
    await pass(300);
    expect([toastText(), shows('购买数量')]).toEqual(['添加成功', false]);
  });

  // The field is never left here, so the confirm button has to fetch the price itself before it
  // can move on.
  test.each([
    ['200', 5, 'ConfirmOrder'],
    ['1000', 29, 'PackageDetail'],
  ])('confirming the unpriced amount %s, which buys %i copies, ends on %s', async (amount, _, route) => {
    await openPackage();
    await press('采购课程', 300);
    type(AMOUNT, amount);
    await press('发起采购单', 300);
    expect(stack().at(-1)).toBe(route);
  });

  test('a line priced down to fewer than five copies is not ordered', async () => {
    // The server's pricing is altered to 4 copies a line, one below the minimum, although the
    // amount itself is accepted.
    changeAnswer<{ orderDataList: object[] }>(PRICE, (data) => ({
      ...data,
      orderDataList: data.orderDataList.map((line) => ({ ...line, count: 4 })),
    }));
    await openPackage();
    await press('采购课程', 300);
    type(AMOUNT, '200');
    await leave(AMOUNT);
    await press('发起采购单', 300);
    expect([toastText(), stack().at(-1)]).toEqual(['采购数量不能低于5', 'PackageDetail']);
  });

  test('a pricing belongs to its amount, and a closed sheet prices nothing', async () => {
    await openPackage();
    await press('采购课程', 300);
    await press('发起采购单');
    expect(toastText()).toBe(AMOUNT);
    type(AMOUNT, '200');
    await leave(AMOUNT);
    expect(shows('优惠总金额：10')).toBe(true);

    // Editing the amount must at once remove the discount that was worked out for 200.
    type(AMOUNT, '190');
    expect(shows(/优惠总金额/)).toBe(false);
    // The pricing of 190 fails once. The next tap must price the new amount, 100, and not fall
    // back on an earlier result.
    backend.faults.set(PRICE, { status: 500, once: true });
    await press('发起采购单');
    type(AMOUNT, '100');
    await press('发起采购单');
    expect(toastText()).toBe('订单金额未达到本次课程采购套餐门槛');
    expect(stack().at(-1)).toBe('PackageDetail');

    type(AMOUNT, '180');
    await press('关闭');
    await leave(AMOUNT);
    // One request each for 200, 190 and 100. The 180 was typed before closing, and the blur after
    // it sends nothing.
    expect(requestsTo(PRICE)).toHaveLength(3);
  });
});

describe('the confirmation', () => {
  test('on 31 December an order runs into the next year, with the rate that is in the field', async () => {
    await openConfirmation();
    await fillTerms();
    // The rule is picked while the reloaded list is still on its way. The wait of 4000 then lets
    // the list arrive, which must not undo the choice.
    backend.faults.set('/companyContract/selectServiceFeeRules', { late: 3000 });
    await press(/服务费规则/, 300);
    await press('按成交金额的比例收取', 4000);
    type('服务费率', '6');
    // The answer takes 500 ms, so the second tap falls into the first one's wait and must not
    // place another order.
    backend.faults.set(ORDER, { late: 500 });
    const submit = screen.getByRole('button', { name: '提交订单' });
    await press(submit);
    await press(submit, 1000);
    // The rate is a share of the result: 100 × 1000 / (100 - 6) = 1063.83. The unused `fee` goes
    // out empty.
    const body = {
      purchaseCalculateType: 1,
      fee: '',
      feeRate: '6',
      totalAmount: 1063.83,
      startOrderTime: '2026-12-31',
      endOrderTime: '2027-12-31',
    };
    expect(requestsTo(ORDER)).toMatchObject([{ returnCode: '0000', body }]);
    expect(stack()).toEqual(['TabNav', 'PackageDetail', 'PaymentResult']);
  });

  test('an order whose answer got lost counts as placed', async () => {
    await openConfirmation();
    await fillTerms();
    // The order is placed but its answer never comes, so success has to be read from the order
    // list.
    backend.faults.set(ORDER, { never: true });
    await press('提交订单', 20_000);
    expect(stack().at(-1)).toBe('PaymentResult');
  });

  test('terms that depend on each other stay consistent', async () => {
    await openConfirmation();
    await press(/开票科目/);
    expect(toastText()).toBe('请先选择合同编号');
    await press(/结束时间/);
    expect(toastText()).toBe('请先选择开始时间');
    await fillTerms();
    // With the year 2026 the end falls on the start date itself, so it is refused and 2027-12-31
    // stays.
    await pickDate('结束时间', 2026);
    expect([toastText(), shows('2027-12-31')]).toEqual(['结束时间必须大于开始时间', true]);

    // A start in 2028 lies past the end and clears it, and the other contract clears the subject.
    // The order is then incomplete, so the tap on submit sends nothing.
    await pickDate('开始时间', 2028);
    await press(/合同编号/, 300);
    await press(/品牌推广服务合同/, 300);
    expect([shows('请选择结束时间'), shows('请选择开票科目')]).toEqual([true, true]);
    await press('提交订单');
    expect(requestsTo(ORDER)).toEqual([]);
  });
});

describe('order management', () => {
  const SEARCH = '搜索我的订单';
  // Each order card shows its kind once, so this counts the rows.
  const kinds = () => screen.queryAllByText(/^订单类别：/).length;

  test('the rows follow the field, the chip and the tab', async () => {
    await openApp({ as: 'enterprise', at: () => go.push('OrderManagement') });
    // Switching away and back first shows that the search works on a tab that was left and opened
    // again.
    await press(screen.getByRole('tab', { name: '已完成' }));
    await press(screen.getByRole('tab', { name: '全部' }));
    type(SEARCH, '防暑');
    await leave(SEARCH);
    expect(kinds()).toBe(2);
    await press(screen.getAllByText('广告位')[0]!);
    expect(kinds()).toBe(1);
    await press(screen.getByRole('tab', { name: '已完成' }));
    expect(kinds()).toBe(0);
    // Clears the search text alone: the chip and the tab still apply, which is why a single row
    // remains.
    await press('清空');
    expect(kinds()).toBe(1);
  });

  test('every part of a composite order opens its own details, without amounts', async () => {
    await openApp({ as: 'enterprise', at: () => go.push('OrderManagement') });
    await press(/订单类别：综合服务/, 20);
    for (const [child, route, content] of [
      ['课程采购详情', 'PurchaseDetails', '优惠总金额'],
      ['广告营销订单详情', 'AdvertisingOrderDetail', '完成状态：任务中'],
      ['推广营销订单详情', 'PromotionOrderDetail', '推广状态：待开始'],
      ['关键词营销订单详情', 'MarketOrderDetail', '任务状态：已关闭'],
    ] as const) {
      await press(new RegExp(child), 20);
      // The deal amount belongs to the composite order, so none of the parts may show it.
      expect([stack().at(-1), shows(content), shows('成交金额')]).toEqual([route, true, false]);
      // Returns to the composite order, where the next part is tapped.
      await run(go.back);
    }
  });

  test('a promotion that the platform runs names no supplier and no contract', async () => {
    await openApp({ as: 'enterprise', at: () => go.push('PromotionOrder') });
    const card = screen.getByRole('button', { name: /运营推广/ });
    expect(within(card).queryByText(/乙方机构/)).toBeNull();
    await press(card, 20);
    // The order number and the deal amount are checked too, so that a page without content can't
    // pass.
    expect([shows(/合同编号/), shows(/订单编号/), shows('成交金额')]).toEqual([false, true, true]);
  });
});
