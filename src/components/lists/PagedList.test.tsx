import { pass, run } from '@test/app';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from '@/shell/Text';
import { AutoFlatList, type List } from './PagedList';
import { PullToRefresh } from './PullToRefresh';

const list = createRef<List<string>>();
/** The requests so far, for the test to answer. */
let asked: { page: number; resolve: (rows: string[]) => void; reject: (error: Error) => void }[];

beforeEach(async () => {
  jest.useFakeTimers();
  asked = [];
  render(
    <AutoFlatList<string>
      ref={list}
      fetchData={(page) => new Promise((resolve, reject) => asked.push({ page, resolve, reject }))}
      judgeNoMoreData={(rows) => rows.length < 2}
      keyExtractor={(row) => row}
      renderItem={({ item }) => <Text>{item}</Text>}
    />,
  );
  await pass();
});

async function answer(...rows: string[]) {
  await run(() => asked.at(-1)!.resolve(rows));
  await pass(100);
}
const fail = () => run(() => asked.at(-1)!.reject(new Error()));
const reload = () => run(() => void list.current!.loadDataRef());
const press = (text: string) => run(() => fireEvent.press(screen.getByText(text)));
const isRefreshing = () => screen.UNSAFE_getByType(PullToRefresh).props.refreshing;

test('a reload after a change moves nothing until it has come, and drops a page that was on its way', async () => {
  expect(isRefreshing()).toBe(true);
  await answer('甲', '乙');
  expect(asked.at(-1)!.page).toBe(2);
  const late = asked.at(-1)!;

  await reload();
  expect(isRefreshing()).toBe(false);
  screen.getByText('甲');
  await answer('新');
  await run(() => late.resolve(['丙']));
  expect(list.current!.getItems()).toEqual(['新']);
});

test('who has read on keeps his rows when a reload fails, and can try it again below them', async () => {
  await answer('甲', '乙');
  await answer('丙');
  await reload();
  await fail();
  screen.getByText('丙');

  await press('出错了, 点击重新加载');
  await answer('新');
  expect(asked.map(({ page }) => page)).toEqual([1, 2, 1, 1]);
  expect(list.current!.getItems()).toEqual(['新']);
});

test('an empty list stays so during a reload, and tells when that fails', async () => {
  await answer();
  await reload();
  screen.getByText('暂无数据');
  await fail();
  screen.getByText('网络无连接，请检查网络设置');

  // Nothing is known any more, so the user waits as in the beginning.
  await reload();
  expect(isRefreshing()).toBe(true);
});
