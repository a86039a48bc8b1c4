/*
 * Checks in a real browser how an article's HTML behaves inside the app: scrolling, isolation and
 * layout. The article renders in an iframe of its own, which the tests reach through frame
 * locators. Except for the first, the tests replace the content of article 3001 in the backend's
 * records before opening it, since the page loads what is stored at that moment.
 */
import assert from 'node:assert/strict';
import { DESKTOP, journey, openApp } from './journey';

journey(
  'an article scrolls by dragging its text, down to the last comment',
  async (app) => {
    const { page } = app;
    await openApp(app, '/ArticleDetail?comboId=3001');
    // On the desktop the app itself sits in an iframe, so the article's text is two frames deep.
    const phone = page.frameLocator('iframe');
    const text = phone.frameLocator('iframe').getByText('三步就够');
    // The position in the page, which falls as the article scrolls up.
    const top = async () => (await text.boundingBox())!.y;
    // The comments render once the text has been measured.
    await phone.getByText('看点评论').waitFor();

    const before = await top();
    await page.mouse.move(640, 500);
    await page.mouse.down();
    await page.mouse.move(640, 300, { steps: 5 });
    await page.mouse.up();
    // The drag covers 200 pixels; 50 of them may be lost before it counts as scrolling.
    assert.ok((await top()) < before - 150);

    const end = phone.getByText('我是有底线的');
    // More comments may load on the way, so it keeps scrolling until the end marker is in view.
    while (!(await end.isVisible())) {
      await page.mouse.wheel(0, 2000);
      await page.waitForTimeout(100);
    }
    // Exactly one, so paging has neither dropped nor repeated the comment.
    assert.equal(await phone.getByText('希望出一篇讲出租屋用电的。').count(), 1);
  },
  DESKTOP,
);

/**
 * Nearly every trick here asks for an address with `stolen` in it, so one filter over the requests
 * finds whichever got through. The style, picture and video are harmless and must survive.
 */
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
  // Listens before the page opens, so that early requests count too.
  page.on('request', (request) => requests.push(request.url()));
  backend.records.information.find(({ informationId }) => informationId === '3001')!.content = HOSTILE;
  await openApp(app, '/ArticleDetail?comboId=3001');
  const text = page.frameLocator('iframe');
  const colour = await text.getByText('正文').evaluate((node) => getComputedStyle(node).color);
  assert.equal(colour, 'rgb(1, 2, 3)');
  // Dispatched directly, so the events arrive even if the elements couldn't be clicked with a
  // mouse.
  for (const name of ['提交', '链接']) await text.getByText(name).dispatchEvent('click');
  for (const selector of ['img', 'video'])
    await text
      .locator(selector)
      .first()
      .evaluate((node) => node.getBoundingClientRect().height > 100 || Promise.reject());
  // Leaves time for delayed requests, without which an empty list would prove little.
  await page.waitForTimeout(500);
  assert.equal(await text.getByText('影子').count(), 0);
  assert.deepEqual(
    requests.filter((address) => address.includes('stolen')),
    [],
  );
});

/**
 * Each part is wider than a phone in its own way: eight cells of at least 90 pixels make 720, for
 * example.
 */
const WIDE = `<table><tr>${'<td nowrap style="min-width: 90px">不换行的一格</td>'.repeat(8)}</tr></table>
<table border="1"><tr>${'<td style="padding: 8px">甲</td>'.repeat(20)}</tr></table>
<pre>${'const alarm = createSmokeAlarm(); '.repeat(5)}</pre>
<div style="width: 700px"><div style="width: 600px; margin-left: 40px">定宽的一块</div></div>
<div style="width: 700px; max-width: 700px">限宽的一块</div><img src="/media/cover/storm.jpg" width="900">`;
/**
 * Heights in `vh` depend on the frame. If the frame in turn follows its content, each could keep
 * enlarging the other.
 */
const HIGH = '<style>p { min-height: 20vh }</style><div style="min-height: 100vh"><p>一屏高的一块</p></div>';

journey('an article fits the width of the screen, whatever width its parts were given', async (app) => {
  const { page, backend } = app;
  backend.records.information.find(({ informationId }) => informationId === '3001')!.content = WIDE;
  await openApp(app, '/ArticleDetail?comboId=3001');
  const text = page.frameLocator('iframe');
  await text.getByText('限宽的一块').waitFor();
  const cutOff = await text.locator('#content *').evaluateAll((nodes) => {
    // One percent of tolerance absorbs rounding: at a width of 400, an edge at 404 still passes.
    const end = document.documentElement.clientWidth * 1.01;
    return nodes.filter((node) => node.getBoundingClientRect().right > end).map((node) => node.outerHTML);
  });
  assert.deepEqual(cutOff, []);
});

journey('an article that is as high as the screen doesn’t grow', async (app) => {
  const { page, backend } = app;
  backend.records.information.find(({ informationId }) => informationId === '3001')!.content = HIGH;
  await openApp(app, '/ArticleDetail?comboId=3001');
  await page.frameLocator('iframe').getByText('一屏高的一块').waitFor();
  const height = () => page.locator('iframe').evaluate((frame) => frame.clientHeight);
  await page.waitForTimeout(500);
  // The first wait lets the layout settle; any growth in the second is an error.
  const before = await height();
  await page.waitForTimeout(500);
  assert.equal(await height(), before);
});
