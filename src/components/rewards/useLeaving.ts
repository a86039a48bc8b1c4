import { useEffect, useEffectEvent } from 'react';
import { navigator } from '../../shell/go';

/** A notice goes with the page over which it came up. */
export function useLeaving(dismiss: () => void) {
  const leave = useEffectEvent(dismiss);
  useEffect(() => navigator.addListener('state', () => leave()), []);
}
