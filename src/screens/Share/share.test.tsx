/*
 * Runs the sharing, gift and friend screens inside the whole app against a simulated backend. Each
 * test opens a screen as a learner or an enterprise user, presses and types by visible text, then
 * checks the screen, the toast, the navigation stack or the backend's records. Faults set on a
 * path make its answers late, lost, failing or empty. The number given to press or pass is the
 * time in milliseconds to let go by, so the order of faults, presses and waits is part of each
 * test.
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
import { screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { Theme } from '@/base/theme';
import { contacts } from '@/platform/contacts';
import { wechat } from '@/platform/wechat';
import type { Comment } from '@/services/comment';
import { go } from '@/shell/go';

/**
 * Replaced before each test, so faults and records don't carry over.
 */
let backend: Backend;
/**
 * Replaces the device's address book. Each entry gets its index as id, so two people with the same
 * name still differ.
 */
const addressBook = (...entries: [name: string, phone: string][]) =>
  jest
    .spyOn(contacts, 'readAll')
    .mockResolvedValue(
      entries.map(([name, phone], index) => ({ id: String(index), name, phoneNumbers: [phone] })),
    );
const buttons = (name: string) => screen.getAllByRole('button', { name });
/**
 * Goes back and gives the app 20 ms, far less than the delayed answers of 3000 ms, which are
 * therefore still on their way afterwards.
 */
const goBack = async () => {
  await run(go.back);
  await pass(20);
};

beforeEach(() => {
  backend = withBackend();
  // Permission is granted by default; the test of the refused permission overrides this.
  jest.spyOn(contacts, 'allowed').mockResolvedValue(true);
});

describe('distribution', () => {
  test('a code typed before "先等等" is not sent; after binding, the superior is shown', async () => {
    await openApp({ as: 'enterprise', at: () => go.push('ShareMoney') });
    expect(screen.getByText('暂无成员')).toBeTruthy();
    await press('邀请码', 300);
    type('好友的邀请码', 'Q10002');
    await press('先等等', 300);
    await press('邀请码', 300);
    await press('确定');
    // The request for a code shows that the field came back empty: had Q10002 been kept, pressing
    // the button would have sent it.
    expect(toastText()).toBe('请输入邀请码');
    type('好友的邀请码', 'Q10001');
    await press('确定', 300);
    await press('邀请码', 300);
    expect(screen.getByText('林小安')).toBeTruthy();
  });

  test('a binding whose answer got lost counts', async () => {
    await openApp({ as: 'enterprise', at: () => go.push('ShareMoney') });
    await press('邀请码', 300);
    type('好友的邀请码', 'Q10001');
    backend.faults.set('/user/addInvitationCode', { never: true });
    // The answer never comes, so the wait must be long enough for the app to give up on it and
    // find out that the binding took place.
    await press('确定', 20_000);
    expect(toastText()).toBe('绑定成功');
    await press('邀请码', 300);
    expect(screen.getByText('林小安')).toBeTruthy();
  });

  test('an income that could not be read is not 0, and can be loaded again', async () => {
    backend.faults.set('/user/account/getAccountByType', { status: 503 });
    await openApp({ as: 'learner', at: () => go.push('ShareMoney') });
    // Dashes stand for an unknown income, which a 0 would misstate.
    expect(screen.getByText('--')).toBeOnTheScreen();
    backend.faults.clear();
    await press('刷新');
    expect(screen.getByText('18.6')).toBeOnTheScreen();
    expect(screen.queryByText('刷新')).toBeNull();
  });

  test('closing the period sheet keeps the chosen period', async () => {
    await openApp({ as: 'learner', at: () => go.push('IncomeDetail') });
    await press('收益明细', 300);
    await press('近7天', 300);
    await press('收益明细', 300);
    await press('关闭', 300);
    // The income rows start with a plus sign. Two of them belong to the chosen seven days, and the
    // count must still be two after the sheet was opened again and closed.
    expect(screen.getAllByText(/^\+/)).toHaveLength(2);
  });

  test('a remark that is saved after leaving is there when the friend is opened again', async () => {
    await openApp({ as: 'learner', at: () => go.push('FriendsList') });
    await press('应急老许', 20);
    await press('设置备注', 300);
    // The ampersand checks that the remark survives the request, as a bare one would end a value
    // in form or query encoding.
    type('请输入备注', '老许&队长');
    backend.faults.set('/user/addUserAlias', { late: 3000 });
    await press('确定');
    // Leaves while the save still has nearly 3000 ms to go. The friend is then opened again by the
    // same name in the list.
    await goBack();
    await pass(3000);
    await press('应急老许', 20);
    expect(screen.getByText('老许&队长')).toBeTruthy();
  });

  test('a late answer for the other board does not replace the ranking', async () => {
    // Only the first request is hit, the one for the board that opens at first. Its empty answer
    // arrives during the wait after the switch and must not wipe the new board.
    backend.faults.set('/user/rankingList', { late: 3000, nullData: true, once: true });
    await openApp({ as: 'learner', at: () => go.push('Ranking') });
    await press('分享榜', 3000);
    expect(screen.getByText('分享数量（次)')).toBeTruthy();
    expect(screen.getByLabelText('第1名')).toBeTruthy();
  });

  test('inviting works while the friend list fails', async () => {
    const sharePage = jest.spyOn(wechat, 'sharePage').mockResolvedValue('done');
    backend.faults.set('/user/distributorListPage', { status: 500 });
    await openApp({ as: 'learner', at: () => go.push('NewFriendDetails') });
    await press('立即邀请', 300);
    await press('朋友圈');
    // The link has to end in the learner's own id, 10001, even though the friend list answered
    // with a 500.
    expect(sharePage.mock.lastCall?.[0]).toMatchObject({
      scene: 1,
      webpageUrl: expect.stringMatching(/\/share-invite\?shareUserId=10001$/),
    });
  });
});

describe('gifts', () => {
  test.each(['SharingCourses', 'PurchasedCourses'] as const)(
    'a double tap gives one copy, and %s shows the new count',
    async (route) => {
      // The number is written with a country code and hyphens, as address books often have it.
      addressBook(['周教官', '+86 138-0000-0002']);
      await openApp({ as: 'learner', at: () => go.push(route) });
      await press(buttons('赠送')[0]!, 300);
      await press('通讯录好友', 300);
      // The answer takes 1000 ms, so the second tap falls while the first gift is still being
      // sent.
      backend.faults.set('/give/pc/phoneGive', { late: 1000 });
      await press('赠送');
      await press('赠送', 1000);
      expect(toastText()).toBe('赠送成功');
      await goBack();
      // One of three copies is gone. Two gifts would have left 1/3.
      expect(screen.getByText('可赠送数量：2/3')).toBeTruthy();
    },
  );

  test('a claimed copy is used up', async () => {
    await openApp({ as: 'learner', at: () => go.push('BlueShareMoney') });
    expect(screen.queryByText('领取')).toBeNull();
    await press('获赠课程');
    await press(buttons('领取')[0]!);
    expect(toastText()).toBe('领取成功');
    expect(screen.getByText('已领完')).toBeTruthy();
  });

  test('WeChat opens with the gift link, but not after the user has left', async () => {
    // The spy on sharePage may still hold calls from an earlier test, and the check below counts
    // calls, so they are cleared first.
    const sharePage = jest.spyOn(wechat, 'sharePage').mockClear().mockResolvedValue('cancelled');
    await openApp({ as: 'learner', at: () => go.push('BlueShareMoney') });
    await press('赠送', 300);
    await press('微信好友', 300);
    expect(toastText()).toBe('分享失败');
    backend.faults.set('/templateManage/getUrlInfo', { late: 3000 });
    await press('赠送', 300);
    await press('微信好友');
    await goBack();
    await pass(3000);
    // Two attempts but one call: the first reached WeChat and was cancelled, while the second got
    // its link only after the user had left.
    expect(sharePage.mock.calls.map(([page]) => page.webpageUrl)).toEqual([
      expect.stringContaining('gift.html?code='),
    ]);
  });
});

describe('friends', () => {
  test('namesakes are ticked separately, and ticks outlast a search', async () => {
    addressBook(['王小明', '135 0000 0001'], ['王小明', '135 0000 0002'], ['Alice', '135 0000 0003']);
    await openApp({ as: 'enterprise', at: () => go.push('MyFriends') });
    await press('邀请通讯录好友', 300);
    await press('135 0000 0002');
    // Lower-case letters must find "Alice". Selecting all now ticks just the contact found, so the
    // box for all stays unticked, as the first namesake is still left out.
    type('搜索', 'ali');
    await press('全选');
    expect(screen.getByRole('checkbox', { name: '全选' })).not.toBeChecked();
    await press('清空');
    await press('邀请');
    await goBack();
    // The tick set before the search and the one set during it both count, and the numbers appear
    // without their spaces.
    expect(screen.getAllByText(/^135\d+/).map(({ props }) => props.children)).toEqual([
      '13500000002',
      '13500000003',
    ]);
  });

  test('without the permission the address book stays closed', async () => {
    jest.spyOn(contacts, 'allowed').mockResolvedValue(false);
    jest.spyOn(contacts, 'ask').mockResolvedValue(false);
    await openApp({ as: 'learner', at: () => go.push('MyFriends') });
    await press('邀请通讯录好友', 300);
    // On iOS the contact list opens and explains the refusal there; elsewhere the user stays on
    // the friends page and is told so.
    expect(stack().at(-1)).toBe(Theme.isIOS ? 'FriendMailListView' : 'MyFriends');
    expect(screen.getByText(Theme.isIOS ? '没有读取通讯录的权限' : '通讯录权限没打开')).toBeTruthy();
  });

  test('of 2,000 contacts only a screenful is mounted', async () => {
    addressBook(
      ...Array.from({ length: 2000 }, (_, index): [string, string] => [`同事${index}`, `${index}`]),
    );
    await openApp({ as: 'learner', at: () => go.push('FriendMailListView') });
    // Fewer than 40 of 2,000 rows shows that the list is virtualised.
    expect(screen.getAllByText(/^同事/).length).toBeLessThan(40);
  });

  test('a friend with an account gets a message, one without gets an encoded SMS', async () => {
    const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
    // The link holds an ampersand and the title a hash sign. Unencoded, either would cut the SMS
    // body short.
    const shared = {
      type: '文章评论',
      id: '1',
      shareLink: 'https://q.cn/a?b=1&c',
      title: '好 #1',
      nickname: '林',
    } as const;
    const { id } = backend.records.comments[0]!;
    const contentObj = { id, userName: '周' } as Comment;
    await openApp({ as: 'learner', at: () => go.push('ShareFriends', { ...shared, contentObj }) });
    await press(buttons('分享')[0]!);
    const body = encodeURIComponent(
      `【Quorilex】好友林向你推荐优质内容。周${Theme.isIOS ? '' : ':'}好 #1https://q.cn/a?b=1&c`,
    );
    // The two platforms differ in scheme and in the sign before body: an ampersand on iOS, a
    // question mark elsewhere.
    expect(openURL).toHaveBeenLastCalledWith(
      Theme.isIOS ? `sms:13957100668&body=${body}` : `smsto:13957100668?body=${body}`,
    );
    expect(requestsTo('/userMsg/shareToUserMsg')).toHaveLength(0);
    await press(buttons('分享')[1]!);
    // The message must carry the comment's id rather than the id '1' of the shared article.
    expect(backend.records.messages).toContainEqual(
      expect.objectContaining({ userId: '10003', kind: 'share', objId: id }),
    );
  });
});
