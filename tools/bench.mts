import { execFileSync, execSync } from 'node:child_process';
import { type Browser, chromium } from 'playwright-core';
import { startServer } from '../backend/web/server';

// Everything runs in Chromium with the processor slowed, and counts against an empty app of the same run.
const SLOWED = 4;
const RUNS = 9;

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const bundle = (folder: string, out: string) =>
  execSync(`npx expo export --platform web --output-dir ${out}`, { cwd: folder, env, stdio: 'ignore' });

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

async function slowPage(browser: Browser) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  return { page, devtools, close: () => context.close() };
}

/** Milliseconds until the tab bar stands, and the bytes that had to come for it. */
async function start(browser: Browser, url: string) {
  const { page, devtools, close } = await slowPage(browser);
  let bytes = 0;
  await devtools.send('Network.enable');
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  await page.addInitScript(() => {
    localStorage.setItem('SHOW_APP_GUIDANCE', '"1"');
    localStorage.setItem('urlState', '"yes"');
    new MutationObserver(() => {
      const stands = document.querySelectorAll('[role=tab]').length === 4;
      if (stands && !('stands' in window))
        requestAnimationFrame(() => Object.assign(window, { stands: performance.now() }));
    }).observe(document, { childList: true, subtree: true });
  });
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.waitForFunction(() => (window as unknown as { stands?: number }).stands);
  const result = { time: (await time.jsonValue())!, bytes };
  await close();
  return result;
}

/** Scrolls three screens a second through the long list, to its end. */
async function scroll(browser: Browser, url: string) {
  const { page, close } = await slowPage(browser);
  await page.goto(`${url}/?rows`);
  await page.getByText('第 0 条').waitFor();
  const result = await page.evaluate(async () => {
    const list = [...document.querySelectorAll('*')].find(
      (node) =>
        node.scrollHeight > node.clientHeight + 100 && /auto|scroll/.test(getComputedStyle(node).overflowY),
    )!;
    const frames: number[] = [];
    let [last, hundred] = [performance.now(), 0];
    while (!list.textContent.includes('我是有底线的')) {
      const now = await new Promise<number>(requestAnimationFrame);
      frames.push(now - last);
      list.scrollTop += (3 * list.clientHeight * (now - last)) / 1000;
      last = now;
      if (!hundred && list.textContent.includes('第 100 ')) hundred = list.querySelectorAll('*').length;
    }
    return {
      worst: Math.max(...frames.slice(1)),
      over: frames.filter((frame) => frame > 50).length,
      count: frames.length,
      hundred,
      end: list.querySelectorAll('*').length,
    };
  });
  await close();
  return result;
}

bundle('.', 'dist/web');
bundle('bench', '../dist/bench');
const executablePath = execFileSync('sh', ['-c', 'command -v chromium || command -v chromium-browser'], {
  encoding: 'utf8',
}).trim();
const browser = await chromium.launch({
  executablePath,
  args: ['--disable-gpu', '--disable-background-networking'],
});
const app = await startServer({ port: 0, staticDir: 'dist/web' });
const empty = await startServer({ port: 0, staticDir: 'dist/bench' });
app.backend.records.adverts = [];

const times = { app: [] as number[], empty: [] as number[] };
let bytes = 0;
for (let run = 0; run < RUNS; run++) {
  times.empty.push((await start(browser, empty.url)).time);
  const one = await start(browser, app.url);
  times.app.push(one.time);
  bytes = one.bytes;
}
const ratio = median(times.app) / median(times.empty);
const rolled = await scroll(browser, empty.url);

const report = (what: string, value: string, good: boolean) => {
  console.log(`${good ? '✓' : '✗'} ${what}: ${value}`);
  return good;
};
const results = [
  report('the tab bar stands, against an empty app', `${ratio.toFixed(2)} times (at most 1.2)`, ratio <= 1.2),
  report('loaded before it', `${Math.round(bytes / 1024)} KB (at most 400)`, bytes <= 400 * 1024),
  report(
    'longest frame in a thousand rows',
    `${Math.round(rolled.worst)} ms (at most 50), ${rolled.over} of ${rolled.count} above`,
    rolled.worst <= 50,
  ),
  report(
    'pictures mounted at the end and near the start',
    `${rolled.end} and ${rolled.hundred}`,
    rolled.end <= rolled.hundred * 1.2,
  ),
];
await browser.close();
app.close();
empty.close();
process.exit(results.every(Boolean) ? 0 : 1);
