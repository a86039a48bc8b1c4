import { pass, press, run } from '@test/app';
import { render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from '@/shell/Text';
import { AutoFlatList, type List } from './PagedList';
import { PullToRefresh } from './PullToRefresh';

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
  expect(requests.at(-1)!.page).toBe(2);
  const late = requests.at(-1)!;

  await reload();
  expect(isRefreshing()).toBe(false);
  screen.getByText('甲');
  await answer('新');
  await run(() => late.resolve(['丙']));
  expect(list.current!.getItems()).toEqual(['新']);
});

test('a row that a new one has moved on to the next page is shown once, without a gap', async () => {
  await answer('甲', '乙');
  await answer('乙', '丙');
  expect(list.current!.getItems()).toEqual(['甲', '乙', '丙']);
});

test('past page 1, a failed reload keeps the rows and offers a retry in the footer', async () => {
  await answer('甲', '乙');
  await answer('丙');
  await reload();
  await fail();
  screen.getByText('丙');

  await press('出错了, 点击重新加载');
  await answer('新');
  expect(requests.map(({ page }) => page)).toEqual([1, 2, 1, 1]);
  expect(list.current!.getItems()).toEqual(['新']);
});

test('the empty view stays during a reload, and is replaced by the error view if that fails', async () => {
  await answer();
  await reload();
  screen.getByText('暂无数据');
  await fail();
  screen.getByText('网络无连接，请检查网络设置');

  // After the error view, a reload shows the refresh indicator like a first load.
  await reload();
  expect(isRefreshing()).toBe(true);
});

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
  expect(requests.at(-1)!.page).toBe(5);
});
