/*
 * Drives `useAnswer` through requests that stay open until a test resolves them, so that a test
 * decides which answer arrives first. `setup` records the key and resolver of each call, and
 * `answer` settles one by its index, counted in sending order from 0, the load on mount. The test
 * of a rejected call renders the hook itself, and the last one covers `pageOf` alone.
 */
import { run } from '@test/app';
import { renderHook } from '@testing-library/react-native';
import { emit } from '@/base/events';
import { type Answer, RequestFailure } from '@/services/request';
import { pageOf } from './pageOf';
import { useAnswer } from './useAnswer';

type Options = Parameters<typeof useAnswer<string | null, string | null>>[1];
const ok = <Data>(data: Data) => ({ returnCode: '0000', message: '', data });
const refusal = (message: string) => ({ returnCode: '1', message, data: null });

/** Renders the hook with requests that the test answers by hand, in any order. */
function setup(options: Options = {}) {
  jest.useFakeTimers();
  const requests: { key: unknown; resolve: (answer: Answer<string | null>) => void }[] = [];
  const hook = renderHook(
    (props: Options) =>
      useAnswer(
        () => new Promise<Answer<string | null>>((resolve) => requests.push({ key: props?.key, resolve })),
        props,
      ),
    { initialProps: options },
  );
  const answer = (index: number, reply: Answer<string | null>) => run(() => requests[index]!.resolve(reply));
  return { ...hook, requests, answer };
}

// Request 0 comes from mounting and request 1 from the event. When 0 is answered, the counter has
// moved on to 2, so `load` returns before it sets any state.
test('the latest request wins, whichever is answered last', async () => {
  const { result, answer } = setup({ reloadOn: ['NewsRefresh'] });
  await run(() => emit('NewsRefresh'));
  await answer(1, ok('new'));
  await answer(0, ok('stale'));
  expect(result.current.value).toBe('new');
});

// The refusal of key 2 stores no value but carries `lastValue` over, so with `keepPrevious`
// 'first' is shown beside the message.
test.each([
  [false, undefined],
  [true, 'first'],
])('with keepPrevious %s, a new key shows %s until its own value has loaded', async (keepPrevious, shown) => {
  const { result, rerender, answer } = setup({ key: 1, keepPrevious });
  await answer(0, ok('first'));
  rerender({ key: 2, keepPrevious });
  expect(result.current.value).toBe(shown);
  await answer(1, refusal('已下架'));
  expect(result.current).toMatchObject({ value: shown, refused: '已下架' });
});

test('a `reload` from an earlier render loads the current key', async () => {
  const { result, rerender, requests } = setup({ key: 1 });
  const { reload } = result.current;
  rerender({ key: 2 });
  await run(() => void reload());
  // Mounting sends key 1 and the rerender key 2. The old `reload` goes through a ref to the newest
  // `load`, hence a second 2 and not another 1.
  expect(requests.map(({ key }) => key)).toEqual([1, 2, 2]);
});

test.each([
  ['null data', {}, ok(null), { failed: '系统异常，请稍后再试' }],
  ['optional null data', { fallback: null }, ok(null), { value: null }],
  ['null data with a fallback', { fallback: '' }, ok(null), { value: '' }],
  ['a refusal without a message', {}, refusal(''), { refused: '系统异常，请稍后再试' }],
])('%s', async (_, options, reply, expected) => {
  const { result, answer } = setup(options);
  await answer(0, reply);
  // The spread comes last, so a row that expects a value overrides `undefined`, while the others
  // also prove that no value is set.
  expect(result.current).toMatchObject({ value: undefined, ...expected });
});

test('an expired login still gives the failure view a text', async () => {
  jest.useFakeTimers();
  const call = () => Promise.reject(new RequestFailure('登录已失效', undefined, true));
  const { result } = renderHook(() => useAnswer(call));
  await run(() => {});
  expect(result.current.failed).toBe('登录已失效');
});

// The refused reload keeps the state as it stands, including the local edit, and doesn't go back
// to the loaded 'first'.
test.each([
  [true, 'edited'],
  [false, undefined],
])('with keepOnError %s, a refused reload leaves %s', async (keepOnError, value) => {
  const { result, answer } = setup({ keepOnError });
  await answer(0, ok('first'));
  await run(() => result.current.update(() => 'edited'));
  await run(() => void result.current.reload());
  await answer(1, refusal('繁忙'));
  expect(result.current.value).toBe(value);
});

test('while disabled nothing is loaded, and the earlier value is forgotten', async () => {
  const { result, rerender, requests, answer } = setup({ reloadOn: ['NewsRefresh'] });
  await answer(0, ok('of the last user'));
  await run(() => emit('NewsRefresh'));
  rerender({ enabled: false, reloadOn: ['NewsRefresh'] });
  await run(() => emit('NewsRefresh'));
  expect(requests).toHaveLength(2);
  rerender({ enabled: true });
  // Disabling has raised the request counter, so this answer is outdated even though the hook is
  // enabled again. The new load, index 2, stays unanswered.
  await answer(1, ok('late, of the last user'));
  expect(result.current.value).toBeUndefined();
});

test.each([null, { rows: null }])('the page %j has no rows', async (page) => {
  expect(await pageOf(Promise.resolve(ok(page as null)))).toEqual([]);
});
