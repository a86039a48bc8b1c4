/*
 * Exports the app and an empty reference app, serves both, and measures them in one browser. Each
 * measuring helper opens a fresh context, returns raw numbers and closes it; the entries of
 * `BENCHMARKS` turn those into ratios or counts for `report`, which prints a line and marks the
 * process as failed when a limit is broken. The steps at the bottom depend on their order:
 * bundles, then the browser and servers, then the benchmarks, then the closing.
 */
import { execSync } from 'node:child_process';
import { type Browser, chromium, type Page } from 'playwright-core';
import { startServer } from '../backend/web/server';
import { requireBrowser } from './browser.mjs';

// Everything runs in Chromium with a throttled CPU and is compared with an empty app of the same run.
const CPU_SLOWDOWN = 4;
const RUNS = 15;

const env = { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', EXPO_NO_DOTENV: '1' };
/**
 * `out` is resolved from `folder`, not from the project root. Output is discarded, and a failed
 * export throws and ends the run.
 */
const bundle = (folder: string, out: string) =>
  execSync(`npx expo export --platform web --output-dir ${out}`, { cwd: folder, env, stdio: 'ignore' });

/**
 * Sorts the caller's array in place and takes the middle: of 1.3, 1.1 and 1.2 it returns index 1,
 * which is 1.2. The run counts are odd, so there is one middle value.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[Math.floor(values.length / 2)]!;

/** A throttled phone-sized page, past the first-run guide. */
async function slowPage(browser: Browser) {
  // A new context has its own storage and cache, so each measurement is a first visit.
  const context = await browser.newContext({
    viewport: { width: 390, height: 844 },
    isMobile: true,
    hasTouch: true,
  });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  // Runs before the page's own scripts on each load, so the app finds these entries at its start.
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
  // These events arrive only once `Network.enable` is sent, so `bytes` stays 0 without
  // `countBytes`. The length is what came over the network, before decompression.
  devtools.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
  if (countBytes) await devtools.send('Network.enable');
  // The page times itself: the frame after a DOM change that leaves four tabs stores
  // `performance.now()`, which counts from the start of the navigation. Polling from outside can't
  // lengthen it.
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
    // Only elements without child elements qualify, so the click starts at the text itself and
    // bubbles up. Callers wait for the text first, because without a match the click throws.
    const tapped = [...document.querySelectorAll('*')].filter(
      (node) => !node.children.length && node.textContent.includes(text),
    );
    // The clock runs inside the page, so messages to and from the browser aren't measured. The
    // loop looks once a frame for a marker text or an iframe with height; none may show before the
    // tap, or the time would be near zero.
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
  // Lets the feed settle, so its leftover work doesn't slow the timed tap.
  await page.waitForTimeout(3000);
  const position = await row.boundingBox();
  const time = await open(page, '校车上的五条规矩');
  await page.waitForTimeout(3000);
  // Counting starts three seconds after the article showed, so its own loading isn't mistaken for
  // requests caused by going back.
  let requests = 0;
  page.on('request', () => requests++);
  await page.goBack();
  await page.waitForTimeout(3000);
  // The box is relative to the viewport, so a lost scroll position changes its `y`.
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
      // Allows a pixel, because `scrollTop` can be fractional. Reaching the bottom isn't enough to
      // stop: the closing text must be there too, as more rows may still be added.
      const isAtBottom = list.scrollTop + list.clientHeight > list.scrollHeight - 1;
      if (isAtBottom && list.textContent.includes('我是有底线的')) break;
      const now = await new Promise<number>(requestAnimationFrame);
      frames.push(now - last);
      // Index of the half screen: at 1200 pixels in a list 800 high, 2 × 1200 / 800 gives 3.
      const position = Math.floor((2 * list.scrollTop) / list.clientHeight);
      slowestFrames[position] = Math.max(slowestFrames[position] ?? 0, now - last);
      // The step follows the elapsed time, so slow frames don't slow the scrolling: 20 ms at a
      // height of 800 moves 3 × 800 × 20 / 1000 = 48 pixels.
      list.scrollTop += (3 * list.clientHeight * (now - last)) / 1000;
      last = now;
      if (!mountedEarly && /第 10\d [条课]/.test(list.textContent))
        mountedEarly = list.textContent.match(titles)!.length;
    }
    // A long frame can jump over a half screen and leave a hole; `Array.from` visits holes, so
    // they become 0.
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

/** Entries of the Mine tab, and what to tap next on the page that opens. */
const TEN_PAGES = [
  ['我的订单'],
  ['我的课程', '消防安全全家学'],
  ['活动中心'],
  ['我的钱包'],
  ['我的收藏', '户外领队安全'],
  ['消息中心'],
  ['厨房里的火与油'],
  ['我的任务'],
];

/** What the app holds on to after ten pages were opened and closed, and after a hundred. */
async function leftAfterPages(browser: Browser, url: string) {
  const { page, devtools, close } = await slowPage(browser);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  await devtools.send('Performance.enable');
  const login = { loginNo: '13800000001', password: '4d88b77b595fb7420939b4db21aa5eff' };
  const answer = await page.request.post(`${url}/course/api/login/phoneAndPwd`, { data: login });
  const user = JSON.stringify((await answer.json()).data);
  // `user` is stringified a second time to become a string literal in this script. `timers` holds
  // the ids still pending: a timeout removes itself when it fires, an interval stays until it is
  // cleared. The outer braces keep the saved originals from shadowing the wrappers in the app's
  // scripts.
  await page.addInitScript(`{
    localStorage.setItem('USER_INFO', ${JSON.stringify(user)});
    const { setTimeout, setInterval, clearTimeout } = window;
    window.timers = new Set();
    const tracked = (id) => (timers.add(id), id);
    window.setInterval = (...args) => tracked(setInterval(...args));
    window.setTimeout = (action, delay, ...args) => {
      const id = tracked(setTimeout(() => (timers.delete(id), action(...args)), delay));
      return id;
    };
    window.clearTimeout = window.clearInterval = (id) => (timers.delete(id), clearTimeout(id));
  }`);
  await page.goto(`${url}/Mine`);

  // Taps the first label, visits the rest from the page that opens, then goes back, so each call
  // ends where it began. Two labels mean two pages forward and two back.
  const visit = async ([label, ...next]: string[]) => {
    if (!label) return;
    const from = page.url();
    await page.getByText(label, { exact: true }).filter({ visible: true }).first().click();
    await page.waitForURL(({ href }) => href !== from);
    await page.waitForTimeout(600);
    await visit(next);
    await page.goBack();
  };
  const afterRounds = async (rounds: number) => {
    for (let round = 0; round < rounds; round++) for (const labels of TEN_PAGES) await visit(labels);
    await page.waitForTimeout(3000);
    // The browser's console keeps the request log, with every answer in it.
    await devtools.send('Runtime.discardConsoleEntries');
    // Without a forced collection the heap would include garbage that merely hasn't been freed
    // yet.
    await devtools.send('HeapProfiler.collectGarbage');
    const { metrics } = await devtools.send('Performance.getMetrics');
    const metric = (wanted: string) => metrics.find(({ name }) => name === wanted)!.value;
    const timers = await page.evaluate<number>('timers.size');
    return { timers, listeners: metric('JSEventListeners'), heap: metric('JSHeapUsedSize') };
  };
  // The properties are evaluated in order on the same page: one round opens ten pages, nine more
  // make a hundred.
  const result = { ten: await afterRounds(1), hundred: await afterRounds(9) };
  await close();
  return result;
}

/**
 * A failure only sets the exit code, so the remaining benchmarks still run.
 */
function report(what: string, value: string, isGood: boolean) {
  console.log(`${isGood ? '✓' : '✗'} ${what}: ${value}`);
  if (!isGood) process.exitCode = 1;
}
/**
 * The unrounded ratio is compared: 1.204 prints as 1.20 and still breaks a limit of 1.2.
 */
const reportRatio = (what: string, ratio: number, limit: number) =>
  report(what, `${ratio.toFixed(2)} times (at most ${limit})`, ratio <= limit);

bundle('.', 'dist/web');
bundle('bench', '../dist/bench');
const browser = await chromium.launch({
  executablePath: requireBrowser(),
  args: ['--disable-gpu', '--disable-background-networking'],
});
const app = await startServer({ port: 0, staticDir: 'dist/web' });
const empty = await startServer({ port: 0, staticDir: 'dist/bench' });
app.backend.records.adverts = [];

/**
 * The keys are the names accepted on the command line. Inside these methods `start` still means
 * the function above, because a method's name isn't in scope in its own body.
 */
const BENCHMARKS = {
  async start() {
    const { bytes } = await start(browser, app.url, true);
    report('first download', `${Math.round(bytes / 1024)} KB (at most 300)`, bytes <= 300 * 1024);
    // Each run is paired with a run of the empty app, because the machine's speed varies.
    const ratios = [];
    for (let run = 0; run < RUNS; run++) {
      const before = await start(browser, empty.url);
      ratios.push((await start(browser, app.url)).time / before.time);
    }
    reportRatio('time to the tab bar, against an empty app', median(ratios), 1.2);
  },

  async pages() {
    const ratios: Record<'an article' | 'a course' | 'a package', number[]> = {
      'an article': [],
      'a course': [],
      'a package': [],
    };
    let allRestored = true;
    for (let run = 0; run < 5; run++) {
      const before = await openEmpty(browser, empty.url);
      const { time, isRestored } = await openArticle(browser, app.url);
      allRestored &&= isRestored;
      ratios['an article'].push(time / before);
      ratios['a course'].push((await openCourse(browser, app.url)) / before);
      ratios['a package'].push((await openPackage(browser, app.url)) / before);
    }
    for (const [what, values] of Object.entries(ratios))
      reportRatio(`time to ${what}, against an empty page`, median(values), 1.5);
    const outcome = allRestored ? 'same position, no requests' : 'position lost, or requests sent';
    report('going back', outcome, allRestored);
  },

  async list() {
    // For each half screen the smallest value of the five runs counts, and the largest of those is
    // judged. Values of 70, 20, 22, 21 and 19 count as 19, while 55 or more in all five fails.
    const scrolls: Awaited<ReturnType<typeof scroll>>[] = [];
    for (let run = 0; run < 5; run++) scrolls.push(await scroll(browser, empty.url));
    // The list's own slow frames recur at the same offset in every run; noise from the machine doesn't.
    const longest = Math.max(
      ...scrolls[0]!.slowestFrames.map((_, position) =>
        Math.min(...scrolls.map(({ slowestFrames }) => slowestFrames[position] ?? 0)),
      ),
    );
    const frames = scrolls.flatMap((run) => run.frames);
    report(
      'longest frame in a thousand rows',
      `${longest} ms (at most 50); of all ${frames.length} frames ${frames.filter((frame) => frame > 50).length} were longer, the longest ${Math.max(...frames)} ms`,
      longest <= 50,
    );
    // The fewest early rows are set against the most at the end, so one run that piles up rows is
    // enough to fail.
    const early = Math.min(...scrolls.map((run) => run.mountedEarly));
    const end = Math.max(...scrolls.map((run) => run.end));
    report('rows mounted at the end and after the first hundred', `${end} and ${early}`, end <= early);
  },

  async memory() {
    const { ten, hundred } = await leftAfterPages(browser, app.url);
    // Some listeners come and go with the loading; one that every page leaves would add ninety.
    const allowed = { timers: 0, listeners: 80 };
    // With 400 listeners after ten pages, 480 after a hundred pass and 481 fail; a single extra
    // timer fails.
    for (const what of ['timers', 'listeners'] as const) {
      const counts = `${hundred[what]} and ${ten[what]}`;
      report(
        `${what} after a hundred pages and after ten`,
        counts,
        hundred[what] <= ten[what] + allowed[what],
      );
    }
    reportRatio('heap after a hundred pages, against ten', hundred.heap / ten.heap, 1.2);
  },
};

// `npm run bench -- start memory` runs only those.
const wanted = process.argv.slice(2);
for (const [name, run] of Object.entries(BENCHMARKS))
  if (!wanted.length || wanted.includes(name)) await run();
await browser.close();
app.close();
empty.close();
// Without an argument this exits with `process.exitCode`, as `report` left it.
process.exit();
