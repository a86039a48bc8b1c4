/*
 * Presses the tabs of a started app and checks the page that opens, the events sent and the
 * requests made. `pressTab` records the events of one press, while `activeTab` reads the selected
 * tab from its accessibility state. The tests cover a user who is signed out, one without a phone
 * number and one whose login has ended.
 */
import { press, recordOf, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { emit, type EventName, listen } from '@/base/events';
import { clearUser } from '@/base/session';
import { device } from '@/platform/device';
import { push } from '@/platform/push';
import { go } from '@/shell/go';

const TAB_ROLE = device.os === 'ios' ? 'button' : 'tab';

let backend: ReturnType<typeof withBackend>;
beforeEach(() => {
  backend = withBackend();
  backend.records.adverts = [];
});

/**
 * Returns the names of the listed events in the order in which they were sent during the press.
 * The listeners go before it returns, so a second call starts from an empty list.
 */
async function pressTab(tab: string) {
  const events: string[] = [];
  const names: EventName[] = ['ChangeLooks', 'NewsRefresh-tab', 'ModalOpen', 'hiddenBottom'];
  const stops = names.map((name) => listen(name, () => events.push(name)));
  await run(() => fireEvent.press(screen.getByRole(TAB_ROLE, { name: new RegExp(tab) })));
  for (const stop of stops) stop();
  return events;
}
const activeTab = () => screen.getByRole(TAB_ROLE, { name: /发现|看点|创作中心|个人中心/, selected: true });

test('signed out, a personal tab asks for the login and opens after it', async () => {
  await startApp(SECOND_START);
  await press('知道了', 300);
  // Signed out, `press` parks the tab and opens the login; none of its conditions for an event
  // holds.
  expect(await pressTab('个人中心')).toEqual([]);
  expect(go.current()).toBe('PhoneLogin');
  await run(() => {
    go.back();
    // Stands for the end of a login: the parked tab opens on it.
    emit('NewsRefresh');
  });
  expect(activeTab()).toHaveTextContent('个人中心');
});

test('creating needs a phone number', async () => {
  const record = await recordOf(backend, '13800000002');
  await startApp({ ...SECOND_START, USER_INFO: { ...record, phoneNo: '' } });
  // The tab doesn't open, yet the events go out, because they depend on the token and not on the
  // phone number.
  expect(await pressTab('创作中心')).toEqual(['ChangeLooks', 'hiddenBottom']);
  expect(go.current()).toBe('TouristNewBindPhone');
});

test('pressing the personal tab refreshes it', async () => {
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000002') });
  // Only the first four count, as the page may send more of these events while it loads.
  expect((await pressTab('个人中心')).slice(0, 4)).toEqual([
    'ChangeLooks',
    'NewsRefresh-tab',
    'ModalOpen',
    'hiddenBottom',
  ]);
  expect(activeTab()).toHaveTextContent('个人中心');
  expect(backend.requests.some(({ path }) => path === '/login/refresh')).toBe(true);
});

test('a login that the server has ended leads to the sign-in once', async () => {
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000002') });
  backend.faults.set('/login/refresh', { endLogin: true });
  await pressTab('个人中心');
  expect(go.current()).toBe('Login');
  // `getByText` throws on several matches, so this also proves that the message appears once.
  screen.getByText('登录已失效，请重新登录');
});

test.each([
  [1, '发现'],
  [2, '创作中心'],
  [0, '看点'],
])('resetToTabs(%i) shows %s', async (index, tab) => {
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000002') });
  await run(() => go.resetToTabs(index));
  expect(activeTab()).toHaveTextContent(tab);
  // Index 1 means the second page inside the first tab, so the inner tab is checked too.
  if (index === 1) screen.getByRole('tab', { name: '安全课堂', selected: true });
});

test('the push alias follows the signed-in user', async () => {
  const setAlias = jest.spyOn(push, 'setAlias');
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000002') });
  await run(clearUser);
  // First the user's id, then the empty alias once the user is cleared.
  expect(setAlias.mock.calls).toEqual([['10002'], ['']]);
});
