/*
 * Checks input that ordinary clicks don't cover: raw taps at fixed points while a dialog closes, a
 * finger dragged along a turned seek bar, and keys on a checkbox. The touch tests measure elements
 * first and then send coordinates, so whatever lies on top at that moment receives the touch.
 */
import assert from 'node:assert/strict';
import type { Locator } from 'playwright-core';
import { journey, openApp } from './journey';
import { button, press } from './steps';

/**
 * The result is in viewport pixels. boundingBox gives null for an invisible target, so the target
 * must be on screen by then.
 */
async function centreOf(target: Locator) {
  const { x, y, width, height } = (await target.boundingBox())!;
  return [x + width / 2, y + height / 2] as const;
}

journey('a page takes taps while a dialog fades out, but not the second tap of a double tap', async (app) => {
  const { page } = app;
  await openApp(app, '/ArticleDetail?comboId=3001', 'learner');
  const share = async () => {
    await press(app, '分享');
    await button(app, '取消').waitFor();
    // Raw touchscreen taps skip the pause that press keeps, so this wait sets the distance between
    // the opening tap and the next one.
    await page.waitForTimeout(450);
  };
  await button(app, '收藏').waitFor();
  // Both points are measured before a dialog covers the page.
  const collect = await centreOf(button(app, '收藏'));
  const arrow = await centreOf(button(app, '返回'));

  await share();
  // On the backdrop, over the title bar's arrow.
  for (const _ of [1, 2]) await page.touchscreen.tap(...arrow);
  await page.waitForTimeout(500);
  assert.match(page.url(), /ArticleDetail/);

  await share();
  await page.touchscreen.tap(...(await centreOf(button(app, '取消'))));
  // There is no wait before this tap, so it lands while the dialog is still closing. The button's
  // changed name then shows that the page took it.
  await page.touchscreen.tap(...collect);
  await button(app, '取消收藏').waitFor();
});

journey('the seek bar follows a finger on a phone that is held upright in full screen', async (app) => {
  const { page } = app;
  await openApp(app, '/VideoListView?comboId=4001');
  await press(app, '播放');
  await press(app, '全屏');
  await button(app, '退出全屏').waitFor();
  const bar = (await page.getByRole('slider', { name: '播放进度' }).boundingBox())!;
  // Taller than wide means that the bar runs down the screen. A part of 0.6 is therefore 60% of
  // its height from the top, while x stays in the middle.
  assert.ok(bar.height > bar.width);
  const finger = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove', part: number) =>
    finger.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: [{ x: bar.x + bar.width / 2, y: bar.y + bar.height * part }],
    });
  await touch('touchStart', 0.1);
  for (const part of [0.2, 0.3, 0.4, 0.5, 0.6]) await touch('touchMove', part);
  await finger.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  const position = await page.locator('video').evaluate((node: HTMLVideoElement) => node.currentTime);
  assert.ok(position > 10);
});

journey('Space and Enter each toggle a focused checkbox once', async (app) => {
  const { page } = app;
  await openApp(app, '/AccountLogin');
  const terms = page.getByRole('checkbox').last();
  await terms.focus();
  const before = await terms.isChecked();
  const states = [];
  for (const key of ['Space', 'Space', 'Enter', 'Enter']) {
    await page.keyboard.press(key);
    await page.waitForTimeout(50);
    states.push(await terms.isChecked());
  }
  // A key that toggled twice would leave the state as it was. From unchecked, the four presses
  // must give true, false, true, false.
  assert.deepEqual(states, [!before, before, !before, before]);
});
