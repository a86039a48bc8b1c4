/*
 * Drives the settings screens, the account cancellation and the question robot through the opened
 * app, with `withBackend` answering the requests. Each test starts with a new `backend`, opens a
 * route as the learner and presses rows by their labels. It then checks what a user or the server
 * would notice: the current route, the stack, stored values, toasts or the requests sent.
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
import { fireEvent, screen } from '@testing-library/react-native';
import { Linking } from 'react-native';
import { APP_VERSION } from '@/base/config';
import { useSession } from '@/base/session';
import { UserDefaults } from '@/base/storage';
import { go } from '@/shell/go';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
});

const open = (route: 'Setting' | 'About' | 'Logout' | 'MyCustomer') =>
  openApp({ as: 'learner', at: () => go.open(route) });

// The fields are merged into the session after the screen has opened, so the rows must follow
// later changes of the user. In the last case the expected route is `Setting` itself, because the
// first payment password is set in a dialog and no page opens.
test.each([
  [/手机号/, {}, 'ChangePhone'],
  [/手机号/, { phoneNo: '' }, 'BindPhone'],
  ['登录密码', { phoneNo: '' }, 'SetPwd'],
  ['支付密码', { isPaymentPwd: '0' }, 'SafetyInspection'],
  ['支付密码', { phoneNo: '', isPaymentPwd: '' }, 'SetPwd'],
  ['支付密码', { phoneNo: '', isPaymentPwd: '0' }, 'Setting'],
])('%s with %j leads to %s', async (row, fields, route) => {
  await open('Setting');
  await run(() => useSession.setState(({ record }) => ({ record: { ...record!, ...fields } })));
  await press(row);
  expect(go.current()).toBe(route);
});

// Either choice cuts the stack down to `TabNav`, so the screen has to be opened again for the
// second half.
test('turning recommendations off asks first; turning them on does not', async () => {
  await open('Setting');
  await press('个性化推荐', 300);
  await press('关闭推荐');
  expect([stack(), await UserDefaults.objectForKey('tuisong')]).toEqual([['TabNav'], false]);

  await run(() => go.open('Setting'));
  // The row shows on until the stored `false` has been read. A press before that could bring up
  // the dialog instead of turning the switch on.
  await pass(20);
  await press('个性化推荐');
  expect([stack(), await UserDefaults.objectForKey('tuisong')]).toEqual([['TabNav'], true]);
});

// The third press matters: it shows that the value is read again each time and that the switch
// works in both directions.
test('long presses on the hidden band alternate the environment', async () => {
  await open('Setting');
  for (const text of ['修改为测试环境', '修改为正式环境', '修改为测试环境']) {
    await run(() => fireEvent(screen.getByTestId('environment-switch'), 'longPress'));
    expect(toastText()).toBe(text);
  }
});

// One number serves two checks, the update badges on the page and the calls of `openURL`: 0 when
// the newest version is the installed one, 1 when it is higher.
test.each([
  [APP_VERSION, 0],
  ['99.0.0', 1],
])('with %s as the newest version, "确定" starts %i downloads', async (newest, downloads) => {
  // Spying again on a method that is already mocked returns the same spy, so `mockClear` keeps the
  // calls of one case out of the count of the next.
  const openURL = jest.spyOn(Linking, 'openURL').mockClear().mockResolvedValue(true);
  backend.records.release.newest = newest;
  await open('About');
  expect(screen.queryAllByLabelText('有新版本')).toHaveLength(downloads);
  await press('检查更新', 300);
  expect(screen.getByText(`当前最新版本${newest}`)).toBeOnTheScreen();
  await press('确定');
  expect(openURL).toHaveBeenCalledTimes(downloads);
});

test('cancelling the account needs the tick', async () => {
  await open('Logout');
  await press('下一步');
  expect(go.current()).toBe('Logout');
  await press('我已阅读并同意');
  await press('下一步');
  expect(go.current()).toBe('MyCustomer');
});

test('the robot pairs an answer with the question that was sent, and never repeats an old one', async () => {
  await open('MyCustomer');
  await press('请输入您的问题吧…', 300);
  type('请输入您的问题吧…', '今天天气');
  // Both faults apply once. The first send fails, and the second, with the same question, succeeds
  // only after a delay.
  backend.faults.set('/airlines/getAnswers', { status: 500, once: true });
  await press('发送', 300);
  backend.faults.set('/airlines/getAnswers', { late: 1000, once: true });
  await press('发送');
  // Typed while the earlier answer is still on its way, so that an answer paired with the current
  // input instead of the sent text would be noticed.
  type('请输入您的问题吧…', '别的');
  await pass(1500);
  await press('发送', 300);
  // `getByText` throws on more than one match, so each question must appear exactly once, although
  // the first was sent twice.
  for (const question of ['今天天气', '别的']) expect(screen.getByText(question)).toBeOnTheScreen();
  expect(screen.getAllByText(/电话：.*邮箱：/)).toHaveLength(2);

  await press('请输入您的问题吧…', 300);
  await press('发送');
  const questions = requestsTo('/airlines/getAnswers').map(({ query }) => query.issue);
  // The newest request comes first. Read backwards: the failed send, its repetition, the second
  // question, and the last press, which must not send '别的' again.
  expect(questions).toEqual(['', '别的', '今天天气', '今天天气']);
});
