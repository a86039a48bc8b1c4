import AsyncStorage from '@react-native-async-storage/async-storage';
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { pass, recordOf, run, SECOND_START, startApp, withBackend } from '../../../test/app';
import { go } from '../../shell/go';

let backend: ReturnType<typeof withBackend>;
beforeEach(() => {
  backend = withBackend();
  jest.spyOn(Linking, 'openURL').mockResolvedValue(undefined);
});

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByText(name));
  await pass();
};
const asked = (path: string) => backend.requests.filter((one) => one.path === path);
const stored = (key: string) => AsyncStorage.getItem(key);

test('the first start asks for consent, shows the guide and ends on the tabs', async () => {
  await startApp();
  await press('同意');
  await press('立即体验');
  expect(go.current()).toBe('TabNav');
  expect([await stored('urlState'), await stored('SHOW_APP_GUIDANCE')]).toEqual(['"yes"', '"1"']);
  expect([...asked('/basics/forceUpdate'), ...asked('/advert/launchPageAd')]).toEqual([]);
});

test('without consent nothing is stored', async () => {
  await startApp();
  await press('拒绝');
  expect(await stored('urlState')).toBeNull();
});

test('consent on a later start leads straight to the advert', async () => {
  await startApp({ SHOW_APP_GUIDANCE: '1' });
  await press('同意');
  expect(asked('/basics/forceUpdate')).toEqual([]);
  screen.getByText('跳过广告3');
});

test('the advert counts down and gives way to the tabs', async () => {
  await startApp(SECOND_START);
  for (const text of ['跳过广告3', '跳过广告2', '跳过广告1']) {
    screen.getByText(text);
    await pass(1000);
  }
  expect(go.current()).toBe('TabNav');
  expect(asked('/advert/triggerAdvert')).toEqual([]);
});

test('a tapped advert is reported once and opens above the tabs', async () => {
  await startApp(SECOND_START);
  fireEvent.press(screen.getByLabelText('广告'));
  await pass();
  expect(asked('/advert/triggerAdvert').map(({ body }) => body)).toEqual([
    { advertId: '1', operationMatter: 2 },
  ]);
  expect(go.current()).toBe('MyWebView');
  await run(() => go.resetToTabs());
  expect(go.current()).toBe('TabNav');
});

test('an old version goes no further than the download, without a login', async () => {
  backend.records.release.oldest = '1.6.0';
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000001') });
  await press('立即升级');
  expect(await stored('USER_INFO')).toBeNull();
  expect(Linking.openURL).toHaveBeenCalledWith(expect.stringContaining('/pages/download.html'));
  expect(asked('/advert/launchPageAd')).toEqual([]);
  screen.getByText('立即升级');
});

test('teen mode starts at its own home, where no link opens', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce('quorilex://open?a=1&id=88');
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000004') });
  await press(/跳过广告/);
  expect(go.current()).toBe('Adolescent');
});

test('the link that started the app opens its article, once', async () => {
  jest.spyOn(Linking, 'getInitialURL').mockResolvedValueOnce('quorilex://open?a=1&id=88&id=99');
  await startApp(SECOND_START);
  await press(/跳过广告/);
  expect(go.current()).toBe('ArticleDetail');
  await run(() => go.resetToTabs());
  expect(go.current()).toBe('TabNav');
});

test.each([
  ['no network', () => (globalThis.fetch = () => Promise.reject(new TypeError('offline')))],
  ['rubbish', () => backend.faults.set('*', { rubbish: true })],
  ['an error', () => backend.faults.set('*', { status: 500 })],
  ['no answer at all', () => backend.faults.set('*', { never: true })],
  ['refusals', () => backend.faults.set('*', { refuse: '维护中' })],
])('%s holds nobody up and loses nothing', async (_, breakIt) => {
  const record = await recordOf(backend, '13800000001');
  breakIt();
  await startApp({ ...SECOND_START, USER_INFO: record });
  await pass(40_000);
  expect(go.current()).toBe('TabNav');
  expect(JSON.parse((await stored('USER_INFO'))!)).toEqual(record);
});

test('a broken store starts like an empty one', async () => {
  jest.spyOn(AsyncStorage, 'getItem').mockRejectedValue(new Error('broken'));
  jest.spyOn(AsyncStorage, 'setItem').mockRejectedValue(new Error('full'));
  await startApp();
  await press('同意');
  await press('立即体验');
  expect(go.current()).toBe('TabNav');
  jest.restoreAllMocks();
});
