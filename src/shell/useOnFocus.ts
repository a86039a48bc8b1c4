import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';

/** Runs whenever the screen or tab gains the focus, including the first time. */
export function useOnFocus(callback: () => void) {
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(callback);
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
}
