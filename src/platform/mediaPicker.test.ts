/*
 * Checks the crop arithmetic and the conversion of HEIC photos, with both Expo image libraries
 * mocked.
 */
import { centreCrop, mediaPicker } from './mediaPicker';

jest.mock('expo-image-picker', () => ({
  launchImageLibraryAsync: async () => ({ assets: [{ uri: 'voucher.heic', mimeType: 'image/heic' }] }),
}));
jest.mock('expo-image-manipulator', () => {
  const image = { width: 3, height: 4, saveAsync: async () => ({ uri: 'voucher.jpg' }) };
  // Each step returns the same context, so the calls can be chained as in the real library.
  const context = { crop: () => context, resize: () => context, renderAsync: async () => image };
  return { ImageManipulator: { manipulate: () => context }, SaveFormat: {} };
});

// For the square, the scale is 1000 / 346 ≈ 2.89, the height 192 × 2.89 ≈ 555 and the top edge
// (1000 − 555) / 2, floored to 222.
test.each([
  [1000, 1000, { originX: 0, originY: 222, width: 1000, height: 555 }],
  [4000, 192, { originX: 1827, originY: 0, width: 346, height: 192 }],
])('a cover is cut from the middle of a picture of %i by %i', (width, height, area) => {
  expect(centreCrop({ width, height }, { width: 346, height: 192 })).toEqual(area);
});

test("an iPhone's photo becomes a JPEG, which every browser shows", async () => {
  // With neither crop nor quality given, only the HEIC type leads to the conversion.
  expect(await mediaPicker.picture('album', {})).toMatchObject({ path: 'voucher.jpg', mime: 'image/jpeg' });
});
