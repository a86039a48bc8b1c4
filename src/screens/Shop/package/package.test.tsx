/*
 * Drives the package, group-buy, bargain, gift-bag and elective-picker screens through the running
 * app against a fake backend, then checks the screen, the route stack, the requests sent and the
 * records kept by the backend. A test adjusts records, answers or faults, opens a page, presses
 * its visible labels and reads the outcome. Order matters here: a fault set before the page opens
 * meets its first load, while one set afterwards meets later requests. The module-level backend is
 * replaced before each test, and the small helpers below read from whichever one is current.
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
import { screen } from '@testing-library/react-native';
import { wechat } from '@/platform/wechat';
import { go, navigator } from '@/shell/go';
import type { Routes } from '@/shell/routes';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
  backend.records.adverts = [];
});
// A Math.random left pinned to 0 would otherwise decide the random picks of later tests.
afterEach(() => jest.restoreAllMocks());

/**
 * Opens the page signed in as the learner. `more` is spread after comboId and adds route params
 * such as auditStatus or callBack; the signed-out test can't use this helper and calls openApp
 * itself.
 */
const openPackage = (comboId: string, more?: Partial<Routes['PackageDetail']>) =>
  openApp({ as: 'learner', at: () => go.open('PackageDetail', { comboId, ...more }) });
/**
 * The same package 5001 that the bar tests open without an activity, here with the ids that make
 * it a group buy.
 */
const GROUP_BUY = { comboId: '5001', activId: '3', activGoodsId: '3', activTypeId: '4' };
const openGroupBuy = () => openApp({ as: 'learner', at: () => go.open('CollageDetail', GROUP_BUY) });

/**
 * Reads the route on top of the stack. The root state must exist, so call it after openApp.
 */
const topParams = () => navigator.getRootState()!.routes.at(-1)!.params;
/**
 * Uses queryAll, which gives an empty list instead of throwing when nothing is checked.
 */
const chosen = () => screen.queryAllByRole('checkbox', { checked: true });
const lastOrder = () => backend.records.orders.at(-1)!;
/**
 * 10001 is the learner, the same id that the group tests expect among the members. The result is
 * undefined while the package isn't owned.
 */
const ownership = (comboId: string) =>
  backend.records.ownerships.find((one) => one.userId === '10001' && one.comboId === comboId);

/**
 * Starts where an order is waiting for payment, so the caller must have placed it first. It
 * doesn't check the outcome, which lets the test of an unanswered payment use it too.
 */
async function pay() {
  await press('立即支付', 300);
  await run(() => type('支付密码', '123456'));
  await press('完成', 500);
}

describe('the package page', () => {
  // Each row gives a package, the texts its bar must show and those it must not. A string matches
  // a whole text, so for 5020 the hidden 砍价 isn't found inside 砍价套餐已抢光.
  test.each([
    ['5004', ['加入购物车', '立即购买'], ['原价购买']],
    ['5018', ['满40减6', '加入购物车', '立即购买'], []],
    ['5001', ['我的拼团', '原价购买', '发起拼团'], ['加入购物车']],
    ['5013', ['砍价', '立即购买'], ['加入购物车']],
    ['5005', ['立即购买'], ['砍价']],
    ['5020', ['砍价套餐已抢光', '原价购买'], ['砍价', '立即购买']],
    ['5009', ['秒杀剩余时间', '立即购买'], ['加入购物车']],
  ])('%s has its own bar', async (comboId, shown, hidden) => {
    await openPackage(comboId);
    for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
    for (const text of hidden) expect(screen.queryByText(text)).toBeNull();
  });

  test('in review it can be neither shared nor bought', async () => {
    // The title is checked first: without it, a page that failed to load would pass as one without
    // buttons.
    await openPackage('5004', { auditStatus: 1 });
    expect(screen.getByText('中学化学实验安全')).toBeTruthy();
    for (const name of ['分享', '收藏', '分享赚钱', '立即购买'])
      expect(screen.queryByRole('button', { name })).toBeNull();
  });

  test('a failed first load can be retried, and a refused reload keeps the page', async () => {
    // `once` fails the first load alone, so 刷新 succeeds. The later refusal stays in force and
    // meets the reload that follows 收藏.
    backend.faults.set('/combo/details', { status: 500, once: true });
    const callBack = jest.fn();
    await openPackage('5004', { callBack });
    await press('刷新');
    backend.faults.set('/combo/details', { refuse: '系统繁忙' });
    await press('收藏');
    expect(callBack.mock.calls).toEqual([['1']]);
    // Queries skip elements hidden behind the popup that collecting brings up. Without this option
    // the title would not be found, and the check that 系统繁忙 is absent would prove nothing.
    const underTaskPopup = { includeHiddenElements: true };
    expect(screen.getByText('中学生安全进阶', underTaskPopup)).toBeTruthy();
    expect(screen.queryByText('系统繁忙', underTaskPopup)).toBeNull();
  });

  test('an owner sees progress, capped at 100%, and continues in the package player', async () => {
    // 75 of 225 is 33.33%, while 300 of 225 would be 133% and has to stop at 100%.
    changeAnswer('/combo/comboCourse', () => ({
      requiredList: [
        { courseId: 1, courseName: '甲', lookTime: 75, sumTime: 225 },
        { courseId: 2, courseName: '乙', lookTime: 300, sumTime: 225 },
      ],
    }));
    await openPackage('5002', { type: 'lianxue' });
    expect(screen.getByText('33.33%')).toBeTruthy();
    expect(screen.getByText('100%')).toBeTruthy();
    await press('乙');
    // The player is opened with the package's id 5002 as courseId, not with the id 2 of the tapped
    // course.
    expect(topParams()).toMatchObject({ courseId: '5002', name: '消防安全全家学' });
  });

  test('shows at the return that a payment without an answer was made', async () => {
    await openPackage('5014');
    await press('立即购买', 300);
    await press('确定', 300);
    await press('提交订单', 500);
    // The payment gets no answer and the order list is down as well, so the app can't learn the
    // outcome either way.
    backend.faults.set('/goods/order/comboPay', { never: true });
    backend.faults.set('/goods/order/listPage', { status: 503 });
    await pay();
    // Lets the app give up waiting. The ownership found next shows that the backend did carry out
    // the payment although its answer never came.
    await pass(20_000);
    await pass(300);
    expect(ownership('5014')).toBeDefined();
    backend.faults.clear();
    // Going back focuses the package page again, where usePackage settles open payments. The
    // faults must be cleared before this, or the order could still not be looked up.
    await run(go.back);
    await pass(20);
    expect(toastText()).toBe('《宝宝看护急救》已支付成功');
    expect(screen.queryAllByText(/^已学\d+次$/)).not.toEqual([]);
  });

  test('a delisted package stays open to its owner, without a purchase bar', async () => {
    await openPackage('5091');
    expect(screen.getAllByText(/^已学\d+次$/)).toHaveLength(2);
    expect(screen.queryByText('立即购买')).toBeNull();
  });

  test('a copy that waits to be claimed is announced', async () => {
    await openPackage('5016');
    await press('去领取');
    expect(stack().at(-1)).toBe('BlueShareMoney');
  });

  test.each([
    ['5004', '立即购买'],
    ['5001', '发起拼团'],
    ['5001', '我的拼团'],
  ])('signed out, %s’s %s leads to the login', async (comboId, button) => {
    // Without `as` nobody is signed in. The page itself opens all the same, and only the button
    // leads to the login.
    await openApp({ at: () => go.open('PackageDetail', { comboId }) });
    expect(stack().at(-1)).toBe('PackageDetail');
    await press(button);
    expect(stack().at(-1)).toBe('Login');
  });

  test('buying needs the right to order', async () => {
    // Takes the right to order away. The check comes before the popup is shown, so the press ends
    // in a toast and no quantity field appears.
    backend.records.users[0]!.generalOrder = '0';
    await openPackage('5004');
    await press('立即购买');
    expect(toastText()).toBe('暂无权限');
    expect(screen.queryByText('购买数量')).toBeNull();
  });
});

describe('the purchase popup', () => {
  test('needs exactly the number of electives, and passes a total that matches a typed quantity', async () => {
    changeAnswer('/combo/details', (details) => ({ ...details, goodsMoney: 19.9 }));
    await openPackage('5004');
    await press('立即购买', 300);
    // Two electives are already chosen when the popup opens, so pressing a third leaves the count
    // at two.
    await press(screen.getAllByRole('checkbox', { checked: false })[0]!);
    expect(chosen()).toHaveLength(2);
    // Unchecking one leaves a single elective, one short of the required two, and 确定 is refused
    // with a toast.
    await press(chosen()[0]!);
    await press('确定');
    expect(toastText()).toBe('请您在下列课程中选择2节选修课');

    // Brings the choice back to two, so that the quantity is now what is tested: 25 × 19.9 gives
    // 497.50, passed on as text with two decimals.
    await press(screen.getAllByRole('checkbox', { checked: false })[0]!);
    type('数量', '25');
    await press('确定');
    expect(topParams()).toMatchObject({
      type: 25,
      sumNumber: '497.50',
      source: '立即购买',
      kanjiaStatus: false,
      activId: '',
    });
  });

  test.each(['', '0', 'abc'])('the quantity "%s" counts as 1', async (text) => {
    await openPackage('5004');
    await press('加入购物车', 300);
    type('数量', text);
    await press('确定', 300);
    // The new line is expected at the front of the cart, with the unusable quantity replaced by 1.
    expect(backend.records.cartLines[0]).toMatchObject({ comboId: '5004', count: 1, payType: '2' });
    expect(screen.getByLabelText('购物车，3件')).toBeTruthy();
  });

  test('is added although the same was removed after a time-out', async () => {
    await openPackage('5004');
    // Runs the popup from opening to confirming with the same choices each time, so the three
    // additions differ only in what the backend does with them.
    const add = async () => {
      await press('加入购物车', 300);
      await press('确定', 300);
    };
    await add();
    // The second addition times out, which leaves the app unsure whether it was carried out.
    backend.faults.set('/sp/cart/addCartReq', { status: 504, once: true });
    await add();
    // Removes the line directly in the backend, so the app isn't told. The third addition looks
    // just like the one that timed out, yet it must put the package into the cart again.
    backend.records.cartLines = backend.records.cartLines.filter(({ comboId }) => comboId !== '5004');
    await add();
    expect(backend.records.cartLines.some(({ comboId }) => comboId === '5004')).toBe(true);
  });

  // Neither package asks for a choice, so 确定 goes straight on to the order page.
  test.each([
    ['fixed electives', '5002'],
    ['no electives', '5019'],
  ])('%s never block a purchase', async (_, comboId) => {
    await openPackage(comboId);
    await press('立即购买', 300);
    await press('确定');
    expect(stack().at(-1)).toBe('CourseConfirmationOrder');
  });

  test.each([
    [{ refuse: '系统繁忙' }, '系统繁忙'],
    [{ nullFields: true }, '系统异常，请稍后再试'],
  ])('says why it can’t open after %j', async (fault, message) => {
    await openPackage('5004');
    // Set after the page has opened, so it is met by the popup's own request. A refusal shows its
    // own message, whereas an answer with null fields has none to show and gets the general one.
    backend.faults.set('/combo/comboCourseList', fault);
    await press('立即购买', 300);
    expect(toastText()).toBe(message);
    expect(screen.queryByText('购买数量')).toBeNull();
  });

  test.each([{ nullData: true }, { nullFields: true }])(
    'electives with %j can be loaded again',
    async (fault) => {
      await openPackage('5004');
      // Only the first request for electives fails. 确定 must not leave the page while they are
      // missing, and 刷新 then loads them and finds two chosen again.
      backend.faults.set('/combo/electiveList', { ...fault, once: true });
      await press('立即购买', 300);
      await press('确定');
      expect(stack().at(-1)).toBe('PackageDetail');
      await press('刷新');
      expect(chosen()).toHaveLength(2);
    },
  );
});

describe('activities', () => {
  // Starts from an open purchase popup and goes through the order page to the payment.
  async function orderAndPay() {
    await press('确定', 300);
    await press('提交订单', 500);
    await pay();
  }

  test('去拼团 joins the group that was tapped', async () => {
    await openGroupBuy();
    expect(screen.getAllByText('去拼团')).toHaveLength(2);
    // Opens the full list, so the group is joined from there and not from the page.
    await press('全部', 300);
    await press('去拼团', 300);
    await orderAndPay();
    expect(toastText()).toBe('拼团成功');
    // Group 703 had one member, and the learner is added behind it. That fills the group, which is
    // why 拼团成功 is toasted instead of the invitation card being shown.
    expect(backend.records.groups.find((one) => one.collageGroupId === '703')!.memberIds).toEqual([
      '20012',
      '10001',
    ]);
    expect(ownership('5001')).toBeDefined();
  });

  test('发起拼团 founds a group, even after another was tapped, and offers to invite friends', async () => {
    const sharePage = jest.spyOn(wechat, 'sharePage');
    await openGroupBuy();
    // Taps a group and closes the popup again. Its id must not linger, or 发起拼团 would join that
    // group instead of founding one.
    await press('去拼团', 300);
    await press('关闭', 300);
    await press('发起拼团', 300);
    await orderAndPay();
    // A founded group is the newest record and has the learner as its only member.
    expect(backend.records.groups.at(-1)!.memberIds).toEqual(['10001']);
    // The group card waits on the package page, so the test has to return there before it can
    // invite.
    await run(go.back);
    await pass(500);
    await press('邀请好友参团', 300);
    await press('朋友圈', 300);
    expect(sharePage.mock.calls).toMatchObject([[{ scene: 1, title: expect.stringContaining('平安之家') }]]);
  });

  test('a clock keeps whole days, and a group that stays listed after its end reloads the list once', async () => {
    // Times are in seconds, and with nowTime at 0 the endTime is the time left.
    const group = (collageGroupId: number, endTime: number) => ({
      collageGroupId,
      status: 2,
      surplusPeopleNum: 1,
      endTime,
      nowTime: 0,
    });
    // 90,125 seconds are 25 hours, 2 minutes and 5 seconds, so the hours run past 24. Group 2
    // ended 5 seconds before it was listed.
    changeAnswer('/activ/manage/listByActivGoodsId', () => [group(1, 90_125), group(2, -5)]);
    await openGroupBuy();
    expect(screen.getByText('还差1人 剩余25:02:05')).toBeTruthy();
    for (let second = 0; second < 4; second++) await pass(1000);
    // One request comes from opening the page and one from the expired group. The reload returns
    // that group again, and reloading for it each second would add more.
    expect(requestsTo('/activ/manage/listByActivGoodsId')).toHaveLength(2);
  });

  test('a group that is being joined expires too', async () => {
    // Status 3 instead of 2, with an end after 2 seconds, well within the four that pass below.
    changeAnswer('/activ/manage/listByActivGoodsId', () => [
      { collageGroupId: 1, status: 3, endTime: 2, nowTime: 0 },
    ]);
    await openGroupBuy();
    for (let second = 0; second < 4; second++) await pass(1000);
    expect(requestsTo('/activ/manage/listByActivGoodsId')).toHaveLength(2);
  });

  test('a double tap bargains once; then the button turns to sharing', async () => {
    const callBack = jest.fn();
    const params = { comboId: '5013', activId: '5', activGoodsId: '5', activTypeId: '8', callBack };
    await openApp({ as: 'learner', at: () => go.open('BargainPriceDetail', { ...params, type: '砍价' }) });
    // Holds the answer back for 500 ms, so the second tap lands while the first request is still
    // running.
    backend.faults.set('/activ/manage/giveItAGoodHit', { late: 500 });
    await press('砍价');
    await press('砍价', 1000);
    expect(requestsTo('/activ/manage/giveItAGoodHit')).toHaveLength(1);
    expect(screen.getByText('恭喜砍价成功')).toBeTruthy();

    const sharePage = jest.spyOn(wechat, 'sharePage');
    // There is nothing to share in this answer, so WeChat must not be called and the share dialog
    // stays open.
    backend.faults.set('/activ/manage/hitShareInfo', { nullData: true });
    await press('找人一起砍', 300);
    await press('微信', 300);
    expect(sharePage).not.toHaveBeenCalled();
    expect(screen.getByText('分享砍价')).toBeTruthy();
    await press('返回', 1000);
    // Leaving the page reports to the opener once, however many taps were made.
    expect(callBack).toHaveBeenCalledTimes(1);
  });
});

test('a gift package’s course is collected from its menu', async () => {
  await openApp({ as: 'learner', at: () => go.open('GiftBag', { comboId: '5017' }) });
  await press('恶劣天气行车的更多操作', 300);
  await press('收藏', 300);
  await press('恶劣天气行车的更多操作', 300);
  await press('已收藏', 300);
  expect(toastText()).toBe('取消成功');
  // Collecting and cancelling both go to /collect/add, so two requests stand for one of each.
  expect(requestsTo('/collect/add')).toHaveLength(2);
});

test('a slow collect in a gift package does not swallow the next', async () => {
  await openApp({ as: 'learner', at: () => go.open('GiftBag', { comboId: '5017' }) });
  // The first answer takes 3 seconds, so the second course is collected while the first is still
  // pending. Both requests must go out.
  backend.faults.set('/collect/add', { late: 3000 });
  for (const more of screen.getAllByLabelText(/的更多操作$/).slice(0, 2)) {
    await press(more, 300);
    await press('收藏', 300);
  }
  await pass(3000);
  expect(requestsTo('/collect/add')).toHaveLength(2);
});

describe('the elective pickers', () => {
  // Opens the picker of a normal sale. `purchase` decides between buying for oneself and giving a
  // gift, which leads to different sheets.
  const choose = (comboId: string, purchase: Routes['ChooseCourse']['type'], callBack?: () => void) =>
    openApp({
      as: 'learner',
      at: () =>
        go.open('ChooseCourse', { comboId, type: purchase, url: '', comboTemplatePrice: 9.9, callBack }),
    });
  // The limit of 2 lies below the stock of 3, so a quantity of 3 breaks the limit alone and 4
  // exceeds the stock too.
  const chooseInFlashSale = (callBack?: Routes['ChooseCollage']['callBack']) => {
    const sale = {
      comboId: '5009',
      activGoodsId: '13',
      activTypeId: 5,
      surplusStock: 3,
      purchaseQuantityMax: 2,
    };
    return openApp({
      as: 'learner',
      at: () => go.open('ChooseCollage', { ...sale, url: '', activPrice: 9.9, callBack }),
    });
  };

  // The pick made on opening is the first, 帮我选课 the second and 再选一次 the third. The fourth try is
  // refused and leaves the last two chosen.
  test('pick at random three times, the automatic pick included', async () => {
    await choose('5004', '购买课程');
    await press('帮我选课');
    await press('再选一次');
    expect(toastText()).toBeUndefined();
    await press('再选一次');
    expect(toastText()).toBe('次数已用完，请您手动选课');
    expect(chosen()).toHaveLength(2);
  });

  test('an owned course is swapped, and the buyer gets its substitute', async () => {
    const callBack = jest.fn();
    // With Math.random at 0 the picks are the same on each run, so exact course ids can be
    // expected.
    jest.spyOn(Math, 'random').mockReturnValue(0);
    await choose('5008', '购买课程', callBack);
    // The first 换一节 gets an unusable answer and swaps nothing; the second press shows that the row
    // can be tried again.
    backend.faults.set('/combo/courseReplace', { nullFields: true, once: true });
    await press('换一节');
    await press('换一节');
    await press('我已选好', 500);
    await pay();
    expect(callBack).toHaveBeenCalledTimes(1);
    // The picker has left the stack, so going back from the result leads to the tabs.
    expect(stack()).toEqual(['TabNav', 'PaymentResult']);
    expect(ownership('5008')!.electiveIds).toEqual(['2404', '2504']);
  });

  test('a swap passes over the course that another row holds, or is about to hold', async () => {
    await choose('5001', '购买课程');
    // Delays the answers so that both swaps are under way at once. The second must also avoid the
    // course that the first is about to receive, and the order ends with two different ids.
    backend.faults.set('/combo/courseReplace', { late: 300 });
    for (const swap of screen.getAllByText('换一节')) await press(swap);
    await pass(1000);
    await press('我已选好', 500);
    expect(requestsTo('/goods/order/addOrder')).toMatchObject([{ body: { requiredIds: ['2108', '2107'] } }]);
  });

  test('a substitute that is also the chosen elective doesn’t cost a course', async () => {
    jest.spyOn(Math, 'random').mockReturnValue(0);
    await choose('5008', '购买课程');
    await press('我已选好', 500);
    await pay();
    // The order names 2404 twice, once as the elective and once as the substitute. The ownership
    // still holds two different courses, with 2504 in place of the repeated one.
    expect(lastOrder().electiveIds).toEqual(['2404', '2404']);
    expect(ownership('5008')!.electiveIds).toEqual(['2404', '2504']);
  });

  test('a gift asks for a quantity, which the sheet remembers', async () => {
    await choose('5004', '赠送课程');
    await press('我已选好', 300);
    // Chooses 30 copies, closes the sheet and opens it again. The quantity is still there, as 30 ×
    // 9.9 = 297.00 shows.
    await press('30');
    await press('关闭', 300);
    await press('我已选好', 300);
    expect(screen.getByText('297.00')).toBeTruthy();
    await press('立即购买', 300);
    expect(lastOrder()).toMatchObject({ asGift: true, lines: [{ comboId: '5004', count: 30 }] });
  });

  test('nothing can be ordered before the electives have loaded', async () => {
    // The electives never arrive, so the button must stay disabled rather than order an empty
    // choice.
    backend.faults.set('/combo/electiveList', { never: true });
    await chooseInFlashSale();
    expect(screen.getByRole('button', { name: '我已选好' })).toBeDisabled();
  });

  test('a flash sale keeps to its stock and limit, and closing the payment reports 取消', async () => {
    const callBack = jest.fn();
    await chooseInFlashSale(callBack);
    await press('我已选好', 300);
    // The quantity goes from 1 to 2, and the second press would make it 3, above the limit of 2.
    await press('增加数量');
    await press('增加数量');
    expect(toastText()).toBe('不得大于最大采购量');
    // 4 is more than the stock of 3, so the stock message appears. The order placed afterwards is
    // back at the permitted 2.
    await run(() => type('数量', '4'));
    expect(toastText()).toBe('库存剩余不足');
    await press('立即购买', 500);
    expect(lastOrder().lines).toMatchObject([{ count: 2, activGoodsId: '13' }]);
    await press('关闭', 500);
    // Closing the payment hands 取消 to the opener in the field that otherwise carries a group id,
    // and closes the picker as well.
    expect(callBack.mock.calls).toEqual([[{ collageGroupId: '取消' }]]);
    expect(stack()).toEqual(['TabNav']);
  });
});
