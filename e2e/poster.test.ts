import assert from 'node:assert/strict';
import jsQR from 'jsqr';
import sharp from 'sharp';
import { journey, openApp } from './journey';

journey('the saved poster is the one on show, and its QR code is the share link', async (app) => {
  const { page, url } = app;
  await openApp(app, '/PackageDetail?comboId=5004');
  const button = (name: string) => page.getByRole('button', { name, exact: true }).last();
  await button('分享').click();
  await button('生成海报').click();

  await button('海报2').dispatchEvent('click');
  await page.waitForTimeout(600);
  const download = page.waitForEvent('download');
  await button('保存图片').click();

  const picture = sharp(await (await download).path());
  const { data, info } = await picture.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  const code = jsQR(new Uint8ClampedArray(data), info.width, info.height);
  assert.equal(code?.data, `${url}/PackageDetail?comboId=5004`);
  const [red = 0, , blue = 0] = data;
  assert.ok(red > blue, 'only the second template is orange');
});
