/*
 * Tests the backend in the same process, by handing it requests and looking at the answers, and a
 * few of its helper functions directly. Tests create their own backends, so logins, comments and
 * faults do not leak from one to the next. Most calls go through `ask`, which gives the decoded
 * answer; `backend.answer` is used where the HTTP status, headers or raw bytes matter. In those
 * answers '0000' is success, and '1016' is what a login that no longer counts receives.
 */
import { clientOf, ORIGIN, PASSWORD } from '@test/backend';
import type * as services from '@/services/comment';
import { type Backend, createBackend } from '.';
import { type Handlers, pageOf } from './core/call';
import { merge } from './core/merge';
import { formatTime, parseTime } from './core/time';

const ask = (backend: Backend, path: string, { token = '', body }: { token?: string; body?: object } = {}) =>
  clientOf(backend, { token })(path, body);

const signIn = async (backend: Backend, loginNo = '13800000003') =>
  (await ask(backend, '/login/phoneAndPwd', { body: { loginNo, password: PASSWORD } })).data;

test('a login survives a restart, with either identity, until it is ended', async () => {
  // The first backend is dropped after signing in. The second has to accept tokens that it did not
  // issue itself, as after a restart.
  const { token, enterpriseToken } = await signIn(createBackend());
  const backend = createBackend();
  // Refreshing with either token gives back the same pair.
  for (const one of [token, enterpriseToken]) {
    expect((await ask(backend, '/login/refresh', { token: one })).data).toMatchObject({
      token,
      enterpriseToken,
    });
  }

  await ask(backend, '/login/exit', { token });
  // Ending the login with one token ends the other as well. The last value is the token with the
  // 10003 in it turned into 10001.
  for (const one of [token, enterpriseToken, '', token.replace('10003', '10001')]) {
    expect(await ask(backend, '/login/refresh', { token: one })).toMatchObject({ returnCode: '1016' });
  }
  // Signing in again must give a different token: the new one works while the ended one is still
  // refused.
  const next = await signIn(backend);
  expect(await ask(backend, '/login/refresh', { token: next.token })).toMatchObject({ returnCode: '0000' });
  expect(await ask(backend, '/login/refresh', { token })).toMatchObject({ returnCode: '1016' });
});

test('an SMS code is valid for its own phone only, and for five minutes', async () => {
  // The backend reads its time from here, so the five minutes pass by assignment and without
  // waiting.
  let now = 0;
  const backend = createBackend({ now: () => now });
  const codeOf = async (phone: string, verifyCode = '123456') =>
    (await ask(backend, '/login/phoneAndVerifyCode', { body: { phone, verifyCode } })).returnCode;

  // Nothing has been sent yet, so even the code that works later is refused.
  expect(await codeOf('13800000001')).toBe('9999');
  await ask(backend, '/login/sendPhoneVerifyCode?phone=13800000001');
  expect(await codeOf('13800000002')).toBe('9999');
  // A wrong attempt does not use up the code, as the next line still succeeds with it.
  expect(await codeOf('13800000001', '654321')).toBe('9999');
  expect(await codeOf('13800000001')).toBe('0000');
  // Sent again at time 0, so that the refusal below comes from its age and not from its having
  // been used. 300001 is one millisecond past five minutes.
  await ask(backend, '/login/sendPhoneVerifyCode?phone=13800000001');
  now = 5 * 60_000 + 1;
  expect(await codeOf('13800000001')).toBe('9999');
});

describe('upload', () => {
  const picture = new Uint8Array([0xff, 0xd8, 0xff, 0xe0, 1, 2, 3]);

  // Uploads with freshly signed fields. `change` replaces some of them after the signing, and the
  // address returned follows a changed key, so a caller can check whether anything was stored
  // there.
  async function upload(backend: Backend, change: Record<string, string> = {}) {
    const { token } = await signIn(backend);
    // These fields lie on the answer itself, not under `data` as they do for a login.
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
    // The file is added last, as OSS expects in a form upload.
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

  // A policy with no folder and an end far in the future, sent along with the signature made for
  // the real one.
  const wider = btoa(JSON.stringify({ dir: '', until: 9e15 }));
  test.each([
    ['a foreign folder', { key: 'upload/10001/a.jpg' }],
    ['a changed policy', { policy: wider }],
    ['no signature', { Signature: '' }],
  ])('%s is refused', async (_, change) => {
    const backend = createBackend();
    const { status, address } = await upload(backend, change);
    expect(status).toBe(403);
    // The status alone would not show that the picture was left out, so its address is asked for
    // as well.
    expect((await backend.answer(new Request(address))).status).toBe(404);
  });

  test('a signature requires a login', async () => {
    expect(await ask(createBackend(), '/ossUpload/getSign')).toMatchObject({ accessid: '' });
  });
});

// Five rows, two to a page, counted from 1. Page 3 skips (3 - 1) * 2 = 4 rows and has one left;
// page 4 is past the end and empty, not an error. The total stays 5.
test.each([
  [1, [1, 2]],
  [3, [5]],
  [4, []],
])('page %i', (page, rows) => {
  expect(pageOf([1, 2, 3, 4, 5], 2, page)).toEqual({ rows, total: 5 });
});

// The repeated table stands on both sides of another one, so comparing neighbours would not be
// enough.
test('a path that is handled twice is an error', () => {
  const table = { 'GET /a': () => 1 };
  expect(() => merge(table, { 'GET /b': () => 2 }, table)).toThrow('"GET /a" is defined twice');
});

// Checked by the compiler: each of these must stay an error.
const _mismatches: Handlers<typeof services>[] = [
  // @ts-expect-error no service function has this route
  { 'GET /comment/list': () => ({ count: 1 }) },
  // @ts-expect-error the answer has the wrong type
  { 'POST /comment/list': () => ({ count: 'one' }) },
  // @ts-expect-error the request has no such key
  { 'POST /comment/del': ({ text }) => text('commentId') },
];

test('times are written and read in the time zone of China', () => {
  // Months count from 0, so 11 is December. Eight hours added to 16:00:05 cross midnight, and with
  // it the day, month and year change together.
  const time = Date.UTC(2025, 11, 31, 16, 0, 5);
  expect(formatTime(time)).toBe('2026-01-01 00:00:05');
  expect(parseTime('2026-01-01 00:00:05')).toBe(time);
});

test('the id of a deleted comment is not given out again', async () => {
  const backend = createBackend();
  const { token } = await signIn(backend);
  const comment = async () => {
    await ask(backend, '/comment/addComment', {
      token,
      body: { commentType: 1, objId: '2102', content: '好' },
    });
    // Relies on a new comment being appended at the end of the records.
    return backend.records.comments.at(-1)!.id;
  };
  const id = await comment();
  // Deletes the newest comment, the case in which counting on from the highest id left would hand
  // out the same one again.
  expect(await ask(backend, '/comment/del', { token, body: { id } })).toMatchObject({ returnCode: '0000' });
  expect(await comment()).not.toBe(id);
});

describe('faults', () => {
  // Returns the plain response, because some faults show in the HTTP status and others in the
  // body.
  const launch = (backend: Backend) =>
    backend.answer(new Request(`${ORIGIN}/course/api/advert/launchPageAd`));

  test('apply to the paths they name, until cleared or only once', async () => {
    const backend = createBackend();
    backend.faults.set('/advert/*', { status: 503 });
    expect((await launch(backend)).status).toBe(503);
    // A path outside the pattern is answered as usual while the fault is set.
    expect((await ask(backend, '/basics/forceUpdate')).returnCode).toBe('0000');
    backend.faults.clear('/advert/*');
    expect((await launch(backend)).status).toBe(200);

    // A refusal shows in the return code and message of the body. With `once` it is used up by the
    // first request, so the second succeeds without a `clear`.
    backend.faults.set('/advert/launchPageAd', { refuse: '稍后再试', once: true });
    expect(await (await launch(backend)).json()).toMatchObject({ returnCode: '9999', message: '稍后再试' });
    expect(await (await launch(backend)).json()).toMatchObject({ returnCode: '0000' });
  });

  // `nullData` empties the whole answer, while `nullFields` keeps its shape: lists and their rows
  // remain, and the values inside become null. The limit of 1 keeps the expected list to a single
  // row.
  test.each([
    ['/homePage/hotSearchList', { nullData: true }, null],
    ['/basics/info', { nullFields: true }, { content: null }],
    ['/combo/labelList', { nullFields: true }, expect.arrayContaining([{ id: null, label: null }])],
    [
      '/course/listPage?limit=1',
      { nullFields: true },
      { rows: [{ courseId: null, courseName: null, picUrlList: null, watchCount: null }], total: null },
    ],
  ])('%s with %o still succeeds', async (path, fault, data) => {
    const backend = createBackend();
    backend.faults.set('*', fault);
    expect(await ask(backend, path)).toEqual({ returnCode: '0000', message: '操作成功', data });
  });

  // A request with no origin header passes, as does one from the backend's own origin. The port
  // counts as part of the origin, and 'null' is the text a browser sends for a sandboxed page.
  test.each([
    ['the control page', { origin: ORIGIN }, 200],
    ['a script', {}, 200],
    ['another site', { origin: 'https://example.com' }, 403],
    ['another port', { origin: 'http://localhost:3000' }, 403],
    ['a sandboxed page', { origin: 'null' }, 403],
  ])('posted by %s (%o) answer %i', async (_, headers, status) => {
    const backend = createBackend();
    const body = JSON.stringify({ path: '*', fault: { status: 503 } });
    const response = await backend.answer(
      new Request(`${ORIGIN}/backend`, { method: 'POST', headers, body }),
    );
    expect(response.status).toBe(status);
    // Checks the effect too: the fault must be in force after an accepted post, and absent after a
    // refused one.
    expect((await launch(backend)).status).toBe(status === 200 ? 503 : 200);
  });

  test('a late answer comes when its time has passed', async () => {
    jest.useFakeTimers();
    const backend = createBackend();
    backend.faults.set('*', { late: 3000 });
    const done = jest.fn();
    // Not awaited, since the answer cannot arrive until the fake clock is moved on below.
    void launch(backend).then(done);
    // One millisecond short of the 3000, then the last one, which pins the delay from both sides.
    // The async form also lets waiting promises run, without which `done` would not be called in
    // time.
    await jest.advanceTimersByTimeAsync(2999);
    expect(done).not.toHaveBeenCalled();
    await jest.advanceTimersByTimeAsync(1);
    expect(done).toHaveBeenCalled();
    jest.useRealTimers();
  });

  test('an ended login stays ended', async () => {
    const backend = createBackend();
    const { token } = await signIn(backend);
    // The fault names one path and applies once, so the refusal of the later refresh can come only
    // from the login having really ended.
    backend.faults.set('/homePage/searchAndMsg', { endLogin: true, once: true });
    expect((await ask(backend, '/homePage/searchAndMsg', { token })).returnCode).toBe('1016');
    expect((await ask(backend, '/login/refresh', { token })).returnCode).toBe('1016');
  });
});
