/*
 * Checks where the browser's back button leads after a step that is meant to happen once: behind
 * the first-run guide or a finished login it must reach the home page, not the step itself.
 */
import assert from 'node:assert/strict';
import { journey, openApp, PHONES } from './journey';
import { openTab, press, submitPassword } from './steps';

journey('back skips the guide when the first run began with a link', async (app) => {
  const { page, url } = app;
  await page.goto(`${url}/ArticleDetail?comboId=3001`);
  await press(app, '同意');
  await press(app, '立即体验');
  await page.waitForURL(/ArticleDetail/);
  await page.goBack();
  await page.getByRole('tab', { name: '发现' }).waitFor();
  assert.equal(page.url(), `${url}/`);
});

journey('back skips a finished login that was reloaded midway', async (app) => {
  const { page, url } = app;
  await openApp(app);
  await press(app, '知道了');
  await openTab(app, '个人中心');
  await press(app, '密码登录');
  await page.waitForURL(/NewPwdLogin/);
  await page.reload();
  await submitPassword(app, PHONES.learner);
  await page.waitForURL(`${url}/`);
  await page.goBack();
  await page.waitForURL(`${url}/`);
  // The address is the same before and after going back, so the visible tab is the real proof.
  await page.getByRole('tab', { name: '发现' }).waitFor();
});
