import { useEffect, useEffectEvent } from 'react';

/** Runs once, after the first render. */
export function useOnMount(callback: () => void) {
  const onMount = useEffectEvent(callback);
  useEffect(() => {
    onMount();
  }, []);
}
