import { centreCrop } from './mediaPicker';

test.each([
  [1000, 1000, { originX: 0, originY: 222, width: 1000, height: 555 }],
  [4000, 192, { originX: 1827, originY: 0, width: 346, height: 192 }],
])('a cover is cut from the middle of a picture of %i by %i', (width, height, area) => {
  expect(centreCrop({ width, height }, { width: 346, height: 192 })).toEqual(area);
});
