/*
 * Drives the paged list through requests that the tests settle by hand. `fetchData` stores the
 * handlers of each promise in `requests`, and `answer` and `fail` settle the newest, so a test
 * decides when and in which order pages arrive. Before each test the list is rendered and its
 * request for page 1 left open. One test renders `ServiceList` with a fetch of its own instead.
 */
import { pass, press, run } from '@test/app';
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from '@/shell/Text';
import { AutoFlatList, type List } from './PagedList';
import { PullToRefresh } from './PullToRefresh';
import { ServiceList } from './ServiceList';

const list = createRef<List<string>>();
const catchHandle = jest.fn();
/** The requests so far, for the test to answer. */
let requests: { page: number; resolve: (rows: string[]) => void; reject: (error: Error) => void }[];

beforeEach(async () => {
  jest.useFakeTimers();
  requests = [];
  render(
    <AutoFlatList<string>
      ref={list}
      fetchData={(page) => new Promise((resolve, reject) => requests.push({ page, resolve, reject }))}
      judgeNoMoreData={(rows) => rows.length < 2}
      catchHandle={catchHandle}
      keyExtractor={(row) => row}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  await pass();
});

/**
 * Two rows make the list go on to the next page, which the next `answer` then settles. Fewer end
 * it, by the `judgeNoMoreData` above.
 */
async function answer(...rows: string[]) {
  await run(() => requests.at(-1)!.resolve(rows));
  await pass(100);
}
const fail = () => run(() => requests.at(-1)!.reject(new Error()));
const reload = () => run(() => void list.current!.loadDataRef());
const isRefreshing = () => screen.UNSAFE_getByType(PullToRefresh).props.refreshing;

test('a reload keeps the rows until it arrives, and drops a page that was in flight', async () => {
  expect(isRefreshing()).toBe(true);
  await answer('甲', '乙');
  // No tap was needed: the list asked for page 2 by itself.
  expect(requests.at(-1)!.page).toBe(2);
  // Kept here because the reload adds a newer request, which `answer` will settle instead.
  const late = requests.at(-1)!;

  await reload();
  expect(isRefreshing()).toBe(false);
  screen.getByText('甲');
  await answer('新');
  // This page belongs to the rows before the reload; appending it would put 丙 after 新.
  await run(() => late.resolve(['丙']));
  expect(list.current!.getItems()).toEqual(['新']);
});

test('a row that a new one has moved on to the next page is shown once, without a gap', async () => {
  await answer('甲', '乙');
  await answer('乙', '丙');
  expect(list.current!.getItems()).toEqual(['甲', '乙', '丙']);
});

// The third and fourth answers bring nothing new, yet loading goes on until 戊, a page of one row,
// ends it.
test('whole pages of such rows are passed over', async () => {
  await answer('甲', '乙');
  await answer('丙', '丁');
  await answer('甲', '乙');
  await answer('丙', '丁');
  await answer('戊');
  expect(list.current!.getItems()).toEqual(['甲', '乙', '丙', '丁', '戊']);
});

test('a list without keys recognises such a row too, and a repeated last page ends it', async () => {
  const pages = [
    [1, 2, 3, 4, 5, 6, 7, 8, 9, 10],
    [10, 11, 12, 13, 14, 15, 16, 17, 18, 19],
  ];
  // Any page after the second repeats the second, so page 3 equals the page just before it.
  const fetch = async (page: number) => ({
    returnCode: '0000',
    message: '',
    data: { rows: pages[page - 1] ?? pages[1]! },
  });
  render(<ServiceList<number> fetch={fetch} cell={(row) => <Text>第{row}行</Text>} />);
  await pass(100);
  for (const _ of [2, 3]) await press('点击加载更多', 100);
  // `getByText` throws on two matches, so this also proves that row 10, sent on both pages, is
  // drawn once.
  screen.getByText('第10行');
  screen.getByText('----- 我是有底线的 -----');
});

test('past page 1, a failed reload keeps the rows and offers a retry in the footer', async () => {
  await answer('甲', '乙');
  await answer('丙');
  await reload();
  await fail();
  screen.getByText('丙');

  await press('出错了, 点击重新加载');
  await answer('新');
  // The retry repeats the failed reload of page 1 instead of asking for page 3.
  expect(requests.map(({ page }) => page)).toEqual([1, 2, 1, 1]);
  expect(list.current!.getItems()).toEqual(['新']);
});

test('the empty view stays during a reload, and is replaced by the error view if that fails', async () => {
  await answer();
  await reload();
  screen.getByText('暂无数据');
  // There are no rows to keep this time, so the failure takes the whole view and not just the
  // footer.
  await fail();
  screen.getByText('网络无连接，请检查网络设置');

  // After the error view, a reload shows the refresh indicator like a first load.
  await reload();
  expect(isRefreshing()).toBe(true);
});

// Both ways remove the loaded rows while page 2 is still open, so having no rows does not yet mean
// that there are none to load.
test.each<[string, (handle: List<string>) => void]>([
  ['setAllData([])', (handle) => handle.setAllData([])],
  ['deleting every loaded row', (handle) => ['甲', '乙'].forEach(handle.deleteData)],
])('%s does not claim that there is no data', async (_, clear) => {
  await answer('甲', '乙');
  await run(() => clear(list.current!));
  expect(screen.queryByText('甲')).toBeNull();
  expect(screen.queryByText('暂无数据')).toBeNull();
});

test('a screen learns of a failed page, and can set from where loading continues', async () => {
  await answer('甲', '乙');
  await fail();
  expect(catchHandle).toHaveBeenCalledWith(expect.any(Error));
  await run(() => list.current!.changePage(4));
  await press('出错了, 点击重新加载');
  // Page 4 now counts as loaded, so the retry asks for 5 and not for the failed page 2.
  expect(requests.at(-1)!.page).toBe(5);
});
