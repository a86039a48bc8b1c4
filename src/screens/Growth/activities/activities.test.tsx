/*
 * Drives the activity screens through real navigation, against a test backend and a test web
 * frame. `postMessage` plays the web page talking to the app, while `page` records the other side:
 * the props it was given, the messages it received and how often it loaded. The backend is made
 * anew before each test, but `page` is one shared object, so its counters have to be reset in
 * place.
 */
import {
  ACCOUNTS,
  type Backend,
  openApp,
  pass,
  press,
  recordOf,
  requestsTo,
  run,
  toastText,
  withBackend,
} from '@test/app';
import { page, postMessage } from '@test/webFrame';
import { screen } from '@testing-library/react-native';
import { emit } from '@/base/events';
import { wechat } from '@/platform/wechat';
import { go } from '@/shell/go';
import { updateUserInfo } from '@/shell/user';

// Jest's Babel transform hoists this above the imports, so the screens load the test frame too and
// write to the same `page` that the tests read.
jest.mock('@/platform/WebFrame', () => jest.requireActual('@test/webFrame'));

let backend: Backend;
beforeEach(() => {
  Object.assign(page, { received: [], loads: 0 });
  backend = withBackend();
});
afterEach(() => jest.restoreAllMocks());

const goods = { comboId: '5001', activGoodsId: '3', activId: '3' };

async function open() {
  await openApp({ as: 'learner', at: () => go.open('ActivityCenter') });
  await press('和邻居一起拼：平安之家套餐', 20);
}

// The string '7' works like a number because `openActivityGoods` converts it, and an empty
// `activGoodsId` leads to the plain package. The last four stay where they are: type 6 is not a
// listed sale, the package id is absent, the id is an object, or the message is a bare string. An
// object is truthy, so it has to be dropped before `openActivityGoods` tests `comboId`.
test.each([
  [{ ...goods, activTypeId: 4 }, 'CollageDetail'],
  [{ ...goods, activTypeId: '7' }, 'BargainPriceDetail'],
  [{ ...goods, activTypeId: 8, activGoodsId: '' }, 'PackageDetail'],
  [{ ...goods, activTypeId: 4, type: 'shopcart', ids: ['5001'] }, 'ShoppingCart'],
  [{ ...goods, activTypeId: 6 }, 'ActivityCenterDetail'],
  [{ activTypeId: 4 }, 'ActivityCenterDetail'],
  [{ ...goods, activTypeId: 4, comboId: { id: 1 } }, 'ActivityCenterDetail'],
  ['activTypeId=4', 'ActivityCenterDetail'],
])('%j leads to %s', async (message, route) => {
  await open();
  await postMessage(message);
  expect(go.current()).toBe(route);
});

test('opened from a shared page, it asks for a login, then knows the user', async () => {
  await openApp({ at: () => go.open('ActivityCenterDetail', { activId: '4', styleUrl: '' }) });
  expect(go.current()).toBe('Login');
  const record = await recordOf(backend, ACCOUNTS.learner);
  await run(() => {
    // The user is stored before the event goes out, so that whatever answers it already finds the
    // login; only then is the login screen left.
    updateUserInfo(record);
    emit('NewsRefresh');
    go.back();
  });
  await pass(20);
  expect(page.props.source).toEqual({ uri: expect.stringMatching(/event\.html\?activId=4&ticket=10001\./) });
});

test('only group buys and flash sales need the right to order', async () => {
  backend.records.users[0]!.generalOrder = '0';
  await open();
  await postMessage({ ...goods, activTypeId: 5 });
  expect([toastText(), go.current()]).toEqual(['暂无权限', 'ActivityCenterDetail']);
  // Type 8 takes the `BargainPriceDetail` branch, which does not ask for the right.
  await postMessage({ ...goods, activTypeId: 8 });
  expect(go.current()).toBe('BargainPriceDetail');
});

test('the page is told of a changed cart, and loads afresh only after a flash sale', async () => {
  await open();
  await run(() => emit('Count'));
  expect(page.received).toEqual([{ type: 'reload' }]);
  const { props } = page;
  const reloads = [];
  for (const activTypeId of [4, 5]) {
    await run(() => props.onMessage?.(JSON.stringify({ ...goods, activTypeId })));
    await pass(20);
    // Read while the sale page is still open, so the difference counts only the loads caused by
    // going back: 0 after type 4, which gets no `callBack`, and 1 after type 5.
    const before = page.loads;
    await run(go.back);
    await pass(500);
    reloads.push(page.loads - before);
  }
  expect(reloads).toEqual([0, 1]);
});

test('the activity is shared and reported only once its info is known', async () => {
  const share = jest.spyOn(wechat, 'sharePage').mockResolvedValue('done');
  backend.faults.set('/activ/manage/shareActivInfo', { refuse: '系统繁忙' });
  await open();
  await press('分享');
  await press('微信', 300);
  // The info is needed before anything is shared, so its refusal must stop both the share and the
  // report.
  expect([toastText(), share.mock.calls, requestsTo('/activ/manage/shareActiv')]).toEqual([
    '系统繁忙',
    [],
    [],
  ]);

  backend.faults.set('/activ/manage/shareActivInfo', {});
  await press('分享');
  await press('微信', 300);
  expect(share).toHaveBeenLastCalledWith(
    expect.objectContaining({ title: '和邻居一起拼：平安之家套餐', scene: 0 }),
  );
  // One report in all: the refused attempt above added none.
  expect(requestsTo('/activ/manage/shareActiv')).toHaveLength(1);
});

test('a slow report does not let the activity be shared twice', async () => {
  const share = jest.spyOn(wechat, 'sharePage').mockResolvedValue('done');
  backend.faults.set('/activ/manage/shareActiv', { late: 3000 });
  await open();
  await press('分享');
  await press('微信', 300);
  // Sharing has finished but its report is still pending, and the button must stay disabled until
  // that ends too.
  expect(screen.getByLabelText('分享')).toBeDisabled();
  await pass(3000);
  expect(share).toHaveBeenCalledTimes(1);
  expect(screen.getByLabelText('分享')).toBeEnabled();
});

test('a package is shared with its own info and is not reported', async () => {
  const share = jest.spyOn(wechat, 'sharePage').mockResolvedValue('done');
  await open();
  // With `type: 'clickshare'` the same package message starts a share instead of opening the group
  // buy.
  await postMessage({ ...goods, activTypeId: 4, type: 'clickshare' });
  await pass();
  await press('朋友圈', 300);
  expect(share).toHaveBeenCalledWith(
    expect.objectContaining({ title: '限时优惠：平安之家必修套餐', scene: 1 }),
  );
  expect(requestsTo('/activ/manage/shareActiv')).toEqual([]);
});
