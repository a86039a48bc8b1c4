import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { go } from './go';

/**
 * Runs once when the screen is closed, whichever way; not when another screen covers it, nor when the login of
 * another user closes it, for whom it would act.
 */
export function useOnLeave(callback?: () => void) {
  const { key } = useRoute();
  const onUnmount = useEffectEvent(() => {
    // React also unmounts a screen that stays open: in strict mode, and on fast refresh.
    if (!go.isOpen(key) && !go.isDiscarded(key)) callback?.();
  });
  useEffect(() => () => onUnmount(), []);
}
