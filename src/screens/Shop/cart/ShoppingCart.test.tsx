/*
 * Runs the shopping cart inside the whole app against a simulated backend, from selecting lines to
 * settling, paying and the order that follows. The tests compare three things: what the screen
 * shows, which requests went out and what the backend recorded. Many of them delay, lose or fail
 * an answer, or change the records directly as another device would. The waits decide whether an
 * answer has arrived by the next press, so they can't be shortened freely.
 */
import {
  type Backend,
  openApp,
  pass,
  press,
  requestsTo,
  run,
  stack,
  toastText,
  type,
  withBackend,
} from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { digest } from '@/base/digest';
import { emit } from '@/base/events';
import { go } from '@/shell/go';

const CART = '/sp/cart/details';
const SETTLE = '/sp/cart/settlement';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

/**
 * The ids are the packages ticked on opening. The extra 300 ms let the cart arrive before the test
 * goes on.
 */
async function openCart(as: 'learner' | 'enterprise', ids?: string) {
  await openApp({ as, at: () => go.push('ShoppingCart', { ids }) });
  await pass(300);
}
const check = (name: string) => run(() => fireEvent.press(screen.getByRole('checkbox', { name })));
/**
 * Requests are listed newest first, so index 0 is the latest reading of the cart.
 */
const lastQuery = () => requestsTo(CART)[0]?.query;

test('lines, sections and "全选" share one selection', async () => {
  await openCart('enterprise');
  // Each step is a box to press and the ids then sent. A partly ticked section is completed, a
  // full one is cleared: pressing the second box first adds 5008 to 5010, later it removes both.
  // The ids follow the cart's order, not the order of ticking.
  const steps = [
    ['仓储物流安全', '5010'],
    ['企业定制课', '5008,5010'],
    ['全选', '5008,5010,5016'],
    ['企业定制课', '5016'],
    ['全选', '5008,5010,5016'],
    ['全选', ''],
  ] as const;
  for (const [name, goodsIds] of steps) {
    await check(name);
    expect(lastQuery()?.goodsIds).toBe(goodsIds);
  }
  await press('结算 (0)');
  expect(toastText()).toBe('请选择要结算的商品');
});

test('settling waits for the price of the current selection, and orders once', async () => {
  await openCart('learner', '5014');
  // The price of the new selection takes two seconds, so both presses on the settle button fall
  // before it is known.
  backend.faults.set(CART, { late: 2000 });
  await check('防灾减灾家庭包');
  const settle = screen.getByRole('button', { name: '结算 (2)' });
  await press(settle);
  await press(settle, 5000);
  // Matching an array also checks its length, so a second settlement would fail here.
  expect(requestsTo(SETTLE)).toMatchObject([{ returnCode: '0000' }]);
  // 28.80 + 2 × 22.80, less the full reduction of 6 and the best subsidy of 10.
  expect(screen.getByText('58.4')).toBeOnTheScreen();

  await press('立即支付', 300);
  type('支付密码', '123456');
  await press('完成', 300);
  // The cart has left the stack, so going back from the result can't lead to it.
  expect(stack()).toEqual(['TabNav', 'PaymentResult']);
});

test('a payment that succeeds after leaving says so', async () => {
  await openCart('learner', '5014');
  await press('结算 (1)', 500);
  await press('立即支付', 300);
  backend.faults.set('/goods/order/comboPay', { late: 2000 });
  type('支付密码', '123456');
  await press('完成', 300);
  // Leaves 300 ms into a payment that takes 2000 ms, so its success arrives when the payment view
  // is gone.
  await run(go.back);
  await pass(2000);
  expect(toastText()).toBe('支付成功');
});

test('a payment that is found late leaves the purchase order open that was begun meanwhile', async () => {
  // User 10003 is the enterprise account. It needs a payment password before it can pay in this
  // test.
  backend.records.users.find(({ userId }) => userId === '10003')!.hidden.paymentPwd = digest('123456');
  await openCart('enterprise', '5016');
  await press('结算 (1)', 500);
  await press('立即支付', 300);
  // The payment is never answered, and the order list that can reveal it takes 15 seconds. That
  // leaves time to begin a purchase order before the result is known.
  backend.faults.set('/goods/order/comboPay', { never: true });
  backend.faults.set('/goods/order/listPage', { late: 15_000 });
  type('支付密码', '123456');
  await press('完成', 300);
  await pass(20_000);
  await press('关闭', 300);
  await check('仓储物流安全');
  await press('结算 (1)', 300);
  type('订单金额', '900');
  await press('确定', 300);
  await press('确定', 300);
  await pass(15_000);
  expect(toastText()).toMatch('已支付成功');
  // The success is announced by a toast alone; the purchase order must stay on top.
  expect(stack().at(-1)).toBe('ConfirmOrder');
});

// The columns are title, path, fault and number of further tries. The fault hits one request only,
// so later ones go through.
test.each([
  ['an answer that got lost', SETTLE, { never: true }, 0],
  ['a second try after the cart could not be read either', SETTLE, { never: true }, 1],
  ['a balance that can’t be read', '/qlxCoinRule/coinInfo', { status: 503 }, 0],
])('%s leads to the order that waits for its payment', async (_, path, fault, retries) => {
  await openCart('learner', '5014,5018');
  backend.faults.set(path, { ...fault, once: true });
  await press('结算 (2)', 100);
  if (retries) {
    // With the cart unreadable as well, the app can't tell what became of the settlement and stays
    // where it is. After the faults are cleared, the second press finds the order.
    backend.faults.set(CART, { status: 503 });
    await pass(20_000);
    backend.faults.clear();
    expect(stack().at(-1)).toBe('ShoppingCart');
    await press('结算 (2)', 500);
  } else await pass(20_000);
  expect(stack().at(-1)).toBe('MyOrder');
  await press(/^去支付/, 500);
  expect(screen.getByRole('button', { name: '立即支付' })).toBeOnTheScreen();
  // Both lines belong to the latest order, which is the one the user is asked to pay.
  expect(backend.records.orders.at(-1)?.lines).toHaveLength(2);
});

test('a refused settlement of what has left the cart elsewhere leads to no order', async () => {
  await openCart('learner', '5014');
  // Takes the line out of the backend alone, so the screen still offers it for settling.
  backend.records.cartLines = backend.records.cartLines.filter(({ comboId }) => comboId !== '5014');
  await press('结算 (1)', 500);
  expect(toastText()).toBe('该商品已不在购物车中');
  expect(stack().at(-1)).toBe('ShoppingCart');
});

test('the old total goes when the new one could not be read', async () => {
  await openCart('learner', '5014');
  // With one line ticked, its own price and the total are the same number.
  expect(screen.getAllByText('28.8')).toHaveLength(2);
  backend.faults.set(CART, { status: 503, once: true });
  await check('防灾减灾家庭包');
  // Only the line's own price is left.
  expect(screen.getAllByText('28.8')).toHaveLength(1);
  // The fault was for one request, so settling can fetch the missing price and go on.
  await press('结算 (2)', 500);
  expect(screen.getByText('58.4')).toBeOnTheScreen();
});

test('a chosen subsidy lasts until the next change', async () => {
  await openCart('learner', '5014,5018');
  await press('优惠明细', 300);
  await press(/^补贴/, 300);
  await check('家庭守护补贴');
  await press('确定', 300);
  // 28.80 + 45.60 less 6 is 68.40, so the chosen subsidy takes off 3 instead of the best one's 10.
  expect(screen.getByText('65.4')).toBeOnTheScreen();
  await press('增加数量');
  expect(lastQuery()).toMatchObject({ goodsIds: '5014,5018', isOperateSubsidy: '0', subsidyRecordId: '' });
  // A third package at 22.80 makes 97.20. Less 6 and the best subsidy of 10 again, that is 81.20.
  expect(screen.getByText('81.2')).toBeOnTheScreen();
});

test('a selection in both sections is settled separately, counting the selected lines', async () => {
  await openCart('enterprise', '5010,5016');
  await press('结算 (2)', 300);
  expect(screen.getByText('共1个套餐，合计：199 Quoricoin')).toBeOnTheScreen();
  await press('去支付', 500);
  // The other section's line, 5010, stays out of this order. The payable amount is in cents: 3 ×
  // 8.00 gives 2400.
  expect(backend.records.orders.at(-1)).toMatchObject({
    lines: [{ comboId: '5016', count: 3 }],
    payable: 2400,
  });
});

test('the settlement sheet sends nothing once the selection is gone', async () => {
  await openCart('enterprise', '5010,5016');
  await press('结算 (2)', 300);
  // This event makes the cart lose its selection while the sheet is still open with its old rows.
  await run(() => emit('NewsRefresh'));
  for (const button of ['去支付', '发起采购单']) {
    await press(button, 300);
    expect(toastText()).toBe('请选择要结算的商品');
  }
  expect(requestsTo(SETTLE)).toEqual([]);
  expect(screen.queryByText('订单金额：')).toBeNull();
});

test('a line that the server has dropped leaves the selection; deleting empties it', async () => {
  await openCart('learner', '5014,5018');
  // Drops the first cart record behind the app's back; the next change of a count then brings the
  // shorter cart.
  backend.records.cartLines.shift();
  await press('增加数量');
  expect(screen.getByText('结算 (1)')).toBeOnTheScreen();
  await press('管理');
  await press('删除');
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();
  expect(screen.queryByText('全选')).toBeNull();
});

test('a line that another device has removed goes with the refusal', async () => {
  await openCart('learner', '5014,5018');
  backend.records.cartLines.shift();
  await press('管理');
  // The first press is refused, because the selection still names the removed line. After that the
  // second press deletes what is left.
  await press('删除', 300);
  await press('删除', 300);
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();
});

test('an order that another device has paid can no longer be cancelled', async () => {
  await openCart('learner', '5014');
  await press('结算 (1)', 500);
  await press('关闭', 300);
  await run(() => go.replace('MyOrder'));
  await pass(300);
  // Marks the order as paid in the backend while the screen still shows it as open.
  backend.records.orders.at(-1)!.status = 2;
  await press('取消订单', 500);
  expect(screen.queryByText('取消订单')).toBeNull();
});

test('a package in both sections is priced by the lines that are selected', async () => {
  // The same package a second time, with five pieces next to the three already in the cart. This
  // line lands in the other section.
  backend.records.cartLines.push({ scId: '6599', userId: '10003', comboId: '5016', count: 5, payType: '1' });
  await openCart('enterprise', '5016');
  // Both lines are ticked by the one id: 8 × (3 + 5) = 64. Without the gift section 8 × 5 = 40
  // remain.
  expect(screen.getByText('64')).toBeOnTheScreen();
  await check('赠送课程');
  expect(screen.getByText('40')).toBeOnTheScreen();
  await check('赠送课程');
  expect(lastQuery()).toEqual({
    goodsIds: '5016,5016',
    isOperateSubsidy: '0',
    subsidyId: '',
    subsidyRecordId: '',
  });
});

test('accepted changes show before the cart has been read again', async () => {
  await openCart('learner', '5018');
  backend.faults.set(CART, { late: 2000 });
  await press('增加数量', 100);
  // Pressed before the first change has been read back. The count must go from 2 to 4; starting
  // again from the old 2 would end at 3.
  await press('增加数量', 2500);
  expect(backend.records.cartLines.find(({ comboId }) => comboId === '5018')?.count).toBe(4);

  backend.faults.set(CART, { status: 503 });
  await press('结算 (1)', 500);
  await press('关闭', 300);
  expect(screen.getByText('宝宝看护急救')).toBeOnTheScreen();
  // The settled line is gone although the cart can't be read, so its removal doesn't wait for a
  // new answer.
  expect(screen.queryByText('防灾减灾家庭包')).toBeNull();
});
