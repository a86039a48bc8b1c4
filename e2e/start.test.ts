import assert from 'node:assert/strict';
import { road } from './road';

const paths = ({ requests }: { requests: { path: string }[] }) => requests.map(({ path }) => path);

road('first and second start', async ({ page, backend, url }) => {
  await page.getByRole('button', { name: '同意' }).click();
  for (const _ of [1, 2]) {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(390, 0);
    await page.waitForTimeout(600);
  }
  await page.getByRole('button', { name: '立即体验' }).click();
  await page.getByRole('tab', { name: '发现' }).waitFor();
  assert.ok(!paths(backend).includes('/advert/launchPageAd'));

  await page.reload();
  await page.getByRole('button', { name: '跳过广告3' }).waitFor();
  await page.getByRole('tab', { name: '发现' }).waitFor();

  // A tap on the advert opens its page, and "back" leads to the tabs.
  await page.reload();
  await page.getByLabel('广告', { exact: true }).click();
  await page.waitForURL(/MyWebView/);
  await page.goBack();
  await page.waitForURL(`${url}/`);
});

road('an address after the ordinary start', async ({ page, url }) => {
  await page.evaluate(() => {
    localStorage.setItem('SHOW_APP_GUIDANCE', '"1"');
    localStorage.setItem('urlState', '"yes"');
  });
  await page.goto(`${url}/ArticleDetail?comboId=88`);
  await page.getByRole('button', { name: /跳过广告/ }).click();
  await page.getByText('ArticleDetail').waitFor();
  assert.equal(new URL(page.url()).search, '?comboId=88');
  await page.getByRole('button', { name: '返回' }).last().click();
  await page.getByRole('tab', { name: '发现' }).waitFor();
  assert.equal(new URL(page.url()).pathname, '/');

  await page.goto(`${url}/?from=sms&id=99`);
  await page.getByRole('button', { name: /跳过广告/ }).click();
  await page.waitForURL(/ArticleDetail\?comboId=99/);
});
