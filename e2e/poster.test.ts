/*
 * Saves the second poster of a package as a picture and checks the file itself, by its QR code and
 * the colour of its first pixel.
 */
import assert from 'node:assert/strict';
import sharp from 'sharp';
import { journey, openApp } from './journey';
import { button, press, readQrCode } from './steps';

journey('the saved poster is the one on show, and its QR code is the share link', async (app) => {
  const { page, url } = app;
  await openApp(app, '/PackageDetail?comboId=5004');
  await press(app, '分享');
  await press(app, '生成海报');

  // A dispatched event reaches the button even where a real click couldn't.
  await button(app, '海报2').dispatchEvent('click');
  await page.waitForTimeout(600);
  const download = page.waitForEvent('download');
  await press(app, '保存图片');

  const file = await (await download).path();
  assert.equal(await readQrCode(file), `${url}/PackageDetail?comboId=5004`);
  // The raw bytes start with the red, green and blue of the top left pixel, and green is skipped.
  const [red = 0, , blue = 0] = await sharp(file).raw().toBuffer();
  assert.ok(red > blue, 'only the second template is orange');
});
