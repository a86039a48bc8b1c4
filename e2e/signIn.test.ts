/*
 * Follows a login from a tab that asks for one back to that tab, through a reload, and on to its
 * end by the server, after which a password login must lead to Mine. The page's address and the
 * stored USER_INFO tell where things stand.
 */
import assert from 'node:assert/strict';
import { journey, openApp, PHONES } from './journey';
import { enterSmsCode, openTab, press, signInWithWeChat, submitPassword } from './steps';

journey(
  'a login returns to the screen that asked for it, and lasts until the server ends it',
  async (app) => {
    const { page, backend, url } = app;
    await openApp(app);
    await press(app, '知道了');
    await openTab(app, '创作中心');
    await signInWithWeChat(app);
    await enterSmsCode(app, PHONES.newcomer);
    await press(app, '完成');
    await page.waitForURL(`${url}/CreationCenter`);

    // The login survives a reload, until the server ends it.
    await page.reload();
    await page.getByRole('tab', { name: '个人中心' }).waitFor();
    // Set only once the reloaded page shows its tabs, so the reload is checked with the login
    // intact and the tab press below meets the fault.
    backend.faults.set('/login/refresh', { endLogin: true, once: true });
    await openTab(app, '个人中心');
    await page.getByText('登录已失效，请重新登录').waitFor();
    await page.waitForURL(`${url}/Login`);
    assert.equal(await page.evaluate(() => localStorage.getItem('USER_INFO')), null);

    // "Back" skips the screens of a finished login.
    await press(app, '密码登录');
    await submitPassword(app, PHONES.learner);
    await page.waitForURL(`${url}/Mine`);
    await page.getByText('登录成功').waitFor({ state: 'hidden' });
    await page.goBack();
    assert.doesNotMatch(page.url(), /Login/);
  },
);
