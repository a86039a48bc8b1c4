/*
 * Drives the account screens through the running app against a simulated backend. A test opens the
 * app at some screen, types and presses by the visible texts, and then checks the screen stack,
 * the toast, the session or the recorded requests. `backend.faults` delays, refuses or loses
 * answers, `changeAnswer` rewrites them, and spies replace the provider apps. The backend is set
 * up anew before each test, so changes to its records don't carry over.
 */
import {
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
import { fireEvent, screen } from '@testing-library/react-native';
import { Keyboard } from 'react-native';
import { clearUser, loginToken, useSession } from '@/base/session';
import { alipay } from '@/platform/alipay';
import { device } from '@/platform/device';
import { qq } from '@/platform/qq';
import * as sound from '@/platform/sound';
import { wechat } from '@/platform/wechat';
import { getRefresh } from '@/services/login';
import { go } from '@/shell/go';
import { updateUserInfo, user } from '@/shell/user';
import { iconMethods } from './login/Login';

let backend: Backend;
beforeEach(() => {
  backend = withBackend();
  backend.records.adverts = [];
  // `restoreAllMocks` removes this spy after each test, so it has to be installed again every
  // time.
  jest.spyOn(device, 'id').mockResolvedValue('test-device');
});

afterEach(() => jest.restoreAllMocks());

const tick = () => fireEvent.press(screen.getByRole('checkbox'));
/**
 * `queryByText` gives null for a missing text where `getByText` would throw, so this can also
 * answer false.
 */
const isBlocked = () => screen.queryByText('加载中') !== null;

/**
 * Leaves the agreement unticked and the form unsent, since the screens differ in what has to
 * follow.
 */
async function enterPhone(phone: string) {
  type('手机号', phone);
  await press('获取验证码');
  type('验证码', '123456');
}

/** The headers that identify the user in a request sent now. */
async function identityHeaders() {
  const { fetch } = globalThis;
  const headers: Headers[] = [];
  // Records the headers and still forwards the request, so the caller gets a real answer from the
  // backend.
  globalThis.fetch = (url, init) => {
    headers.push(new Headers(init?.headers));
    return fetch(url, init);
  };
  // Its result doesn't matter; only the headers of the first request that it causes are read.
  await getRefresh();
  globalThis.fetch = fetch;
  return { token: headers[0]!.get('token'), userId: headers[0]!.get('userId') };
}

test('one-click login without its SDK points to the other ways', async () => {
  await openApp({ at: () => go.open('Login') });
  await press('一键登录');
  expect(toastText()).toBe('暂时无法一键登录，请使用其他方式');
});

// `Login` and `NewPhoneLogin` both lie above the article when the login succeeds, and both have to
// be gone afterwards.
test('a login leads back to the page that asked for it, and sends nothing twice', async () => {
  await openApp();
  await run(() => go.push('ArticleDetail', { comboId: 1 }));
  await run(() => go.open('Login'));
  await run(() => go.push('NewPhoneLogin'));
  await enterPhone('13800000001');
  tick();
  const login = screen.getByText('同意协议并登录');
  // Nothing is awaited between the two presses, so the second one comes before the first request
  // can be answered.
  await run(() => {
    fireEvent.press(login);
    fireEvent.press(login);
  });
  expect(requestsTo('/login/phoneAndVerifyCode')).toHaveLength(1);
  expect(stack()).toEqual(['TabNav', 'ArticleDetail']);
  expect(useSession.getState().record?.userId).toBe('10001');
});

test.each([
  ['企业账号', 'enterpriseToken', '10003'],
  ['个人账号', 'token', ''],
] as const)(
  '%s is the identity of every later request, also after a restart',
  async (identity, token, userId) => {
    const record = await recordOf(backend, '13800000003');
    // The table names the field that holds the expected token: the enterprise account sends
    // `enterpriseToken` with user id 10003, the personal one sends `token` with an empty user id.
    const sent = { token: record[token], userId };
    // The previous login used the other identity.
    await startApp({ ...SECOND_START, USER_INFO: record, isQiye: userId ? '0' : '1' });
    await run(() => go.push('NewPwdLogin'));
    type('手机号/用户名', '13800000003');
    type('密码', 'quorilex1');
    tick();
    await press('同意协议并登录');
    await press(identity);
    expect(stack()).toEqual(['TabNav']);
    expect(await identityHeaders()).toEqual(sent);

    // The restart gets only these stored values, so the same headers afterwards show that the
    // chosen identity can be restored from them.
    const stored = {
      ...SECOND_START,
      USER_INFO: useSession.getState().record,
      isQiye: useSession.getState().isQiye,
    };
    await startApp(stored);
    expect(await identityHeaders()).toEqual(sent);
  },
);

test('a refusal is shown and keeps the form; the password is sent only as a digest', async () => {
  await openApp();
  await run(() => go.push('NewPwdLogin'));
  type('手机号/用户名', '13800000001');
  type('密码', 'wrong-password1');
  tick();
  await press('同意协议并登录');
  screen.getByText('账号或密码错误');
  expect(screen.getByPlaceholderText('密码').props.value).toBe('wrong-password1');
  // The requests are searched as one string, so the typed password would be found in whichever
  // field it was sent.
  expect(JSON.stringify(requestsTo('/login/phoneAndPwd'))).not.toContain('wrong');
});

test('a registration with a task waits until its agreement has played to the end', async () => {
  // The replaced player never finishes by itself, which leaves the test to decide when the
  // agreement has been played.
  const playOnce = jest.spyOn(sound, 'playOnce').mockReturnValue(() => {});
  await openApp();
  await run(() => go.push('NewPhoneRegister'));
  await enterPhone('13800000005');
  type('任务激活码（非必填）', 'CASH2024');
  tick();
  await press('同意协议并登录');
  await press('确定');
  // The first confirmation comes while the agreement is still playing and must not register
  // anybody.
  expect(requestsTo('/login/phoneRegister')).toEqual([]);
  // The second argument of `playOnce` holds the callbacks; calling `ended` reports the end of the
  // playback.
  await run(() => playOnce.mock.calls[0]![1].ended());
  await press('确定');
  expect(stack()).toEqual(['TabNav']);
  expect(useSession.getState().record?.phoneNo).toBe('13800000005');
});

test('a forgotten payment password is reset after verifying the phone', async () => {
  await openApp({ as: 'learner' });
  await run(() => go.push('MyOrder'));
  await run(() => go.push('SafetyInspection', { type: 'paymentPwd' }));
  await press('获取验证码');
  fireEvent.changeText(screen.getByLabelText('6位数字'), '123456');
  await press('下一步');
  // Both entries agree and have six characters, but a payment password takes digits only, so
  // 'abc123' is refused and '654321' passes.
  type('请输入密码', 'abc123');
  type('请确认密码', 'abc123');
  await press('提交');
  screen.getByText('请设置6位支付密码');
  type('请输入密码', '654321');
  type('请确认密码', '654321');
  await press('提交');
  expect(stack()).toEqual(['TabNav', 'MyOrder']);
});

test('a first payment password set by SMS counts at the next payment', async () => {
  // Removed before the app opens, so that the user starts without a payment password.
  delete backend.records.users.find(({ userId }) => userId === '10001')!.hidden.paymentPwd;
  await openApp({ as: 'learner', at: () => go.push('SafetyInspection', { type: 'paymentPwd' }) });
  await press('获取验证码');
  fireEvent.changeText(screen.getByLabelText('6位数字'), '123456');
  await press('下一步');
  type('请输入密码', '654321');
  type('请确认密码', '654321');
  await press('提交');
  // This reads the app's own copy of the user, which has to change without another login.
  expect(user('isPaymentPwd')).toBe('1');
});

test('a login that ends while a new password is sent returns to its page', async () => {
  await openApp({ as: 'learner', at: () => go.push('Setting') });
  await press('登录密码', 20);
  await press('获取验证码');
  fireEvent.changeText(screen.getByLabelText('6位数字'), '123456');
  await press('下一步', 20);
  type('请输入密码', 'abcd12345');
  type('请确认密码', 'abcd12345');
  // `once` limits the fault to the first submit, so the repeated one at the end of the test goes
  // through.
  backend.faults.set('/user/forgetPwd', { endLogin: true, once: true });
  await press('提交', 20);
  await press('密码登录', 20);
  type('手机号/用户名', '13800000001');
  type('密码', 'quorilex1');
  tick();
  await press('同意协议并登录', 300);
  // The login screens are gone and the password form is on top again. The passwords aren't typed a
  // second time before the next press, so the form must have kept them.
  expect(stack()).toEqual(['TabNav', 'Setting', 'SafetyInspection', 'NewPwd']);
  await press('提交', 20);
  expect(stack()).toEqual(['TabNav', 'Setting']);
});

test('a phone number suggested by the keyboard is taken with its blanks and country code', async () => {
  await openApp({ at: () => go.push('NewPhoneLogin') });
  const field = screen.getByPlaceholderText('手机号');
  // A phone cuts the text before it reports it.
  const text = '+86 138 0000 0001'.slice(0, field.props.maxLength);
  // The text has 17 characters. A `maxLength` of 11 would leave '+86 138 000', from which the
  // expected eleven digits could not be recovered.
  await run(() => fireEvent.changeText(field, text));
  await press('获取验证码');
  expect(requestsTo('/login/sendPhoneVerifyCode').map(({ query }) => query.phone)).toEqual(['13800000001']);
});

test('a corrected code is sent while the wrong one is still being checked', async () => {
  await openApp({ as: 'learner', at: () => go.push('PhoneCode', { phone: '13800000001', type: 'pwd' }) });
  // Without `once` the delay applies to both checks, so the second code is entered while the first
  // is still on its way.
  backend.faults.set('/user/verificationPhoneNo', { late: 3000 });
  const enter = (code: string) => run(() => fireEvent.changeText(screen.getByLabelText('6位数字'), code));
  await enter('123455');
  await enter('123456');
  await pass(3000);
  // The correct code opens `NewPwd` once, and the refusal of the first code must not appear as a
  // toast.
  expect([stack(), toastText()]).toEqual([['TabNav', 'PhoneCode', 'NewPwd'], undefined]);
});

// Each row pairs the pressed answer with the stack it leaves: the login screen closes in both
// cases, and only the second answer opens `BindPhone`.
test.each([
  ['暂不绑定', ['TabNav']],
  ['立即绑定', ['TabNav', 'BindPhone']],
])('the older login warns a user without a phone; "%s" keeps the login', async (answer, left) => {
  const unbound = backend.records.users.find(({ userId }) => userId === '10001')!;
  unbound.phoneNo = null;
  await openApp();
  await run(() => go.push('AccountLogin'));
  type('请输入账号', unbound.loginNo!);
  type('请输入密码', 'quorilex1');
  await press('确认登录');
  await pass(300);
  await press(answer);
  expect(stack()).toEqual(left);
  expect(useSession.getState().record?.userId).toBe('10001');
});

// `toEqual` compares arrays by position, so these lists fix the order of the icons as well as
// their presence.
test('the login icons on each system', () => {
  expect(iconMethods(false, false, false)).toEqual(['alipay', 'qq', 'password', 'code', 'visitor']);
  expect(iconMethods(true, false, true)).toEqual(['password', 'code', 'visitor']);
  expect(iconMethods(true, true, false)).toEqual(['qq', 'password', 'code', 'apple', 'visitor']);
});

describe('going back during a request', () => {
  /** Presses a control whose request takes three seconds, and leaves for another screen meanwhile. */
  async function pressAndLeave(name: string, path: string) {
    // `once` confines the delay to the request under test.
    backend.faults.set(path, { late: 3000, once: true });
    await press(name);
    await run(go.back);
    // The extra screen makes late navigation visible: if the finished request still closed or
    // opened a page, the stack would no longer end in `ForgetPwd`.
    await run(() => go.push('ForgetPwd'));
    await pass(3000);
    expect(stack()).toEqual(['TabNav', 'ForgetPwd']);
  }

  test('still signs a newly registered user in', async () => {
    await openApp({ at: () => go.push('NewPhoneRegister') });
    await enterPhone('13800000005');
    tick();
    await pressAndLeave('同意协议并登录', '/login/phoneRegister');
    // The screen that sent the request is gone by now, so storing the user and showing the toast
    // can't depend on its being mounted.
    expect([user('phoneNo'), toastText()]).toEqual(['13800000005', '注册成功']);
  });

  // For `TouristNewBindPhone` this rests on its split callbacks: `onSuccess` refreshes the user
  // after the screen has gone, while `onSuccessIfMounted` must not close `ForgetPwd` in its place.
  test.each([
    ['TouristNewBindPhone', () => go.push('TouristNewBindPhone')],
    ['YouKeNewBindPhone', () => go.push('YouKeNewBindPhone', { type: 'phone' })],
  ])("still stores a visitor's new phone: %s", async (route, open) => {
    await openApp({ at: () => go.push('Login') });
    tick();
    await press('游客登录');
    await run(open);
    await enterPhone('13800000005');
    // The button of this screen stays disabled until the agreement is ticked.
    if (route === 'TouristNewBindPhone') tick();
    await pressAndLeave('完成', '/user/updatePhoneNo');
    expect(user('phoneNo')).toBe('13800000005');
  });

  test("doesn't open Alipay", async () => {
    // Alipay has to count as installed; otherwise a missing call of `authorise` could have that as
    // its reason.
    jest.spyOn(alipay, 'isInstalled').mockResolvedValue(true);
    const authorise = jest.spyOn(alipay, 'authorise');
    await openApp({ at: () => go.push('Login') });
    tick();
    await pressAndLeave('支付宝登录', '/zfb/getUrlZFB');
    expect(authorise).not.toHaveBeenCalled();
  });

  test("doesn't replace a login that was made meanwhile", async () => {
    // The visitor login is still unanswered when the password login is made, and its answer
    // arrives during the last wait of 3000.
    backend.faults.set('/login/equipmentCode', { late: 3000 });
    await openApp({ at: () => go.push('Login') });
    tick();
    await press('游客登录');
    screen.getByRole('button', { name: '游客登录', busy: true });
    // The visitor login shows its progress on its own button; a blocking spinner would keep the
    // user from choosing another way.
    expect(isBlocked()).toBe(false);
    await press('密码登录');
    type('手机号/用户名', '13800000001');
    type('密码', 'quorilex1');
    tick();
    await press('同意协议并登录', 3000);
    // 10001 is the user of the password login, so the late visitor answer has not taken over the
    // session.
    expect(user('userId')).toBe('10001');
  });
});

test("an app that the user left by hand doesn't block the other logins, nor signs in later", async () => {
  let answer: (value: { outcome: 'done'; code: string }) => void;
  // The promise stays open until the test calls `answer`, like an app that the user left without
  // finishing.
  jest.spyOn(wechat, 'authorise').mockReturnValue(new Promise((resolve) => (answer = resolve)));
  backend.faults.set('/login/equipmentCode', { refuse: '请稍后再试' });
  await openApp({ at: () => go.push('Login') });
  tick();
  await press('微信登录');
  // A second press on the same provider must be possible, because the first attempt may never
  // report back.
  await press('微信登录');
  for (const _ of [1, 2]) await press('游客登录');
  // Both visitor presses reach the backend, although WeChat is still pending and the first visitor
  // request was refused.
  expect(requestsTo('/login/equipmentCode')).toHaveLength(2);
  // WeChat answers only after the user has chosen another way, so its code must neither be sent
  // nor sign anybody in.
  await run(() => answer({ outcome: 'done', code: 'wechat:linxiaoan' }));
  expect([requestsTo('/login/thirdLogin'), loginToken()]).toEqual([[], '']);
  expect(screen.queryByRole('button', { busy: true })).toBeNull();
});

test('an app that another choice has replaced before it opened stays closed', async () => {
  jest.spyOn(alipay, 'isInstalled').mockResolvedValue(true);
  // This promise never settles, so Alipay counts as open once it has been called.
  const authorise = jest.spyOn(alipay, 'authorise').mockReturnValue(new Promise(() => {}));
  backend.faults.set('/zfb/getUrlZFB', { late: 3000 });
  await openApp({ at: () => go.push('Login') });
  tick();
  // Both presses wait three seconds for their address. When the answers arrive, the first press
  // has been replaced, so only one may open Alipay.
  for (const _ of [1, 2]) await press('支付宝登录');
  await pass(3000);
  expect(authorise).toHaveBeenCalledTimes(1);
});

test('a login that ends while the user reads an agreement closes only the login screen', async () => {
  backend.faults.set('/login/equipmentCode', { late: 3000 });
  await openApp({ at: () => go.push('Login') });
  tick();
  await press('游客登录');
  // The agreement now lies on top of `Login`, so closing whatever screen is on top would close the
  // wrong one.
  await run(() => go.open('Agreement', { protocolId: '' }));
  await pass(3000);
  // `Login` has been taken out from underneath, and the agreement stays open.
  expect(stack()).toEqual(['TabNav', 'Agreement']);
});

test.each([
  ['no data', null],
  ['no token', { userId: '10001', token: null }],
])('a login answer with %s is a failure', async (_, data) => {
  // The request itself succeeds and only its data is unusable. The app has to notice this before
  // it stores a session or leaves the form.
  changeAnswer('/login/phoneAndPwd', () => data);
  await openApp({ at: () => go.push('NewPwdLogin') });
  type('手机号/用户名', '13800000001');
  type('密码', 'quorilex1');
  tick();
  await press('同意协议并登录');
  expect([go.current(), loginToken(), toastText()]).toEqual(['NewPwdLogin', '', '系统异常，请稍后再试']);
});

test('the keyboard stays while a code is requested, and hides on submit', async () => {
  await openApp({ at: () => go.push('NewPhoneLogin') });
  // `spyOn` returns an existing mock if the method already is one, so `mockClear` drops calls made
  // before this point.
  const dismiss = jest.spyOn(Keyboard, 'dismiss').mockClear();
  // With no answer the login screen can't close, so the keyboard must have been hidden by the
  // submit itself.
  backend.faults.set('/login/phoneAndVerifyCode', { never: true });
  await enterPhone('13800000001');
  expect(dismiss).not.toHaveBeenCalled();
  tick();
  await press('同意协议并登录');
  expect(dismiss).toHaveBeenCalled();
});

test('registration by name checks the name, the password and its confirmation, in this order', async () => {
  await openApp({ at: () => go.push('NewPhoneRegister') });
  // With this activation code the phone form leads on to registration by name, without a phone
  // number being entered.
  type('任务激活码（非必填）', 'TASK2024');
  tick();
  await press('同意协议并登录');
  // Typed once and kept for all rows. The first row breaks all three rules but reports only the
  // name; each later row corrects one more entry, until 'quorilex1' matches.
  type('确认密码', 'quorilex1');
  for (const [name, password, message] of [
    ['abcdef', 'short', '用户名请输入6-12位字母数字组合'],
    ['abc123', 'short', '密码必须是8~20位且包含数字、字母'],
    ['abc123', 'quorilex2', '两次密码输入不一致'],
    ['abc123', 'quorilex1', '注册成功'],
  ] as const) {
    type(/^账号（/, name);
    type(/^密码（/, password);
    await press('提交');
    expect(toastText()).toBe(message);
  }
  expect([user('loginNo'), stack()]).toEqual(['abc123', ['TabNav']]);
});

test('a registration whose answer got lost may have worked, so it leads to the login', async () => {
  // The backend may have created the account even though no answer arrives, so the message must
  // not call the registration failed.
  backend.faults.set('/login/loginNoRegister', { never: true });
  await openApp({ at: () => go.push('NewAccountRegister', { xianjinType: '0' }) });
  type(/^账号（/, 'abc123');
  type(/^密码（/, 'quorilex1');
  type('确认密码', 'quorilex1');
  // The long wait lets the app give up on the request, which then brings up the message.
  await press('提交', 20_000);
  expect(toastText()).toBe('网络异常，注册可能已成功，请尝试登录');
});

describe('AccountBinding', () => {
  const open = () => openApp({ as: 'learner', at: () => go.push('AccountBinding') });

  test('unbinds after asking, and binds with the `thirdType` as received', async () => {
    jest.spyOn(wechat, 'authorise').mockResolvedValue({ outcome: 'done', code: 'wechat:linxiaoan' });
    // The numeric types make the check below meaningful: `toEqual` tells 2 from '2', so a
    // conversion on the way back would fail the test.
    changeAnswer<{ thirdType: string }[]>('/user/getThirdInfo', (rows) =>
      rows.map((row) => ({ ...row, thirdType: Number(row.thirdType) })),
    );
    await open();
    await press('微信');
    await press('确定');
    // The list has to reload after unbinding, or the row would still show the old state.
    expect(screen.queryByText('已绑定')).toBeNull();
    await press('微信');
    expect(requestsTo('/user/bindThird')[0]!.body).toEqual({ thirdKey: 'wechat:linxiaoan', thirdType: 2 });
    screen.getByText('已绑定');
  });

  test('closes its confirmation dialog when it closes', async () => {
    await open();
    await press('微信');
    screen.getByText('解除绑定？');
    // Going back leaves the question unanswered, which must count as a refusal and send no
    // request.
    await run(go.back);
    await pass(300);
    expect(screen.queryByText('解除绑定？')).toBeNull();
    expect(requestsTo('/user/unboundThird')).toEqual([]);
  });

  test('never binds to the next user', async () => {
    let answer: (value: { outcome: 'done'; answer: string }) => void;
    jest.spyOn(qq, 'login').mockReturnValue(new Promise((resolve) => (answer = resolve)));
    await open();
    await press('QQ');
    const next = await recordOf(backend, '13800000002');
    // The user changes while QQ is still open, so the answer that follows belongs to an attempt of
    // the previous user.
    await run(() => clearUser());
    await run(() => updateUserInfo(next));
    await run(() => answer({ outcome: 'done', answer: 'qq:somebody' }));
    expect(requestsTo('/user/bindThird')).toEqual([]);
  });

  test('shows a null list as empty', async () => {
    // The screen reads `list.length`, which would throw on null, so its `[]` fallback has to take
    // the place of this answer.
    changeAnswer('/user/getThirdInfo', () => null);
    await open();
    screen.getByText('暂无数据');
  });
});
