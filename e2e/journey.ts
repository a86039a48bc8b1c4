import { execFileSync } from 'node:child_process';
import { after, test } from 'node:test';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import type { UserRecord } from '@/base/session';
import type { Backend } from '../backend';
import { LAUNCH_PAGE } from '../backend/records/adverts';
import { startServer } from '../backend/web/server';

/** What Chromium leaves alone here: its own errands, which a closed network would only refuse. */
const QUIET = [
  '--disable-gpu',
  '--disable-quic',
  '--no-first-run',
  '--disable-background-networking',
  '--disable-component-update',
  '--disable-sync',
];

const executablePath = () =>
  execFileSync('sh', ['-c', 'command -v chromium || command -v chromium-browser'], {
    encoding: 'utf8',
  }).trim();

let browser: Promise<Browser> | undefined;
after(async () => (await browser)?.close());

export interface Journey {
  page: Page;
  backend: Backend;
  url: string;
}

/** Opens a page of the app as on a later start without an advert, signed in if a user is given. */
export async function begin({ page, backend, url }: Journey, path = '', user?: UserRecord) {
  for (const advert of backend.records.adverts)
    advert.spaces = advert.spaces.filter((one) => one !== LAUNCH_PAGE);
  const stored = { SHOW_APP_GUIDANCE: '1', urlState: 'yes', ...(user && { USER_INFO: user }) };
  await page.evaluate((entries) => {
    for (const [key, value] of Object.entries(entries)) localStorage.setItem(key, JSON.stringify(value));
  }, stored);
  await page.goto(url + path);
}

/** A journey through the finished app in a browser as large as a phone, with a backend of its own. */
export function journey(
  name: string,
  walk: (journey: Journey) => Promise<void>,
  options: BrowserContextOptions = {},
) {
  void test(name, { timeout: 90_000 }, async () => {
    browser ??= chromium.launch({ executablePath: executablePath(), args: QUIET });
    const { url, backend, close } = await startServer({ port: 0, staticDir: 'dist/web' });
    const context = await (
      await browser
    ).newContext({
      viewport: { width: 390, height: 844 },
      deviceScaleFactor: 2,
      isMobile: true,
      hasTouch: true,
      locale: 'zh-CN',
      ...options,
    });
    const page = await context.newPage();
    page.setDefaultTimeout(15_000);
    const broken: string[] = [];
    page.on('pageerror', (error) => broken.push(error.message));
    try {
      await page.goto(url);
      await walk({ page, backend, url });
      if (broken.length) throw new Error(broken.join('\n'));
    } finally {
      await page.screenshot({ path: `dist/e2e/${name}.png` });
      await context.close();
      close();
    }
  });
}
