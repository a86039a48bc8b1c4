/*
 * Drives the app through its rendered screen and checks what the personal-centre tab shows, opens
 * and saves. Before each test `beforeEach` puts a new backend into `backend`; a test bends its
 * records, answers or faults and then presses texts as a user would. Results are read from the
 * route stack, the toast, the labels on screen, the list of requests or the backend's own records.
 * Changes made before `openMine` are there when the user logs in, while faults set after it leave
 * the login and the first loading alone.
 */
import {
  ACCOUNTS,
  type Backend,
  changeAnswer,
  openApp,
  pass,
  press,
  recordOf,
  requestsTo,
  run,
  stack,
  toastText,
  type,
  withBackend,
} from '@test/app';
import { screen } from '@testing-library/react-native';
import { clearUser, loginToken, useSession } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import { realNameReminder } from '@/components/realName';
import { go } from '@/shell/go';
import { updateUserInfo } from '@/shell/user';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

const pressTab = () => press(/个人中心/, 300);
async function openMine(as: keyof typeof ACCOUNTS = 'learner') {
  await openApp({ as });
  await pressTab();
}
/**
 * Returns the backend's own record, not a copy, so writing a field here changes what the backend
 * answers from then on. An unknown id gives undefined, and the test then fails at the first field
 * it touches.
 */
const userOf = (id: string) => backend.records.users.find(({ userId }) => userId === id)!;

// Each status has its own switch. Status '3' with only `isAttestationRemind` on gives nothing,
// because that switch belongs to the first reminder, and a reward is due only while
// `attestationPrizeStatus` is '0'.
test.each([
  [{ attestationStatus: '', isAttestationRemind: '1' }, 'first'],
  [{ attestationStatus: '1', isAttestationRemind: '1', isAttestationFailRemind: '1' }, undefined],
  [{ attestationStatus: '2', isAttestationPrizeRemind: '1', attestationPrizeStatus: '0' }, 'reward'],
  [{ attestationStatus: '2', isAttestationPrizeRemind: '1', attestationPrizeStatus: '1' }, undefined],
  [{ attestationStatus: '3', isAttestationFailRemind: '1' }, 'rejected'],
  [{ attestationStatus: '3', isAttestationRemind: '1' }, undefined],
])('the reminder for %j is %s', (record: Record<string, string>, reminder) => {
  expect(realNameReminder((field) => record[field] ?? '')).toBe(reminder);
});

test('the reminder shows once per login, and "不再提醒" is saved', async () => {
  await openMine('enterprise');
  await press('不再提醒');
  expect(userOf('10003').isAttestationRemind).toBe('0');
  await press('不再提醒');
  await press('关闭', 300);
  await pressTab();
  expect(screen.queryByText('去实名认证')).toBeNull();
  // This stored key is what `RealNameReminder` looks up before it shows a dialog.
  expect(await UserDefaults.objectForKey('first')).toEqual({ first: '1' });
});

test('the real-name chip keeps the enterprise identity', async () => {
  // With the switch off, the first-time reminder isn't due and can't come up over the page.
  userOf('10003').isAttestationRemind = '0';
  await openMine('enterprise');
  const record = await recordOf(backend, ACCOUNTS.enterprise);
  // Swaps the token in the session for the enterprise one. Opening the real-name page and going
  // back must leave that token in place, and the entry for organisations must still be in the
  // grid.
  await run(() => useSession.setState({ isQiye: '1', record: { ...record, token: record.enterpriseToken } }));
  await press('未认证');
  expect(stack()).toEqual(['TabNav', 'RealName']);
  expect(loginToken()).toBe(record.enterpriseToken);
  await run(go.back);
  expect(screen.getByText('订单管理')).toBeOnTheScreen();
});

// The first two rows differ by `membersOnly`: user level '6' is sent to get an account for the
// notes, but reaches customer service directly. The last two show that the earning card picks its
// route from `isDistributor`.
test.each([
  ['我的笔记', { userLevel: '6' }, 'TypeLogin'],
  ['我的客服', { userLevel: '6' }, 'MyCustomer'],
  ['邀请码', { userLevel: '6' }, 'TypeLogin'],
  ['分享赚钱', { isDistributor: '0' }, 'Distribution'],
  ['分享赚钱', { isDistributor: '1' }, 'ShareMoney'],
])('%s with %j opens %s', async (entry, fields, route) => {
  Object.assign(userOf('10001'), fields);
  await openMine();
  await press(entry);
  expect(stack()).toEqual(['TabNav', route]);
});

test('coming back reloads nothing; a press on the tab reloads history and badges but keeps hidden adverts', async () => {
  let unpaid = 7;
  // The answer is a function, so raising `unpaid` later changes what the next request gets without
  // setting up the answer again.
  changeAnswer('/getOrderNum', () => unpaid);
  await openMine();
  const historyLoads = () => requestsTo('/api/goods/look/recentlyBrowseRecord').length;
  const before = historyLoads();
  await press('隐藏');
  await press('关于我们');
  unpaid = 10;
  await run(go.back);
  expect(historyLoads()).toBe(before);
  // The backend would now say 10, so a badge of 7 proves that going back asked for nothing.
  expect(screen.getByLabelText('我的订单 7')).toBeOnTheScreen();

  await pressTab();
  expect(historyLoads()).toBe(before + 1);
  // The count of 10 is above 9 and is therefore cut to '9+'.
  expect(screen.getByLabelText('我的订单 9+')).toBeOnTheScreen();
  // One request since the app opened: the tab press didn't fetch the hidden part again.
  expect(requestsTo('/course/interestedList')).toHaveLength(1);
});

/**
 * `time` is how long the last press lets pass; a test whose answer never comes needs far more than
 * the usual 300.
 */
async function redeem(time = 300) {
  await press('兑换码', 300);
  type('请输入兑换码', 'SAFE2024');
  await press('完成', time);
}
const owned = expect.objectContaining({ userId: '10001', comboId: '5008' });

test('a redeem code gives its package once', async () => {
  await openMine();
  // The same code goes in twice: the first round succeeds, and the second must be told that the
  // code is used up.
  for (const outcome of ['兑换成功', '该兑换码已被使用']) {
    await redeem();
    expect(toastText()).toBe(outcome);
  }
  expect(backend.records.ownerships).toContainEqual(owned);
});

test('a code whose answer got lost counts as redeemed', async () => {
  await openMine();
  // The request is never answered, so success can't be read from a reply. It has to show in the
  // packages the user owns, which is why the press lets 20,000 pass.
  backend.faults.set('/combo/exchangeCombo', { never: true });
  await redeem(20_000);
  expect(toastText()).toBe('兑换成功');
});

test('a code that never arrived doesn’t count as redeemed when another package was gained', async () => {
  await openMine();
  // Only the first attempt fails, so the second one can reach the backend if it is sent at all.
  backend.faults.set('/combo/exchangeCombo', { status: 504, once: true });
  await redeem();
  const other = backend.records.ownerships.find(({ userId }) => userId === '10001')!;
  // The user gains package 5004 between the two attempts. If any new package counted as proof, the
  // second attempt would be skipped and 5008 would never arrive.
  backend.records.ownerships.push({ ...other, comboId: '5004' });
  await redeem();
  expect(backend.records.ownerships).toContainEqual(owned);
});

test('a dialog covers the tab bar, hides while another tab is shown, and ends with the login', async () => {
  const field = () => screen.queryByPlaceholderText('请输入兑换码');
  await openMine();
  await press('兑换码', 300);
  expect(screen.queryByText('看点')).toBeNull();
  await run(() => go.tab('Watch'));
  // The dialog is hidden here but stays mounted, which is why it is back after the next press on
  // the tab.
  expect(field()).toBeNull();
  await pressTab();
  expect(field()).toBeOnTheScreen();
  // Clearing the user changes the key of `MinePage`, so the page is mounted anew and its open
  // dialog goes with the old one.
  await run(clearUser);
  expect(field()).toBeNull();
});

// Both requests are refused with the same message, but only the second control passes it on; the
// first shows a text of its own.
test.each([
  ['已通过', '/login/refresh', '系统异常，请稍后再试'],
  ['换一批', '/course/interestedList', '稍后再来'],
])('"%s" says so when it is refused', async (control, path, text) => {
  await openMine();
  backend.faults.set(path, { refuse: '稍后再来' });
  await press(control);
  expect([toastText(), stack()]).toEqual([text, ['TabNav']]);
});

test('a refused invitation code stays typed; after binding, the icon shows the friend', async () => {
  // Neither user may have a referrer yet, or the icon would show the bound friend instead of
  // asking for a code.
  userOf('10001').referrerId = null;
  userOf('10002').referrerId = null;
  await openMine();
  await press('邀请码', 300);
  type('好友的邀请码', 'Q10001');
  await press('确定', 300);
  expect(toastText()).toBe('不能填写自己的邀请码');
  expect(screen.getByDisplayValue('Q10001')).toBeOnTheScreen();

  type('好友的邀请码', 'Q10002');
  await press('确定', 300);
  await press('邀请码', 300);
  expect(screen.getByText('我的上级好友')).toBeOnTheScreen();
  expect(screen.getByText('13800000002')).toBeOnTheScreen();
});

describe('signing out', () => {
  // The fault is set after the page has opened, so it strikes the signing out and not the login.
  async function signOut(...fault: Parameters<Backend['faults']['set']>) {
    await openMine();
    backend.faults.set(...fault);
    await press('设置', 50);
    await press('退出', 300);
    await press('确定', 300);
  }

  test('works offline and leaves nothing of the user', async () => {
    // The pattern covers every path, so the sign-out request fails too and the user must still end
    // up signed out.
    await signOut('/*', { status: 502 });
    expect(stack()).toEqual(['TabNav']);
    expect(screen.getByText('登录/注册')).toBeOnTheScreen();
    expect(screen.queryByText(/林小安|已看|勋章\d/)).toBeNull();
    expect(screen.getByLabelText('消息中心')).toBeOnTheScreen();
    // A visitor still sees the entry, but the access check turns the tap into the login page.
    await press('设置');
    expect(stack()).toEqual(['TabNav', 'Login']);
    await run(() => go.tab('Find'));
    expect(screen.getByLabelText('消息')).toBeOnTheScreen();
  });

  test.each(['refused', 'offline'])(
    '%s, enters the teen mode that another window has switched on',
    async (outcome) => {
      await openMine();
      // Changed after the login, so the running session still holds the old value and has to find
      // out while signing out.
      backend.records.users[0]!.isJuvenile = '1';
      if (outcome === 'offline') {
        // With every request failing, the stored user is the one place left that can tell of the
        // switch. It is written before the fault is set.
        await UserDefaults.setObject('USER_INFO', await recordOf(backend, ACCOUNTS.learner));
        backend.faults.set('/*', { status: 502 });
      }
      await press('设置', 50);
      await press('退出', 300);
      await press('确定', 300);
      expect(stack()).toEqual(['Adolescent']);
      expect(await UserDefaults.objectForKey('USER_INFO')).toMatchObject({ isJuvenile: '1' });
    },
  );

  test('closes a page that was opened during the wait', async () => {
    await signOut('/login/exit', { late: 3000 });
    // Opens another page while the answer is still 3000 away; once it arrives, only the tabs may
    // be left.
    await press(/手机号/);
    await pass(3000);
    expect(stack()).toEqual(['TabNav']);
  });

  test('never ends a newer login', async () => {
    await signOut('/login/exit', { late: 3000 });
    const next = await recordOf(backend, ACCOUNTS.creator);
    // A second login replaces the first during the wait. The late answer belongs to the old login
    // and must not clear the new token.
    await run(() => updateUserInfo(next));
    await pass(3000);
    expect(loginToken()).toBe(next.token);
  });
});
