/*
 * Drives the Watch tab through the whole app against a test backend, and checks what the user sees
 * and which requests are sent. The tests set faults, null answers or records before the step that
 * loads them. `asked` empties the whole request log when it reads it, so a call also serves to
 * discard what came before. Several tests depend on the order of a tap, a wait and a return,
 * because the feed changes a tapped row with a delay.
 */
import { type Backend, changeAnswer, openApp, pass, press, run, withBackend } from '@test/app';
import { screen } from '@testing-library/react-native';
import { RefreshControl } from 'react-native';
import { go } from '@/shell/go';

let backend: Backend;
// Set up again before each test, because the tests replace records and change counts in them.
beforeEach(() => {
  backend = withBackend();
  // Leaves the adverts that may appear in lists, from which the advert test below takes its one
  // record.
  backend.records.adverts = backend.records.adverts.filter(({ spaces }) => spaces.includes('lists'));
});

const open = () => openApp({ at: () => go.tab('Watch') });
/** The list requests since the last call, oldest first. */
const asked = () =>
  backend.requests
    .splice(0)
    .filter(({ path }) => path === '/information/listPage')
    .map(({ query: { page, labelIds, startPosition } }) => [labelIds, page, startPosition].join(' '))
    .reverse();

test('retries the failed categories when the tab is shown again', async () => {
  // Fails a single request, so the next one can succeed without the test lifting the fault.
  backend.faults.set('/information/labelListNew', { status: 500, once: true });
  await open();
  expect(screen.queryByRole('tab', { name: '全部' })).toBeNull();
  // Leaving and coming back gives the tab a new focus, which is what sets off the retry.
  await run(() => go.tab('Find'));
  await run(() => go.tab('Watch'));
  await pass(20);
  expect(screen.getByRole('tab', { name: '全部' })).toBeOnTheScreen();
});

test('a sub-category chosen in the sheet changes only its own category’s list', async () => {
  await open();
  await press(screen.getByRole('tab', { name: '居家安全' }), 300);
  await press(screen.getByRole('button', { name: '展开' }), 300);
  await press(screen.getByRole('button', { name: '燃气安全' }), 300);
  await press(screen.getByRole('tab', { name: '校园安全' }), 300);
  // Each entry is the label, the page and the start position. The tab of all categories has no
  // label. Choosing 112 starts again at page 1 but carries on from position 2, which the answer
  // for 111 had given. 121 belongs to another category, whose position still starts at 0.
  expect(asked()).toEqual([' 1 0', '111 1 0', '112 1 2', '121 1 0']);
  expect(screen.getByRole('button', { name: '校园生活', selected: true })).toBeOnTheScreen();
  // Returning to the first category shows that its choice outlived the visit to another tab.
  await press(screen.getByRole('tab', { name: '居家安全' }), 300);
  expect(screen.getByRole('button', { name: '燃气安全', selected: true })).toBeOnTheScreen();
});

test('tapping the current chip reloads its list', async () => {
  await open();
  await press(screen.getByRole('tab', { name: '居家安全' }), 300);
  // Discards the requests of opening, so that the next call sees those of the tap alone.
  asked();
  await press('用火用电', 300);
  // The start position is left open, since it carries over from the first answer.
  expect(asked()).toEqual([expect.stringMatching(/^111 1/)]);
});

test('null categories and rows leave the "全部" tab with an empty list', async () => {
  // Null stands in for both answers: the categories fall back to an empty list, and a page without
  // data gives no rows.
  for (const path of ['/information/labelListNew', '/information/listPage']) changeAnswer(path, () => null);
  await open();
  // `getBy` queries throw when nothing matches, so these two lines are checks in themselves.
  screen.getByRole('tab', { name: '全部' });
  screen.getByText('暂无数据');
});

describe('a row', () => {
  test('shows one more read after a visit, unless a refresh has replaced it', async () => {
    const [first, second] = backend.records.information.filter(
      ({ informationType }) => informationType === '1',
    );
    // A single record leaves no other article whose count could match by chance.
    backend.records.information = [first!];
    first!.watchCount = 41;
    await open();
    await press(screen.getAllByText(first!.informationName).at(-1)!, 300);
    // The count changes 500 ms after the tap, so the wait must come before going back.
    await pass(500);
    await run(() => go.back());
    expect(screen.getByText(/42阅读/)).toBeOnTheScreen();

    await press(screen.getAllByText(first!.informationName).at(-1)!, 300);
    // The refresh comes before the wait. The delayed change then finds that its row has left the
    // list, and must not bring it back.
    backend.records.information = [second!];
    await run(() => screen.UNSAFE_getAllByType(RefreshControl).at(-1)!.props.onRefresh());
    await pass(500);
    await run(() => go.back());
    expect(screen.queryAllByText(second!.informationName)).not.toEqual([]);
    expect(screen.queryByText(first!.informationName)).toBeNull();
  });

  test('that is an advert counts its taps, and hiding it keeps its duplicate', async () => {
    // One advert record fills two places in the list, so both rows have the same `advertId`.
    backend.records.adverts = backend.records.adverts.slice(0, 1);
    await open();
    const adverts = () => screen.queryAllByRole('button', { name: '隐藏' });
    expect(adverts()).toHaveLength(2);
    const { title, advertClickNum } = backend.records.adverts[0]!;
    await press(screen.getAllByText(new RegExp(title))[0]!, 300);
    await pass(500);
    await run(() => go.back());
    // This query also throws on two matches, so it proves that the tap was counted on one copy and
    // not on both.
    screen.getByText(`${advertClickNum + 1}阅读`);
    // Hiding goes by row: two rows become one, and then none.
    await press(adverts()[0]!, 300);
    expect(adverts()).toHaveLength(1);
    await press(adverts()[0]!, 300);
    expect(adverts()).toHaveLength(0);
    expect(backend.requests.find(({ path }) => path === '/advert/triggerAdvert')?.body).toEqual({
      advertId: backend.records.adverts[0]!.advertId,
      operationMatter: 3,
    });
  });
});
