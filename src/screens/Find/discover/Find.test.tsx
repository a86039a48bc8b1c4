/*
 * Drives the home screen inside the whole app against a fake backend. A test prepares records,
 * answers or faults, opens the app as a learner, presses what a user would press, and then checks
 * the rendered text, the current route and the requests sent. What is prepared before `open`
 * shapes the first load, while a fault set after it meets only later requests. Opening twice
 * within a test keeps the same backend, which is how the "only once" rules are checked.
 */
import { type Backend, changeAnswer, openApp, pass, press, requestsTo, run, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { RefreshControl, ScrollView } from 'react-native';
import { emit } from '@/base/events';
import { go, navigator } from '@/shell/go';
import { useServerSettings } from '@/shell/user';

/**
 * Replaced before each test, so faults and changed records don't leak into the next one.
 */
let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

/**
 * The last route on the root navigator, params included, for checks where the name from
 * `go.current()` isn't enough.
 */
const route = () => navigator.getRootState()!.routes.at(-1)!;

const open = () => openApp({ as: 'learner' });
/**
 * Lays the given fields over the answer already set up for the path; the fields not named stay as
 * they were.
 */
const answer = (path: string, fields: object) => changeAnswer(path, (data) => ({ ...data, ...fields }));

describe('the top bar', () => {
  test.each([
    [0, '消息'],
    [9, '消息 9'],
    [10, '消息 10'],
  ])('%i unread messages', async (msgCount, name) => {
    // `tryAndTime` goes in as the number 45 and is expected as the string '45', because `Find`
    // converts it before storing it.
    answer('/searchAndMsg', { msgCount, tryAndTime: 45 });
    await open();
    screen.getByRole('button', { name });
    // The cap affects the visible badge alone: 10 messages show as `9+`, yet the button's
    // accessible name still says 10.
    expect(screen.queryByText('9+') !== null).toBe(msgCount > 9);
    expect(useServerSettings.getState().tryAndTime).toBe('45');
  });

  test('a null search hint is left out', async () => {
    answer('/searchAndMsg', { searchContent: null });
    await open();
    expect(screen.queryByLabelText(/null/)).toBeNull();
  });

  test('a failed reload keeps the search hint', async () => {
    await open();
    // Set after the first load, so it is the reload started by the event that fails, and the hint
    // has an earlier answer to come from.
    backend.faults.set('/homePage/searchAndMsg', { status: 500 });
    await run(() => emit('NewsRefresh-tab'));
    await press('搜索 灭火器');
    expect(route()).toMatchObject({ name: 'Search', params: { searchContent: '灭火器' } });
  });
});

describe('home popups', () => {
  test('the teen-mode notice shows alone, and only once', async () => {
    // With nobody listed the notice is due, and with no claims there are coupons that could
    // compete with it.
    backend.records.teenNoticeSeenBy = [];
    backend.records.claims = [];
    await open();
    await screen.findByText(/青少年模式，该模式下/);
    // The coupons aren't even asked for while the notice is up.
    expect(requestsTo('/subsidy/unclaimedList')).toHaveLength(0);
    await press('进入青少年模式');
    expect(go.current()).toBe('Teenagers');
    await open();
    expect(screen.queryByText(/青少年模式，该模式下/)).toBeNull();
  });

  test('coupons are claimed together and offered only once', async () => {
    // Leaves user 10001 with the claim on offer 2 alone, so offers 1 and 3 are open and are
    // claimed in one request as `1,3`.
    backend.records.claims = backend.records.claims.filter(
      ({ userId, offerId }) => userId !== '10001' || offerId === '2',
    );
    await open();
    await press('立即领取');
    screen.getByText('领取成功');
    expect(requestsTo('/subsidy/receive')[0]!.query).toEqual({ ids: '1,3' });
    await open();
    // One request for each opening: the second start does ask again, but has nothing left to
    // offer.
    expect(requestsTo('/subsidy/unclaimedList')).toHaveLength(2);
    expect(screen.queryByText('获得优惠券')).toBeNull();
  });

  test('without coupons, unseen task rewards are shown', async () => {
    // The claims stay untouched here, unlike in the coupon test, so the unseen completion is what
    // remains to be shown.
    backend.records.completions.push({
      userId: '10001',
      taskType: '22',
      popupType: 1,
      isSeen: false,
      time: Date.now(),
    });
    await open();
    screen.getByText('每日签到任务已完成');
  });

  test('a gift hides the coupons until it is closed; an unpaid order leads to the orders', async () => {
    // One answer carries both a gift and an unpaid order, to prove that the gift goes first.
    answer('/searchAndMsg', { informPicUrl: '/gift.png', isOrder: 1 });
    await open();
    await press('立即学习');
    await pass(300);
    expect(screen.queryByText('立即学习')).toBeNull();
    expect(screen.queryByText('订单未支付')).toBeNull();

    // Without the gift, the next reload brings up the question about the order, which is still
    // unpaid.
    answer('/searchAndMsg', { informPicUrl: null });
    await run(() => emit('NewsRefresh'));
    await press('允许');
    expect(go.current()).toBe('MyOrder');
  });
});

describe('the feeds', () => {
  test('a failed list keeps its heading, link and banner, and a retry reloads the top bar too', async () => {
    for (const path of ['/goods/*', '/homePage/*']) backend.faults.set(path, { refuse: '系统繁忙' });
    await open();
    // One message for each titled section of the first page; the adverts and the top bar fail
    // without one.
    expect(screen.getAllByText('系统繁忙')).toHaveLength(3);
    screen.getByRole('button', { name: '更多为你推荐' });
    screen.getByRole('button', { name: '十种骗局，一节课看穿' });
    backend.faults.clear();
    // A single retry reloads the whole feed, so the other two messages disappear as well.
    await press('刷新');
    screen.getByRole('button', { name: '搜索 灭火器' });
    expect(screen.queryByText('系统繁忙')).toBeNull();
  });

  test('one failing endpoint leaves the rest of the classroom usable', async () => {
    backend.faults.set('/goods/apiGoodsRecomdListPage', { status: 500 });
    await open();
    await press(screen.getByRole('tab', { name: '安全课堂' }), 300);
    expect(screen.queryByText('页面加载中…')).toBeNull();
    screen.getByRole('button', { name: '更多新上架' });
    // The categories come from another endpoint than the goods, so they still open a list.
    await press('交通安全');
    expect(go.current()).toBe('CourseListView');
  });

  test('a failed refresh keeps the rows', async () => {
    await open();
    backend.faults.set('/goods/*', { status: 500 });
    // Counted before the refresh; rows that got lost would lower the number.
    const buttons = screen.getAllByRole('button').length;
    // Calls the handler directly in place of a pull. `getByType` needs exactly one match, which
    // holds while the classroom page hasn't been opened.
    await run(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
    expect(screen.getAllByRole('button')).toHaveLength(buttons);
  });

  test('sections that failed with an ended login reload on return', async () => {
    await open();
    backend.faults.set('/goods/*', { endLogin: true });
    await press(screen.getByRole('tab', { name: '安全课堂' }));
    expect(go.current()).toBe('Login');
    backend.faults.clear();
    await run(() => go.back());
    // The dialog has to be dismissed before the page can be checked.
    await press('知道了', 300);
    screen.getByText('今日推荐');
    expect(screen.queryByText('刷新')).toBeNull();
  });

  test('an unknown goods type opens nothing', async () => {
    // Both goods share the id 7, so the type alone decides whether something opens.
    const goods = [3, 2].map((goodsType) => ({ goodsType, goodsId: 7, goodsName: `第${goodsType}种` }));
    answer('/goods/goodsRecomdNew', { aiRecomdList: goods });
    await open();
    await press('第3种');
    expect(go.current()).toBe('TabNav');
    await press('第2种');
    expect(route()).toMatchObject({ name: 'PackageDetail', params: { comboId: 7 } });
  });

  test('a hidden advert stays hidden until the feed reloads', async () => {
    await open();
    await press(screen.getByRole('tab', { name: '安全课堂' }));
    const hides = () => screen.getAllByText('隐藏').length;
    const before = hides();
    // The last button in the tree belongs to the classroom, the page mounted later.
    await press(screen.getAllByText('隐藏').at(-1)!);
    expect(hides()).toBe(before - 1);
    expect(requestsTo('/advert/triggerAdvert')[0]!.body).toMatchObject({ operationMatter: 3 });

    const times = requestsTo('/homePage/searchAndMsg').length;
    // The last `RefreshControl` is the classroom's. Its refresh also runs the handler from `Find`,
    // hence the one extra request for the top bar.
    await run(() => screen.UNSAFE_getAllByType(RefreshControl).at(-1)!.props.onRefresh());
    expect(hides()).toBe(before);
    expect(requestsTo('/homePage/searchAndMsg')).toHaveLength(times + 1);
  });

  test('a section loads only when it is about to scroll into view', async () => {
    await open();
    await press(screen.getByRole('tab', { name: '安全课堂' }));
    expect(requestsTo('/combo/recommendedCombos')).toHaveLength(0);
    // The horizontal shelves are scroll views too, but have no `refreshControl`.
    const feed = screen.UNSAFE_getAllByType(ScrollView).findLast(({ props }) => props.refreshControl)!;
    // The content grows with the offset, so 300 points stay below the viewport at each step: at
    // 300 that is 1200 - 300 - 600.
    for (const y of [300, 600, 900]) {
      const nativeEvent = {
        contentOffset: { x: 0, y },
        contentSize: { width: 390, height: y + 900 },
        layoutMeasurement: { width: 390, height: 600 },
      };
      await run(() => fireEvent.scroll(feed, { nativeEvent }));
    }
    // Three scroll events near the end still lead to a single request.
    expect(requestsTo('/combo/recommendedCombos')).toHaveLength(1);
    screen.getByText('全民反诈行动');
  });
});
