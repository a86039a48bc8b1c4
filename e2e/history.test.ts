import assert from 'node:assert/strict';
import { journey, openApp } from './journey';

journey('back skips the guide when the first run began with a link', async ({ page, url }) => {
  await page.goto(`${url}/ArticleDetail?comboId=3001`);
  await page.getByRole('button', { name: '同意' }).click();
  await page.getByRole('button', { name: '立即体验' }).click();
  await page.waitForURL(/ArticleDetail/);
  await page.goBack();
  await page.getByRole('tab', { name: '发现' }).waitFor();
  assert.equal(page.url(), `${url}/`);
});

journey('back skips a finished login that was reloaded midway', async (app) => {
  const { page, url } = app;
  await openApp(app);
  await page.getByRole('button', { name: '知道了' }).click();
  await page.getByRole('tab', { name: '个人中心' }).click();
  await page.getByRole('button', { name: '密码登录' }).click();
  await page.waitForURL(/NewPwdLogin/);
  await page.reload();
  await page.getByPlaceholder('手机号/用户名').fill('13800000001');
  await page.getByPlaceholder('密码').fill('quorilex1');
  await page.getByRole('checkbox').last().click();
  await page.getByRole('button', { name: '同意协议并登录' }).click();
  await page.waitForURL(`${url}/`);
  await page.goBack();
  await page.waitForURL(`${url}/`);
  await page.getByRole('tab', { name: '发现' }).waitFor();
});
