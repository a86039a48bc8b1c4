import { after, test } from 'node:test';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import type { Backend } from '../backend';
import { loginRecord } from '../backend/domain/accounts';
import { LAUNCH_PAGE } from '../backend/records/adverts';
import { startServer } from '../backend/web/server';
import { requireBrowser } from '../tools/browser.mjs';

/** Turns off Chromium's background requests, which fail without internet access. */
const CHROMIUM_ARGS = [
  '--disable-gpu',
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

let browser: Promise<Browser> | undefined;
after(async () => (await browser)?.close());

export interface Journey {
  page: Page;
  backend: Backend;
  url: string;
}

/** Phone numbers: the sample accounts, and one that isn't registered yet. */
export const PHONES = {
  learner: '13800000001',
  creator: '13800000002',
  enterprise: '13800000003',
  newcomer: '13800000005',
};

/** A wide window with a mouse, in which the app runs inside its phone frame. */
export const DESKTOP: BrowserContextOptions = {
  viewport: { width: 1280, height: 900 },
  deviceScaleFactor: 1,
  isMobile: false,
  hasTouch: false,
};

/** Opens a path with the guide and the launch advert skipped, signed in if an account is given. */
export async function openApp({ page, backend, url }: Journey, path = '', as?: 'learner' | 'creator') {
  for (const advert of backend.records.adverts)
    advert.spaces = advert.spaces.filter((one) => one !== LAUNCH_PAGE);
  const user = as && backend.records.users.find(({ phoneNo }) => phoneNo === PHONES[as])!;
  const stored = {
    SHOW_APP_GUIDANCE: '1',
    urlState: 'yes',
    ...(user && { USER_INFO: loginRecord(user, Date.now()) }),
  };
  await page.evaluate((entries) => {
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, JSON.stringify(value));
  }, stored);
  await page.goto(url + path);
}

/** Defines an end-to-end test of the exported app, in a phone-sized browser with its own backend. */
export function journey(
  name: string,
  steps: (journey: Journey) => Promise<void>,
  options: BrowserContextOptions = {},
) {
  void test(name, { timeout: 180_000 }, async () => {
    browser ??= chromium.launch({ executablePath: requireBrowser(), args: CHROMIUM_ARGS });
    const { url, backend, close } = await startServer({ port: 0, staticDir: 'dist/web' });
    const context = await (
      await browser
    ).newContext({
      viewport: { width: 390, height: 844 },
      deviceScaleFactor: 2,
      isMobile: true,
      hasTouch: true,
      locale: 'zh-CN',
      // The backend's months are China's.
      timezoneId: 'Asia/Shanghai',
      ...options,
    });
    const page = await context.newPage();
    page.setDefaultTimeout(15_000);
    const errors: string[] = [];
    page.on('pageerror', (error) => errors.push(error.message));
    try {
      await page.goto(url);
      await steps({ page, backend, url });
      if (errors.length) throw new Error(errors.join('\n'));
    } finally {
      await page.screenshot({ path: `dist/e2e/${name}.png` });
      await context.close();
      close();
    }
  });
}
