import type * as phone from './orientation';

/** The phone frame of a wide window turns; in a narrow one the page itself does. `index.html` says how. */
const turn = (isTurned: boolean) =>
  void (frameElement ?? document.documentElement).classList.toggle('turned', isTurned);

export const orientation: typeof phone.orientation = {
  portrait: () => turn(false),
  landscape: () => turn(true),
};
