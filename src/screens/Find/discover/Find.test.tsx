import { pass, recordOf, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl, ScrollView } from 'react-native';
import { emit } from '@/base/events';
import { go, navigator } from '@/shell/go';
import { usePlatform } from '@/shell/user';

let backend: ReturnType<typeof withBackend>;
beforeEach(() => {
  backend = withBackend();
});

const asked = (path: string) => backend.requests.filter((one) => one.path === path);
const press = (name: string | RegExp) => run(() => fireEvent.press(screen.getByRole('button', { name })));
const route = () => navigator.getRootState()!.routes.at(-1)!;

/** Starts signed in, without an advert before the first screen. */
async function open() {
  backend.records.adverts = backend.records.adverts.filter(({ spaces }) => !spaces.includes('launch'));
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000001') });
}

/** Changes what the backend answers to one path. */
function answer(path: string, change: object) {
  const { fetch } = globalThis;
  globalThis.fetch = async (url, init) => {
    const response = await fetch(url, init);
    if (!new Request(url, init).url.includes(path)) return response;
    const { data, ...rest } = await response.json();
    return Response.json({ ...rest, data: { ...data, ...change } });
  };
}

describe('the top bar', () => {
  test.each([
    [0, '消息'],
    [9, '消息 9'],
    [10, '消息 10'],
  ])('%i unread messages', async (msgCount, name) => {
    answer('/searchAndMsg', { msgCount, tryAndTime: 45 });
    await open();
    screen.getByRole('button', { name });
    expect(screen.queryByText('9+') !== null).toBe(msgCount > 9);
    expect(usePlatform.getState().tryAndTime).toBe('45');
  });

  test('a failed reload leaves what was there', async () => {
    await open();
    backend.faults.set('/homePage/searchAndMsg', { status: 500 });
    await run(() => emit('NewsRefresh-tab'));
    await press('搜索 灭火器');
    expect(route()).toMatchObject({ name: 'Search', params: { searchContent: '灭火器' } });
  });
});

describe('what comes up', () => {
  test('who hears of teen mode hears of nothing else, and hears it once', async () => {
    backend.records.toldOfTeenMode = [];
    backend.records.claims = [];
    await open();
    await screen.findByText(/青少年模式，该模式下/);
    expect(asked('/subsidy/unclaimedList')).toHaveLength(0);
    await run(() => fireEvent.press(screen.getByText('进入青少年模式')));
    expect(go.current()).toBe('Teenagers');
    await open();
    expect(screen.queryByText(/青少年模式，该模式下/)).toBeNull();
  });

  test('coupons are claimed at once and only once', async () => {
    backend.records.claims = backend.records.claims.filter(
      ({ userId, offerId }) => userId !== '10001' || offerId === '2',
    );
    await open();
    await press('立即领取');
    screen.getByText('领取成功');
    expect(asked('/subsidy/receive')[0]!.query).toEqual({ ids: '1,3' });
    await open();
    expect(asked('/subsidy/unclaimedList')).toHaveLength(2);
    expect(screen.queryByText('获得优惠券')).toBeNull();
  });

  test('without coupons, the tasks that have paid meanwhile are told of', async () => {
    backend.records.completions.push({ userId: '10001', taskType: '22', popupType: 1, told: false });
    await open();
    screen.getByText('每日签到任务已完成');
  });

  test('a gift hides the coupons until it is closed; an unpaid order leads to the orders', async () => {
    answer('/searchAndMsg', { informPicUrl: '/gift.png', isOrder: 1 });
    await open();
    await press('立即学习');
    await pass(300);
    expect(screen.queryByText('立即学习')).toBeNull();
    expect(screen.queryByText('订单未支付')).toBeNull();

    answer('/searchAndMsg', { informPicUrl: null });
    await run(() => emit('NewsRefresh'));
    await press('允许');
    expect(go.current()).toBe('MyOrder');
  });
});

describe('the feeds', () => {
  test('what fails is left out; when nothing comes, one can ask again', async () => {
    backend.faults.set('/goods/goodsRecomdNew', { refuse: '系统繁忙' });
    await open();
    screen.getByText('精彩看点');
    expect(screen.queryByText('为你推荐')).toBeNull();

    for (const path of ['/goods/*', '/homePage/*']) backend.faults.set(path, { refuse: '系统繁忙' });
    await open();
    screen.getByText('系统繁忙');
    backend.faults.clear();
    await press('刷新');
    screen.getByText('为你推荐');
    screen.getByRole('button', { name: '搜索 灭火器' });
    expect(screen.queryByText('系统繁忙')).toBeNull();
  });

  test('what the end of the login kept away comes once the reader is back', async () => {
    await open();
    backend.faults.set('/goods/*', { endLogin: true });
    await run(() => fireEvent.press(screen.getByRole('tab', { name: '安全课堂' })));
    expect(go.current()).toBe('Login');
    expect(screen.queryByText('今日推荐')).toBeNull();
    backend.faults.clear();
    await run(() => go.back());
    await press('知道了');
    await pass(300);
    screen.getByText('今日推荐');
  });

  test('a kind of goods that isn’t known stays closed', async () => {
    const goods = [3, 2].map((goodsType) => ({ goodsType, goodsId: 7, goodsName: `第${goodsType}种` }));
    answer('recommendType=1', { aiRecomdList: goods });
    await open();
    await run(() => fireEvent.press(screen.getByText('第3种')));
    expect(go.current()).toBe('TabNav');
    await press('第2种');
    expect(route()).toMatchObject({ name: 'PackageDetail', params: { comboId: 7 } });
  });

  test('hidden adverts make room, until the feed is loaded anew', async () => {
    await open();
    await run(() => fireEvent.press(screen.getByRole('tab', { name: '安全课堂' })));
    const hides = () => screen.getAllByText('隐藏').length;
    const before = hides();
    await run(() => fireEvent.press(screen.getAllByText('隐藏').at(-1)!));
    expect(hides()).toBe(before - 1);
    expect(asked('/advert/triggerAdvert')[0]!.body).toMatchObject({ operationMatter: 3 });

    const times = asked('/homePage/searchAndMsg').length;
    await run(() => screen.UNSAFE_getAllByType(RefreshControl).at(-1)!.props.onRefresh());
    expect(hides()).toBe(before);
    expect(asked('/homePage/searchAndMsg')).toHaveLength(times + 1);
  });

  test('a section asks for what it shows when the reader comes near', async () => {
    await open();
    await run(() => fireEvent.press(screen.getByRole('tab', { name: '安全课堂' })));
    expect(asked('/combo/recommendedCombos')).toHaveLength(0);
    const feed = screen.UNSAFE_getAllByType(ScrollView).findLast(({ props }) => props.refreshControl)!;
    for (const y of [300, 600, 900]) {
      const nativeEvent = {
        contentOffset: { x: 0, y },
        contentSize: { width: 390, height: y + 900 },
        layoutMeasurement: { width: 390, height: 600 },
      };
      await run(() => fireEvent.scroll(feed, { nativeEvent }));
    }
    expect(asked('/combo/recommendedCombos')).toHaveLength(1);
    screen.getByText('全民反诈行动');
  });
});
