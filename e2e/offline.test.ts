/*
 * Cuts the connection at chosen moments and checks that the app carries on. What a screen needs
 * later must have arrived before the cut, so the tests wait for certain responses first, and each
 * wait is set up before the action that causes the request.
 */
import assert from 'node:assert/strict';
import { findOwnership } from '../backend/domain/ownership';
import { journey, openApp } from './journey';
import { enterPaymentPassword, openTab, placeOrder, press, see } from './steps';

journey('a user can sign out without a connection', async (app) => {
  const { page } = app;
  await openApp(app, '/Mine', 'learner');
  // The confirmation dialog's code is loaded on demand, so signing out has to wait for it while
  // there is still a connection.
  const dialog = page.waitForResponse(/NoticeCard/);
  await press(app, '设置');
  await dialog;
  await page.context().setOffline(true);
  await press(app, '退出');
  await press(app, '确定');
  await see(app, '登录/注册');
});

journey('icons and covers that failed load again when the connection returns', async (app) => {
  const { page } = app;
  const pictures = /\.(png|jpg)$/;
  await page.route(pictures, (route) => route.abort());
  // Resolves to the failed request itself, whose address is used again at the end.
  const failed = (url: RegExp) => page.waitForEvent('requestfailed', (request) => url.test(request.url()));
  const bothFailed = () => Promise.all([failed(/tab_icon_find/), failed(/media.*jpg/)]);
  const failures = bothFailed();
  await openApp(app, '', 'learner');
  const requests = await failures;
  // Going offline before the block is lifted leaves no moment in which a retry could succeed too
  // early.
  await page.context().setOffline(true);
  await page.unroute(pictures);
  // The system says that the network is back before it is.
  await page.route('**', (route) => route.abort());
  const failuresAgain = bothFailed();
  await page.context().setOffline(false);
  await failuresAgain;
  await page.unroute('**');
  // Waits for the very addresses that failed at first, so other pictures can't satisfy the check.
  const answers = requests.map((request) => page.waitForResponse(request.url()));
  await openTab(app, '看点');
  await Promise.all(answers);
});

journey('a payment ends on its own page even if the connection is lost right after it', async (app) => {
  const { page, backend } = app;
  await openApp(app, '/PackageDetail?comboId=5004', 'learner');
  // The code of the result page must be there before the payment, as it can't be fetched
  // afterwards.
  const resultPage = page.waitForResponse(/PaymentResult/);
  await placeOrder(app);
  await resultPage;
  await press(app, '立即支付');
  await see(app, '请输入支付密码');
  const paid = page.waitForResponse(/comboPay/);
  await enterPaymentPassword(app);
  await paid;
  await page.context().setOffline(true);
  await see(app, '支付结果');
  assert.ok(findOwnership(backend.records, '10001', '5004'));
});
