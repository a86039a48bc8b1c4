/*
 * Drives the wallet screens through the whole app against a simulated backend and a faked clock. A
 * test opens the app as one of the sample users, presses and types by visible text, and then
 * checks the texts, the screen stack or the requests made. `backend.faults` delays, fails or
 * swallows the answers of a path, and `pass` moves time on until late answers and time-outs have
 * happened. The tests share one backend, so it is reset before each of them.
 */
import {
  type Backend,
  changeAnswer,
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
import { withMedia } from '@test/media';
import { fireEvent, screen } from '@testing-library/react-native';
import { digest } from '@/base/digest';
import { alipay } from '@/platform/alipay';
import { go } from '@/shell/go';

const APPLY = '/user/withdraw/applyForWithdraw';
/** The outcome of a call without an answer couldn't be read either. */
const UNKNOWN = '网络异常，操作可能已成功，请查看记录后再试';
/**
 * The app looks here to learn whether a cash move without an answer went through. Failing this
 * path as well makes the outcome unknown.
 */
const CASH_RECORDS = '/user/account/listPage';
const FADE = 500;

let backend: Backend;
// `Date.UTC` counts months from 0, so 2 is March, which the records query below sends as 03.
beforeEach(() => {
  backend = withBackend();
  // In the middle of a month, the newest sample records belong to it.
  jest.setSystemTime(Date.UTC(2026, 2, 20, 4));
  // Comes after the clock has been set, since the dates of the sample records have to fit it.
  backend.reset();
});

const openWallet = (as: 'learner' | 'creator' | 'enterprise') =>
  openApp({ as, at: () => go.push('NewBalance') });
/**
 * One match or more is enough, as the same figure may stand in several places.
 */
const shows = (...texts: (string | RegExp)[]) => {
  for (const text of texts) expect(screen.queryAllByText(text)).not.toEqual([]);
};
const tab = (name: string) => screen.getByRole('tab', { name });

/**
 * Several elements can carry a label with 密码. The last one that accepts typing is taken, which
 * belongs to the dialog on top.
 */
async function pay(digits: string) {
  fireEvent.changeText(
    screen.getAllByLabelText(/密码/).findLast(({ props }) => props.onChangeText)!,
    digits,
  );
  await press('完成', FADE);
}

/**
 * Sets the payment password before the app opens, then stops after the first 确认提现. That press only
 * checks the amount and shows the fee; nothing is applied for until a second press and the
 * password.
 */
async function previewWithdrawal(money: string) {
  backend.records.users.find(({ userId }) => userId === '10002')!.hidden.paymentPwd = digest('123456');
  await openWallet('creator');
  await press('提现', 20);
  type('提现金额', money);
  await press('确认提现', FADE);
}

describe('the wallet home', () => {
  // In floating point 0.1 + 0.2 gives 0.30000000000000004, so 0.30 shows that the sum is exact.
  // Padding must not cut either: 12.345 keeps its third decimal.
  test('adds exactly, pads amounts and shows null as 0.00', async () => {
    changeAnswer('/getAccount', (account) => ({
      ...account,
      balanceAmount: 0.1,
      freezeAmount: 0.2,
      entryAmount: null,
      taskAmount: 12.345,
    }));
    await openWallet('learner');
    shows('0.30', '12.345', '包含冻结金额0.20元，入账中金额0.00元');
    expect(requestsTo('/user/company/companyAccount')).toEqual([]);
  });

  test('a failed load shows no balance, and can be retried', async () => {
    // `once` uses the fault up on the first load, so the retry gets a real answer.
    backend.faults.set('/user/account/getAccount', { status: 500, once: true });
    await openWallet('learner');
    expect(screen.queryByText('总资产（元）')).toBeNull();
    await press('刷新');
    shows('58.80');
  });

  test.each(['提现', '充值', '转出'])('"%s" needs the wallet right', async (button) => {
    await openWallet('enterprise');
    await press(button);
    // The refusal has to come before any navigation, so the wallet must still be on top of the
    // stack.
    expect([toastText(), stack().at(-1)]).toEqual(['暂无权限', 'NewBalance']);
  });
});

describe('transfers', () => {
  test('a transfer that ends after the user has left still shows in the wallet', async () => {
    await openWallet('creator');
    await press('转出', 20);
    await press('全部');
    // The answer arrives 3 seconds late, when the form is gone. The wallet must still add the
    // 264.50 moved to the 380.00 it showed: 644.50.
    backend.faults.set('/user/account/manageCoinAccountRolloff', { late: 3000 });
    await press('确认转出');
    await run(go.back);
    await pass(3000);
    expect(stack().at(-1)).toBe('NewBalance');
    shows('644.50');
  });

  test.each([
    ['转出金额', () => go.push('TransferOut', {}), '/user/account/getAccountByType'],
    ['提现金额', () => go.push('Withdrawal'), '/user/account/getWithdrawShowMsg'],
  ])('%s: a late "全部" keeps the amount that was typed meanwhile', async (label, at, path) => {
    await openApp({ as: 'creator', at });
    const field = screen.getByLabelText(label);
    // Set only after the form has opened, so that it delays the read made by 全部 and not an earlier
    // one.
    backend.faults.set(path, { late: 3000 });
    await press('全部');
    // The keyboard stays open under the spinner.
    fireEvent.changeText(field, '50');
    await pass(3000);
    expect(screen.getByDisplayValue('50')).toBeOnTheScreen();
  });

  test('after a time-out the form shows what is left, and a repetition moves nothing', async () => {
    await openWallet('creator');
    await press('转出', 20);
    type('转出金额', '200');
    // Only the answer is swallowed. The backend still moves the money, as the 64.5 left of 264.5
    // shows.
    backend.faults.set('/user/account/manageCoinAccountRolloff', { never: true });
    await press('确认转出');
    // Fails just the look at the records after the time-out. The second press can read them, finds
    // the transfer there and reports success without another request.
    backend.faults.set(CASH_RECORDS, { status: 503, once: true });
    await pass(20_000);
    expect(toastText()).toBe(UNKNOWN);
    shows('最多可转出64.5元');
    await press('确认转出');
    expect(toastText()).toBe('转出成功');
    expect(requestsTo('/user/account/manageCoinAccountRolloff')).toHaveLength(1);
  });

  // The failed 200 moved nothing, so the later 200 must not be mistaken for a repetition. 264.5
  // less 50 and less 200 leaves 14.50.
  test('a transfer that never arrived is sent again, whatever was moved meanwhile', async () => {
    await openWallet('creator');
    const send = async (money: string) => {
      await press('转出', 20);
      type('转出金额', money);
      await press('确认转出', FADE);
    };
    backend.faults.set('/user/account/manageCoinAccountRolloff', { status: 503, once: true });
    await send('200');
    expect(toastText()).toBe('转出失败');
    // A failed transfer leaves its form open while a successful one closes it, so only this one
    // needs the step back.
    await run(go.back);
    await send('50');
    await send('200');
    shows('14.50');
  });

  test.each([
    ['TransferOut', '转出金额', '确认转出', '/user/account/manageCoinAccountRolloff', '64.5'],
    ['Exchange', '金额', '确认充值', '/user/account/balanceToCoin', '1060.5'],
  ] as const)(
    '%s is locked after a time-out until the balance is known',
    async (route, field, button, path, left) => {
      await openApp({ as: 'creator', at: () => go.push(route, {}) });
      type(field, '200');
      backend.faults.set(path, { never: true });
      await press(button);
      // Keeps failing, so the outcome stays unknown to the end of the test. Knowing the balance is
      // enough to unlock the form.
      backend.faults.set(CASH_RECORDS, { status: 504 });
      // The wildcard covers the balance request of either form. `once` makes the first read after
      // the time-out fail and lets the one from 刷新 through.
      backend.faults.set('/user/account/get*', { status: 504, once: true });
      await pass(20_000);
      expect(screen.getByRole('button', { name: button })).toBeDisabled();
      await press('刷新');
      shows(`最多可转出${left}元`);
      expect(screen.getByRole('button', { name: button })).toBeEnabled();
    },
  );

  test("an organisation's transfer needs two accounts, and counts although its answer got lost", async () => {
    await openWallet('enterprise');
    await press('转账', 20);
    const choose = async (row: RegExp, account: string) => {
      await press(row, FADE);
      await press(account, FADE);
    };
    // Both sides get the same account at first, to provoke the refusal checked below; then only
    // the receiving side is changed.
    await choose(/转出账户/, '其他账户');
    await choose(/转入账户/, '其他账户');
    type('转账金额', '0.5');
    await press('确定');
    expect(toastText()).toBe('转入账户和转出账户不能相同');
    await choose(/转入账户/, '推广账户');
    // The transfer is carried out but its answer is lost. The form must still end as after a
    // success, with the 0.5 visible in the figures of both accounts.
    backend.faults.set('/user/company/transferAccount', { never: true });
    await press('确定', 20_000);
    await pass(FADE);
    expect(stack().at(-1)).toBe('NewBalance');
    shows('599.5', '8200.5');
  });
});

describe('withdrawing', () => {
  test('goes through the fee, the password and the receipt to the order', async () => {
    // Only 380 is available, so 999 is refused before any fee is shown.
    await previewWithdrawal('999');
    expect(toastText()).toBe('提现金额超过待提现的经营收益');
    type('提现金额', '100');
    await press('确认提现', FADE);
    // The fee and the payout add up to the typed 100: 9.50 + 90.50.
    shows('¥9.50', '¥90.50');
    await press('确认提现', FADE);
    // A wrong password must leave the dialog open, as the right one is typed next without another
    // press on 确认提现.
    await pay('000000');
    expect(toastText()).toBe('支付密码错误');
    await pay('123456');
    // The receipt has taken the place of the form, so going back from it leads to the wallet.
    expect(stack()).toEqual(['TabNav', 'NewBalance', 'ResultDetail']);
    shows('农业银行（5516）', '90.50元');
    await press('去交易记录查看进度>', 20);
    shows('经营收益提现', '农业银行（5516）周建国');
    // The money is still on its way, so the order has no time of arrival to show.
    expect(screen.queryByText('到账时间')).toBeNull();
  });

  test('an unknown outcome closes the password dialog and reads the figures again', async () => {
    await previewWithdrawal('100');
    await press('确认提现', FADE);
    backend.faults.set(APPLY, { never: true });
    await pay('123456');
    // Set once the password has been entered, so that the look at the records after the time-out
    // fails.
    backend.faults.set(CASH_RECORDS, { status: 503 });
    await pass(20_000);
    expect(toastText()).toBe(UNKNOWN);
    expect(screen.queryByText('完成')).toBeNull();
    // 380 less 100: the withdrawal did take place although the app couldn't tell, and the figures
    // read again reveal it.
    shows('待提现经营收益金额：¥ 280');
    expect(requestsTo(APPLY)).toHaveLength(1);
  });

  // One fault gives no answer at all, the other an answer without data. The records can be read
  // here, unlike in the test above, so the app can find the withdrawal and show its receipt.
  test.each([{ never: true }, { nullData: true }])('ends on its receipt in spite of %j', async (fault) => {
    await previewWithdrawal('100');
    await press('确认提现', FADE);
    backend.faults.set(APPLY, fault);
    await pay('123456');
    await pass(20_000);
    shows('提现申请已提交，请耐心等待', '90.50元');
    await press('去交易记录查看进度>', 20);
    shows('经营收益提现', '¥100.00');
  });

  // The user leaves while the request is running. Whether the answer is late or missing, the
  // wallet must come down from 380 to 280.
  test.each([{ late: 3000 }, { never: true }])(
    'shows in the wallet after leaving early: %j',
    async (fault) => {
      await previewWithdrawal('100');
      await press('确认提现', FADE);
      backend.faults.set(APPLY, fault);
      await pay('123456');
      await run(go.back);
      await pass(20_000);
      expect(stack().at(-1)).toBe('NewBalance');
      shows('280.00');
    },
  );

  test('says so when it succeeds after leaving', async () => {
    await previewWithdrawal('100');
    await press('确认提现', FADE);
    backend.faults.set(APPLY, { late: 3000 });
    await pay('123456');
    await run(go.back);
    await pass(3000);
    expect(toastText()).toBe('提现申请已提交，请耐心等待');
  });

  test('money that the bank sends back shows on the return to the wallet', async () => {
    // Withdrawals to this card number are sent back by the simulated bank within the minute that
    // passes below.
    for (const card of backend.records.bankCards) card.bankNo = '6228480462817300000';
    await previewWithdrawal('100');
    await press('确认提现', FADE);
    await pay('123456');
    await pass(60_000);
    // The wallet lies hidden under the receipt, hence `includeHiddenElements`. It still shows 380
    // less 100 and reads the returned money only when it comes to the front.
    expect(screen.getByText('280.00', { includeHiddenElements: true })).toBeTruthy();
    await run(go.back);
    await pass(FADE);
    expect(stack().at(-1)).toBe('NewBalance');
    shows('380.00');
  });

  test('a failed withdrawal never reads as a success', async () => {
    const { payNo } = backend.records.withdrawals.find(({ state }) => state === 'failed')!;
    await openApp({ as: 'creator', at: () => go.push('TransactionDetail', { orderNo: payNo }) });
    shows('提现失败', /收款账户状态异常/);
    expect(screen.queryByText('提现成功')).toBeNull();
  });

  // Goes from the form to the card list and on to the new card's form, then back the same way. The
  // withdrawal form has to stay mounted beneath them to keep the 12.
  test('a first card can be added and picked, and the typed amount stays', async () => {
    await openApp({ as: 'learner', at: () => go.push('Withdrawal') });
    type('提现金额', '12');
    await press('确认提现');
    expect(toastText()).toBe('请选择银行卡');
    await press('请选择银行卡', 20);
    await press('添加银行卡', 20);
    type('姓名', '林晓安');
    type('手机号', '13800000001');
    type('身份证号', '330106199605180026');
    type('银行卡号', '6225880011223344');
    await press('添加', FADE);
    // The first card of a user is sent as the default one.
    expect(requestsTo('/user/bank/add')[0]!.body).toMatchObject({ bankName: '', isDefault: 1 });
    await press(/3344/, FADE);
    expect(stack().at(-1)).toBe('Withdrawal');
    shows('**** **** **** 3344');
    expect(screen.getByDisplayValue('12')).toBeTruthy();
  });
});

test('a card can be made the default, and unbound', async () => {
  await openApp({ as: 'creator', at: () => go.push('BankCard', {}) });
  await press(/6172/, FADE);
  await press('设置默认提现', FADE);
  // `toMatchObject` also compares the length of the list, so the former default must have lost its
  // mark.
  expect(backend.records.bankCards.filter(({ isDefault }) => isDefault)).toMatchObject([{ id: '702' }]);
  await press(/6172/, FADE);
  shows('取消默认提现');
  await press('解除绑定', FADE);
  expect(toastText()).toBe('解绑成功');
  expect(screen.queryByText(/6172/)).toBeNull();
});

// Both deletions are answered 3 seconds late, so the second is pressed while the first is running.
// Each must reach the backend, which leaves one masked number.
test('a slow action on one card does not swallow the next on another', async () => {
  await openApp({ as: 'creator', at: () => go.push('BankCard', {}) });
  backend.faults.set('/user/bank/del', { late: 3000 });
  for (const card of [/6172/, /0000/]) {
    await press(card, FADE);
    await press('解除绑定', FADE);
  }
  await pass(3000);
  expect(screen.getAllByText(/\*{4}/)).toHaveLength(1);
});

describe('the asset records', () => {
  const RECORDS = '/user/account/accountRecords';
  beforeEach(() => openApp({ as: 'creator', at: () => go.push('NewAssetDetail') }));

  test('a late answer changes neither the rows nor the totals of the next tab', async () => {
    // Delays only the answer for the cash tab; by then the coin tab has been chosen. Waiting 3
    // seconds after the last press lets the old answer arrive before the rows and totals are
    // checked.
    backend.faults.set(RECORDS, { late: 3000, once: true });
    await press(tab('现金账户'));
    await press(tab('Quoricoin账户'));
    await press(tab('支出'), 3000);
    shows('经营Quoricoin转出', /^支出：2\d\d\./);
    expect(screen.queryByText(/^收入：|^提现$/)).toBeNull();
  });

  test('selected types apply only once confirmed, and a withdrawal opens its order', async () => {
    const mark = (name: string) => press(screen.getByRole('checkbox', { name }));
    await press(tab('现金账户'), FADE);
    shows('任务奖励-苏州安衡精密制造有限公司');
    await press('类型筛选');
    // Marked but not confirmed: the next press on 类型筛选 closes the panel and the one after opens it
    // afresh, so 充值 must be missing from the request.
    await mark('充值');
    await press('类型筛选');
    await press('类型筛选');
    await mark('提现退回');
    await mark('提现');
    await press('确定', FADE);
    // Entry 0 is the latest request. The types stand in the order in which they were marked.
    expect(requestsTo(RECORDS)[0]!.query).toMatchObject({
      fundType: 'rmb',
      operationTypes: '12,6',
      year: '2026',
      month: '03',
    });
    await press(/提现退回/, 20);
    expect(stack().at(-1)).toBe('TransactionDetail');
  });
});

// The offer for ¥68 brings 70 coins, so the coins rise from 2 to 72 and the income falls from 380
// to 312. The changed balance also moves the choice back to the first offer, which brings 6.
test('a top-up from the income reloads the page and, on leaving, the wallet', async () => {
  backend.records.users.find(({ userId }) => userId === '10002')!.hidden.paymentPwd = digest('123456');
  await openWallet('creator');
  await press('充值', 20);
  await press(screen.getByText('¥68'));
  await press(screen.getByText(/经营收益账户/));
  shows('预计到账70Quoricoin');
  await press('立即充值', FADE);
  await pay('123456');
  shows('72', '（可用¥312）', '预计到账6Quoricoin');
  await press('返回', FADE);
  shows('72.00', '312.00');
});

// `minutes` lists the pause after each top-up that got no answer; `payments` counts the payment
// requests including the last attempt. In the third row the repetition after 50 minutes is sent as
// a second payment, while the one 15 minutes later is recognised as that second payment, so the
// total stays at 2.
test.each([
  ['the same at once isn’t made again', [0], 1],
  ['the same a day later is made', [24 * 60], 2],
  ['the same soon after a second one isn’t made again', [50, 15], 2],
])('after a top-up from the income without an answer, %s', async (_, minutes, payments) => {
  backend.records.users.find(({ userId }) => userId === '10002')!.hidden.paymentPwd = digest('123456');
  await openApp({ as: 'creator', at: () => go.push('GoldCoin', {}) });
  await press(screen.getByText(/经营收益账户/));
  for (const pause of minutes) {
    await press('立即充值', FADE);
    backend.faults.set('/topUp/order/topUpPayNew', { never: true });
    backend.faults.set('/user/account/coinRecord', { status: 503 });
    await pay('123456');
    await pass(20_000);
    // From here on the coin records can be read, so the next attempt can look for the earlier
    // payment.
    backend.faults.clear();
    await pass(pause * 60_000);
  }
  await press('立即充值', FADE);
  await pay('123456');
  await pass(FADE);
  // Success is reported even where the last attempt sent nothing, because the earlier payment was
  // found.
  expect(toastText()).toBe('充值成功');
  expect(requestsTo('/topUp/order/topUpPayNew')).toHaveLength(payments);
});

test('a top-up from the income without an answer isn’t made again after another one', async () => {
  backend.records.users.find(({ userId }) => userId === '10002')!.hidden.paymentPwd = digest('123456');
  await openApp({ as: 'creator', at: () => go.push('GoldCoin', {}) });
  await press(screen.getByText(/经营收益账户/));
  const topUp = async (price: string) => {
    await press(screen.getByText(price));
    await press('立即充值', FADE);
    await pay('123456');
    await pass(20_000);
  };
  // `once` limits the lost answer to the first ¥68; the ¥30 payment gets through normally.
  backend.faults.set('/topUp/order/topUpPayNew', { never: true, once: true });
  backend.faults.set('/user/account/coinRecord', { status: 503 });
  await topUp('¥68');
  backend.faults.clear();
  await topUp('¥30');
  await topUp('¥68');
  // The first ¥68 and the ¥30. The second ¥68 must find its payment although a newer one lies on
  // top of it.
  expect(requestsTo('/topUp/order/topUpPayNew')).toHaveLength(2);
});

test('an empty answer about the coins is a failure that can be retried, not a balance of 0', async () => {
  // The answer arrives, but with null fields, so only the check of its content can tell that it
  // failed.
  backend.faults.set('/qlxCoinRule/coinInfo', { nullFields: true, once: true });
  await openApp({ as: 'learner', at: () => go.push('GoldCoin', {}) });
  shows('--');
  await press('刷新', 20);
  shows('200', '¥68');
});

test('a cash top-up pays by the selected method and calls back', async () => {
  jest.spyOn(alipay, 'pay').mockResolvedValue('done');
  const callBack = jest.fn();
  await openApp({ as: 'learner', at: () => go.push('Recharge', { callBack }) });
  type('充值金额', '30');
  await press('确认充值', FADE);
  await press('支付宝支付');
  await press('立即支付', FADE);
  expect(requestsTo('/pay/topUpPay')).toMatchObject([{ body: { paymentType: 'zhifubao' } }]);
  // The screen has closed, and `[[]]` means exactly one call of `callBack`, without arguments.
  expect([toastText(), stack(), callBack.mock.calls]).toEqual(['支付成功', ['TabNav'], [[]]]);
});

test("an organisation's top-up takes ten vouchers, running uploads included", async () => {
  withMedia();
  await openApp({ as: 'enterprise', at: () => go.push('EnterpriseRecharge', {}) });
  await press(/合同编号/, FADE);
  await press(/员工安全培训合同/, FADE);
  await press(/渠道/, FADE);
  await press('支付宝', FADE);
  type('请输入账户', 'finance@anheng.example');
  type('充值金额', '500');
  // Each upload takes 15 seconds and the ten are started within about 6, so all are still running
  // when the loop ends. The button must be gone by then, which shows that running uploads count
  // towards the limit.
  backend.faults.set('/media', { late: 15_000 });
  for (let count = 0; count < 10; count++) {
    await press('上传凭证', 300);
    await press('相册', 300);
  }
  expect(screen.queryByLabelText('上传凭证')).toBeNull();
  await pass(15_000);
  // Removing one of the ten makes room, and the new upload is again unfinished when 提交订单 is
  // pressed. No order may reach the backend yet.
  await press('删除凭证3');
  await press('上传凭证', 300);
  await press('相册', 300);
  await press('提交订单');
  expect(backend.records.offlineTopUps).toEqual([]);
  await pass(15_000);
  await press('删除凭证3');
  await press('提交订单', FADE);
  expect(toastText()).toBe('提交成功');
  // Nine vouchers are left after the second removal. The amount is kept in cents, so the typed 500
  // becomes 50,000.
  expect(backend.records.offlineTopUps).toMatchObject([
    { amount: 50_000, channel: '支付宝', vouchers: { length: 9 } },
  ]);
  // The top-up is credited some time after the order, so the clock moves on before the records are
  // opened.
  await pass(20_000);
  await run(() => go.push('NewAssetDetail'));
  await pass(20);
  await press(tab('机构账户'), FADE);
  shows('+500.00');
});

// `text` selects which password is changed and also names the test. The two kinds have different
// rules: a payment password takes six digits, a login password needs letters as well as digits. A
// well-formed new password still fails if the old one is wrong.
test.each([
  ['修改支付密码', '123456', 'abcdef', '请输入6位支付密码'],
  ['修改支付密码', '000000', '654321', '旧密码错误'],
  ['修改支付密码', '123456', '654321', '修改成功'],
  ['修改登录密码', 'quorilex1', '12345678', '密码必须是8~20位且包含数字、字母'],
  ['修改登录密码', 'quorilex1', 'safe-2026', '修改成功'],
] as const)('%s from %s to %s says %s', async (text, old, password, message) => {
  await openApp({ as: 'learner', at: () => go.push('SetPwd', { text }) });
  type('请输入旧密码', old);
  type('请输入新密码', password);
  await press('提交');
  expect(toastText()).toBe(message);
});
