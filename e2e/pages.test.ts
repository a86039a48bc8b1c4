/*
 * Tests pages that work together with a web page in an iframe, and one list that is covered by
 * another page. Messages from the frame can move the app to another page, link an account or
 * complete a task, so the checks look at the address, the backend's records or a popup outside the
 * frame.
 */
import assert from 'node:assert/strict';
import { journey, openApp } from './journey';
import { pickFile, press } from './steps';

journey('only the embedded web page can send messages to the app', async (app) => {
  const { page, backend, url } = app;
  await openApp(app, '/MyWebView?url=/pages/activity/goods.html');
  const frame = page.frameLocator('iframe');
  await frame.getByText('应用发来的消息：app').waitFor();
  // This message comes from the app's own window instead of the frame. It names the same comboId
  // as the click below, but it must not lead anywhere.
  await page.evaluate(() => postMessage('{"activTypeId":4,"comboId":1}', '*'));
  // Nothing happens when the message is ignored, so there is no event to wait for and a fixed
  // pause has to do.
  await page.waitForTimeout(300);
  assert.match(page.url(), /MyWebView/);
  await frame.getByText('两人拼团').click();
  await page.waitForURL(/CollageDetail\?comboId=1/);

  await openApp(app, '/WeixinWebView', 'learner');
  await frame.getByText('同意授权').click();
  await page.waitForURL(`${url}/`);
  // The consent given in the frame must end up as a record for the signed-in learner, whose id is
  // 10001.
  assert.ok(backend.records.outsideAccounts.some((one) => one.thirdType === '11' && one.userId === '10001'));
});

journey('a list keeps its scroll position while it is covered', async (app) => {
  const { page } = app;
  await openApp(app, '/Watch');
  await page.getByText('家里的灭火器，你会用吗').last().waitFor();
  await page.mouse.move(195, 500);
  await page.mouse.wheel(0, 1200);
  const row = page.getByText('咖啡馆的无线网，能不能付钱').last();
  await row.click();
  await page.waitForURL(/ArticleDetail/);
  // Long enough for the covered list to change.
  await page.waitForTimeout(700);
  await page.goBack();
  await page.waitForURL(/Watch/);
  await page.waitForTimeout(300);
  const { y } = (await row.boundingBox())!;
  // The window is 844 pixels high, so a row between 0 and 844 is still on the screen. A list that
  // had jumped back to its top would fail here.
  assert.ok(y > 0 && y < 844, `the row is at ${y}`);
});

journey('the rich text editor formats, inserts pictures and pastes plain text', async (app) => {
  const { page } = app;
  await openApp(app, '/RichText');
  const text = page.frameLocator('iframe').locator('#text');
  const format = async (tool: string) => {
    await press(app, tool);
    await page.waitForTimeout(100);
  };
  await text.click();
  await page.keyboard.type('先');
  await format('加粗');
  await format('斜体');
  await page.keyboard.type('关火');
  // Pressing both tools again turns them off, so the picture and the pasted text stay outside the
  // bold and italic tags.
  await format('加粗');
  await format('斜体');

  await pickFile(app, '插入图片', 'avatar/1.jpg');
  await text.locator('img').waitFor();
  // The event carries the same words as HTML and as plain text. The heading and its handler must
  // not appear in the result, which shows that the plain version was used.
  await text.evaluate((node) => {
    const clipboardData = new DataTransfer();
    clipboardData.setData('text/html', '<h1 onclick="alert()">再离开</h1>');
    clipboardData.setData('text/plain', '再离开');
    node.dispatchEvent(new ClipboardEvent('paste', { clipboardData, cancelable: true }));
  });
  // The picture's data is cut out if it has at least 100 characters, so the comparison doesn't
  // depend on its bytes.
  const html = (await text.innerHTML()).replace(/base64,[^"]{100,}/, 'base64,');
  assert.equal(
    html,
    '先<b><i>关火</i></b><img src="data:image/jpeg;base64," style="background: gray;">再离开',
  );
});

journey('a questionnaire on an activity’s page completes its task', async (app) => {
  const { page, backend } = app;
  // With a single activity left, the list can't offer another one in its place.
  backend.records.activities = backend.records.activities.filter(({ id }) => id === '16');
  await openApp(app, '/ActivityCenter', 'learner');
  await page.getByText('家庭安全小调查').click();
  const frame = page.frameLocator('iframe');
  await frame.getByText('燃气泄漏').click();
  await frame.getByText('提交问卷').click();
  // The popup belongs to the app and not to the frame, so it proves that the answer got through.
  await page.getByText('填写活动问卷任务已完成').waitFor();
});
