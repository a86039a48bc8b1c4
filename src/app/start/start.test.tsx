/*
 * Starts the app against a test backend and checks which page it ends on, what it stores and which
 * requests it sends. Stored values, faults and link mocks are set before `startApp`, because the
 * start reads them as it runs. The tests then press buttons by their labels and move time on with
 * `pass`. Those that use `SECOND_START` get past consent and guide, so they begin at the upgrade
 * check and the advert.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import {
  type Backend,
  pass,
  press,
  recordOf,
  requestsTo,
  run,
  SECOND_START,
  stack,
  startApp,
  toastText,
  withBackend,
} from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { AppState, Linking } from 'react-native';
import { UserDefaults } from '@/base/storage';
import { go } from '@/shell/go';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
  jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
});

/**
 * Reads the raw JSON text, so a stored string comes back with its quotes, as in '"yes"'.
 */
const stored = (key: string) => AsyncStorage.getItem(key);

// Without a stored guide flag, `start` returns at the guide, before it asks for an upgrade or an
// advert.
test('the first start asks for consent, shows the guide and ends on the tabs', async () => {
  await startApp();
  await press('同意');
  await press('立即体验');
  expect(go.current()).toBe('TabNav');
  expect([await stored('urlState'), await stored('SHOW_APP_GUIDANCE')]).toEqual(['"yes"', '"1"']);
  expect([...requestsTo('/basics/forceUpdate'), ...requestsTo('/advert/launchPageAd')]).toEqual([]);
});

test('without consent nothing is stored, and nothing sent that would name the device', async () => {
  // Cleared first, so that the calls hold only the listeners that this start adds.
  const listen = jest.mocked(AppState.addEventListener).mockClear();
  const USER_INFO = await recordOf(backend, '13800000001');
  // The requests list is emptied after the record is made, so that it shows only what the app
  // sends.
  backend.requests.length = 0;
  await startApp({ USER_INFO });
  // Plays a return to the foreground during the consent step. The teen check must not run then,
  // because the navigator isn't ready.
  await run(() => listen.mock.calls.forEach(([, listener]) => listener('active')));
  await press('拒绝');
  expect(await stored('urlState')).toBeNull();
  expect(backend.requests).toEqual([]);
  await press('同意');
  expect(requestsTo('/pageInlet/detailsList')).toHaveLength(1);
});

// The late advert leaves a gap in which the notice must already be gone; `show()` without a step
// clears it. No upgrade is asked for, since `agreed` was read before the press.
test('consent on a later start leads straight to the advert', async () => {
  backend.faults.set('/advert/launchPageAd', { late: 1000 });
  await startApp({ SHOW_APP_GUIDANCE: '1' });
  await press('同意');
  expect(screen.queryByText('同意')).toBeNull();
  await pass(1000);
  expect(requestsTo('/basics/forceUpdate')).toEqual([]);
  screen.getByText('跳过广告3');
});

test('the advert counts down and then shows the tabs', async () => {
  await startApp(SECOND_START);
  for (const text of ['跳过广告3', '跳过广告2', '跳过广告1']) {
    screen.getByText(text);
    await pass(1000);
  }
  expect(go.current()).toBe('TabNav');
  expect(requestsTo('/advert/triggerAdvert')).toEqual([]);
});

test('a tapped advert is reported once and opens above the tabs', async () => {
  await startApp(SECOND_START);
  fireEvent.press(screen.getByLabelText('广告'));
  await pass();
  expect(requestsTo('/advert/triggerAdvert').map(({ body }) => body)).toEqual([
    { advertId: '1', operationMatter: 2 },
  ]);
  expect(go.current()).toBe('MyWebView');
  // The tap was taken out of `waiting` when it was opened, so going back to the tabs doesn't open
  // the advert again.
  await run(() => go.resetToTabs());
  expect(go.current()).toBe('TabNav');
});

describe('while the teen check is late', () => {
  // The stored record says teen mode is off while the backend says it is on, so only the delayed
  // refresh can reveal it.
  const startLate = async (late = 5000) => {
    backend.records.users[0]!.isJuvenile = '1';
    const record = await recordOf(backend, '13800000001');
    backend.faults.set('/login/refresh', { late });
    await startApp({ ...SECOND_START, USER_INFO: { ...record, isJuvenile: '0' } });
  };

  test('the advert can be skipped at once, or be opened with one report', async () => {
    await startLate();
    const advert = screen.getByLabelText('广告');
    // Both presses share one step, so the second comes before React has removed the advert.
    await run(() => {
      fireEvent.press(advert);
      fireEvent.press(advert);
    });
    await pass();
    expect(go.current()).toBe('MyWebView');
    expect(requestsTo('/advert/triggerAdvert')).toHaveLength(1);
    await startLate();
    await press(/跳过广告/);
    expect(go.current()).toBe('TabNav');
  });

  test('an answer that comes while the first page is being drawn still switches the mode', async () => {
    backend.records.adverts = [];
    // The wait ends at 2000 ms and the answer comes at 2050, just after the start has chosen the
    // tabs.
    await startLate(2050);
    // One step, so that React draws nothing before the answer.
    await pass(2100);
    expect(stack()).toEqual(['Adolescent']);
  });

  test('the start waits two seconds, and the mode is still switched on', async () => {
    backend.records.adverts = [];
    await startLate();
    // No route exists yet: without an advert, the start is still waiting for the teen check.
    expect(go.current()).toBeUndefined();
    await pass(2000);
    expect(go.current()).toBe('TabNav');
    // 2000 and 3000 ms add up to the 5000 of the late answer, which now replaces the tabs.
    await pass(3000);
    expect(go.current()).toBe('Adolescent');
  });
});

test('a forced upgrade signs out and only offers the download', async () => {
  backend.records.release.oldest = '99.0.0';
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000001') });
  await press('立即升级');
  expect(await stored('USER_INFO')).toBeNull();
  expect(Linking.openURL).toHaveBeenCalledWith(expect.stringContaining('/pages/download.html'));
  expect(requestsTo('/advert/launchPageAd')).toEqual([]);
  // The button still works after the first press, and an address that can't be opened gives a
  // toast.
  jest.mocked(Linking.openURL).mockRejectedValueOnce(new Error('No app handles it'));
  await press('立即升级');
  expect(toastText()).toBe('无法打开链接');
});

// The link's article isn't allowed in teen mode, so the stack stays at the teen home.
test('teen mode starts at its own home, where no link opens', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce('quorilex://open?a=1&id=88');
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000004') });
  await press(/跳过广告/);
  expect(go.current()).toBe('Adolescent');
});

test('the link that started the app opens its article, once', async () => {
  // The id is the text between the first and second "&id=", so 88 is opened and 99 is ignored.
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce('quorilex://open?a=1&id=88&id=99');
  await startApp(SECOND_START);
  await press(/跳过广告/);
  expect(go.current()).toBe('ArticleDetail');
  await run(() => go.resetToTabs());
  expect(go.current()).toBe('TabNav');
});

test('a link that is followed during the launch advert opens after it', async () => {
  const listen = jest.spyOn(Linking, 'addEventListener');
  await startApp(SECOND_START);
  // Calls the newest link listener by hand, as if a link were followed while the advert is
  // showing. The link waits until the tab bar has mounted.
  await run(() => listen.mock.lastCall![1]({ url: 'quorilex://open?a=1&id=88' }));
  await press(/跳过广告/);
  expect(stack()).toEqual(['TabNav', 'ArticleDetail']);
});

const OFFLINE = '网络无连接，请检查网络设置';
test.each([
  ['no network', () => (globalThis.fetch = () => Promise.reject(new TypeError('offline'))), OFFLINE],
  ['rubbish', () => backend.faults.set('*', { rubbish: true }), OFFLINE],
  ['an error', () => backend.faults.set('*', { status: 500 }), '服务器发生错误，请检查服务器。'],
  ['no answer at all', () => backend.faults.set('*', { never: true }), '网关超时。'],
  ['refusals', () => backend.faults.set('*', { refuse: '维护中' }), '维护中'],
])('with %s the app starts, keeps the login and shows the error', async (_, breakIt, message) => {
  const record = await recordOf(backend, '13800000001');
  // The faults begin only after the record has been fetched, which itself needs a working backend.
  breakIt();
  await startApp({ ...SECOND_START, USER_INFO: record });
  // Two requests of the start, and then those of the first tab.
  for (const _ of [1, 2, 3]) await pass(20_000);
  expect(go.current()).toBe('TabNav');
  screen.getAllByText(message);
  // A failed refresh must not sign the user out, so the stored record has to be unchanged.
  expect(await UserDefaults.objectForKey('USER_INFO')).toEqual(record);
});

// An answer without `forceUpdate` or `advertId` counts as no upgrade and no advert.
test.each([{ nullData: true }, { nullFields: true }])('%o does not block the start', async (fault) => {
  backend.faults.set('/basics/forceUpdate', fault);
  backend.faults.set('/advert/launchPageAd', fault);
  await startApp(SECOND_START);
  expect(go.current()).toBe('TabNav');
});

// Reads and writes both fail, so the start has to go on from its defaults: no consent, no guide
// seen, no user.
test('broken storage counts as empty', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValue(new Error('broken'));
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('full'));
  await startApp();
  await press('同意');
  await press('立即体验');
  expect(go.current()).toBe('TabNav');
  jest.restoreAllMocks();
});
