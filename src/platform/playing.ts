let pausePlaying: (() => void) | undefined;

/** Pauses whatever was playing, so that only one thing plays at a time. Returns the cleanup. */
export function beginPlaying(pause: () => void) {
  const pauseOther = pausePlaying;
  pausePlaying = pause;
  pauseOther?.();
  return () => {
    if (pausePlaying === pause) pausePlaying = undefined;
  };
}
