import assert from 'node:assert/strict';
import { journey, openApp } from './journey';

journey('from the enterprise catalogue through the cart to a purchase order', async (app) => {
  const { page, backend, url } = app;
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  await openApp(app, '/Login');
  await button('密码登录').click();
  await page.getByPlaceholder('手机号/用户名').fill('13800000003');
  await page.getByPlaceholder('密码').fill('quorilex1');
  await page.getByRole('checkbox').last().click();
  await button('同意协议并登录').click();
  await button('企业账号').click();
  await page.waitForFunction(() => localStorage.getItem('USER_INFO')?.includes('enterprise'));

  const identities = new Set<string>();
  page.on('request', (request) => {
    const { userid, token } = request.headers();
    if (request.url().includes('/course/api/')) identities.add(`${userid} ${token?.split('.')[2]}`);
  });
  await page.goto(`${url}/EnterpriseCourse`);
  await page.getByRole('button', { name: '加入购物车' }).first().click();
  await button('购物车，4件').click();
  await page.waitForURL(/ShoppingCart/);
  await page.reload();

  await page.getByRole('checkbox', { name: '新员工入职安全套餐' }).click();
  await button('结算 (1)').click();
  await page.getByPlaceholder('请输入订单金额').fill('1000');
  await page.getByText('采购订单数量不可低于5').click();
  await page.getByText('优惠总金额：218').waitFor();
  await button('确定').click();

  await button(/合同编号/).click();
  await button(/员工安全培训合同/).click();
  await button(/开票科目/).click();
  await button(/培训费/).click();
  await button(/开始时间/).click();
  await button('确定').click();
  await button(/结束时间/).click();
  const nextYear = page.getByRole('radio', { name: String(new Date().getFullYear() + 1) }).last();
  await page.getByRole('dialog').nth(1).waitFor({ state: 'hidden' });
  await nextYear.click();
  await nextYear.and(page.locator('[aria-checked=true]')).waitFor();
  await button('确定').click();
  // The cursor is still in the field.
  await page.getByLabel('服务费', { exact: true }).fill('12.5');
  await button('提交订单').click();
  await page.getByText('采购成功').waitFor();
  assert.ok(!backend.records.cartLines.some(({ comboId }) => comboId === '5006'));

  const { orderNo } = backend.records.companyOrders[0]!;
  for (const route of ['PurchaseOrder', 'OrderManagement']) {
    await page.goto(`${url}/${route}`);
    await button(new RegExp(`${orderNo}.*1012\\.5`)).waitFor();
  }
  assert.deepEqual([...identities], ['10003 enterprise']);
});
