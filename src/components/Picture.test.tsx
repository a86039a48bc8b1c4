/*
 * Checks when a failed `Picture` is loaded anew, by firing its error event and then making a
 * request that succeeds or fails. The steps share one mounted picture, so each expectation depends
 * on the failures before it and their order matters.
 */
import { withBackend } from '@test/app';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Image } from 'react-native';
import { getHotSearchList } from '@/services/homePage';
import { Picture } from './Picture';

test('a failed picture loads again when requests work again, and a missing one isn’t asked for with each of them', async () => {
  withBackend();
  const { fetch } = globalThis;
  // A rejected request is swallowed, because the offline step makes it fail on purpose.
  const request = () => act(() => getHotSearchList().catch(() => {}));
  // The placeholder comes first.
  const picture = () => screen.UNSAFE_getAllByType(Image).at(-1)!;
  /** Whether the picture has been loaded anew since it failed. */
  const failAnd = async (next: () => Promise<unknown>) => {
    const before = picture();
    fireEvent(before, 'error');
    await next();
    // Compares test instances, not props: a different one means that the image was mounted again.
    return picture() !== before;
  };

  render(<Picture url="http://localhost/cover.jpg" style={{ width: 90, height: 60 }} />);
  // The first two failures are each followed by a new load, but the third isn't, although its
  // request succeeds too.
  for (const isLoadedAgain of [true, true, false]) expect(await failAnd(request)).toBe(isLoadedAgain);
  globalThis.fetch = () => Promise.reject(new TypeError('offline'));
  expect(await failAnd(request)).toBe(false);
  globalThis.fetch = fetch;
  expect(await failAnd(request)).toBe(true);
});
