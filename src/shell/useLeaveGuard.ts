import { useIsFocused, useNavigation, usePreventRemove } from '@react-navigation/native';
import { useEffect, useRef } from 'react';
import { confirmUnload } from '@/platform/unload';
import { useClose } from './go';

/**
 * While `isDirty`, every way of leaving the screen (title-bar arrow, back key, swipe, browser back) calls
 * `onBlocked` instead; its `proceed` completes that navigation. The returned `leave` skips the guard, as after
 * saving: it closes the screen, or runs the navigation that it is given.
 */
export function useLeaveGuard(isDirty: boolean, onBlocked: (proceed: () => void) => void) {
  const navigation = useNavigation();
  const close = useClose();
  // A covered editor doesn't ask: the screen above it closes both when it has published.
  const isFocused = useIsFocused();
  const isSkipping = useRef(false);

  usePreventRemove(isDirty && isFocused, ({ data: { action } }) => {
    const proceed = () => navigation.dispatch(action);
    if (isSkipping.current) proceed();
    else onBlocked(proceed);
  });

  // The navigator never sees a reload, or the browser's back from a page that was opened by its address.
  useEffect(() => (isDirty ? confirmUnload() : undefined), [isDirty]);

  return (navigate: () => void = close) => {
    isSkipping.current = true;
    navigate();
    isSkipping.current = false;
  };
}
