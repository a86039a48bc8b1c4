/*
 * Plays a course's trial in full screen and checks what is left when it stops.
 */
import assert from 'node:assert/strict';
import { journey, openApp } from './journey';
import { openTab, press } from './steps';

journey('a trial plays to its limit and leaves the full screen', async (app) => {
  const { page, backend } = app;
  await openApp(app, '/VideoDetail?courseId=2205', 'learner');

  await press(app, '试看');
  const startedAt = Date.now();
  await press(app, '显示播放控件');
  await press(app, '全屏');
  await page.getByRole('button', { name: '退出全屏' }).waitFor();
  await page.getByText('点击可重复试看').waitFor({ timeout: 20_000 });

  // Catches a trial that is cut short: it must last over nine seconds.
  assert.ok(Date.now() - startedAt > 9000);
  assert.equal(await page.locator('video').count(), 0);
  await openTab(app, '简介');
  assert.equal(await page.locator('.landscape').count(), 0);
  // A trial must not be reported as a finished lesson.
  assert.ok(!backend.requests.some(({ path }) => path.endsWith('/lookOver')));
});
