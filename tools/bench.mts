import { execFileSync, execSync } from 'node:child_process';
import { type Browser, chromium, type Page } from 'playwright-core';
import { startServer } from '../backend/web/server';

// Everything runs in Chromium with the processor slowed, and counts against an empty app of the same run.
const SLOWED = 4;
const RUNS = 15;

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const bundle = (folder: string, out: string) =>
  execSync(`npx expo export --platform web --output-dir ${out}`, { cwd: folder, env, stdio: 'ignore' });

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** A page of a phone on which the app has been started before. */
async function slowPage(browser: Browser) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.addInitScript(() => {
    localStorage.setItem('SHOW_APP_GUIDANCE', '"1"');
    localStorage.setItem('urlState', '"yes"');
  });
  return { page, devtools, close: () => context.close() };
}

/** Milliseconds until the tab bar stands, and with `weighs` the bytes that had to come for it. */
async function start(browser: Browser, url: string, weighs = false) {
  const { page, devtools, close } = await slowPage(browser);
  let bytes = 0;
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  if (weighs) await devtools.send('Network.enable');
  await page.addInitScript(() => {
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

/** Milliseconds from a tap on these words until the next page can be read. */
const open = (page: Page, words: string) =>
  page.evaluate(async (text) => {
    const tapped = [...document.querySelectorAll('*')].filter(
      (node) => !node.children.length && node.textContent.includes(text),
    );
    const begin = performance.now();
    (tapped.at(-1) as HTMLElement).click();
    while (
      !document.body.innerText.includes('空页') &&
      ![...document.querySelectorAll('iframe')].some(({ clientHeight }) => clientHeight > 0)
    )
      await new Promise(requestAnimationFrame);
    return performance.now() - begin;
  }, words);

/** An empty page, opened for the first time. */
async function openEmpty(browser: Browser, url: string) {
  const { page, close } = await slowPage(browser);
  await page.goto(url);
  await page.getByText('打开').first().waitFor();
  const time = await open(page, '打开');
  await close();
  return time;
}

/** An article of the feed, opened for the first time; and whether the way back leads to the same place. */
async function openArticle(browser: Browser, url: string) {
  const { page, close } = await slowPage(browser);
  await page.goto(`${url}/Watch`);
  const row = page.getByText('校车上的五条规矩').last();
  await row.waitFor();
  await row.scrollIntoViewIfNeeded();
  await page.waitForTimeout(3000);
  const place = await row.boundingBox();
  const time = await open(page, '校车上的五条规矩');
  await page.waitForTimeout(3000);
  let asked = 0;
  page.on('request', () => asked++);
  await page.goBack();
  await page.waitForTimeout(3000);
  const isBack = !asked && JSON.stringify(place) === JSON.stringify(await row.boundingBox());
  await close();
  return { time, isBack };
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
    /** The longest frame of each half screen. */
    const places: number[] = [];
    const titles = /第 \d+ [条课]/g;
    let [last, near] = [await new Promise<number>(requestAnimationFrame), 0];
    for (;;) {
      const isLow = list.scrollTop + list.clientHeight > list.scrollHeight - 1;
      if (isLow && list.textContent.includes('我是有底线的')) break;
      const now = await new Promise<number>(requestAnimationFrame);
      frames.push(now - last);
      const place = Math.floor((2 * list.scrollTop) / list.clientHeight);
      places[place] = Math.max(places[place] ?? 0, now - last);
      list.scrollTop += (3 * list.clientHeight * (now - last)) / 1000;
      last = now;
      if (!near && /第 10\d [条课]/.test(list.textContent)) near = list.textContent.match(titles)!.length;
    }
    return {
      places: Array.from(places, (frame) => Math.round(frame ?? 0)),
      frames: frames.map(Math.round),
      near,
      end: list.textContent.match(titles)!.length,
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

// Each is measured against the empty one right before it: a machine is faster at times.
const { bytes } = await start(browser, app.url, true);
const ratios = [];
for (let run = 0; run < RUNS; run++) {
  const before = await start(browser, empty.url);
  ratios.push((await start(browser, app.url)).time / before.time);
}
const ratio = median(ratios);

const opened = [];
let isSame = true;
for (let run = 0; run < 5; run++) {
  const before = await openEmpty(browser, empty.url);
  const { time, isBack } = await openArticle(browser, app.url);
  opened.push(time / before);
  isSame &&= isBack;
}
const openedRatio = median(opened);

// What the list costs comes back at the same place each time; what else the machine has to do doesn't.
const rolls: Awaited<ReturnType<typeof scroll>>[] = [];
for (let run = 0; run < 5; run++) rolls.push(await scroll(browser, empty.url));
const longest = Math.max(
  ...rolls[0]!.places.map((_, place) => Math.min(...rolls.map(({ places }) => places[place] ?? 0))),
);
const frames = rolls.flatMap((roll) => roll.frames);
const near = Math.min(...rolls.map((roll) => roll.near));
const end = Math.max(...rolls.map((roll) => roll.end));

const report = (what: string, value: string, good: boolean) => {
  console.log(`${good ? '✓' : '✗'} ${what}: ${value}`);
  return good;
};
const results = [
  report('the tab bar stands, against an empty app', `${ratio.toFixed(2)} times (at most 1.2)`, ratio <= 1.2),
  report('loaded before it', `${Math.round(bytes / 1024)} KB (at most 400)`, bytes <= 400 * 1024),
  report(
    'an article can be read, against an empty page',
    `${openedRatio.toFixed(2)} times (at most 1.5)`,
    openedRatio <= 1.5,
  ),
  report('the way back', isSame ? 'the same place, nothing asked' : 'another place, or asked anew', isSame),
  report(
    'longest frame in a thousand rows',
    `${longest} ms (at most 50); of all ${frames.length} frames ${frames.filter((frame) => frame > 50).length} were longer, the longest ${Math.max(...frames)} ms`,
    longest <= 50,
  ),
  report('rows that exist at the end and after the first hundred', `${end} and ${near}`, end <= near),
];
await browser.close();
app.close();
empty.close();
process.exit(results.every(Boolean) ? 0 : 1);
