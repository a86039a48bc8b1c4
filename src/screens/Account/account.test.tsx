import { pass, recordOf, run, SECOND_START, startApp, withBackend } from '@test/app';
import { fireEvent, screen } from '@testing-library/react-native';
import { useSession } from '@/base/session';
import * as sound from '@/platform/sound';
import { getRefresh } from '@/services/login';
import { go, navigator } from '@/shell/go';
import { smallWays } from './Login';

let backend: ReturnType<typeof withBackend>;
beforeEach(() => {
  backend = withBackend();
  backend.records.adverts = [];
});

const press = async (name: string | RegExp) => {
  fireEvent.press(screen.getByText(name));
  await pass(20);
};
const type = (placeholder: string, text: string) =>
  fireEvent.changeText(screen.getByPlaceholderText(placeholder), text);
const tick = () => fireEvent.press(screen.getByRole('checkbox'));
const asked = (path: string) => backend.requests.filter((one) => one.path === path);
const stack = () => navigator.getRootState()!.routes.map(({ name }) => name);

async function enterPhone(phone: string) {
  type('手机号', phone);
  await press('获取验证码');
  type('验证码', '123456');
}

/** What the backend was told of the user with the newest request. */
async function sentNow() {
  const { fetch } = globalThis;
  const headers: Headers[] = [];
  globalThis.fetch = (url, init) => {
    headers.push(new Headers(init?.headers));
    return fetch(url, init);
  };
  await getRefresh();
  globalThis.fetch = fetch;
  return { token: headers[0]!.get('token'), userId: headers[0]!.get('userId') };
}

test('a login leads back to the page that asked for it, and sends nothing twice', async () => {
  await startApp(SECOND_START);
  await run(() => go.push('ArticleDetail', { comboId: 1 }));
  await run(() => go.open('Login'));
  await run(() => go.push('NewPhoneLogin'));
  await enterPhone('13800000001');
  tick();
  const login = screen.getByText('同意协议并登录');
  await run(() => {
    fireEvent.press(login);
    fireEvent.press(login);
  });
  expect(asked('/login/phoneAndVerifyCode')).toHaveLength(1);
  expect(stack()).toEqual(['TabNav', 'ArticleDetail']);
  expect(useSession.getState().record?.userId).toBe('10001');
});

test.each([
  ['企业账号', 'enterpriseToken', '10003'],
  ['个人账号', 'token', ''],
] as const)(
  '%s is what every request says from then on, also after a restart',
  async (identity, token, userId) => {
    const record = await recordOf(backend, '13800000003');
    const sent = { token: record[token], userId };
    // Somebody was signed in with the other identity before.
    await startApp({ ...SECOND_START, USER_INFO: record, isQiye: userId ? '0' : '1' });
    await run(() => go.push('NewPwdLogin'));
    type('手机号/用户名', '13800000003');
    type('密码', 'quorilex1');
    tick();
    await press('同意协议并登录');
    await press(identity);
    expect(stack()).toEqual(['TabNav']);
    expect(await sentNow()).toEqual(sent);

    const stored = {
      ...SECOND_START,
      USER_INFO: useSession.getState().record,
      isQiye: useSession.getState().isQiye,
    };
    await startApp(stored);
    expect(await sentNow()).toEqual(sent);
  },
);

test('a refusal is told and keeps the form; a password leaves the phone only as a digest', async () => {
  await startApp(SECOND_START);
  await run(() => go.push('NewPwdLogin'));
  type('手机号/用户名', '13800000001');
  type('密码', 'wrong-password1');
  tick();
  await press('同意协议并登录');
  screen.getByText('账号或密码错误');
  expect(screen.getByPlaceholderText('密码').props.value).toBe('wrong-password1');
  expect(JSON.stringify(asked('/login/phoneAndPwd'))).not.toContain('wrong');
});

test('a registration with a task waits until its agreement was heard to the end', async () => {
  const playOnce = jest.spyOn(sound, 'playOnce').mockReturnValue(() => {});
  await startApp(SECOND_START);
  await run(() => go.push('NewPhoneRegister'));
  await enterPhone('13800000005');
  type('任务激活码（非必填）', 'CASH2024');
  tick();
  await press('同意协议并登录');
  await press('确定');
  expect(asked('/login/phoneRegister')).toEqual([]);
  await run(() => playOnce.mock.calls[0]![1].ended());
  await press('确定');
  expect(stack()).toEqual(['TabNav']);
  expect(useSession.getState().record?.phoneNo).toBe('13800000005');
  playOnce.mockRestore();
});

test('a forgotten payment password is set anew only by the owner of the phone', async () => {
  await startApp({ ...SECOND_START, USER_INFO: await recordOf(backend, '13800000001') });
  await run(() => go.push('MyOrder'));
  await run(() => go.push('SafetyInspection', { type: 'paymentPwd' }));
  await press('获取验证码');
  fireEvent.changeText(screen.getByLabelText('6位数字'), '123456');
  await press('下一步');
  type('请输入密码', 'abc123');
  type('请确认密码', 'abc123');
  await press('提交');
  screen.getByText('请设置6位支付密码');
  type('请输入密码', '654321');
  type('请确认密码', '654321');
  await press('提交');
  expect(stack()).toEqual(['TabNav', 'MyOrder']);
});

test.each([
  ['暂不绑定', ['TabNav']],
  ['立即绑定', ['TabNav', 'BindPhone']],
])('the older login warns whoever has no phone; "%s" leaves him signed in', async (answer, left) => {
  const unbound = backend.records.users.find(({ userId }) => userId === '10001')!;
  unbound.phoneNo = null;
  await startApp(SECOND_START);
  await run(() => go.push('AccountLogin'));
  type('请输入账号', unbound.loginNo!);
  type('请输入密码', 'quorilex1');
  await press('确认登录');
  await pass(300);
  await press(answer);
  expect(stack()).toEqual(left);
  expect(useSession.getState().record?.userId).toBe('10001');
});

test('the ways in on each system', () => {
  expect(smallWays(false, false, false)).toEqual(['3', '1', 'password', 'code', 'visitor']);
  expect(smallWays(true, false, true)).toEqual(['password', 'code', 'visitor']);
  expect(smallWays(true, true, false)).toEqual(['1', 'password', 'code', '4', 'visitor']);
});
