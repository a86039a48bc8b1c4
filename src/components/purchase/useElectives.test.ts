/*
 * Checks the draw with fixed random values, on a frozen list so that changing the input would
 * throw.
 */
import { getRandomArrayElements } from './useElectives';

const list = ['a', 'b', 'c', 'd'];

test.each([
  [0, 0.5, []],
  [2, 0.99, ['c', 'd']],
  [2, 0, ['d', 'a']],
  [9, 0.99, list],
])('draws %d courses when random gives %d', (count, random, expected) => {
  expect(getRandomArrayElements(Object.freeze([...list]) as string[], count, () => random)).toEqual(expected);
});
