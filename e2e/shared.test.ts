/*
 * Collects the addresses that sharing produces, from a medal poster's QR code, a video's share
 * text and the backend's activity records, then opens each of them signed out. The first visible
 * button on an opened page must lead to the app route that its address is listed under.
 */
import assert from 'node:assert/strict';
import { journey, openApp } from './journey';
import { press, readQrCode, tap } from './steps';

journey('what is shared leads a stranger into the app', async (app) => {
  const { page, backend, url } = app;
  await openApp(app, '/MyMedal', 'learner');
  await tap(app, '学习新星');
  await press(app, '分享勋章');
  await page.getByRole('img', { name: '二维码' }).waitFor();
  // The poster fades in.
  await page.waitForTimeout(600);
  const invitation = await readQrCode(await page.screenshot());

  await page.goto(`${url}/VideoListView?comboId=4001`);
  await press(app, '分享');
  await press(app, '微信');
  const video = await page.getByText(/pages\/share/).innerText();

  // Removed only after the poster was read, since the medal screen was opened as a learner.
  await page.evaluate(() => localStorage.removeItem('USER_INFO'));
  const pageOf = (activity: string) =>
    url + backend.records.activities.find(({ id }) => id === activity)!.styleUrl;
  const leadsTo = {
    '/PhoneRegister': invitation,
    '/VideoListView': video,
    '/PackageDetail': `${url}/pages/appH5/share-combo?id=5001`,
    '/CollageDetail': pageOf('3'),
    '/BargainPriceDetail': pageOf('5'),
    // For a vote.
    '/Login': pageOf('15'),
  };
  for (const [route, address] of Object.entries(leadsTo)) {
    await page.goto(address ?? assert.fail('The poster has no QR code'));
    await page.locator('.button:visible').first().click();
    // Only the path is compared, so any query is accepted.
    await page.waitForURL((opened) => opened.pathname === route);
  }
});
