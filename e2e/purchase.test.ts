/*
 * Buys a package with too few coins and no payment password, so one purchase passes through the
 * top-up, the setting of the password and a wrong entry.
 */
import assert from 'node:assert/strict';
import { balanceOf } from '../backend/domain/ledger';
import { findOwnership } from '../backend/domain/ownership';
import { journey, openApp } from './journey';
import {
  doublePress,
  leavePaymentResult,
  pay,
  placeOrder,
  press,
  see,
  setPaymentPassword,
  topUpWithWeChat,
} from './steps';

journey('from a short balance without a payment password to the owned package', async (app) => {
  const { page, backend } = app;
  await openApp(app, '/PackageDetail?comboId=5004', 'creator');

  await placeOrder(app);
  await topUpWithWeChat(app, 30);
  await page.getByText('可用Quoricoin 32 枚').waitFor();

  await press(app, '立即支付');
  await setPaymentPassword(app);
  await pay(app, '000000');
  await page.getByText('支付密码错误').waitFor();
  await page.getByLabel('支付密码', { exact: true }).fill('123456');
  await doublePress(app, '完成');
  await page.waitForURL(/PaymentResult/);
  // The balance was 32.00 after the top-up, and one payment of 29.80 leaves 2.20. Neither the
  // wrong password nor the double press may take more.
  assert.equal(balanceOf(backend.records, '10002', 'coins'), 3200 - 2980);
  assert.ok(findOwnership(backend.records, '10002', '5004'));

  await leavePaymentResult(app);
  await see(app, /已学\s*0\s*次/);
  await page.goBack();
  // Going back must skip the pages of the finished purchase.
  assert.doesNotMatch(page.url(), /Confirmation|PaymentResult/);
});
