/*
 * Drives the account, login and teen-mode endpoints through a test backend, as an app would, and
 * compares the return codes and data that come back. Each test calls setUp for its own backend and
 * clock, then gets one or more clients from phone(). A client carries its token from call to call,
 * so the order of calls matters: a login or registration decides whom the later calls act for.
 * Time passes only when a test moves clock.now.
 */
import { clientOf, PASSWORD, testBackend } from '@test/backend';
import { MINUTE } from '../core/time';
import { user } from './user';

/**
 * Each is one letter repeated 32 times, the form in which passwords are accepted here; a plain
 * word such as 'quorilex2' is refused below.
 */
const [OLD, NEW, OTHER] = ['a', 'b', 'c'].map((letter) => letter.repeat(32));

/**
 * The account on this phone has userId 10001 and signs in with PASSWORD.
 */
const LIN = '13800000001';
/**
 * This account starts without a payment password and with one third-party account already bound;
 * the tests below rely on both.
 */
const ZHOU = '13800000002';
/**
 * No account has this number when a backend starts, so binding or registering it can succeed.
 */
const FREE = '13800000005';
const verifyCode = '123456';
const DONE = { returnCode: '0000' };
const REFUSED = { returnCode: '9999' };

/** A backend at noon, and clients that each remember the token they receive. */
function setUp() {
  // Months count from zero, so 5 is June. The hour matters to teen mode: ten hours after noon is
  // 22:00, and eight more make 06:00.
  const { backend, clock } = testBackend(new Date(2025, 5, 2, 12).getTime());
  // Each call makes a separate client with no token. Two clients made with the default code are
  // the same device but don't share a login.
  const phone = (equipmentCode = 'phone') => {
    let token = '';
    return async (path: string, body?: object) => {
      // The client is built anew for each request so that it takes the latest token and not the
      // one from the start.
      const answer = await clientOf(backend, { token, equipmentCode })(path, body);
      // An answer without a token, such as a refusal, leaves the present login in place.
      token = answer.data?.token ?? token;
      return answer;
    };
  };
  return { backend, clock, phone };
}

type Ask = ReturnType<ReturnType<typeof setUp>['phone']>;

const sendCode = (ask: Ask, phone: string) => ask(`/login/sendPhoneVerifyCode?phone=${phone}`);
const signIn = (ask: Ask, loginNo: string, password = PASSWORD) =>
  ask('/login/phoneAndPwd', { loginNo, password });

/**
 * Leaves behind a proof that this device owns the phone, which a later password reset or change of
 * number uses up. The code has to be sent first, because the second request checks it.
 */
async function verifyPhone(ask: Ask, phone: string) {
  await sendCode(ask, phone);
  return ask('/user/verificationPhoneNo', { phone, verifyCode });
}

test('account endpoints require a login', async () => {
  const ask = setUp().phone();
  // These three answer without a login. `forgetPwd` isn't among them: with an empty body it has no
  // phone, falls back to the signed-in user and so ends in 1016 too.
  const open = ['forgetPassword', 'verificationPhoneNo', 'getUserHomepageInfo'];
  // The paths come from the handler table itself, so an endpoint added there is tested without a
  // change here.
  const paths = Object.keys(user).filter((path) => !open.some((name) => path.endsWith(name)));
  for (const path of paths) {
    const [method, address] = path.split(' ');
    // The path is part of the compared value so that a failure names its endpoint.
    expect([path, await ask(address!, method === 'POST' ? {} : undefined)]).toMatchObject([
      path,
      { returnCode: '1016' },
    ]);
  }
});

describe('a forgotten password', () => {
  test('is replaced once, after the phone has been verified', async () => {
    const { phone } = setUp();
    const ask = phone();
    await verifyPhone(ask, LIN);
    // The malformed password is turned down before the proof is used up, which is why the next
    // request still succeeds.
    expect(await ask('/user/forgetPwd', { phone: LIN, appPwd: 'quorilex2' })).toMatchObject(REFUSED);
    expect(await ask('/user/forgetPwd', { phone: LIN, appPwd: NEW })).toMatchObject(DONE);
    // The successful reset has used up the proof, so a second one needs a new verification.
    expect(await ask('/user/forgetPwd', { phone: LIN, appPwd: OTHER })).toMatchObject(REFUSED);
    expect(await signIn(ask, LIN, NEW)).toMatchObject(DONE);
  });

  test('is replaced although somebody has signed in by SMS since', async () => {
    const ask = setUp().phone();
    await verifyPhone(ask, LIN);
    // The SMS login gets a code of its own and uses up only that; the earlier proof for the same
    // phone remains.
    await sendCode(ask, LIN);
    expect(await ask('/login/phoneAndVerifyCode', { phone: LIN, verifyCode })).toMatchObject(DONE);
    expect(await ask('/user/forgetPwd', { phone: LIN, appPwd: NEW })).toMatchObject(DONE);
  });

  // Each row prepares a state that comes close to a valid proof but must not count as one: a code
  // only sent, the wrong phone, the wrong device, or too much time.
  test.each<[string, (ask: Ask, other: Ask, clock: { now: number }) => Promise<unknown>]>([
    ['nothing was proved', (ask) => sendCode(ask, LIN)],
    ['another phone was proved', (ask) => verifyPhone(ask, ZHOU)],
    ['another device proved the phone', (_, other) => verifyPhone(other, LIN)],
    [
      'the proof is old',
      async (ask, _, clock) => {
        await verifyPhone(ask, LIN);
        // One millisecond beyond ten minutes.
        clock.now += 10 * MINUTE + 1;
      },
    ],
  ])('is unchanged when %s', async (_, before) => {
    const { clock, phone } = setUp();
    const ask = phone();
    await before(ask, phone('another'), clock);
    expect(await ask('/user/forgetPwd', { phone: LIN, appPwd: NEW })).toMatchObject(REFUSED);
    // Being signed in doesn't replace the proof. Without a phone in the body the handler takes the
    // user's own number, and the two bodies reach its login and payment branches. A caller who
    // isn't signed in would get 1016 and not 9999, so REFUSED also shows that the old password
    // still works.
    await signIn(ask, LIN);
    for (const body of [{ appPwd: NEW }, { paymentPwd: NEW }]) {
      expect(await ask('/user/forgetPwd', body)).toMatchObject(REFUSED);
    }
  });
});

test('a payment password changes only for somebody who knows the old one', async () => {
  const { phone } = setUp();
  const ask = phone();
  await signIn(ask, ZHOU);
  expect(await ask('/user/addPwd', { paymentPwd: OLD })).toMatchObject(DONE);
  expect((await ask('/login/refresh')).data).toMatchObject({ isPaymentPwd: '1' });
  // `addPwd` sets only the first payment password; otherwise a signed-in caller could replace it
  // without knowing the old one.
  expect(await ask('/user/addPwd', { paymentPwd: NEW })).toMatchObject(REFUSED);
  expect(await ask('/user/updatePwd', { paymentOldPwd: NEW, paymentPwd: NEW })).toMatchObject(REFUSED);
  expect(await ask('/user/updatePwd', { paymentOldPwd: OLD, paymentPwd: NEW })).toMatchObject(DONE);
  // OLD was right until the change just before, and has to fail from then on.
  expect(await ask('/user/updatePwd', { paymentOldPwd: OLD, paymentPwd: OTHER })).toMatchObject(REFUSED);
});

test('a visitor who binds a free phone becomes a user and keeps the account', async () => {
  const { phone } = setUp();
  const ask = phone();
  // A login by device alone creates a visitor.
  const visitor = (await ask('/login/equipmentCode')).data;
  expect(visitor).toMatchObject({ userLevel: '6', isRealName: '0', isActivate: '0' });
  // The account hangs on the equipment code and not on the token: a second client of the same
  // device gets the same visitor, another device a different one.
  expect((await phone()('/login/equipmentCode')).data.userId).toBe(visitor.userId);
  expect((await phone('another')('/login/equipmentCode')).data.userId).not.toBe(visitor.userId);

  // This number already belongs to an account, so even a correct code can't bind it.
  await sendCode(ask, LIN);
  expect(await ask('/user/updatePhoneNo', { phone: LIN, verifyCode })).toMatchObject(REFUSED);
  await sendCode(ask, FREE);
  const { data } = await ask('/user/updatePhoneNo', { phone: FREE, verifyCode });
  // The userId stays while the level goes from 6 to 1, so whatever was stored under the visitor
  // remains with the user.
  expect(data).toMatchObject({ userId: visitor.userId, phoneNo: FREE, userLevel: '1', isRealName: '1' });
  // The device alone no longer opens the account.
  expect((await phone()('/login/equipmentCode')).data.userId).not.toBe(visitor.userId);
});

test('a bound phone can be replaced only after it has been verified', async () => {
  const { phone } = setUp();
  const ask = phone();
  await signIn(ask, LIN);
  // A correct code for the new number isn't enough; the old number has to be verified as well.
  await sendCode(ask, FREE);
  expect(await ask('/user/updatePhoneNo', { phone: FREE, verifyCode })).toMatchObject(REFUSED);
  await verifyPhone(ask, LIN);
  // The code sent to FREE before still works, because the refused attempt didn't use it up.
  expect(await ask('/user/updatePhoneNo', { phone: FREE, verifyCode })).toMatchObject(DONE);
  // The old number is released: it no longer signs in, while the new one leads to the same userId.
  expect(await signIn(ask, LIN)).toMatchObject(REFUSED);
  expect((await signIn(ask, FREE)).data).toMatchObject({ userId: '10001' });
});

describe('registration', () => {
  const codes = { invitationCode: '', taskCode: '', taskProtocolId: '' };

  test('by phone uses the code up only when it succeeds', async () => {
    const { phone } = setUp();
    const ask = phone();
    // `change` is spread last, so that a test overrides only the fields it names.
    const register = (change: object) =>
      ask('/login/phoneRegister', { ...codes, phone: FREE, verifyCode, ...change });
    // This single code serves the four attempts that follow. The first three are refused for their
    // invitation or task and must leave it valid.
    await sendCode(ask, FREE);
    expect(await register({ invitationCode: 'Q0' })).toMatchObject(REFUSED);
    expect(await register({ taskCode: 'NONE' })).toMatchObject(REFUSED);
    // The task code exists but needs its protocol id; the next request sends both and passes.
    expect(await register({ taskCode: 'CASH2024' })).toMatchObject(REFUSED);
    const { data } = await register({ invitationCode: 'Q10001', taskCode: 'CASH2024', taskProtocolId: '2' });
    expect(data).toMatchObject({ phoneNo: FREE, referrerId: '10001' });
    // The registration used the code up, so it can't sign in as well.
    expect(await ask('/login/phoneAndVerifyCode', { phone: FREE, verifyCode })).toMatchObject(REFUSED);
    // With a fresh code the only thing left to refuse is the number, which now has an account.
    await sendCode(ask, FREE);
    expect(await register({})).toMatchObject(REFUSED);
  });

  test('by name takes a free name, which then signs in', async () => {
    const { phone } = setUp();
    const ask = phone();
    const loginNo = 'anquan01';
    expect(await ask(`/login/loginNoVerificat?loginNo=${loginNo}`)).toMatchObject(DONE);
    const { data } = await ask('/login/loginNoRegister', { ...codes, loginNo, password: NEW });
    expect(await ask(`/login/loginNoVerificat?loginNo=${loginNo}`)).toMatchObject(REFUSED);
    // A taken name must keep its first password, which the login with NEW below confirms.
    expect(await ask('/login/loginNoRegister', { ...codes, loginNo, password: OTHER })).toMatchObject(
      REFUSED,
    );
    expect((await signIn(ask, loginNo, NEW)).data).toMatchObject({ userId: data.userId, isActivate: '0' });
  });
});

describe('a third-party account', () => {
  const wechat = (person: string) => ({ thirdType: '2', thirdKey: `wechat:${person}` });

  test('signs in whoever has bound a phone to it', async () => {
    const { phone } = setUp();
    const ask = phone();
    // For this provider the key is a JSON text that holds the openid. The bare string 'qq:new' is
    // refused in the table below.
    const qq = { thirdType: '1', thirdKey: JSON.stringify({ errCode: '0', openid: 'qq:new' }) };
    const { flag, thirdId } = (await ask('/login/thirdLogin', qq)).data;
    // Flag 0 means that no user is bound yet; thirdId is what the client sends back to bind one.
    expect(flag).toBe(0);
    await sendCode(ask, LIN);
    expect(await ask('/login/bindPhoneNo', { phoneNo: LIN, thirdId, verifyCode })).toMatchObject(DONE);
    expect((await ask('/login/thirdLogin', qq)).data).toMatchObject({
      flag: 1,
      usersLoginInfo: { userId: '10001' },
    });

    // Knowing its id doesn't let anybody else bind it.
    await sendCode(ask, ZHOU);
    expect(await ask('/login/bindPhoneNo', { phoneNo: ZHOU, thirdId, verifyCode })).toMatchObject(REFUSED);
  });

  test.each([
    ['an unknown company', { thirdType: '9', thirdKey: 'undefined:new' }],
    ['a key of another company', { thirdType: '3', thirdKey: 'wechat:new' }],
    ['a broken answer of QQ', { thirdType: '1', thirdKey: 'qq:new' }],
  ])('is refused with %s', async (_, body) => {
    expect(await setUp().phone()('/login/thirdLogin', body)).toMatchObject(REFUSED);
  });

  test('is bound and unbound by a user, one per provider', async () => {
    const { phone } = setUp();
    const ask = phone();
    // Counts only the rows with status 1, the bound ones.
    const bound = async () =>
      (await ask('/user/getThirdInfo')).data.filter((row: { status: number }) => row.status === 1).length;
    await signIn(ask, ZHOU);
    // Already bound to another user, and the last line of this test checks that it stays so.
    expect(await ask('/user/bindThird', wechat('linxiaoan'))).toMatchObject(REFUSED);
    expect((await ask('/user/bindThird', wechat('new'))).data).toMatchObject({ flag: 1 });
    expect(await ask('/user/bindThird', wechat('newer'))).toMatchObject(REFUSED);
    // The account bound at the start and the new one; 'newer' was refused because its provider was
    // already taken.
    expect(await bound()).toBe(2);
    await ask('/user/unboundThird?thirdType=2');
    expect(await bound()).toBe(1);
    expect((await phone()('/login/thirdLogin', wechat('new'))).data).toMatchObject({ flag: 0 });
    expect((await phone()('/login/thirdLogin', wechat('linxiaoan'))).data).toMatchObject({ flag: 1 });
  });

  test('is bound to a visitor together with a phone', async () => {
    const { phone } = setUp();
    const ask = phone();
    const { userId } = (await ask('/login/equipmentCode')).data;
    const { flag, thirdId } = (await ask('/user/bindThird', wechat('new'))).data;
    // A visitor has no phone, so nothing is bound yet. The thirdId goes into the next request,
    // which binds phone and account together.
    expect(flag).toBe(0);
    await sendCode(ask, FREE);
    await ask('/user/bindPhoneForThird', { phoneNo: FREE, thirdId, verifyCode });
    expect((await phone()('/login/thirdLogin', wechat('new'))).data.usersLoginInfo).toMatchObject({
      userId,
      phoneNo: FREE,
      userLevel: '1',
    });
  });
});

test('a profile update changes profile fields but no rights', async () => {
  const { phone } = setUp();
  const ask = phone();
  await signIn(ask, LIN);
  expect(await ask('/user/update', { nickname: '<b>林</b>' })).toMatchObject(REFUSED);
  // Covers three cases at once: an empty city is stored, the province that isn't sent stays, and
  // creationCenter and userId are ignored because they aren't profile fields.
  await ask('/user/update', { nickname: '小林Lin', city: '', creationCenter: '1', userId: '10002' });
  const { data } = await ask('/login/refresh');
  expect(data).toMatchObject({
    nickname: '小林Lin',
    city: '',
    province: '浙江省',
    creationCenter: '0',
    userId: '10001',
  });
  expect(JSON.stringify(data)).not.toContain(PASSWORD);
});

describe('teen mode', () => {
  const use = '/user/addUseTime?dateTime=60';

  test('allows 40 minutes a day, between six and ten', async () => {
    const { clock, phone } = setUp();
    const ask = phone();
    await signIn(ask, LIN);
    // 40 calls of 60 seconds make 2400 seconds, exactly the daily limit, so the next call is the
    // first to fail.
    for (let minute = 0; minute < 40; minute++) expect(await ask(use)).toMatchObject(DONE);
    expect(await ask(use)).toMatchObject({ returnCode: '4420' });
    // 22:00, when use is barred by the hour, which has a return code of its own.
    clock.now += 10 * 60 * MINUTE;
    expect(await ask(use)).toMatchObject({ returnCode: '4421' });
    // One millisecond before 06:00; the step after it reaches the hour, on a new day whose count
    // starts from zero.
    clock.now += 8 * 60 * MINUTE - 1;
    expect(await ask(use)).toMatchObject({ returnCode: '4421' });
    clock.now += 1;
    expect(await ask(use)).toMatchObject(DONE);
    // A negative time would otherwise give used minutes back.
    expect(await ask('/user/addUseTime?dateTime=-60')).toMatchObject(REFUSED);
    // The client now holds a visitor's token, for whom the same request has a different answer.
    await ask('/login/equipmentCode');
    expect(await ask(use)).toMatchObject({ returnCode: '1018' });
  });

  test('bars the rest of the app, and shows only feedback notices', async () => {
    const ask = setUp().phone();
    await signIn(ask, LIN);
    await ask('/user/addJuvenilePwd', { isJuvenile: 1, juvenilePwd: OLD });
    expect(await ask('/user/update', { nickname: '小孩' })).toMatchObject(REFUSED);
    for (const path of ['/course/interestedList', '/signIn/addSignIn', '/login/exit']) {
      expect(await ask(path)).toMatchObject(REFUSED);
    }
    await ask('/user/addUserFeedback', { feedbackContent: '忘记了密码' });
    const { rows } = (await ask('/userMsg/listPageForTeenagers?limit=50&page=1&type=5')).data;
    // An empty list would fail too, so at least one feedback notice must come back.
    expect(new Set(rows.map((row: { messageType: number }) => row.messageType))).toEqual(new Set([11]));
  });

  test('can be ended on a phone whose mode this server has forgotten', async () => {
    const ask = setUp().phone();
    await signIn(ask, LIN);
    // Teen mode was never started here, yet ending it succeeds, so the phone can leave a mode that
    // only it remembers.
    expect(await ask(`/user/openOrCloseJuvenile?juvenilePwd=${OLD}`)).toMatchObject(DONE);
  });

  test('ends only with the guardian password', async () => {
    const { phone } = setUp();
    const ask = phone();
    await signIn(ask, LIN);
    await ask('/user/addJuvenilePwd', { isJuvenile: 1, juvenilePwd: OLD });
    // Starting again would replace the guardian password, so it is refused while the mode is on.
    expect(await ask('/user/addJuvenilePwd', { isJuvenile: 1, juvenilePwd: NEW })).toMatchObject(REFUSED);
    expect(await ask(`/user/openOrCloseJuvenile?juvenilePwd=${NEW}`)).toMatchObject(REFUSED);
    expect((await ask('/login/refresh')).data.isJuvenile).toBe('1');
    expect(await ask(`/user/openOrCloseJuvenile?juvenilePwd=${OLD}`)).toMatchObject(DONE);
    expect((await ask('/login/refresh')).data.isJuvenile).toBe('0');
  });
});

describe('an identity card', () => {
  const card = { idName: '陈雨', cardContraryUrl: '/media/front.jpg', cardFrontUrl: '/media/back.jpg' };
  const receive = { prizeId: '2103' };

  test('is reviewed, and earns one course', async () => {
    const { clock, phone } = setUp();
    const ask = phone();
    await signIn(ask, '13800000003');
    await ask('/user/addAttestation', { ...card, idNo: '11010519491231002x' });
    // Status 1 is under review, 2 accepted and 3 rejected; the result shows once a minute has
    // passed on the clock.
    expect((await ask('/login/refresh')).data.attestationStatus).toBe('1');
    expect(await ask('/prizePool/userAttestation/receivePrize', receive)).toMatchObject(REFUSED);
    clock.now += MINUTE;
    expect((await ask('/login/refresh')).data).toMatchObject({
      attestationStatus: '2',
      attestationPrizeStatus: '0',
    });
    // 18 characters with the first four and last four kept and ten masked. The lower-case x was
    // accepted as a check character.
    expect((await ask('/user/userAttestation')).data.idNo).toBe('1101**********002x');
    expect(await ask('/prizePool/userAttestation/receivePrize', receive)).toMatchObject(DONE);
    expect(await ask('/prizePool/userAttestation/receivePrize', receive)).toMatchObject(REFUSED);
  });

  test('with an impossible number is refused, and can be submitted again', async () => {
    const { clock, phone } = setUp();
    const ask = phone();
    await signIn(ask, '13800000003');
    // The first 17 digits are those of the valid number below, whose check character is X, so a
    // final 1 can't be right.
    await ask('/user/addAttestation', { ...card, idNo: '110105194912310021' });
    clock.now += MINUTE;
    expect((await ask('/login/refresh')).data.attestationStatus).toBe('3');
    expect((await ask('/user/userAttestation')).data.auditReason).toMatch('身份证号有误');
    expect(await ask('/user/addAttestation', { ...card, idNo: '11010519491231002X' })).toMatchObject(DONE);
  });
});

test('a trial is spent for the course that it opened', async () => {
  const { backend, phone } = setUp();
  const ask = phone();
  await signIn(ask, LIN);
  const { data: left } = await ask('/user/getCourseTrialNum');
  const spend = () => ask('/user/saveUserTryRecord?courseId=2103');
  // The same course can take all the trials, one per call.
  for (let i = 0; i < left; i++) expect(await spend()).toMatchObject(DONE);
  expect(await spend()).toMatchObject(REFUSED);
  // The course is listed once, however many trials went into it.
  expect(backend.records.users[0]?.hidden).toMatchObject({ trials: 0, triedCourses: ['2103'] });
});
