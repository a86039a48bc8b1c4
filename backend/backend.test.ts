import { type Backend, createBackend } from '.';
import { pageOf } from './core/call';

const ORIGIN = 'http://localhost:8080';
const PASSWORD = '4d88b77b595fb7420939b4db21aa5eff';

async function ask(
  backend: Backend,
  path: string,
  { token = '', body }: { token?: string; body?: object } = {},
) {
  const init = { method: body ? 'POST' : 'GET', headers: { token }, body: body && JSON.stringify(body) };
  return (await backend.answer(new Request(`${ORIGIN}/course/api${path}`, init))).json();
}

const signIn = async (backend: Backend, loginNo = '13800000003') =>
  (await ask(backend, '/login/phoneAndPwd', { body: { loginNo, password: PASSWORD } })).data;

test('a login outlives a restart, with either identity, until it is ended', async () => {
  const { token, enterpriseToken } = await signIn(createBackend());
  const backend = createBackend();
  for (const one of [token, enterpriseToken]) {
    expect((await ask(backend, '/login/refresh', { token: one })).data).toMatchObject({
      token,
      enterpriseToken,
    });
  }

  await ask(backend, '/login/exit', { token });
  for (const one of [token, enterpriseToken, '', token.replace('10003', '10001')]) {
    expect(await ask(backend, '/login/refresh', { token: one })).toMatchObject({ returnCode: '1016' });
  }
  const next = await signIn(backend);
  expect(await ask(backend, '/login/refresh', { token: next.token })).toMatchObject({ returnCode: '0000' });
  expect(await ask(backend, '/login/refresh', { token })).toMatchObject({ returnCode: '1016' });
});

test('an SMS code counts for its own phone and for five minutes', async () => {
  let now = 0;
  const backend = createBackend({ now: () => now });
  const codeOf = async (phone: string, verifyCode = '123456') =>
    (await ask(backend, '/login/phoneAndVerifyCode', { body: { phone, verifyCode } })).returnCode;

  expect(await codeOf('13800000001')).toBe('9999');
  await ask(backend, '/login/sendPhoneVerifyCode?phone=13800000001');
  expect(await codeOf('13800000002')).toBe('9999');
  expect(await codeOf('13800000001', '654321')).toBe('9999');
  expect(await codeOf('13800000001')).toBe('0000');
  await ask(backend, '/login/sendPhoneVerifyCode?phone=13800000001');
  now = 5 * 60_000 + 1;
  expect(await codeOf('13800000001')).toBe('9999');
});

describe('upload', () => {
  const picture = new Uint8Array([0xff, 0xd8, 0xff, 0xe0, 1, 2, 3]);

  async function upload(backend: Backend, change: Record<string, string> = {}) {
    const { token } = await signIn(backend);
    const { accessid, policy, signature, dir, host } = await ask(backend, '/ossUpload/getSign', { token });
    const fields = {
      OSSAccessKeyId: accessid,
      policy,
      Signature: signature,
      key: `${dir}a.jpg`,
      success_action_status: '200',
      ...change,
    };
    const form = new FormData();
    for (const [name, value] of Object.entries(fields)) form.append(name, value);
    form.append('file', new Blob([picture]), 'a.jpg');
    const { status } = await backend.answer(new Request(host, { method: 'POST', body: form }));
    return { status, address: `${host}/${fields.key}` };
  }

  test('a signed picture is served at its public address', async () => {
    const backend = createBackend();
    const { status, address } = await upload(backend);
    expect(status).toBe(200);
    const shown = await backend.answer(new Request(address));
    expect(shown.headers.get('content-type')).toBe('image/jpeg');
    expect(new Uint8Array(await shown.arrayBuffer())).toEqual(picture);
  });

  const wider = btoa(JSON.stringify({ dir: '', until: 9e15 }));
  test.each([
    ['a foreign folder', { key: 'upload/10001/a.jpg' }],
    ['a changed policy', { policy: wider }],
    ['no signature', { Signature: '' }],
  ])('%s is refused', async (_, change) => {
    const backend = createBackend();
    const { status, address } = await upload(backend, change);
    expect(status).toBe(403);
    expect((await backend.answer(new Request(address))).status).toBe(404);
  });

  test('nobody signed out gets a signature', async () => {
    expect(await ask(createBackend(), '/ossUpload/getSign')).toMatchObject({ accessid: '' });
  });
});

test.each([
  [1, [1, 2]],
  [3, [5]],
  [4, []],
])('page %i', (page, rows) => {
  expect(pageOf([1, 2, 3, 4, 5], 2, page)).toEqual({ rows, total: 5 });
});

describe('faults', () => {
  const launch = (backend: Backend) =>
    backend.answer(new Request(`${ORIGIN}/course/api/advert/launchPageAd`));

  test('hold for the paths they name, until cleared or only once', async () => {
    const backend = createBackend();
    backend.faults.set('/advert/*', { status: 503 });
    expect((await launch(backend)).status).toBe(503);
    expect((await ask(backend, '/basics/forceUpdate')).returnCode).toBe('0000');
    backend.faults.clear('/advert/*');
    expect((await launch(backend)).status).toBe(200);

    backend.faults.set('/advert/launchPageAd', { refuse: '稍后再试', once: true });
    expect(await (await launch(backend)).json()).toMatchObject({ returnCode: '9999', message: '稍后再试' });
    expect(await (await launch(backend)).json()).toMatchObject({ returnCode: '0000' });
  });

  test('a late answer comes when its time has passed', async () => {
    jest.useFakeTimers();
    const backend = createBackend();
    backend.faults.set('*', { late: 3000 });
    const done = jest.fn();
    void launch(backend).then(done);
    await jest.advanceTimersByTimeAsync(2999);
    expect(done).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(done).toHaveBeenCalled();
    jest.useRealTimers();
  });

  test('an ended login stays ended', async () => {
    const backend = createBackend();
    const { token } = await signIn(backend);
    backend.faults.set('/homePage/searchAndMsg', { endLogin: true, once: true });
    expect((await ask(backend, '/homePage/searchAndMsg', { token })).returnCode).toBe('1016');
    expect((await ask(backend, '/login/refresh', { token })).returnCode).toBe('1016');
  });
});
