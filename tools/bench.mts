import { execFileSync, execSync } from 'node:child_process';
import { type Browser, chromium, type Page } from 'playwright-core';
import { startServer } from '../backend/web/server';

// Everything runs in Chromium with a throttled CPU and is compared with an empty app of the same run.
const CPU_SLOWDOWN = 4;
const RUNS = 15;

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' };
const bundle = (folder: string, out: string) =>
  execSync(`npx expo export --platform web --output-dir ${out}`, { cwd: folder, env, stdio: 'ignore' });

const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** A throttled phone-sized page, past the first-run guide. */
async function slowPage(browser: Browser) {
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  await page.addInitScript(() => {
    localStorage.setItem('SHOW_APP_GUIDANCE', '"1"');
    localStorage.setItem('urlState', '"yes"');
  });
  return { page, devtools, close: () => context.close() };
}

/** Milliseconds until the tab bar shows and, with `countBytes`, the bytes downloaded by then. */
async function start(browser: Browser, url: string, countBytes = false) {
  const { page, devtools, close } = await slowPage(browser);
  let bytes = 0;
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  if (countBytes) await devtools.send('Network.enable');
  await page.addInitScript(() => {
    new MutationObserver(() => {
      const isShown = document.querySelectorAll('[role=tab]').length === 4;
      if (isShown && !('tabBarTime' in window))
        requestAnimationFrame(() => Object.assign(window, { tabBarTime: performance.now() }));
    }).observe(document, { childList: true, subtree: true });
  });
  await page.goto(url, { waitUntil: 'commit' });
  const time = await page.waitForFunction(() => (window as unknown as { tabBarTime?: number }).tabBarTime);
  const result = { time: (await time.jsonValue())!, bytes };
  await close();
  return result;
}

/** Milliseconds from a tap on this text until the next page shows its content. */
const open = (page: Page, label: string) =>
  page.evaluate(async (text) => {
    const tapped = [...document.querySelectorAll('*')].filter(
      (node) => !node.children.length && node.textContent.includes(text),
    );
    const begin = performance.now();
    (tapped.at(-1) as HTMLElement).click();
    while (
      !/空页|课程简介：|必修课程/.test(document.body.innerText) &&
      ![...document.querySelectorAll('iframe')].some(({ clientHeight }) => clientHeight > 0)
    )
      await new Promise(requestAnimationFrame);
    return performance.now() - begin;
  }, label);

/** An empty page, opened for the first time. */
async function openEmpty(browser: Browser, url: string) {
  const { page, close } = await slowPage(browser);
  await page.goto(url);
  await page.getByText('打开').first().waitFor();
  const time = await open(page, '打开');
  await close();
  return time;
}

/** An article of the feed, opened for the first time; and whether going back keeps the scroll position without a request. */
async function openArticle(browser: Browser, url: string) {
  const { page, close } = await slowPage(browser);
  await page.goto(`${url}/Watch`);
  const row = page.getByText('校车上的五条规矩').last();
  await row.waitFor();
  await row.scrollIntoViewIfNeeded();
  await page.waitForTimeout(3000);
  const position = await row.boundingBox();
  const time = await open(page, '校车上的五条规矩');
  await page.waitForTimeout(3000);
  let requests = 0;
  page.on('request', () => requests++);
  await page.goBack();
  await page.waitForTimeout(3000);
  const isRestored = !requests && JSON.stringify(position) === JSON.stringify(await row.boundingBox());
  await close();
  return { time, isRestored };
}

/** A package of the package list, opened for the first time. */
async function openPackage(browser: Browser, url: string) {
  const { page, close } = await slowPage(browser);
  await page.goto(`${url}/Setmeal`);
  await page.getByText('消防安全全家学').last().waitFor();
  await page.waitForTimeout(3000);
  const time = await open(page, '消防安全全家学');
  await close();
  return time;
}

/** A course on Discover, opened for the first time. */
async function openCourse(browser: Browser, url: string) {
  const { page, close } = await slowPage(browser);
  const name = '厨房里的火与油';
  await page.goto(url);
  await page.getByText(name).last().scrollIntoViewIfNeeded();
  await page.waitForTimeout(3000);
  const time = await open(page, name);
  await close();
  return time;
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
    const slowestFrames: number[] = [];
    const titles = /第 \d+ [条课]/g;
    let [last, mountedEarly] = [await new Promise<number>(requestAnimationFrame), 0];
    for (;;) {
      const isAtBottom = list.scrollTop + list.clientHeight > list.scrollHeight - 1;
      if (isAtBottom && list.textContent.includes('我是有底线的')) break;
      const now = await new Promise<number>(requestAnimationFrame);
      frames.push(now - last);
      const position = Math.floor((2 * list.scrollTop) / list.clientHeight);
      slowestFrames[position] = Math.max(slowestFrames[position] ?? 0, now - last);
      list.scrollTop += (3 * list.clientHeight * (now - last)) / 1000;
      last = now;
      if (!mountedEarly && /第 10\d [条课]/.test(list.textContent))
        mountedEarly = list.textContent.match(titles)!.length;
    }
    return {
      slowestFrames: Array.from(slowestFrames, (frame) => Math.round(frame ?? 0)),
      frames: frames.map(Math.round),
      mountedEarly,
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

// Each run is paired with a run of the empty app, because the machine's speed varies.
const { bytes } = await start(browser, app.url, true);
const ratios = [];
for (let run = 0; run < RUNS; run++) {
  const before = await start(browser, empty.url);
  ratios.push((await start(browser, app.url)).time / before.time);
}
const ratio = median(ratios);

const opened = [];
const openedCourses = [];
const packagesOpened = [];
let allRestored = true;
for (let run = 0; run < 5; run++) {
  const before = await openEmpty(browser, empty.url);
  const { time, isRestored } = await openArticle(browser, app.url);
  opened.push(time / before);
  allRestored &&= isRestored;
  openedCourses.push((await openCourse(browser, app.url)) / before);
  packagesOpened.push((await openPackage(browser, app.url)) / before);
}
const openedRatio = median(opened);
const courseRatio = median(openedCourses);
const packageRatio = median(packagesOpened);

// The list's own slow frames recur at the same offset in every run; noise from the machine doesn't.
const scrolls: Awaited<ReturnType<typeof scroll>>[] = [];
for (let run = 0; run < 5; run++) scrolls.push(await scroll(browser, empty.url));
const longest = Math.max(
  ...scrolls[0]!.slowestFrames.map((_, position) =>
    Math.min(...scrolls.map(({ slowestFrames }) => slowestFrames[position] ?? 0)),
  ),
);
const frames = scrolls.flatMap((run) => run.frames);
const mountedEarly = Math.min(...scrolls.map((run) => run.mountedEarly));
const end = Math.max(...scrolls.map((run) => run.end));

const report = (what: string, value: string, good: boolean) => {
  console.log(`${good ? '✓' : '✗'} ${what}: ${value}`);
  return good;
};
const results = [
  report(
    'time to the tab bar, against an empty app',
    `${ratio.toFixed(2)} times (at most 1.2)`,
    ratio <= 1.2,
  ),
  report('first download', `${Math.round(bytes / 1024)} KB (at most 400)`, bytes <= 400 * 1024),
  report(
    'time to an article, against an empty page',
    `${openedRatio.toFixed(2)} times (at most 1.5)`,
    openedRatio <= 1.5,
  ),
  report(
    'time to a package, against an empty page',
    `${packageRatio.toFixed(2)} times (at most 1.5)`,
    packageRatio <= 1.5,
  ),
  report(
    'time to a course, against an empty page',
    `${courseRatio.toFixed(2)} times (at most 1.5)`,
    courseRatio <= 1.5,
  ),
  report(
    'going back',
    allRestored ? 'same position, no requests' : 'position lost, or requests sent',
    allRestored,
  ),
  report(
    'longest frame in a thousand rows',
    `${longest} ms (at most 50); of all ${frames.length} frames ${frames.filter((frame) => frame > 50).length} were longer, the longest ${Math.max(...frames)} ms`,
    longest <= 50,
  ),
  report(
    'rows mounted at the end and after the first hundred',
    `${end} and ${mountedEarly}`,
    end <= mountedEarly,
  ),
];
await browser.close();
app.close();
empty.close();
process.exit(results.every(Boolean) ? 0 : 1);
