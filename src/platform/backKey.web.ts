/*
 * Calls `press` on each Escape keydown in the window until unsubscribed; other keys are ignored.
 */
import type * as phone from './backKey';

export const interceptBackKey: typeof phone.interceptBackKey = (press) => {
  const listener = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') press();
  };
  addEventListener('keydown', listener);
  return () => removeEventListener('keydown', listener);
};
