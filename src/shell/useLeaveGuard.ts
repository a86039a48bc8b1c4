import { useNavigation, usePreventRemove, useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { confirmUnload } from '@/platform/unload';
import { force, go, isNavigationForced, useClose } from './go';

/**
 * While `isDirty`, whatever would close the screen (title-bar arrow, back key, swipe, browser back, a jump from
 * a screen above it) calls `onBlocked` instead; its `proceed` completes that navigation. The returned `leave`
 * skips the guard, as after saving: it closes the screen, or runs the navigation that it is given.
 */
export function useLeaveGuard(isDirty: boolean, onBlocked: (proceed: () => void) => void) {
  const navigation = useNavigation();
  const { key } = useRoute();
  const close = useClose();

  usePreventRemove(isDirty, ({ data: { action } }) => {
    const proceed = () => navigation.dispatch(action);
    if (isNavigationForced()) return proceed();
    // The question belongs to this screen, so it must be in front.
    go.uncover(key);
    return onBlocked(proceed);
  });

  // The navigator never sees a reload, or the browser's back from a page that was opened by its address.
  useEffect(() => (isDirty ? confirmUnload() : undefined), [isDirty]);

  return (navigate: () => void = close) => force(navigate);
}
