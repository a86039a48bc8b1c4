import assert from 'node:assert/strict';
import { DESKTOP, journey, openApp } from './journey';

journey(
  'an article scrolls by dragging its text, down to the last comment',
  async (app) => {
    const { page } = app;
    await openApp(app, '/ArticleDetail?comboId=3001');
    const phone = page.frameLocator('iframe');
    const text = phone.frameLocator('iframe').getByText('三步就够');
    const top = async () => (await text.boundingBox())!.y;
    // The comments render once the text has been measured.
    await phone.getByText('看点评论').waitFor();

    const before = await top();
    await page.mouse.move(640, 500);
    await page.mouse.down();
    await page.mouse.move(640, 300, { steps: 5 });
    await page.mouse.up();
    assert.ok((await top()) < before - 150);

    const end = phone.getByText('我是有底线的');
    while (!(await end.isVisible())) {
      await page.mouse.wheel(0, 2000);
      await page.waitForTimeout(100);
    }
    assert.equal(await phone.getByText('希望出一篇讲出租屋用电的。').count(), 1);
  },
  DESKTOP,
);

const HOSTILE = `<style>b { color: rgb(1, 2, 3) }</style><b>正文</b>
<img src="/media/cover/storm.jpg"><video src="/media/video/sample.mp4"></video>
<img src="/missing.jpg" onerror="fetch('/stolen?handler')"><script>fetch('/stolen?script')</script>
<svg onload="fetch('/stolen?svg')"></svg><meta http-equiv="refresh" content="0;url=/stolen?refresh">
<iframe src="/stolen?frame"></iframe><iframe srcdoc="<script>top.location = '/stolen?top'</script>"></iframe>
<form action="/stolen"><input name="attributes"><button>提交</button></form><a href="/stolen?link">链接</a>
<div><template shadowrootmode="open"><a href="/stolen?shadow">影子</a></template></div>`;

journey('an article keeps its look, but runs no script and can’t replace its page', async (app) => {
  const { page, backend } = app;
  const requests: string[] = [];
  page.on('request', (request) => requests.push(request.url()));
  backend.records.information.find(({ informationId }) => informationId === '3001')!.content = HOSTILE;
  await openApp(app, '/ArticleDetail?comboId=3001');
  const text = page.frameLocator('iframe');
  const colour = await text.getByText('正文').evaluate((node) => getComputedStyle(node).color);
  assert.equal(colour, 'rgb(1, 2, 3)');
  for (const name of ['提交', '链接']) await text.getByText(name).dispatchEvent('click');
  for (const selector of ['img', 'video'])
    await text
      .locator(selector)
      .first()
      .evaluate((node) => node.getBoundingClientRect().height > 100 || Promise.reject());
  await page.waitForTimeout(500);
  assert.equal(await text.getByText('影子').count(), 0);
  assert.deepEqual(
    requests.filter((address) => address.includes('stolen')),
    [],
  );
});
