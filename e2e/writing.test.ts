import assert from 'node:assert/strict';
import jsQR from 'jsqr';
import sharp from 'sharp';
import { loginRecord } from '../backend/domain/accounts';
import { type Journey, journey, openApp } from './journey';

const openAsCreator = (app: Journey, path: string) =>
  openApp(
    app,
    path,
    loginRecord(
      app.backend.records.users.find(({ userId }) => userId === '10002')!,
      Date.now(),
    ),
  );

journey('a formatted draft comes back unchanged, without the scripts of its source', async (app) => {
  const { page, backend } = app;
  backend.records.recommendedArticles[0]!.content =
    '<div onclick="alert(1)"><a href=" java\nscript:alert(1)">甲</a></div><script>alert(1)</script><div>乙</div>';
  await openAsCreator(app, '/EditArticle?id=6001');
  const text = page.frameLocator('iframe').locator('#text');
  const press = async (name: string) => {
    await page.getByRole('button', { name, exact: true }).last().click();
    await page.waitForTimeout(200);
  };
  await text.getByText('乙').click();
  await press('居中');
  await press('加粗');
  await page.keyboard.insertText('丙');
  await press('插入图片');
  const picked = page.waitForEvent('filechooser');
  await press('相册');
  await (await picked).setFiles('backend/media/cover/storm.jpg');
  await text.locator('img').waitFor();
  const html = await text.innerHTML();
  assert.match(html, /^<div><a>甲<\/a><\/div><div style="text-align: center;">.*<b>丙<img src="[^"]+upload/);

  await press('返回');
  await press('保存');
  await page.getByText('保存成功').waitFor();
  await openAsCreator(app, '/MyDrafts');
  await page.getByText('电热毯用了几年，该不该换').click();
  await text.locator('img').waitFor();
  assert.equal(await text.innerHTML(), html);
});

journey('the QR code on a shared note leads to its course', async (app) => {
  const { page, url } = app;
  await openAsCreator(app, '/EditNote?id=7004');
  await page.getByLabel('分享', { exact: true }).click();
  await page.getByText('分享给好友').click();
  await page.getByLabel('二维码').locator('img').waitFor({ state: 'attached' });
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(300);
  await page.getByText('微信好友').click();

  const shared = await page.locator('img[src^="data:image/jpeg"]').getAttribute('src');
  const picture = sharp(Buffer.from(shared!.split(',')[1]!, 'base64'));
  const { data, info } = await picture.ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  assert.equal(
    jsQR(new Uint8ClampedArray(data), info.width, info.height)?.data,
    `${url}/VideoDetail?courseId=2101`,
  );
});
