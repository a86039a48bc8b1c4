/*
 * Runs the request layer and a sample of the service functions against a fake backend, checking
 * time-outs, ended logins, exact addresses, log masking and picture upload. Each test starts with
 * a new backend, no recorded endings and nobody signed in; faults are then set per path, so only
 * the call under test is disturbed. The timing tests advance fake timers, which makes the order of
 * request, user switch and late answer exact. Expected errors are collected as values and compared
 * with the rest of the outcome.
 */
import { changeAnswer, withBackend } from '@test/app';
import { listen } from '@/base/events';
import { clearUser, useSession } from '@/base/session';
import { getCompanyListPage } from './combo';
import { postCommentApiListPage } from './comment';
import { getOrderApiListPage } from './companyOrder';
import { getGiveGain } from './give';
import { getGoodsListPage } from './goods';
import { getListPage } from './information';
import { getNearbyListPage } from './life';
import { getRefresh, postPhoneAndPwd } from './login';
import { masked } from './masked';
import { RequestFailure } from './request';
import { uploadImage } from './upload';

let backend: ReturnType<typeof withBackend>;
let endings: string[];
let stop: () => void;
beforeEach(() => {
  backend = withBackend();
  endings = [];
  stop = listen('loginEnded', ({ message }) => endings.push(message));
  // The `true` replaces the whole session state instead of merging into it, so no key from the
  // previous test survives.
  useSession.setState({ isQiye: '0', record: undefined }, true);
});
// Without this, listeners of earlier tests would also push into the current `endings`, and the
// length checks would count one ending several times.
afterEach(() => stop());

/**
 * Stores the login answer as the session record, so later requests carry that account's token and
 * user id.
 */
const signIn = async (loginNo = '13800000001') => {
  const { data } = await postPhoneAndPwd({ loginNo, password: '4d88b77b595fb7420939b4db21aa5eff' });
  useSession.setState({ record: data as never });
};

/**
 * Gives the error as a value, or undefined on success. It attaches the rejection handler at once,
 * so a request may fail while the timers are being advanced without becoming an unhandled
 * rejection.
 */
const failureOf = (call: Promise<unknown>) =>
  call.then(
    () => undefined,
    (error: RequestFailure) => error,
  );

test.each([
  [403, '用户得到授权，但是访问是被禁止的。'],
  [504, '网关超时。'],
])('status %i fails with its own text', async (status, message) => {
  backend.faults.set('/login/refresh', { status });
  expect(await failureOf(getRefresh())).toMatchObject({ status, message });
});

test('no answer in 20 seconds is a gateway time-out', async () => {
  // With no reply at all, only the default timer in `send` can settle the race, and it rejects
  // with the 504 text at 20,000 ms.
  backend.faults.set('/login/refresh', { never: true });
  const failure = failureOf(getRefresh());
  await jest.advanceTimersByTimeAsync(20_000);
  expect(await failure).toMatchObject({ status: 504, message: '网关超时。' });
});

describe('a login that the server has ended', () => {
  // Both requests carry the same token. The first answer clears the user and emits; for the
  // second, the token no longer equals the current one, so it throws with `ended` set but emits
  // nothing.
  test('ends once, however many requests were pending', async () => {
    await signIn();
    backend.faults.set('/login/refresh', { endLogin: true });
    const failures = await Promise.all([failureOf(getRefresh()), failureOf(getRefresh())]);
    expect(failures).toMatchObject([{ ended: true }, { ended: true }]);
    expect(endings).toHaveLength(1);
    expect(useSession.getState().record).toBeUndefined();
  });

  // The time-out rejects at 20 s, but the reply is still read at 25 s. By then the second account
  // is signed in, so the old token doesn't match and neither the record nor `endings` may change.
  test('leaves a newer login alone, even when it answers late', async () => {
    await signIn();
    backend.faults.set('/login/refresh', { endLogin: true, late: 25_000 });
    const failure = failureOf(getRefresh());
    await jest.advanceTimersByTimeAsync(20_000);
    expect(await failure).toMatchObject({ status: 504 });
    await signIn('13800000002');
    await jest.advanceTimersByTimeAsync(5000);
    expect(endings).toEqual([]);
    expect(useSession.getState().record?.userId).toBe('10002');
  });

  test.each([
    ['13800000001', false],
    ['13800000002', true],
  ])('answers late after the login of %s: dropped is %s', async (next, isDropped) => {
    // Fetches the next login's record beforehand, so that the switch further down is immediate and
    // needs no request of its own.
    await signIn(next);
    const { record } = useSession.getState();
    await signIn();
    backend.faults.set('/goods/goodsListPage', { late: 5000 });
    const failure = failureOf(getGoodsListPage(10, 1, '火', false));
    // One second lets the request leave with the first user's id before the switch; the answer
    // comes at 5 s. For user 10001 again it is kept, so the failure is undefined; for 10002 it is
    // dropped with `ended`.
    await jest.advanceTimersByTimeAsync(1000);
    clearUser();
    useSession.setState({ record });
    await jest.advanceTimersByTimeAsync(5000);
    expect(!!(await failure)?.ended).toBe(isDropped);
  });

  // While signed out, the token is the same before and after `clearUser`, so the check that limits
  // a login to one ending passes for both requests.
  test('is reported for every request made while signed out', async () => {
    await failureOf(getRefresh());
    await failureOf(getRefresh());
    expect(endings).toHaveLength(2);
  });
});

test('only the enterprise identity sends the userId header', async () => {
  await signIn('13800000003');
  const sent: (string | null)[] = [];
  const answer = globalThis.fetch;
  // Wraps the current fetch to record the `userId` header and still passes the call on, so the
  // backend answers as usual.
  globalThis.fetch = (url, init) => {
    sent.push(new Headers(init?.headers).get('userId'));
    return answer(url, init);
  };
  await getRefresh();
  useSession.setState({ isQiye: '1' });
  await getRefresh();
  expect(sent).toEqual(['', '10003']);
});

test('null rows arrive as an empty page', async () => {
  changeAnswer('/goods/goodsListPage', () => ({ rows: null }));
  expect((await getGoodsListPage(10, 1, '火', false)).data).toEqual({ rows: [] });
});

const MAIN = 'http://localhost:8080/course/api';
test.each([
  [
    () => getCompanyListPage(8, 1, false),
    `${MAIN}/combo/companyListPage?limit=8&page=1&queryAllCount=false&comboName=`,
  ],
  [() => getGiveGain(7), `${MAIN}/give/pc/gain?giveType=2&id=7`],
  [
    () => getListPage(10, 2, '3,8', false),
    `${MAIN}/information/listPage?limit=10&page=2&labelIds=3,8&queryAllCount=false&startPosition=undefined`,
  ],
  [
    () => getOrderApiListPage(10, 1, -2),
    `${MAIN}/cmobo/order/apiListPage?limit=10&page=1&orderStatus=-2&queryAllCount=false`,
  ],
  [
    () => getGoodsListPage(10, 1, 'A&B (安)', false),
    `${MAIN}/goods/goodsListPage?limit=10&page=1&name=A%26B%20%28%E5%AE%89%29&queryAllCount=false`,
  ],
  [
    () => getNearbyListPage('杭州', 30.2, 120.1, 1, 10, ''),
    'http://localhost:8080/api/merchant/shop/nearbyListPage?city=%E6%9D%AD%E5%B7%9E&latitude=30.2&longitude=120.1&page=1&limit=10&merchantId=',
  ],
  [
    () => postCommentApiListPage({ commentType: 1, objId: 9 }, 10, 1, false),
    `${MAIN}/comment/apiListPage?limit=10&page=1&queryAllCount=false`,
  ],
])('address %#', async (call, address) => {
  // The wrapper calls through, so a request runs normally while its first argument, the address,
  // is recorded. The expected strings pin details of the encoding: the comma in `3,8` stays, a
  // missing value is written as `undefined`, and `A&B (安)` has its ampersand and parentheses
  // escaped, although `encodeURIComponent` alone leaves parentheses as they are.
  const fetched = jest.fn(globalThis.fetch);
  globalThis.fetch = fetched;
  // Some of these need a login; only the address matters here.
  await call().catch(() => {});
  expect(fetched.mock.calls[0]![0]).toBe(address);
});

test('the log shows no secrets', () => {
  expect(masked(`${MAIN}/user/openOrCloseJuvenile?juvenilePwd=b6af&a=1`)).toBe(
    `${MAIN}/user/openOrCloseJuvenile?juvenilePwd=***&a=1`,
  );
  // Masking reaches nested rows, but a null secret stays null, so the log still tells a missing
  // token from a hidden one.
  expect(
    masked({ data: { token: 'a.b', rows: [{ idNo: '33010', name: '安' }], enterpriseToken: null } }),
  ).toEqual({
    data: { token: '***', rows: [{ idNo: '***', name: '安' }], enterpriseToken: null },
  });
});

test('an uploaded picture is served from the returned URL', async () => {
  await signIn();
  const picture = new Blob([new Uint8Array([0xff, 0xd8, 0xff])]);
  const append = jest.spyOn(FormData.prototype, 'append');
  // Swaps the file part for a real three-byte Blob and leaves the other fields alone. It has to
  // call `set`, because calling `append` here would run this mock again without end.
  append.mockImplementation(function (this: FormData, name, value) {
    this.set(name, name === 'file' ? picture : value);
  });
  const address = await uploadImage({ path: 'file:///album/IMG_1.jpeg' });
  append.mockRestore();
  // The picture has no name, so the ending `.jpeg` is taken from its path; the 36 characters
  // before it are the generated id.
  expect(address).toMatch(/\/media\/upload\/10001\/[0-9a-f-]{36}\.jpeg$/);
  expect((await backend.answer(new Request(address))).status).toBe(200);
});

test('uploading needs a login', async () => {
  expect(await failureOf(uploadImage({ path: 'a.jpg' }))).toBeInstanceOf(RequestFailure);
});
