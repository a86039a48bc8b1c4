/*
 * Runs the order screen against a simulated backend and checks how service orders are paid, by
 * balance, WeChat or Alipay, and how rows and filters behave. `openOrders`, `payBy` and `enter`
 * follow the user's steps in that order, and the number of requests to `PAY` shows whether presses
 * led to payments. A new backend and a fixed position are set up before each test.
 */
import {
  type Backend,
  changeAnswer,
  openApp,
  pass,
  press,
  requestsTo,
  toastText,
  type,
  withBackend,
} from '@test/app';
import { screen } from '@testing-library/react-native';
import { API_HOST } from '@/base/config';
import { alipay } from '@/platform/alipay';
import { locator } from '@/platform/locator';
import { wechat } from '@/platform/wechat';
import { go } from '@/shell/go';

const PAY = '/api/pay/payInfo';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
  jest
    .spyOn(locator, 'current')
    .mockResolvedValue({ city: '杭州市', latitude: 30.2794, longitude: 120.1312 });
});

const openOrders = (as: 'learner' | 'creator' = 'learner') => openApp({ as, at: () => go.push('AllOrder') });
const isSheetOpen = () => !!screen.queryByText('订单金额');

async function enter(digits: string) {
  type('支付密码', digits);
  await press('完成', 300);
}

/**
 * The first press opens the sheet from the row and the last confirms within it; without `method`
 * the preselected way of paying is used.
 */
async function payBy(method?: string) {
  await press('立即支付', 300);
  if (method) await press(method);
  await press('立即支付', 300);
}

test('the balance pays once, after a wrong password that stays in the dialog', async () => {
  await openOrders();
  await payBy('余额支付');
  await enter('000000');
  expect(toastText()).toBe('支付密码错误');
  expect(screen.getByLabelText('支付密码')).toHaveDisplayValue('000000');

  backend.faults.set(PAY, { late: 1000 });
  type('支付密码', '123456');
  const done = screen.getByRole('button', { name: '完成' });
  // The answer is held back by 1000, so the second press comes while the first is pending, and its
  // wait of 1400 outlasts the delay. The two requests counted below are the wrong password and a
  // single payment.
  await press(done);
  await press(done, 1400);
  expect(toastText()).toBe('支付成功');
  expect(requestsTo(PAY)).toHaveLength(2);
  expect(screen.queryByText('立即支付')).toBeNull();
});

test('with the payment switch off the balance is used, and a first password is set above the sheet', async () => {
  changeAnswer('/basics/payIsOpen', () => 0);
  await openOrders('creator');
  await payBy();
  await enter('123456');
  await enter('123456');
  expect(toastText()).toBe('设置成功');
  // The sheet stayed open beneath the password dialogs, so paying goes on from there. The two
  // entries above set the password; the next one uses it.
  await press('立即支付', 300);
  await enter('123456');
  expect(requestsTo(PAY)).toMatchObject([{ body: { paymentType: 'yue' }, returnCode: '0000' }]);
});

test('WeChat is preselected, and its payment reloads the row', async () => {
  // Notifies the backend of the payment before answering, so that the reloaded row has lost its
  // pay button.
  const sdk = jest.spyOn(wechat, 'pay').mockImplementation(async ({ prepayId }) => {
    await fetch(`${API_HOST}/pay/notify`, { method: 'POST', body: JSON.stringify({ prepayId }) });
    return 'done';
  });
  await openOrders();
  await payBy();
  await pass(300);
  expect(Object.values(sdk.mock.calls[0]![0])).not.toContain('');
  expect(toastText()).toBe('支付成功');
  expect(screen.queryByText('立即支付')).toBeNull();
});

test('closing the sheet while WeChat is being prepared keeps it from opening', async () => {
  // Clears calls recorded by earlier tests, which would break the final check.
  const sdk = jest.spyOn(wechat, 'pay').mockClear();
  await openOrders();
  backend.faults.set(PAY, { late: 2000 });
  await payBy();
  await press('关闭', 2000);
  expect(requestsTo(PAY)).toHaveLength(1);
  expect(sdk).not.toHaveBeenCalled();
});

// Both outcomes show the same toast; the third value says whether the sheet remains, which it does
// only when the SDK throws.
test.each([
  ['answers', async () => 'cancelled' as const, false],
  ['throws', () => Promise.reject(new Error()), true],
])('when Alipay %s without paying, the failure is shown', async (_, sdk, staysOpen) => {
  jest.spyOn(alipay, 'pay').mockImplementation(sdk);
  await openOrders();
  await payBy('支付宝支付');
  await pass(300);
  expect(toastText()).toBe('支付失败');
  expect(isSheetOpen()).toBe(staysOpen);
});

test('an order in an unknown state cannot be paid', async () => {
  backend.records.serviceOrders = backend.records.serviceOrders.filter(({ status }) => status === 3);
  await openOrders();
  expect(screen.getByText('儿童安全座椅安装')).toBeOnTheScreen();
  expect(screen.queryByText('立即支付')).toBeNull();
});

test('a filter lists only its orders, which open with the voucher and the distance', async () => {
  await openOrders();
  await press('待使用'); // The last match is a row's button.
  await pass(20);
  expect(screen.getByLabelText('券码')).toBeOnTheScreen();
  expect(screen.getAllByText(/^\d[\d.]+k?m$/)).toHaveLength(2);
  await press('返回', 20);
  await press(screen.getAllByRole('button', { name: '待使用' })[0]!, 20);
  expect(screen.getAllByText(/^订单号/)).toHaveLength(2);

  // With the records gone, pressing the chip that is already chosen must fetch again, or the old
  // rows would remain.
  backend.records.serviceOrders = [];
  await press(screen.getAllByRole('button', { name: '待使用' })[0]!, 20);
  expect(screen.getByText('暂无数据')).toBeOnTheScreen();
});
