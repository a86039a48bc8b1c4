/*
 * Drives the article editor and the sharing of a note, and judges them by what comes out: the
 * editor's HTML, the stored picture's pixels and the QR code in the shared image. The editor's
 * text lives in an iframe, while its buttons and the title belong to the outer page. Uploads
 * finish on their own time, so the tests wait for the img element before they read the HTML.
 */
import assert from 'node:assert/strict';
import sharp from 'sharp';
import { journey, openApp } from './journey';
import { pickFile, press, readQrCode } from './steps';

journey('a formatted draft comes back unchanged, without the scripts of its source', async (app) => {
  const { page, backend } = app;
  // Each piece tests one kind of cleaning: a click handler, a script address that browsers still
  // accept despite the space and line break in it, a script element, and a form. The input called
  // remove hides the form's own remove method, so code that calls form.remove() would fail on it.
  backend.records.recommendedArticles[0]!.content =
    '<div onclick="alert(1)"><a href=" java\nscript:alert(1)">甲</a></div><script>alert(1)</script><form><input name="remove"></form><div>乙</div>';
  await openApp(app, '/EditArticle?id=6001', 'creator');
  const text = page.frameLocator('iframe').locator('#text');
  const pressAndWait = async (name: string) => {
    await press(app, name);
    await page.waitForTimeout(200);
  };
  await text.getByText('乙').click();
  await pressAndWait('居中');
  await pressAndWait('加粗');
  await page.keyboard.insertText('丙');
  await pressAndWait('插入图片');
  await pickFile(app, '相册', 'cover/storm.jpg');
  await text.locator('img').waitFor();
  // Kept for the comparison at the end, where the saved draft must match it character for
  // character.
  const html = await text.innerHTML();
  assert.match(
    html,
    /^<div><a>甲<\/a><\/div><div style="text-align: center;">.*<b>丙<\/b><img src="[^"]+upload/,
  );

  await pressAndWait('返回');
  await pressAndWait('保存');
  await page.getByText('保存成功').waitFor();
  await openApp(app, '/MyDrafts', 'creator');
  await page.getByText('电热毯用了几年，该不该换').click();
  await text.locator('img').waitFor();
  assert.equal(await text.innerHTML(), html);
});

// The picture must not replace what the user has selected meanwhile. With the first three
// characters selected it lands right behind them; with the focus in the title it lands at the end
// of the text, where the caret was left.
for (const [place, expected] of [
  ['selected text', /^先关火<img .*再离开/],
  ['the title', /^先关火再离开<img /],
] as const) {
  journey(`a picture that arrives while the user is in ${place} can be undone`, async (app) => {
    const { page, backend } = app;
    // The delay leaves time to move the selection or the focus before the picture arrives.
    backend.faults.set('/ossUpload/getSign', { late: 2000 });
    await openApp(app, '/EditArticle', 'creator');
    const text = page.frameLocator('iframe').locator('#text');
    await text.click();
    await page.keyboard.insertText('先关火再离开');
    await press(app, '插入图片');
    await pickFile(app, '相册', 'cover/storm.jpg');
    if (place === 'the title') await page.getByPlaceholder('写个标题吧…').click();
    else {
      await text.press('Home');
      for (let sign = 0; sign < 3; sign++) await text.press('Shift+ArrowRight');
    }
    await text.locator('img').waitFor();
    const html = await text.innerHTML();
    assert.match(html, expected);
    // One undo must take out the picture alone and keep the typed text, and one redo must bring
    // back the same HTML.
    await text.press('ControlOrMeta+z');
    assert.equal(await text.innerHTML(), '先关火再离开');
    await text.press('ControlOrMeta+Shift+z');
    assert.equal(await text.innerHTML(), html);
  });
}

journey('a long transparent picture is stored on white, and stays wide enough to read', async (app) => {
  const { page } = app;
  await openApp(app, '/EditArticle', 'creator');
  const text = page.frameLocator('iframe').locator('#text');
  await text.click();
  await press(app, '插入图片');
  const chooser = page.waitForEvent('filechooser');
  await press(app, '相册');
  // Transparent black: if the alpha channel were simply dropped, the stored picture would be
  // black.
  const background = { r: 0, g: 0, b: 0, alpha: 0 };
  const buffer = await sharp({ create: { width: 1080, height: 9000, channels: 4, background } })
    .png()
    .toBuffer();
  await (await chooser).setFiles({ name: 'long.png', mimeType: 'image/png', buffer });
  const address = await text.locator('img').getAttribute('src');
  const stored = sharp(await (await page.request.get(address!)).body());
  assert.equal((await stored.metadata()).width, 1080);
  // A lowest value of 255 in each channel means that no pixel is darker than white.
  assert.ok((await stored.stats()).channels.every(({ min }) => min === 255));
});

journey('the QR code on a shared note leads to its course', async (app) => {
  const { page, url } = app;
  await openApp(app, '/EditNote?id=7004', 'creator');
  await page.getByLabel('分享', { exact: true }).click();
  await page.getByText('分享给好友').click();
  // Waits for the element to exist, not to be visible.
  await page.getByLabel('二维码').locator('img').waitFor({ state: 'attached' });
  await page.waitForLoadState('networkidle');
  await page.waitForTimeout(300);
  await page.getByText('微信好友').click();

  // The shared picture is a data URL, and the part after its comma is the base64 that gets
  // decoded.
  const shared = await page.locator('img[src^="data:image/jpeg"]').getAttribute('src');
  assert.equal(
    await readQrCode(Buffer.from(shared!.split(',')[1]!, 'base64')),
    `${url}/VideoDetail?courseId=2101`,
  );
});
