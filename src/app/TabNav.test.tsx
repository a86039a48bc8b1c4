import { recordOf, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { emit, type EventName, listen } from '@/base/events';
import { clearUser } from '@/base/session';
import { push } from '@/platform/push';
import { go } from '@/shell/go';

let backend: ReturnType<typeof withBackend>;
beforeEach(() => {
  backend = withBackend();
  backend.records.adverts = [];
});

async function press(tab: string) {
  const told: string[] = [];
  const names: EventName[] = ['ChangeLooks', 'NewsRefresh-tab', 'ModalOpen', 'hiddenBottom'];
  const stops = names.map((name) => listen(name, () => told.push(name)));
  await run(() => fireEvent.press(screen.getByRole('button', { name: new RegExp(tab) })));
  for (const stop of stops) stop();
  return told;
}
const shown = () => screen.getByRole('button', { selected: true }).props.accessibilityLabel ?? '';

test('signed out, a tab of one’s own asks for the login and opens after it', async () => {
  await startApp(SECOND_START);
  expect(await press('个人中心')).toEqual([]);
  expect(go.current()).toBe('PhoneLogin');
  await run(() => {
    go.back();
    emit('NewsRefresh');
  });
  expect(shown()).toContain('个人中心');
});

test('creating needs a phone number', async () => {
  const record = await recordOf(backend, '13800000002');
  await startApp({ ...SECOND_START, USER_INFO: { ...record, phoneNo: '' } });
  expect(await press('创作中心')).toEqual(['ChangeLooks', 'hiddenBottom']);
  expect(go.current()).toBe('TouristNewBindPhone');
});

test('one’s own tab is told to bring itself up to date', async () => {
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000002') });
  expect((await press('个人中心')).slice(0, 4)).toEqual([
    'ChangeLooks',
    'NewsRefresh-tab',
    'ModalOpen',
    'hiddenBottom',
  ]);
  expect(shown()).toContain('个人中心');
  expect(backend.requests.some(({ path }) => path === '/login/refresh')).toBe(true);
});

test('a login that the server has ended leads to the sign-in once', async () => {
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000002') });
  backend.faults.set('/login/refresh', { endLogin: true });
  await press('个人中心');
  expect(go.current()).toBe('Login');
  screen.getByText('登录已失效，请重新登录');
});

test.each([
  [1, '发现'],
  [2, '创作中心'],
  [0, '看点'],
])('starting again from the tabs with %i shows %s', async (index, tab) => {
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000002') });
  await run(() => go.resetToTabs(index));
  expect(shown()).toContain(tab);
  if (index === 1) screen.getByRole('tab', { name: '安全课堂', selected: true });
});

test('messages reach the phone of whoever is signed in, and of nobody after that', async () => {
  const told = jest.spyOn(push, 'setAlias');
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000002') });
  await run(clearUser);
  expect(told.mock.calls).toEqual([['10002'], ['']]);
});
