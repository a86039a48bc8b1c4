import { run } from '@test/app';
import { renderHook } from '@testing-library/react-native';
import { usePaging } from './usePaging';

test('a handler from an earlier render never requests a page twice', async () => {
  jest.useFakeTimers();
  const fetchData = jest.fn(async (page: number) => [page]);
  const { result } = renderHook(() => usePaging({ fetchData, judgeNoMoreData: () => false }));
  await run(() => {});
  const { more } = result.current;
  await run(() => {
    more();
    more();
  });
  await run(more);
  expect(fetchData.mock.calls).toEqual([[1], [2], [3]]);
  expect(result.current.state.rows).toEqual([1, 2, 3]);
});
