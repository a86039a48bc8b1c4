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
