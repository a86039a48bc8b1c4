import { NavigationContext } from '@react-navigation/native';
import { use, useEffect, useRef } from 'react';

/** For async code that must check, after waiting, whether the user is still here. */
export function usePresence() {
  // Undefined outside the navigator, as in app-wide dialogs.
  const navigation = use(NavigationContext);
  const mounted = useRef(true);
  useEffect(() => {
    mounted.current = true;
    return () => {
      mounted.current = false;
    };
  }, []);
  return {
    isMounted: () => mounted.current,
    /** Mounted, and not covered by another screen. */
    isFocused: () => mounted.current && (navigation?.isFocused() ?? true),
  };
}
