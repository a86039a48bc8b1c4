import assert from 'node:assert/strict';
import { API_HOST } from '@/base/config';
import { journey, openApp } from './journey';

journey('a trial plays to its limit and leaves the full screen', async (app) => {
  const { page, backend } = app;
  const body = JSON.stringify({ loginNo: '13800000001', password: '4d88b77b595fb7420939b4db21aa5eff' });
  const login = await backend.answer(new Request(`${API_HOST}/login/phoneAndPwd`, { method: 'POST', body }));
  await openApp(app, '/VideoDetail?courseId=2205', (await login.json()).data);
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  await press('试看');
  const startedAt = Date.now();
  await press('显示播放控件');
  await press('全屏');
  await page.getByRole('button', { name: '退出全屏' }).waitFor();
  await page.getByText('点击可重复试看').waitFor({ timeout: 20_000 });

  assert.ok(Date.now() - startedAt > 9000);
  assert.equal(await page.locator('video').count(), 0);
  await page.getByRole('tab', { name: '简介' }).click();
  assert.equal(await page.locator('.landscape').count(), 0);
  assert.ok(!backend.requests.some(({ path }) => path.endsWith('/lookOver')));
});
