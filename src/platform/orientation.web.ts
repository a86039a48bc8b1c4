import type * as phone from './orientation';

/** Rotates the phone frame, or the page itself in a narrow window. The styles are in `index.html`. */
const setLandscape = (isLandscape: boolean) =>
  void (frameElement ?? document.documentElement).classList.toggle('landscape', isLandscape);

export const orientation: typeof phone.orientation = {
  canLock: () => true,
  portrait: () => setLandscape(false),
  landscape: () => setLandscape(true),
};
