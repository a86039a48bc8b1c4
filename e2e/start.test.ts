/*
 * Checks what the app shows as it starts: the guide on a first start and an advert on a later one,
 * a screen opened by a link, and a screen whose code arrives late. The last test holds back
 * requests for some of the code, so it can look at the loading state for as long as it needs.
 */
import assert from 'node:assert/strict';
import { journey, openApp } from './journey';
import { passFirstStart, press, see } from './steps';

const paths = ({ requests }: { requests: { path: string }[] }) => requests.map(({ path }) => path);

journey('first and second start', async (app) => {
  const { page, backend, url } = app;
  await passFirstStart(app);
  await page.getByRole('tab', { name: '发现' }).waitFor();
  // On a first start the launch advert must not even be requested, let alone shown.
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

journey('a link opens its screen above the tabs', async (app) => {
  const { page, url } = app;
  await openApp(app, '/ArticleDetail?comboId=3001');
  await press(app, '返回');
  await page.getByRole('tab', { name: '发现' }).waitFor();
  assert.equal(new URL(page.url()).pathname, '/');

  await page.goto(`${url}/?from=sms&id=3002`);
  await page.waitForURL(/ArticleDetail\?comboId=3002/);
  // Objects inherit a property called constructor, so a plain lookup by route name would find
  // something under it. It has to count as unknown, just like Nowhere.
  for (const name of ['Nowhere', 'constructor']) {
    await page.goto(`${url}/${name}`);
    await page.getByText('没有这个页面').waitFor();
    await page.getByRole('tab', { name: '发现' }).waitFor();
  }
});

journey(
  'a screen whose code is late shows a way back, and loads all of its code side by side',
  async (app) => {
    const { page } = app;
    await openApp(app, '', 'learner');
    // Each held request adds its resolver here, and none goes on until the loop near the end calls
    // them.
    const release: (() => void)[] = [];
    await page.route(/__common-/, async (route) => {
      await new Promise<void>((resolve) => release.push(resolve));
      await route.continue();
    });
    // Registered before the reload, so the response can't slip by unseen. It must arrive while the
    // common code is still held: if the screen's own code were requested only after that, the
    // await below would time out.
    const ownCode = page.waitForResponse(/\/Search-/);
    const loading = page.getByText('页面加载中…');
    await page.reload();
    // The home page shows the same text until it has loaded.
    await see(app, '为你推荐');
    await loading.waitFor({ state: 'detached' });
    await press(app, /^搜索/);
    await ownCode;
    await loading.waitFor();
    await press(app, '返回');
    await loading.waitFor({ state: 'detached' });
    // Now only the shared code is missing.
    await press(app, /^搜索/);
    await loading.waitFor();
    release.forEach((resolve) => resolve());
    await page.getByText('热门搜索').waitFor();
  },
);
