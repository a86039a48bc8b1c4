import { useSyncExternalStore } from 'react';

// One clock for everything that counts, so that a list of countdowns moves at once.
let timer: ReturnType<typeof setInterval>;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  if (!listeners.size) {
    timer = setInterval(() => {
      for (const tell of listeners) tell();
    }, 1000);
  }
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (!listeners.size) clearInterval(timer);
  };
}

/** The time to the second, anew each second. */
export const useNow = () => useSyncExternalStore(subscribe, () => Math.floor(Date.now() / 1000) * 1000);

/** A timer that fires a little early must not cost a second. */
const SLACK = 50;

/** Whole seconds left until a time; 0 from then on. It is right again after the app has slept. */
export const useCountdown = (until = 0) =>
  useSyncExternalStore(subscribe, () => Math.max(0, Math.ceil((until - Date.now() - SLACK) / 1000)));
