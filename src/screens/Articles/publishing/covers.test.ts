/*
 * Checks which covers an article's pictures yield, each letter standing for one picture.
 */
import { coverList, coversOf, withPicture } from './covers';

test.each([
  ['', []],
  ['ab', ['a']],
  ['abc', ['a', 'b', 'c']],
  ['abcd', []],
])('the pictures %j give the covers %j', (pictures, covers) => {
  expect(coverList(coversOf(pictures.split('')))).toEqual(covers);
});

test('three covers with a gap are incomplete', () => {
  // The slots become a, undefined, c: two pictures for mode 3.
  expect(coverList(withPicture({ mode: 3, slots: ['a'] }, 2, 'c'))).toBeUndefined();
});
