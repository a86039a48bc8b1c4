/*
 * Makes the Escape key of a browser do what a phone's back key does.
 */
import type * as phone from './backKey';

export const takeBackKey: typeof phone.takeBackKey = (press) => {
  const listener = ({ key }: KeyboardEvent) => {
    if (key === 'Escape') press();
  };
  addEventListener('keydown', listener);
  return () => removeEventListener('keydown', listener);
};
