import { useState } from 'react';

/** Loads again, and tells until the promise of `load` is settled that it does. */
export function useRetry(load: () => unknown) {
  const [isRetrying, setRetrying] = useState(false);
  const run = async () => {
    setRetrying(true);
    await load();
    setRetrying(false);
  };
  return { isRetrying, retry: () => void run() };
}
