/*
 * Plays a video in the desktop layout, turns it to full screen, drags the seek bar and returns,
 * comparing the video's size before and after. The app sits in an iframe there, so the test has
 * its own press: the one in steps.ts searches the outer page.
 */
import assert from 'node:assert/strict';
import { DESKTOP, journey, openApp } from './journey';

journey(
  'a Watch video fills the turned phone and comes back',
  async (app) => {
    const { page } = app;
    await openApp(app, '/VideoListView?comboId=4001');
    const phone = page.frameLocator('iframe');
    const press = (name: string) => phone.getByRole('button', { name, exact: true }).click();
    const video = phone.locator('video');
    const position = () => video.evaluate((node: HTMLVideoElement) => node.currentTime);
    // The height is rounded because a 16:9 picture 390 wide is 219.375 high, which reads as 219
    // here.
    const shape = async () => {
      const { width, height } = (await video.boundingBox())!;
      return `${width} x ${Math.round(height)}`;
    };

    await press('播放');
    // However slow the machine is.
    while ((await position()) < 0.3) await page.waitForTimeout(100);
    assert.equal(await shape(), '390 x 219');

    await press('全屏');
    await phone.getByRole('button', { name: '退出全屏' }).waitFor();
    assert.match(await shape(), /^\d{3} x 390$/);
    const bar = (await phone.getByRole('slider', { name: '播放进度' }).boundingBox())!;
    const middle = bar.y + bar.height / 2;
    // boundingBox measures from the main page's viewport even inside a frame, so its numbers suit
    // page.mouse directly.
    await page.mouse.move(bar.x + 10, middle);
    await page.mouse.down();
    await page.mouse.move(bar.x + bar.width / 2, middle, { steps: 5 });
    await page.mouse.up();
    assert.ok((await position()) > 10);

    await press('返回');
    await phone.getByRole('button', { name: '全屏', exact: true }).waitFor();
    assert.equal(await shape(), '390 x 219');
    // Leaving full screen must not pause the video.
    assert.ok(await video.evaluate((node: HTMLVideoElement) => !node.paused));
  },
  DESKTOP,
);
