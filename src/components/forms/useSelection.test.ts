/*
 * Tests the selection hook with plain numbers as rows, each being its own id. The table covers
 * single toggles and limits; the last test changes the rows under an existing selection.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { Code } from '@/base/codes';
import { useSelection } from './useSelection';

function setUp(options?: { max?: number; initial?: Code[] }) {
  const hook = renderHook((rows: number[]) => useSelection(rows, (row) => row, options), {
    initialProps: [1, 2, 3],
  });
  // Reads `result.current` anew for each call, because a `toggle` from an earlier render would
  // work on the selection of that render.
  const toggle = (row: number) => {
    let accepted = false;
    act(() => void (accepted = hook.result.current.toggle(row)));
    return accepted;
  };
  return { ...hook, toggle };
}

// In the second case the initial "2" finds row 2 because keys are compared as strings, while `ids`
// returns the row's own number.
test.each([
  [{}, [3, 1, 2, 1], [3, 2], true],
  [{ initial: ['2'] }, [1], [2, 1], true],
  [{ max: 1 }, [1, 3], [3], true],
  [{ max: 2 }, [1, 2, 3], [1, 2], false],
])('with %j, toggling %j selects %j', (options, toggled, ids, lastAccepted) => {
  const { result, toggle } = setUp(options);
  expect(toggled.map(toggle).at(-1)).toBe(lastAccepted);
  expect(result.current.ids).toEqual(ids);
});

test('"all" follows the rows: deleted ones drop out, new ones are not selected', () => {
  const { result, rerender, toggle } = setUp();
  toggle(2);
  act(result.current.toggleAll);
  // Row 2 was picked first and keeps its place; the others follow in row order.
  expect(result.current).toMatchObject({ ids: [2, 1, 3], allSelected: true });
  rerender([1, 3, 4]);
  expect(result.current).toMatchObject({ ids: [1, 3], allSelected: false });
  rerender([1]);
  // The one remaining row is selected, so this call clears.
  act(result.current.toggleAll);
  expect(result.current.ids).toEqual([]);
  rerender([]);
  expect(result.current.allSelected).toBe(false);
});
