import assert from 'node:assert/strict';
import { balanceOf } from '../backend/domain/ledger';
import { findOwnership } from '../backend/domain/ownership';
import { journey, openApp } from './journey';

journey('from a short balance without a payment password to the owned package', async (app) => {
  const { page, backend, url } = app;
  const login = await fetch(`${url}/course/api/login/phoneAndPwd`, {
    method: 'POST',
    body: JSON.stringify({ loginNo: '13800000002', password: '4d88b77b595fb7420939b4db21aa5eff' }),
  });
  await openApp(app, '/PackageDetail?comboId=5004', (await login.json()).data);
  const button = (name: string | RegExp) => page.getByRole('button', { name }).last();
  const enter = async (digits: string) => {
    await page.getByLabel('支付密码', { exact: true }).fill(digits);
    await button('完成').click();
  };

  await button('立即购买').click();
  await button('确定').click();
  await button('提交订单').click();

  await page.getByRole('radio', { name: /¥30/ }).click();
  await button('确认充值¥30').click();
  await page.getByRole('dialog', { name: /微信/ }).getByRole('button', { name: '立即支付' }).click();
  await page.getByText('可用Quoricoin 32 枚').waitFor();

  await button('立即支付').click();
  await enter('135790');
  await page.getByText('请再次填写确认').waitFor();
  await enter('135790');
  await page.getByText('设置成功').waitFor();

  await button('立即支付').click();
  await page.getByText('请输入支付密码').waitFor();
  await enter('000000');
  await page.getByText('支付密码错误').waitFor();
  await page.getByLabel('支付密码', { exact: true }).fill('135790');
  await button('完成').dblclick();
  await page.waitForURL(/PaymentResult/);
  assert.equal(balanceOf(backend.records, '10002', 'coins'), 3200 - 2980);
  assert.ok(findOwnership(backend.records, '10002', '5004'));

  // The purchase has also completed a task, whose popup comes first.
  await page.getByText('获得补贴').waitFor();
  await button('关闭').click();
  await button('知道了').click();
  await page.waitForURL(/PackageDetail/);
  await page
    .getByText(/已学\s*0\s*次/)
    .first()
    .waitFor();
  await page.goBack();
  assert.doesNotMatch(page.url(), /Confirmation|PaymentResult/);
});
