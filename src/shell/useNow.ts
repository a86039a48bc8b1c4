import { useSyncExternalStore } from 'react';

// One shared timer, so that all countdowns tick together.
let timer: ReturnType<typeof setInterval>;
const listeners = new Set<() => void>();

function subscribe(listener: () => void) {
  if (!listeners.size) {
    timer = setInterval(() => {
      for (const notify of listeners) notify();
    }, 1000);
  }
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
    if (!listeners.size) clearInterval(timer);
  };
}

/** The current time, updated every second. */
export const useNow = () => useSyncExternalStore(subscribe, () => Math.floor(Date.now() / 1000) * 1000);

/** A timer that fires a little early must not cost a second. */
const SLACK = 50;

/** Whole seconds until a time, then 0. Stays correct after the app was in the background. */
export const useCountdown = (until = 0) =>
  useSyncExternalStore(subscribe, () => Math.max(0, Math.ceil((until - Date.now() - SLACK) / 1000)));
