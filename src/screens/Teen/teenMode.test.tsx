/*
 * Runs the app against a test backend with a clock the tests move themselves, and checks teen mode
 * from switching on to leaving. The outcome is read from the navigation stack, the stored user
 * record and the requests sent, more than from component state. Most cases go through the helpers
 * that open the password page or the teen home. Time matters in two ways: `pass` lets timers run,
 * while setting the clock only changes what the hour is.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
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
  SECOND_START,
  stack,
  startApp,
  toastText,
  type,
  withBackend,
} from '@test/app';
import { screen } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { digest } from '@/base/digest';
import { clearUser, loginToken } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import { go } from '@/shell/go';
import { fetchUserInfo, updateUserInfo } from '@/shell/user';

const MINUTE = 60_000;
let backend: Backend;

/**
 * Moves the clock within the current day and runs no timers, so a new hour has an effect only with
 * the next report.
 */
const setClock = (hour: number, minute = 0) => jest.setSystemTime(new Date().setHours(hour, minute, 0));
const reports = () => requestsTo('/user/addUseTime').length;
/**
 * Reads the storage rather than the memory, to prove that the flag would survive a restart.
 */
const storedFlag = async () => JSON.parse((await AsyncStorage.getItem('USER_INFO'))!).isJuvenile;

async function enter(password: string, button: string) {
  type('6位数字', password);
  await press(button, 20);
}

/**
 * Enabling sends a report, so this needs an open hour, or the password page won't appear.
 */
async function openPasswordPage() {
  await openApp({ as: 'learner', at: () => go.push('Teenagers') });
  await press('我已同意');
  await press('启用青少年模式', 20);
}

async function openTeenHome() {
  await openApp({ as: 'teen' });
  await pass(20);
}

// Ten o'clock lies within the open hours. A test about the night sets its own time.
beforeEach(() => {
  backend = withBackend();
  setClock(10);
});

describe('switching on', () => {
  test('needs the tick, an open hour and a phone', async () => {
    await openApp({ as: 'learner', at: () => go.push('Teenagers') });
    await press('启用青少年模式');
    // Without the tick the button is disabled, so not even the report goes out.
    expect(reports()).toBe(0);
    await press('我已同意');
    setClock(23);
    await press('启用青少年模式');
    expect([toastText(), go.current()]).toEqual(['青少年模式的开放时间为6:00至22:00', 'Teenagers']);
    // The clock still says 23:00, so this also shows that a missing phone is answered before the
    // closed hours.
    backend.records.users[0]!.phoneNo = '';
    await press('启用青少年模式');
    expect(stack()).toEqual(['TabNav', 'TouristNewBindPhone']);
  });

  test('is stored at once, and neither a lost refresh nor an older one undoes it', async () => {
    await openPasswordPage();
    await enter('135790', '下一步');
    await enter('135791', '下一步');
    expect(toastText()).toBe('两次输入的密码不一致');
    // This refresh starts before the mode is on and ends three seconds later, after the switch.
    // The next one fails, so nothing but the local flag can keep the mode on.
    backend.faults.set('/login/refresh', { late: 3000 });
    await run(() => void fetchUserInfo());
    backend.faults.set('/login/refresh', { status: 500 });
    await enter('135790', '下一步');
    // Long enough for the late refresh to arrive and try to undo the flag.
    await pass(5000);
    expect(requestsTo('/user/addJuvenilePwd').map(({ body }) => body)).toEqual([
      { isJuvenile: 1, juvenilePwd: digest('135790') },
    ]);
    // `Pattern` stands alone in the stack: the pages that led to it are gone.
    expect([stack(), await storedFlag()]).toEqual([['Pattern'], '1']);
    await press('进入青少年模式首页');
    expect(stack()).toEqual(['Adolescent']);
  });

  test('takes effect when only its answer was lost', async () => {
    await openPasswordPage();
    await enter('135790', '下一步');
    backend.faults.set('/user/addJuvenilePwd', { never: true });
    await enter('135790', '下一步');
    // Outlasts the wait for an answer. The outcome is then unknown, and the fetched record, not
    // the success handler, opens the teen home. That is why `Pattern` doesn't appear.
    await pass(21_000);
    expect(stack()).toEqual(['Adolescent']);
  });

  test('reaches an app that was in the background meanwhile', async () => {
    // Cleared first, so that the recorded calls hold only the listeners of the app opened next.
    const listen = jest.mocked(AppState.addEventListener).mockClear();
    await openApp({ as: 'learner', at: () => go.push('Setting') });
    // Changed on the backend alone, as if the mode had been switched on elsewhere.
    backend.records.users[0]!.isJuvenile = '1';
    await run(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
    await pass(20);
    expect([stack(), await storedFlag()]).toEqual([['Adolescent'], '1']);
  });

  test('reaches an app that starts with an older record', async () => {
    // Taken before the backend changes, so the app starts with a record that still says the mode
    // is off.
    const USER_INFO = await recordOf(backend, ACCOUNTS.learner);
    backend.records.users[0]!.isJuvenile = '1';
    await startApp({ ...SECOND_START, USER_INFO });
    await press(/跳过广告/);
    expect(stack()).toEqual(['Adolescent']);
  });

  test('follows the account that signs in', async () => {
    await openApp();
    const record = await recordOf(backend, ACCOUNTS.teen);
    await run(() => updateUserInfo(record));
    expect(stack()).toEqual(['Adolescent']);
  });
});

test('an ended login leaves only a way to sign in, also after a restart, until somebody has', async () => {
  // Tries several ways out, each of which must leave the stack as it was, and then checks that
  // login is the sole button.
  const expectLocked = async () => {
    for (const escape of [
      () => go.resetToTabs(),
      () => go.push('Search', {}),
      () => go.push('PostVideo', { courseId: '2401' }),
    ]) {
      await run(escape);
      expect(stack()).toEqual(['Adolescent']);
    }
    expect(screen.getAllByRole('button')).toHaveLength(1);
    screen.getByRole('button', { name: '去登录' });
  };

  await openTeenHome();
  await press('校园踩踏的预防与自护');
  // The next report ends the login while a course is open. The course must go, and the login page
  // opens on the teen home.
  backend.faults.set('/user/addUseTime', { endLogin: true, once: true });
  await pass(MINUTE);
  expect(stack()).toEqual(['Adolescent', 'Login']);
  screen.getByLabelText('密码登录');
  // A guest login would be a way round the lock.
  expect(screen.queryByLabelText('游客登录')).toBeNull();
  await run(go.back);
  await expectLocked();

  // A call that was sent without a login is refused like one whose login has ended.
  await run(clearUser);
  const stored = await AsyncStorage.multiGet(await AsyncStorage.getAllKeys());
  // Starts again with exactly what the first run had stored, so the lock can't depend on memory.
  await startApp(Object.fromEntries(stored.map(([key, value]) => [key, JSON.parse(value!)])));
  await expectLocked();

  await press('去登录', 20);
  const record = await recordOf(backend, ACCOUNTS.learner);
  await run(() => updateUserInfo(record));
  expect(stack()).toEqual(['TabNav']);
  // Once an account without the mode has signed in, signing out again must not bring the lock
  // back.
  await run(clearUser);
  expect(stack()).toEqual(['TabNav']);
  expect(await AsyncStorage.getItem('endedInTeenMode')).toBeNull();
});

test('a login that another window has put into teen mode leaves this one locked too', async () => {
  await openApp({ as: 'learner' });
  const record = { ...(await recordOf(backend, ACCOUNTS.learner)), isJuvenile: '1' };
  // Written straight to the storage, as another window would do it. This window's memory still has
  // the mode off, so signing out must heed the stored record.
  await run(() => UserDefaults.setObject('USER_INFO', { ...record, token: loginToken() }));
  await run(clearUser);
  expect(stack()).toEqual(['Adolescent']);
});

test('no route outside the mode opens, nor the author of a course, nor a course for adults', async () => {
  await openTeenHome();
  for (const escape of [
    () => go.resetToTabs(),
    () => go.tab('Mine'),
    () => go.push('ShoppingCart'),
    () => go.replace('Setting'),
  ]) {
    await run(escape);
    expect(stack()).toEqual(['Adolescent']);
  }
  await press('校园踩踏的预防与自护', 20);
  screen.getByLabelText(/的主页/);
  // The author's label is there, but not as a button, so it can't be pressed.
  expect(screen.queryByRole('button', { name: /的主页/ })).toBeNull();
  await run(() => go.push('PostVideo', { courseId: '2401' }));
  await pass(20);
  screen.getByText('青少年模式下无法观看该课程');
});

test('use is reported every minute in front, also under a course, until the password ends the mode', async () => {
  await openTeenHome();
  await press('校园踩踏的预防与自护', MINUTE);
  // One report from opening the home and one after the minute under the course.
  expect(reports()).toBe(2);
  const { currentState } = AppState;
  AppState.currentState = 'background';
  // The timer goes on here, but its ticks send nothing while the app is in the background.
  await pass(5 * MINUTE);
  AppState.currentState = currentState;
  expect(reports()).toBe(2);

  await run(go.back);
  await press('退出', 20);
  // Letters don't fill the field, so the button stays disabled and no request goes out.
  await enter('12ab56', '确定');
  expect(requestsTo('/user/openOrCloseJuvenile')).toEqual([]);
  await enter('111111', '确定');
  expect([toastText(), await storedFlag()]).toEqual(['监护密码错误', '1']);
  backend.faults.set('/login/refresh', { status: 500 });
  await enter('246810', '确定');
  await pass(2 * MINUTE);
  // Still two reports after two more minutes: leaving the home has stopped its timer. The flag is
  // `0` although the refresh failed.
  expect([stack(), await storedFlag(), reports()]).toEqual([['TabNav'], '0', 2]);
});

test('the lock names the latest refusal, outlasts a success and lets no course open', async () => {
  await openTeenHome();
  await pass(40 * MINUTE);
  screen.getByText(/已累计40分钟，如继续使用/);
  setClock(22);
  // The next report is refused for the hour instead of the forty minutes, and its text replaces
  // the first.
  await pass(MINUTE);
  screen.getByText(/开放时间为次日6：00/);
  // Nine hours on from 22:01 is 07:01, when use is allowed again. The lock stays all the same,
  // because a success doesn't clear its text.
  jest.setSystemTime(Date.now() + 9 * 60 * MINUTE);
  await pass(MINUTE);
  // The notice covers only the home, so a course opened from code is closed by the listener for
  // navigation changes.
  await run(() => go.push('PostVideo', { courseId: '2201' }));
  expect(stack()).toEqual(['Adolescent']);
  await press('退出青少年模式');
  expect(go.current()).toBe('CloseJuvenilePwd');
});

// A failed report neither locks nor allows, so the course can open at first. It was never recorded
// as an allowed page, and the refusal a minute later closes it.
test('a course opened at night because a report was lost closes with the next one', async () => {
  setClock(23);
  backend.faults.set('/user/addUseTime', { status: 500, once: true });
  await openTeenHome();
  await press('校园踩踏的预防与自护', MINUTE);
  expect(stack()).toEqual(['Adolescent']);
});

// The home opens at 21:58:30, so reports fall at 21:59:30 and 22:00:30. After 30 seconds the
// course opens at 21:59:00, is recorded as allowed at 21:59:30 and survives the refusal. After 100
// seconds it opens at 22:00:10, too late to be recorded, and closes at 22:00:30.
test.each([
  ['a minute before 22:00 plays on', 30, ['Adolescent', 'PostVideo']],
  ['just after 22:00 closes', 100, ['Adolescent']],
])('a course opened %s', async (_, seconds, expected) => {
  jest.setSystemTime(new Date().setHours(21, 58, 30));
  await openTeenHome();
  await pass(seconds * 1000);
  // Both cases end 130 seconds after the start, ten seconds past the refusal.
  await press('校园踩踏的预防与自护', (130 - seconds) * 1000);
  expect(stack()).toEqual(expected);
});

test('the night lock meets an app that returns to the front, and closes what was opened meanwhile', async () => {
  const listen = jest.mocked(AppState.addEventListener).mockClear();
  await openTeenHome();
  const returnToFront = () => listen.mock.calls.forEach(([, listener]) => listener('active'));
  await run(returnToFront);
  // The first return comes within a minute of the opening report, so it sends none.
  expect(reports()).toBe(1);
  jest.setSystemTime(new Date().setHours(22, 5));
  // The late answer leaves a second in which the course can be opened. The return has emptied the
  // list of allowed pages, so the refusal closes it.
  backend.faults.set('/user/addUseTime', { late: 1000 });
  await run(returnToFront);
  await press('校园踩踏的预防与自护', 1000);
  expect([stack(), reports()]).toEqual([['Adolescent'], 2]);
  screen.getByText(/开放时间为次日6：00/);
});

test('a return to the app counts as one minute', async () => {
  const listen = jest.mocked(AppState.addEventListener).mockClear();
  await openTeenHome();
  await pass(MINUTE - 1000);
  // A phone pauses an app's timers in the background.
  jest.setSystemTime(Date.now() + 5 * MINUTE);
  await run(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  // Reaches the moment when the old timer would have fired. Had the return not restarted it, there
  // would be a third report.
  await pass(1000);
  expect(reports()).toBe(2);
});

test('a launch advert that was tapped in teen mode doesn’t open when the mode ends', async () => {
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, ACCOUNTS.teen) });
  await press('广告', 20);
  await press('退出', 20);
  await enter('246810', '确定');
  // The tapped advert is dropped, not kept for later: no page lies on the tabs.
  expect(stack()).toEqual(['TabNav']);
});

test('an appeal leads to a new teen home, whose badge falls when the notices are read', async () => {
  await openTeenHome();
  await press('退出', 20);
  await press(/申诉重制/, 20);
  await press('提交');
  expect(toastText()).toBe('您还没提出建议呢');
  type('请填写您的改密申诉理由', '忘记了密码');
  await press('提交');
  await press('返回首页', 20);
  // The second report comes from the new home that the reset mounted, not from a minute passing.
  expect([stack(), reports()]).toEqual([['Adolescent'], 2]);
  await press(/^消息 \d/, 200);
  screen.getByText(/改密申诉已收到/);
  await run(go.back);
  // A string must match the whole name, so this finds the button only when the count is gone from
  // its label.
  screen.getByRole('button', { name: '消息' });
});

test('a home without categories says so', async () => {
  changeAnswer('/homePage/juvenileCategoryTopList', () => []);
  await openTeenHome();
  screen.getByText('暂无数据');
});

// The requests are listed from the newest: two taps on the same category, then the first category,
// loaded on opening.
test('each tap on a category loads its first page', async () => {
  await openTeenHome();
  await press('防灾', 20);
  await press('防灾', 20);
  screen.getByText('地震来临的十二秒');
  expect(requestsTo('/course/juvenileCoursePage').map(({ query }) => query.categoryId)).toEqual([
    '94',
    '94',
    '91',
  ]);
});
