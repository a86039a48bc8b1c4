import assert from 'node:assert/strict';
import { openApp, journey } from './journey';

journey(
  'a login returns to the screen that asked for it, and lasts until the server ends it',
  async (app) => {
    const { page, backend, url } = app;
    await openApp(app);
    await page.getByRole('button', { name: '知道了' }).click();
    await page.getByRole('tab', { name: '创作中心' }).click();
    await page.getByRole('checkbox').click();
    await page.getByRole('button', { name: '微信登录' }).click();
    await page.getByRole('button', { name: '以新朋友的身份同意' }).click();

    await page.getByPlaceholder('手机号').fill('13800000005');
    await page.getByRole('button', { name: '获取验证码' }).click();
    await page.getByPlaceholder('验证码').fill('123456');
    await page.getByRole('button', { name: '完成' }).click();
    await page.waitForURL(`${url}/CreationCenter`);

    // The login survives a reload, until the server ends it.
    await page.reload();
    await page.getByRole('tab', { name: '个人中心' }).waitFor();
    backend.faults.set('/login/refresh', { endLogin: true, once: true });
    await page.getByRole('tab', { name: '个人中心' }).click();
    await page.getByText('登录已失效，请重新登录').waitFor();
    await page.waitForURL(`${url}/Login`);
    assert.equal(await page.evaluate(() => localStorage.getItem('USER_INFO')), null);

    // "Back" skips the screens of a finished login.
    await page.getByRole('button', { name: '密码登录' }).click();
    await page.getByPlaceholder('手机号/用户名').fill('13800000001');
    await page.getByPlaceholder('密码').fill('quorilex1');
    await page.getByRole('checkbox').last().click();
    await page.getByRole('button', { name: '同意协议并登录' }).click();
    await page.waitForURL(`${url}/Mine`);
    await page.getByText('登录成功').waitFor({ state: 'hidden' });
    await page.goBack();
    assert.doesNotMatch(page.url(), /Login/);
  },
);
