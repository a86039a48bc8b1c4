import jsQR from 'jsqr';
import type { Locator } from 'playwright-core';
import sharp from 'sharp';
import type { Journey } from './journey';

// Covered screens stay mounted, so the last match is the one in front.
export const button = ({ page }: Journey, name: string | RegExp) =>
  page.getByRole('button', { name, exact: true }).last();

/** The app ignores the second tap of a double tap, so this taps no faster than a person who means both. */
const PAUSE = 450;
let lastClick = 0;

async function click(target: Locator, clickCount = 1) {
  await target.page().waitForTimeout(Math.max(0, lastClick + PAUSE - Date.now()));
  await target.click({ clickCount });
  lastClick = Date.now();
}

export const press = (app: Journey, name: string | RegExp) => click(button(app, name));
export const doublePress = (app: Journey, name: string | RegExp) => click(button(app, name), 2);

/** Taps a text that isn't a button. */
export const tap = ({ page }: Journey, text: string) =>
  click(page.getByText(text, { exact: true }).filter({ visible: true }).last());

export const see = ({ page }: Journey, text: string | RegExp) =>
  page.getByText(text).filter({ visible: true }).first().waitFor();

export const type = ({ page }: Journey, placeholder: string, text: string) =>
  page.getByPlaceholder(placeholder).last().fill(text);

export const openTab = ({ page }: Journey, name: string) => click(page.getByRole('tab', { name }).last());

/** Presses the title bar's arrow, and waits for each page to close. */
export async function back(app: Journey, times = 1) {
  for (let count = 0; count < times; count += 1) {
    const from = app.page.url();
    await press(app, '返回');
    await app.page.waitForURL((url) => url.href !== from);
  }
}

/** Presses a button that opens the file chooser, and picks a file from the backend's sample media. */
export async function pickFile(app: Journey, name: string, file: string) {
  const chooser = app.page.waitForEvent('filechooser');
  await press(app, name);
  await (await chooser).setFiles(`backend/media/${file}`);
}

/** The text of the QR code in a picture. */
export async function readQrCode(picture: string | Buffer) {
  const { data, info } = await sharp(picture).ensureAlpha().raw().toBuffer({ resolveWithObject: true });
  return jsQR(new Uint8ClampedArray(data), info.width, info.height)?.data;
}

/** Accepts the privacy notice of a first start, and swipes through the guide. */
export async function passFirstStart(app: Journey) {
  const { page } = app;
  await press(app, '同意');
  for (const _ of [1, 2]) {
    await page.mouse.move(195, 400);
    await page.mouse.wheel(390, 0);
    await page.waitForTimeout(600);
  }
  await press(app, '立即体验');
}

/** Closes the notice about teen mode on Discover, and taps the Mine tab, which asks for a login. */
export async function openLogin(app: Journey) {
  await see(app, '进入青少年模式');
  await press(app, '知道了');
  await openTab(app, '个人中心');
}

// Signing in. These start on the login page.

const acceptTerms = ({ page }: Journey) => page.getByRole('checkbox').last().click();

export async function enterSmsCode(app: Journey, phone: string) {
  await type(app, '手机号', phone);
  await press(app, '获取验证码');
  await type(app, '验证码', '123456');
}

export async function signInWithCode(app: Journey, phone: string) {
  await press(app, '验证码登录');
  await enterSmsCode(app, phone);
  await acceptTerms(app);
  await press(app, '同意协议并登录');
}

/** Starts on the password form, which "密码登录" opens. */
export async function submitPassword(app: Journey, phone: string) {
  await type(app, '手机号/用户名', phone);
  await type(app, '密码', 'quorilex1');
  await acceptTerms(app);
  await press(app, '同意协议并登录');
}

export async function signInWithWeChat(app: Journey) {
  await acceptTerms(app);
  await press(app, '微信登录');
  await press(app, '以新朋友的身份同意');
}

// Buying.

/** Opens a package's page through the search. */
export async function findPackage(app: Journey, name: string) {
  await openTab(app, '发现');
  await press(app, /^搜索/);
  await type(app, '请输入搜索的内容', name);
  await press(app, '搜索');
  await openTab(app, '套餐');
  await tap(app, name);
}

/** Orders one copy of the package whose page is open. */
export async function placeOrder(app: Journey) {
  await press(app, /立即购买/);
  await press(app, '确定');
  await press(app, '提交订单');
}

export async function topUpWithWeChat(app: Journey, yuan: number) {
  await app.page.getByRole('radio', { name: `¥${yuan}` }).click();
  await press(app, `确认充值¥${yuan}`);
  await app.page.getByRole('dialog', { name: /微信/ }).getByRole('button', { name: '立即支付' }).click();
}

export async function enterPaymentPassword(app: Journey, digits = '123456') {
  await app.page.getByLabel('支付密码', { exact: true }).fill(digits);
  await press(app, '完成');
}

export async function setPaymentPassword(app: Journey) {
  await see(app, '请先设置支付密码');
  await enterPaymentPassword(app);
  await see(app, '请再次填写确认');
  await enterPaymentPassword(app);
  await see(app, '设置成功');
}

export async function pay(app: Journey, digits?: string) {
  await press(app, '立即支付');
  await see(app, '请输入支付密码');
  await enterPaymentPassword(app, digits);
}

/** A purchase completes a task, whose popup comes first. */
export async function leavePaymentResult(app: Journey) {
  await see(app, '获得补贴');
  await press(app, '关闭');
  await press(app, '知道了');
  await app.page.waitForURL(/PackageDetail/);
}
