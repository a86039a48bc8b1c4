/*
 * Scrolls through a list of 70 generated articles and measures the mounted rows after each
 * movement. The positions show overlaps and gaps, the set of seen titles shows skipped rows, and
 * the accessibility tree shows the reading order, which can differ from the order on the screen.
 */
import assert from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { journey, openApp } from './journey';

/** The buttons in the order in which the browser hands them to a screen reader. */
async function buttonNames(page: Page) {
  const devtools = await page.context().newCDPSession(page);
  const { nodes } = await devtools.send('Accessibility.getFullAXTree');
  // Walks the tree depth first and stops at each button, so the names come out in reading order.
  // An unknown id gives an empty list.
  const read = (id: string): string[] => {
    const node = nodes.find(({ nodeId }) => nodeId === id);
    return node?.role?.value === 'button' ? [node.name?.value] : (node?.childIds?.flatMap(read) ?? []);
  };
  return read(nodes[0]!.nodeId);
}

journey('a long list shows each row once, right below the one before', async (app) => {
  const { page, backend } = app;
  const { records } = backend;
  const article = records.information.find(({ informationType }) => informationType === '1')!;
  const rows = 70;
  records.adverts = [];
  // Text length repeats every 3 rows and the picture limit every 4, so neighbours differ in height
  // and the pattern starts over after 12 rows. Row 7, for example, has the extra words once and up
  // to three pictures.
  records.information = Array.from({ length: rows }, (_, number) => ({
    ...article,
    informationId: String(5000 + number),
    informationName: `第 ${number} 条${'，出门前先检查燃气阀门'.repeat(number % 3)}`,
    picUrlList: article.picUrlList!.slice(0, number % 4),
  }));
  await openApp(app, '/Watch');
  const titles = page.getByText(/^第 \d+ 条/);
  await titles.first().waitFor();

  const seen = new Set<string>();
  /** Checks the visible rows and returns the first one's title. */
  const checkRows = async () => {
    // All positions are read in one call, so they belong to the same moment of scrolling. Titles
    // near the screen's edges are left out.
    const boxes = await titles.evaluateAll((nodes) =>
      nodes
        .map((node) => ({
          text: node.textContent,
          top: node.getBoundingClientRect().top,
          height: node.clientHeight,
        }))
        .filter(({ top }) => top > 100 && top < 780)
        .toSorted((one, other) => one.top - other.top),
    );
    for (const [index, { text, top, height }] of boxes.entries()) {
      const next = boxes[index + 1];
      // The next title must start below the end of this one, which rules out overlaps, and less
      // than 220 pixels below its top, which rules out gaps.
      if (next) assert.ok(next.top > top + height && next.top < top + 220, `${text} / ${next.text}`);
      seen.add(text);
    }
    return boxes[0]?.text;
  };
  // The wheel acts on whatever lies under the mouse, so the pointer must rest on the list first.
  await page.mouse.move(200, 500);
  const scroll = async (distance: number) => {
    await page.mouse.wheel(0, distance);
    await page.waitForTimeout(60);
    return checkRows();
  };

  await checkRows();
  // At most 60 turns are made, so a list without an end fails at the count below instead of
  // scrolling forever.
  for (let turn = 0; turn < 60 && !(await page.getByText('我是有底线的').isVisible()); turn++)
    await scroll(400);
  assert.equal(seen.size, rows);
  assert.ok((await titles.count()) < 20, 'Only rows near the viewport are mounted.');

  const first = await scroll(-3000);
  // A turn of the wheel by 0 only lets time pass, so the rows must not shift by themselves after
  // the long jump.
  assert.equal(await scroll(0), first);
  const numbers = (await buttonNames(page))
    .flatMap((words) => /^第 (\d+) 条/.exec(words)?.[1] ?? [])
    .map(Number);
  // An empty list would pass the check of the order, so some rows have to be found first.
  assert.ok(numbers.length > 5);
  assert.deepEqual(
    numbers,
    numbers.toSorted((one, other) => one - other),
    'A screen reader keeps their order.',
  );
  while (!(await page.getByText('第 0 条').isVisible())) await scroll(-600);
});
