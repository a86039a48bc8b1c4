/*
 * Drives the owned-courses and collection screens through the whole app against a fake backend.
 * Each test opens a route as a given account, presses visible texts and then checks the route, the
 * toast or the requests that were sent. The backend is rebuilt before every test, so records and
 * answers changed by one test don't reach the next.
 */
import {
  type Backend,
  changeAnswer,
  openApp,
  pass,
  press,
  requestsTo,
  stack,
  toastText,
  withBackend,
} from '@test/app';
import { screen } from '@testing-library/react-native';
import * as clipboard from '@/platform/clipboard';
import { wechat } from '@/platform/wechat';
import { go } from '@/shell/go';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

describe('my courses', () => {
  // Without params there is no `messageType`, which keeps the giving hint from covering the list.
  const open = (params = {}) => openApp({ as: 'learner', at: () => go.push('PurchasedCourses', params) });

  // One row for each way out: a playable course or package, a gift bag, and expired goods. The
  // last stays on the list, and only there may the expiry dialog appear.
  test.each([
    ['消防安全全家学', 'PlayContinuouslyDetail'],
    ['平安出行套餐', 'GiftBag'],
    ['汛期安全专题', 'PurchasedCourses'],
  ])('%s opens %s', async (name, route) => {
    await open();
    await press(name, 300);
    expect(go.current()).toBe(route);
    expect(!!screen.queryByText('到期说明')).toBe(route === 'PurchasedCourses');
  });

  test('a delisted package plays until its date, and only packages with copies left can be given', async () => {
    await open();
    // `getByText` throws unless exactly one element matches, so this asks for one row with a
    // coming date and one with a past date. The space before the word keeps the two patterns
    // apart, as 已 stands between them in the second.
    screen.getByText(/\d 到期/);
    screen.getByText(/\d 已到期/);
    expect([screen.getAllByText('赠送').length, screen.getAllByText('已赠完').length]).toEqual([2, 3]);
    expect(screen.queryByText(/赠人玫瑰/)).toBeNull();
    await press('开学季安全特辑', 300);
    // The request for the package's catalogue shows that the player really loaded and wasn't
    // merely pushed.
    expect(requestsTo('/combo/comboCatalogNew')).toMatchObject([{ returnCode: '0000' }]);
  });

  test('the hint comes after a message; a gift link tells its outcome', async () => {
    // The two answers are used up in order: the first share ends as cancelled and gives the
    // failure toast, the second as done and opens the success dialog.
    const sharePage = jest
      .spyOn(wechat, 'sharePage')
      .mockResolvedValueOnce('cancelled')
      .mockResolvedValueOnce('done');
    await open({ messageType: 54 });
    await pass(300);
    screen.getByText(/赠人玫瑰/);
    await press('确定', 300);
    await press(screen.getAllByText('赠送')[0]!, 300);
    await press('微信好友', 300);
    expect(toastText()).toBe('分享失败');
    await press(screen.getAllByText('赠送')[0]!, 300);
    await press('微信好友', 300);
    screen.getByText(/分享成功，您可继续赠送/);
    expect(sharePage).toHaveBeenLastCalledWith(expect.objectContaining({ scene: 0 }));
    // Checks that the link was requested with the row's own `id` and the give type for bought
    // goods.
    expect(requestsTo('/templateManage/getUrlInfo')[0]!.body).toMatchObject({
      type: 1,
      giveType: 1,
      id: '6004',
    });
  });

  test('an empty tab replaces the screen with recommendations', async () => {
    // Every page comes back empty, which makes the tab show its button for recommendations.
    changeAnswer('/goods/myGoodsListPage', () => ({ rows: [] }));
    await open();
    await press('套餐推荐');
    // The owned-courses route is gone from the stack because the jump replaces it, so going back
    // leads to the tabs.
    expect(stack()).toEqual(['TabNav', 'Setmeal']);
  });

  test('the older list asks for every kind', async () => {
    await openApp({ as: 'learner', at: () => go.push('MyCourse') });
    // An empty `goodsType` is how this older screen avoids filtering by kind.
    expect(requestsTo('/goods/myGoodsListPage')[0]!.query.goodsType).toBe('');
    for (const kind of ['套餐', '课程', '礼包']) screen.getAllByText(kind);
  });
});

describe('the collection', () => {
  const open = (as: 'learner' | 'enterprise' = 'learner') => openApp({ as, at: () => go.push('Collection') });

  test("deletes the selection in its order, never another user's, and stays in manage mode", async () => {
    // Another user's record with the same `objId` as one deleted below, so a deletion by object
    // alone would remove it too.
    const others = { userId: '10002', collectType: '2', objId: '5020', createTime: '' };
    backend.records.collections.push(others);
    await open();
    await press('管理');
    await press('删除');
    expect(toastText()).toBe('请选择');
    await press('户外领队安全');
    await press('小学生安全成长营');
    await press('去购买');
    // Two rows are selected at this point, and buying accepts just one.
    expect(toastText()).toBe('请选择一条进行购买');
    await press('删除', 20);
    // The ids follow the order of the presses, not the order in the list.
    expect(requestsTo('/collect/delAll')[0]!.body).toEqual({ collectType: 2, objIds: ['5020', '5003'] });
    expect(screen.queryByText('户外领队安全')).toBeNull();
    // `toContain` compares by identity, so the very object pushed above must still be there.
    expect(backend.records.collections).toContain(others);
    // This button is only there in manage mode, so finding it proves that the deletion didn't end
    // the mode.
    await press('全选');
    await press('去购买');
    expect(go.current()).toBe('PackageDetail');
  });

  test('a change of tab ends manage mode and drops the selection', async () => {
    await open();
    await press('管理');
    await press('全选');
    await press('资讯', 300);
    await press('管理');
    // Articles can't be bought, so managing them offers no purchase button.
    expect(screen.queryByText('去购买')).toBeNull();
    await press('套餐', 300);
    expect(screen.queryByText('全选')).toBeNull();
    await press('管理');
    // Everything was selected before the tabs changed; on return to the package tab no selected
    // button may remain.
    expect(screen.queryByRole('button', { selected: true })).toBeNull();
  });

  // A course share is recorded with its id and type, while an article's is not, so the second row
  // expects an empty list.
  test.each([
    ['课程', '地震来临的十二秒', [{ objId: '2501', shareType: 1 }]],
    ['资讯', /阅读/, []],
  ])('copying a link in %s records %s as %j', async (tab, row, recorded) => {
    const copy = jest.spyOn(clipboard, 'copy').mockResolvedValue(true);
    await open();
    await press(tab, 300);
    await press('管理');
    await press(row);
    await press('分享', 300);
    await press('复制链接', 300);
    expect(copy).toHaveBeenLastCalledWith(expect.stringMatching(/^http.*Id=\d+$/));
    // Collects every request with "share" in its path, in any case, so an unexpected recording
    // under another path would also show up.
    expect(backend.requests.filter(({ path }) => /share/i.test(path)).map(({ body }) => body)).toEqual(
      recorded,
    );
  });

  test('an empty one cannot be managed', async () => {
    await open('enterprise');
    await press('管理');
    expect(toastText()).toBe('请先去收藏吧');
    // The label is still the one that starts managing, so the mode was never entered.
    screen.getByText('管理');
  });
});
