/*
 * Checks the two decisions behind a slot's line: `assignSlots` when the visible range moves,
 * `followRows` when the rows change.
 */
import { assignSlots, followRows } from './slots';

const alike = () => 0;
const alternating = (line: number) => line % 2;

test.each([
  ['reuses the farthest slot when scrolling down', [2, 0, 1, 3], 2, 5, alike, [2, 4, 1, 3]],
  ['reuses the farthest slot when scrolling up', [5, 7, 6, 4], 3, 6, alike, [5, 3, 6, 4]],
  ['reuses only a slot of the same type', [0, 1, 2], 2, 4, alternating, [0, 3, 2]],
  ['adds a slot when all of the type are in use', [0, 1], 1, 4, alternating, [2, 1, 3]],
  ['fills an empty slot first', [0, undefined, 1], 1, 3, alternating, [0, 2, 1]],
])('assignSlots %s', (_, current, from, to, typeOf, expected) => {
  expect(assignSlots(current, from, to, typeOf)).toEqual(expected);
});

test.each([
  ['a removal', 'abc', 'bc', [undefined, 0, 1]],
  ['an insertion', 'abc', 'axbc', [0, 2, 3]],
  ['no change among duplicate keys', 'aba', 'aba', [0, 1, 2]],
  ['the removal of a duplicate', 'aba', 'ab', [0, 1, undefined]],
])('slots stay with their rows after %s', (_, before, after, expected) => {
  const slots = before.split('').map((rowKey, line) => ({ line, rowKey }));
  expect(followRows(slots, after.split(''))).toEqual(expected);
});
