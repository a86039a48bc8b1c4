/*
 * Checks which holder a new line takes over when the range moves.
 */
import { hold } from './holders';

const alike = () => 0;
const alternating = (line: number) => line % 2;

test.each([
  ['the farthest goes first on the way down', [2, 0, 1, 3], 2, 5, alike, [2, 4, 1, 3]],
  ['and on the way up', [5, 7, 6, 4], 3, 6, alike, [5, 3, 6, 4]],
  ['only one of the same type is taken', [0, 1, 2], 2, 4, alternating, [0, 3, 2]],
  ['one is made when all of its type are needed', [0, 1], 1, 4, alternating, [2, 1, 3]],
])('holders: %s', (_, held, from, to, typeOf, expected) => {
  expect(hold(held, from, to, typeOf)).toEqual(expected);
});
