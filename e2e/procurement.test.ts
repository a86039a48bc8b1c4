/*
 * Takes an enterprise account from the catalogue to a submitted purchase order and then finds that
 * order in two lists. The cart, the form and the pickers build on each other in this order, while
 * a listener notes the identity sent with each API request along the way.
 */
import assert from 'node:assert/strict';
import { journey, openApp, PHONES } from './journey';
import { back, button, openLogin, openTab, press, submitPassword, tap } from './steps';

journey('from the enterprise catalogue through the cart to a purchase order', async (app) => {
  const { page, backend } = app;
  await openApp(app);
  await openLogin(app);
  await press(app, '密码登录');
  await submitPassword(app, PHONES.enterprise);
  await button(app, /企业账号/).waitFor();

  // Collects the user id and the third part of the token from here on. A set keeps one entry per
  // identity, so a single request with another one would show up in the last check.
  const identities = new Set<string>();
  page.on('request', (request) => {
    const { userid, token } = request.headers();
    if (request.url().includes('/course/api/')) identities.add(`${userid} ${token?.split('.')[2]}`);
  });
  await press(app, /企业账号/);
  // Turns off the reminder about real-name verification.
  await tap(app, '不再提醒');
  await press(app, '关闭');

  await press(app, /^企业课程采购/);
  await page.getByRole('button', { name: '加入购物车' }).first().click();
  await press(app, '购物车，4件');
  await page.waitForURL(/ShoppingCart/);
  // The app starts afresh on the cart page, so the enterprise identity must outlive a reload.
  await page.reload();

  await page.getByRole('checkbox', { name: '新员工入职安全套餐' }).click();
  await press(app, '结算 (1)');
  await page.getByPlaceholder('请输入订单金额').fill('1000');
  // A click on this text takes the focus out of the amount field before the discount is read.
  await page.getByText('采购订单数量不可低于5').click();
  await page.getByText('优惠总金额：218').waitFor();
  await press(app, '确定');

  await press(app, /合同编号/);
  await press(app, /员工安全培训合同/);
  await press(app, /开票科目/);
  await press(app, /培训费/);
  await press(app, /开始时间/);
  await press(app, '确定');
  await press(app, /结束时间/);
  // The year comes from the browser, whose time zone may differ from that of the test process.
  const year = await page.evaluate(() => new Date().getFullYear() + 1);
  const nextYear = page.getByRole('radio', { name: String(year) }).last();
  // The picker for the start may still be closing, so the second dialog must be gone before a year
  // is clicked.
  await page.getByRole('dialog').nth(1).waitFor({ state: 'hidden' });
  await nextYear.click();
  // The year must be marked as chosen before the picker is confirmed.
  await nextYear.and(page.locator('[aria-checked=true]')).waitFor();
  await press(app, '确定');
  // The cursor is still in the field.
  await page.getByLabel('服务费', { exact: true }).fill('12.5');
  await press(app, '提交订单');
  await page.getByText('采购成功').waitFor();
  assert.ok(!backend.records.cartLines.some(({ comboId }) => comboId === '5006'));

  const { orderNo } = backend.records.companyOrders[0]!;
  // The number and the sum must be in the same button: 1000 for the order and 12.5 for the service
  // make 1012.5.
  const expectOrderIn = async (route: RegExp) => {
    await page.waitForURL(route);
    await button(app, new RegExp(`${orderNo}.*1012\\.5`)).waitFor();
  };
  await press(app, '知道了');
  await openTab(app, '个人中心');
  await press(app, '订单管理');
  await expectOrderIn(/OrderManagement/);
  await back(app);

  // Only a message leads to the list of purchase orders.
  await press(app, /^消息中心/);
  await openTab(app, '系统');
  await press(app, /采购订单已提交/);
  await expectOrderIn(/PurchaseOrder/);
  assert.deepEqual([...identities], ['10003 enterprise']);
});
