import { useEffect, useEffectEvent } from 'react';
import { useSession } from '@/base/session';

/** Calls back when somebody has signed in, to load what was refused while nobody was. */
export function useOnLogin(callback: () => void) {
  const latest = useEffectEvent(callback);
  useEffect(
    () =>
      useSession.subscribe(({ record }, before) => {
        if (record?.token && !before.record?.token) latest();
      }),
    [],
  );
}
