import assert from 'node:assert/strict';
import { mock } from 'node:test';
import { journey, openApp, PHONES } from './journey';
import { openLogin, press, signInWithCode } from './steps';

// The backend runs in this process and locks teen mode at night, so its clock starts at ten in the morning.
const realNow = Date.now;
const shift = new Date().setHours(10, 0, 0) - realNow();
mock.method(Date, 'now', () => realNow() + shift);

journey('teen mode is left only with the guardian password', async (app) => {
  const { page, backend, url } = app;
  const enter = async (digits: string, confirm: string) => {
    await page.getByLabel('6位数字').fill(digits);
    // A quicker tap on the same button would count as a double tap.
    await page.waitForTimeout(400);
    await press(app, confirm);
  };
  const tabBar = page.getByRole('tab', { name: '发现' });
  const expectTeenHome = async () => {
    await page.getByRole('tab', { name: '校园' }).waitFor();
    assert.equal(await tabBar.count(), 0);
  };

  await page.clock.install();
  await openApp(app);
  await openLogin(app);
  await signInWithCode(app, PHONES.newcomer);
  await press(app, '青少年模式');
  await page.getByRole('checkbox', { name: '我已同意' }).click();
  await press(app, '启用青少年模式');
  await enter('135790', '下一步');
  backend.faults.set('/login/refresh', { status: 500 });
  await enter('135790', '下一步');
  await press(app, '进入青少年模式首页');
  await expectTeenHome();

  await page.reload();
  await expectTeenHome();
  await page.goto(`${url}/ShoppingCart`);
  await expectTeenHome();
  await page.goBack();
  await expectTeenHome();

  // Each minute is reported; the server refuses the first one beyond the limit.
  const { hidden } = backend.records.users.find(({ phoneNo }) => phoneNo === PHONES.newcomer)!;
  for (let code = '0000'; code === '0000';) {
    const report = page.waitForResponse(/addUseTime/);
    await page.clock.fastForward(60_000);
    code = (await (await report).json()).returnCode;
  }
  assert.equal(hidden.use?.seconds, 40 * 60);
  await page.getByText('您今天的使用时长已累计40分钟，如继续使用请退出青少年模式').waitFor();
  await page.goto(`${url}/PostVideo?courseId=2201`);
  await press(app, '退出青少年模式');

  await enter('111111', '确定');
  await page.getByText('监护密码错误').waitFor();
  await enter('135790', '确定');
  await tabBar.waitFor();
  await page.reload();
  await tabBar.waitFor();
});
