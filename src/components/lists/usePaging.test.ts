/*
 * Checks that handlers kept from an earlier render of `usePaging` still act on its current state
 * and options.
 */
import { run } from '@test/app';
import { renderHook } from '@testing-library/react-native';
import { usePaging } from './usePaging';

test('a handler from an earlier render never requests a page twice', async () => {
  jest.useFakeTimers();
  const fetchData = jest.fn(async (page: number) => [page]);
  const { result } = renderHook(() =>
    usePaging({ fetchData, identify: String, judgeNoMoreData: () => false }),
  );
  await run(() => {});
  const { more } = result.current;
  // The first call marks page 2 as loading at once, before any render, so the second finds a
  // request in flight and does nothing.
  await run(() => {
    more();
    more();
  });
  // The same old handler now asks for page 3, since it reads the last page from a ref.
  await run(more);
  expect(fetchData.mock.calls).toEqual([[1], [2], [3]]);
  expect(result.current.state.rows).toEqual([1, 2, 3]);
});

test('a reload handed out earlier loads what the list shows now', async () => {
  jest.useFakeTimers();
  const of = (reloadKey: string) => ({
    fetchData: async () => [reloadKey],
    identify: String,
    judgeNoMoreData: () => true,
    reloadKey,
  });
  const { result, rerender } = renderHook(usePaging<string>, { initialProps: of('第一课的评论') });
  await run(() => {});
  const { reload } = result.current;
  rerender(of('第二课的评论'));
  await run(() => {});
  // This `reload` comes from the first render, yet it fetches through a ref that the rerender has
  // updated.
  await run(() => void reload());
  expect(result.current.state.rows).toEqual(['第二课的评论']);
});
