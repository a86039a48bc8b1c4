/*
 * Tests the wallet, bank card, withdrawal and organisation account endpoints through a complete
 * test backend. Each test signs in three users with different rights, sends requests as them, and
 * then checks the answers and the ledger behind them. Time is a clock that the tests move by hand,
 * and transfers and withdrawals complete only on a request made after it has moved.
 */
import { PASSWORD, PAYMENT_PASSWORD, testBackend } from '@test/backend';
import { MINUTE } from '../core/time';
import { balanceOf } from '../domain/ledger';

const paymentPwd = PAYMENT_PASSWORD;

/**
 * Every test gets a new backend, so ledger entries, cards and the clock never carry over from one
 * test to the next.
 */
async function setUp() {
  // Months count from zero in `Date.UTC`, so this is 20 March 2026, 04:00 UTC, which is noon in
  // China. The statement test relies on 2025 being a past year.
  const { clock, records, signIn } = testBackend(Date.UTC(2026, 2, 20, 4));
  const [learner, creator, buyer] = [
    await signIn('13800000001'),
    await signIn('13800000002'),
    await signIn('13800000003'),
  ];
  // Only the creator gets a payment password here, since the creator makes the withdrawals that
  // are meant to succeed.
  await creator('/user/addPwd', { paymentPwd });
  return { clock, records, learner, creator, buyer };
}

const APPLY = '/user/withdraw/applyForWithdraw';
/**
 * The figures belong together: 100 less the fee of 9.50 leaves 90.50. A test that changes one of
 * them breaks that sum on purpose or expects an earlier refusal.
 */
const application = { userBankId: '701', paymentPwd, payAmount: '100', fee: '9.50', receivedAmount: '90.50' };

test.each(['', '0', '0.00', '-1', '1e3', '1.234', 'abc', '9999999999'])(
  'the amount "%s" moves nothing',
  async (money) => {
    const { records, creator, buyer } = await setUp();
    // Keeps the length, not the array: the ledger may grow in place, and then a kept reference
    // would equal itself whatever was added.
    const before = records.ledger.length;
    const answers = [
      await creator(`/user/account/manageCoinAccountRolloff?money=${money}`),
      await creator(`/user/account/balanceToCoin?money=${money}`),
      await creator(`/topUp/order/addOrder?topUpMoney=${money}`),
      await creator(APPLY, { ...application, payAmount: money }),
      await buyer('/user/company/transferAccount', { accountTypeOut: 1, accountTypeInto: 9, money }),
    ];
    // The set folds five equal messages into one, so a single endpoint with another message, or a
    // success, makes the comparison fail.
    expect(new Set(answers.map(({ message }) => message))).toEqual(new Set(['请输入正确的金额']));
    expect(records.ledger).toHaveLength(before);
  },
);

// The amounts sit one cent beyond the limits: 9.99 against the minimum of 10, and 380.01 against
// an income of 38,000 cents.
test.each([
  [{ paymentPwd: PASSWORD }, '支付密码错误'],
  [{ payAmount: '9.99' }, '提现金额不能低于10元'],
  [{ payAmount: '380.01' }, '提现金额超过待提现的经营收益'],
  [{ fee: '0', receivedAmount: '100' }, '手续费已变动，请重新确认'],
])('a withdrawal with %j is refused', async (change, message) => {
  const { records, creator } = await setUp();
  expect((await creator(APPLY, { ...application, ...change })).message).toBe(message);
  // The ledger counts in cents, so 38_000 is the 380 yuan the creator started with; a refused
  // withdrawal leaves it whole.
  expect(balanceOf(records, '10002', 'income')).toBe(38_000);
});

test("nobody reaches another's cards, withdrawals or organisation, or acts without the wallet right", async () => {
  const { records, learner, buyer } = await setUp();
  // Gives the learner some income first, more than the 10 that is asked for below, so that the
  // card and not an empty account is the reason for the refusal.
  await learner('/user/account/manageCoinAccountRolloff?money=18');
  const answers = [
    await learner(APPLY, { ...application, payAmount: '10' }),
    await learner('/user/bank/del?id=701'),
    await learner('/user/bank/updateIsDefault', { id: '701', isDefault: 0 }),
    await learner(`/user/withdraw/details?payNo=${records.withdrawals[0]!.payNo}`),
    await learner('/user/company/companyAccount'),
    await buyer('/user/account/manageCoinAccountRolloff?money=1'),
    await buyer('/user/account/balanceToCoin?money=1'),
    await buyer(APPLY, application),
  ];
  // The messages are compared by position, so a request added above needs its message at the same
  // place here.
  expect(answers.map(({ message }) => message)).toEqual([
    '该银行卡不存在',
    '该银行卡不存在',
    '该银行卡不存在',
    '该提现单不存在',
    '您还没有加入机构',
    '暂无权限',
    '暂无权限',
    '暂无权限',
  ]);
  // A list of someone else's contracts is answered with an empty list, not with a refusal.
  expect((await learner('/companyContract/jointResList?companyId=501')).data).toEqual([]);
});

test("an organisation's transfer is credited once, although its voucher is sent again", async () => {
  const { clock, records, buyer } = await setUp();
  const [contract] = (await buyer('/companyContract/jointResList')).data;
  const form = { contractId: contract.id, channel: '微信', accountNo: '1', money: '500' };
  const send = async (paymentVoucher: string) =>
    (await buyer('/user/company/addRechargeOrInvoice', { ...form, paymentVoucher })).message;
  // Reads the records directly. This makes no request, so by itself it never brings a pending
  // transfer to completion.
  const balance = () => balanceOf(records, '501', 'commonAccount');
  const before = balance();
  // Stores the same two bytes under two names. The later refusal of the second name shows that a
  // voucher is recognised by its content, not only by its address.
  for (const key of ['b.jpg', 'uploaded-again.jpg']) records.uploads.set(key, new Uint8Array([1, 2]).buffer);
  const refusal = '该打款凭证已提交过，审核通过后计入余额账户';
  // A copy of an existing contract under a new id with another companyIdA: it does exist, yet the
  // buyer must be told that it doesn't.
  records.contracts.push({ ...records.contracts[0]!, id: '899', companyIdA: '777' });
  expect(
    await buyer('/user/company/addRechargeOrInvoice', { ...form, contractId: '899', paymentVoucher: 'a' }),
  ).toMatchObject({ message: '该合同不存在' });
  // One form may carry several vouchers, joined by commas. Each of them counts as used afterwards,
  // so the first one alone is refused next.
  expect(await send('/media/a.jpg,/media/b.jpg')).toBe('操作成功');
  expect(await send('/media/a.jpg')).toBe(refusal);
  expect(await send('/media/uploaded-again.jpg')).toBe(refusal);
  expect(balance()).toBe(before);
  clock.now += MINUTE;
  // The answer is not looked at. The request is needed because the credit is booked while a
  // request is handled, not when the clock moves.
  await buyer('/user/company/companyAccount');
  // 500 yuan is 50,000 cents. Had one of the repeated vouchers been accepted too, the difference
  // would be 100,000.
  expect(balance() - before).toBe(50_000);
});

// Card 701 keeps the money out: 38,000 less 10,000 leaves 28,000. Card 703 ends with the full
// 38,000 back and a fee of zero.
test.each([
  ['701', 3, 28_000, '9.50'],
  ['703', 4, 38_000, '0.00'],
])('a withdrawal to card %s ends with status %i, once', async (userBankId, status, income, fee) => {
  const { clock, records, creator } = await setUp();
  const { payNo } = (await creator(APPLY, { ...application, userBankId })).data;
  const statusNow = async () => (await creator(`/user/withdraw/details?payNo=${payNo}`)).data.withdrawStatus;
  expect(await statusNow()).toBe(2);
  clock.now += MINUTE;
  // Asks twice on purpose: the second request must neither change the final status nor book the
  // outcome again, which the income below would show.
  expect([await statusNow(), await statusNow()]).toEqual([status, status]);
  expect(balanceOf(records, '10002', 'income')).toBe(income);
  expect((await creator(`/user/withdraw/details?payNo=${payNo}`)).data.fee).toBe(fee);
});

test("a statement's totals are the sums of its rows on all pages", async () => {
  const { creator } = await setUp();
  const ask = async (query: string) =>
    (await creator(`/user/account/accountRecords?fundType=rmb&year=2025&${query}`)).data;
  // The limit has to exceed the number of rows in the year, because the expected sums are computed
  // from this one answer.
  const rows: { money: string; incomeType: number; createTime: string }[] = (await ask('limit=100')).rows;
  // Direction 1 is income and 2 is expenditure. `toFixed` gives the two decimals that the totals
  // are sent with and hides rounding errors from adding fractions.
  const sum = (direction: number) =>
    rows.reduce((all, row) => all + (row.incomeType === direction ? Number(row.money) : 0), 0).toFixed(2);
  // More rows than the default page of ten, or else the totals of a page and of the whole
  // statement could not be told apart.
  expect(rows.length).toBeGreaterThan(10);
  expect(rows.every(({ createTime }) => createTime.startsWith('2025'))).toBe(true);
  expect((await ask('page=2')).customMap).toEqual({ income: sum(1), expend: sum(2) });
  // The totals follow the filter: kind 6 has no income, and in the sample data it accounts for the
  // year's whole expenditure.
  expect((await ask('operationTypes=6')).customMap).toEqual({ income: '0.00', expend: sum(2) });
});
