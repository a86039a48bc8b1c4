let pausePlaying: (() => void) | undefined;

/** The app makes one sound at a time: what begins to play pauses what played before. The result ends its turn. */
export function beginPlaying(pause: () => void) {
  const pauseOther = pausePlaying;
  pausePlaying = pause;
  pauseOther?.();
  return () => {
    if (pausePlaying === pause) pausePlaying = undefined;
  };
}
