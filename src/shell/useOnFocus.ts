import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import { loginToken } from '@/base/session';

/** Runs whenever the screen or tab gains the focus, including the first time. */
export function useOnFocus(callback: () => void) {
  const isFocused = useIsFocused();
  const onFocus = useEffectEvent(callback);
  useEffect(() => {
    if (isFocused) onFocus();
  }, [isFocused]);
}

/** Reloads the user's own data whenever the screen regains the focus. */
export function useReloadOnReturn(reload: () => unknown) {
  const wasFocused = useRef(false);
  useOnFocus(() => {
    // Signed out, the request would reopen the login that the user has just closed.
    if (wasFocused.current && loginToken()) reload();
    wasFocused.current = true;
  });
}
