import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs whenever the tab is shown, as after a login that something had to wait for. */
export function useReturn(handler: () => void) {
  const isShown = useIsFocused();
  const run = useEffectEvent(handler);
  useEffect(() => {
    if (isShown) run();
  }, [isShown]);
}
