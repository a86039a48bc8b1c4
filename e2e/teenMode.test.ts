import assert from 'node:assert/strict';
import { mock } from 'node:test';
import { journey, openApp } from './journey';

// The backend runs in this process and locks teen mode at night, so its clock starts at ten in the morning.
const realNow = Date.now;
const shift = new Date().setHours(10, 0, 0) - realNow();
mock.method(Date, 'now', () => realNow() + shift);

journey('teen mode is left only with the guardian password', async (app) => {
  const { page, backend, url } = app;
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  const enter = async (digits: string, confirm: string) => {
    await page.getByLabel('6位数字').fill(digits);
    await button(confirm).click();
  };
  const tabBar = page.getByRole('tab', { name: '发现' });
  const expectTeenHome = async () => {
    await page.getByRole('tab', { name: '校园' }).waitFor();
    assert.equal(await tabBar.count(), 0);
  };

  const login = await fetch(`${url}/course/api/login/phoneAndPwd`, {
    method: 'POST',
    body: JSON.stringify({ loginNo: '13800000001', password: '4d88b77b595fb7420939b4db21aa5eff' }),
  });
  await page.clock.install();
  await openApp(app, '/Teenagers', (await login.json()).data);
  await page.getByRole('checkbox', { name: '我已同意' }).click();
  await button('启用青少年模式').click();
  await enter('135790', '下一步');
  backend.faults.set('/login/refresh', { status: 500 });
  await enter('135790', '下一步');
  await button('进入青少年模式首页').click();
  await expectTeenHome();

  await page.reload();
  await expectTeenHome();
  await page.goto(`${url}/ShoppingCart`);
  await expectTeenHome();
  await page.goBack();
  await expectTeenHome();

  backend.records.users.find(({ userId }) => userId === '10001')!.hidden.use!.seconds = 40 * 60;
  await page.clock.fastForward(60_000);
  await page.getByText('您今天的使用时长已累计40分钟，如继续使用请退出青少年模式').waitFor();
  await page.goto(`${url}/PostVideo?courseId=2201`);
  await button('退出青少年模式').click();

  await enter('111111', '确定');
  await page.getByText('监护密码错误').waitFor();
  await enter('135790', '确定');
  await tabBar.waitFor();
  await page.reload();
  await tabBar.waitFor();
});
