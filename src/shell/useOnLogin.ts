import { useEffect, useEffectEvent } from 'react';
import { sameCode } from '@/base/codes';
import { useSession } from '@/base/session';

/** Calls back when somebody has signed in, also in place of another user, to load what was refused before. */
export function useOnLogin(callback: () => void) {
  const latest = useEffectEvent(callback);
  useEffect(
    () =>
      useSession.subscribe(({ record }, before) => {
        if (record?.token && !sameCode(record.userId, before.record?.userId)) latest();
      }),
    [],
  );
}
