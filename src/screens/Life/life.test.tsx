/*
 * Tests the local services from small helpers up to whole screens: distances and basket sums, the
 * nearby stores, the city search, and ordering from a store. Each test gets a fresh fake backend
 * and a locator that is allowed and answers with Hangzhou; single tests then override these with
 * delays, refusals or lost answers. Screens are driven through visible text, and the results are
 * read from the screen, the navigation stack and the recorded requests.
 */
import {
  type Backend,
  changeAnswer,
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
import { openScreen } from '@test/openScreen';
import { screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { Theme } from '@/base/theme';
import { links } from '@/platform/links';
import { type Located, locator } from '@/platform/locator';
import { go } from '@/shell/go';
import { EMPTY_BASKET, toggleService } from './stores/basket';
import CarService from './stores/CarService';
import { setMorKm } from './stores/distance';

const HANGZHOU = { city: '杭州市', latitude: 30.2794, longitude: 120.1312 };
const NEARBY = '/api/merchant/shop/nearbyListPage';
const SAVE = '/api/order/serveOrder/save';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
  jest.spyOn(locator, 'allowed').mockResolvedValue(true);
  // The reset also clears earlier calls, which the permission test needs when it counts calls of
  // `locator.current`.
  jest.spyOn(locator, 'current').mockReset().mockResolvedValue(HANGZHOU);
});

test.each([
  [undefined, '0m'],
  ['', '0m'],
  [999, '999m'],
  [1000, '1.00km'],
  [1234, '1.23km'],
])('the distance %p reads %s', (metres, text) => expect(setMorKm(metres)).toBe(text));

// Prices double as ids here, so a repeated price is the same service tapped again: 30, 80, 30 adds
// 30 and later removes it, leaving 80. The first case would read 0.30000000000000004 with plain
// floating-point addition, and the second mixes a number with a string.
test.each([
  [[0.1, 0.2], '0.3'],
  [[1.15, '2.3'], '3.45'],
  [[30, 80, 30], '80'],
  [[12.5, 12.5], '0.0'],
])('tapping services priced %j shows %s', (prices, sum) => {
  const items = prices.map((price) => ({ serveId: price, serveName: '', price }));
  expect(String(items.reduce(toggleService, EMPTY_BASKET).sum)).toBe(sum);
});

describe('nearby stores', () => {
  // Goes through the real picker: opens it from the header, searches, and taps the row, whose text
  // is the name with "市" added.
  async function chooseCity(name: string) {
    await press(/切换城市/, 20);
    type('请输入搜索的内容', name);
    await press('搜索');
    await press(`${name}市`, 20);
  }

  test('a chosen city replaces the list, unless its shops fail to load', async () => {
    await openScreen(CarService);
    expect(screen.getAllByText(/^营业时间/)).toHaveLength(10);
    expect(screen.getByText('<247m')).toBeOnTheScreen();
    // The refusal applies once, so the first choice fails and keeps Hangzhou on screen, while the
    // same choice made again succeeds.
    backend.faults.set(NEARBY, { refuse: '服务繁忙', once: true });
    await chooseCity('成都');
    expect(toastText()).toBe('服务繁忙');
    expect(screen.getByText('杭州市')).toBeOnTheScreen();

    await chooseCity('成都');
    await press('守望消防服务站（玉林站）', 20);
    // The chosen city's name and latitude must reach the request, in place of the device's
    // position.
    expect(requestsTo(NEARBY)[0]!.query).toMatchObject({
      city: '成都市',
      latitude: '30.657',
      merchantId: '72',
    });
  });

  test('a late position does not replace the city chosen meanwhile', async () => {
    let answer: (place: Located) => void;
    // The promise's executor runs at once and stores `resolve` in `answer`, so the test can
    // deliver the position after the city has been chosen.
    jest.spyOn(locator, 'current').mockReturnValue(new Promise((resolve) => (answer = resolve)));
    await openScreen(CarService);
    await chooseCity('上海');
    await run(() => answer(HANGZHOU));
    expect(screen.getByText('上海市')).toBeOnTheScreen();
  });

  // The platforms differ: iOS shows the app's own alert and never calls `ask`, while elsewhere
  // `ask` is called once and the position is not requested.
  test('a denied permission shows its alert once, and the picker still opens', async () => {
    jest.spyOn(locator, 'allowed').mockResolvedValue(false);
    jest.spyOn(locator, 'current').mockResolvedValue('denied');
    const prompt = jest.spyOn(locator, 'ask').mockResolvedValue(false);
    // Cleared so that `mock.calls` holds just the listeners added from here on.
    const subscribe = jest.spyOn(AppState, 'addEventListener').mockClear();
    await openScreen(CarService);
    if (Theme.isIOS) {
      expect(screen.getByText('定位权限')).toBeOnTheScreen();
      await press('取消', 300);
    }
    // Imitates the app's return to the foreground by calling each captured listener; the alert
    // must not come back.
    await run(() => subscribe.mock.calls.forEach(([, listener]) => listener('active')));
    expect(screen.queryByText('定位权限')).toBeNull();
    expect(prompt).toHaveBeenCalledTimes(Theme.isIOS ? 0 : 1);
    expect(locator.current).toHaveBeenCalledTimes(Theme.isIOS ? 2 : 0);

    await press('选择城市', 20);
    expect(screen.getByText('当前定位城市')).toBeOnTheScreen();
  });
});

// Navigation sits inside functions because the table is built before the app is open. A list may
// show the same distance more than once, hence the first match below.
test.each([
  ['a list of stores', '<247m', () => go.push('StoreList', HANGZHOU)],
  ['a store', '<247m', () => go.push('StoreDetail', { id: '7101', ...HANGZHOU })],
  ['an order', '611m', () => go.push('CarOrderDetail', { orderId: '7501', ...HANGZHOU })],
])('%s shows a distance of %s', async (_, distance, at) => {
  await openApp({ as: 'learner', at });
  await pass(100);
  expect(screen.getAllByText(distance)[0]).toBeOnTheScreen();
});

test('the newest city search wins, and "取消" brings all cities back', async () => {
  await openApp({ at: () => go.push('CityMyMap', {}) });
  // Set after the screen has opened, so the delay hits the search for "北京". The answer for "苏州"
  // comes first, and the late one must not overwrite it after 3000 ms.
  backend.faults.set('/api/system/totalCity/queryList', { late: 3000, once: true });
  for (const keyword of ['北京', '苏州']) {
    type('请输入搜索的内容', keyword);
    await press('搜索');
  }
  await pass(3000);
  expect(screen.getByText('苏州市')).toBeOnTheScreen();
  expect(screen.queryByText('北京市')).toBeNull();
  type('请输入搜索的内容', '');
  await press('取消');
  expect(screen.getByText('安庆市')).toBeOnTheScreen();
});

describe('a store', () => {
  const openStore = () =>
    openApp({ as: 'learner', at: () => go.push('StoreDetail', { id: '7101', ...HANGZHOU }) });

  // "轮胎充气" is chosen first, then taken out and added again, so its id 7306 moves to the end of
  // `serviceIds`. The save is delayed by 1000 ms so that the second press of "结算" falls while the
  // first is under way; one request must result.
  test('orders at least its minimum, once, in the order of choosing', async () => {
    await openStore();
    await press('轮胎充气');
    await press('结算');
    expect(toastText()).toBe('最少选择2项服务');

    for (const name of ['头盔反光贴', '刹车调校', '轮胎充气', '轮胎充气']) await press(name);
    backend.faults.set(SAVE, { late: 1000 });
    await press('结算');
    await press('结算', 1000);
    await pass(20);
    expect(requestsTo(SAVE).map(({ body }) => body)).toEqual([
      { shopId: '7101', serviceIds: '7305,7302,7306' },
    ]);
    expect(stack().at(-1)).toBe('AllOrder');
    expect(screen.getByText('¥10.30')).toBeOnTheScreen();
  });

  test('leads to an order whose answer got lost', async () => {
    await openStore();
    for (const name of ['头盔反光贴', '刹车调校']) await press(name);
    // The save never answers, yet the user must still land on the order list.
    backend.faults.set(SAVE, { never: true });
    await press('结算', 20_000);
    await pass(20);
    expect(stack().at(-1)).toBe('AllOrder');
  });

  test('never orders nothing, even without a minimum', async () => {
    // A null `buyLimit` must count as a minimum of 1, so an empty basket is refused before a
    // request is sent.
    changeAnswer('/api/merchant/shop/detail', (shop) => ({ ...shop, buyLimit: null }));
    await openStore();
    await press('结算');
    expect(toastText()).toBe('最少选择1项服务');
    expect(requestsTo(SAVE)).toEqual([]);
  });

  test('is called, and reached through a map app', async () => {
    jest.spyOn(links, 'canOpen').mockResolvedValue(true);
    // The first opening, the phone call, succeeds and later ones fail, so the map app ends in the
    // message that it is not installed.
    const open = jest.spyOn(links, 'open').mockResolvedValueOnce().mockRejectedValue(new Error());
    await openStore();
    await press('电话：骑安电动车驿站（大关店）');
    await press('导航', 300);
    await press('百度地图', 300);
    expect(open.mock.calls.map(([url]) => decodeURI(url))).toEqual([
      'tel: 0571-55507106',
      'baidumap://map/direction?origin=name:我的位置|latlng:30.2794,120.1312&destination=name:骑安电动车驿站（学院路店）|latlng:30.2812,120.1297&mode=driving',
    ]);
    expect(toastText()).toBe('暂无安装百度地图');
  });
});
