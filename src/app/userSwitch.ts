import { useEffect } from 'react';
import { identity, useSession } from '@/base/session';
import { go } from '@/shell/go';

/** The pages that an ended login left open wait for their user. When somebody else signs in, they close. */
export function useUserSwitch() {
  useEffect(() => {
    let owner = identity();
    let ownedPages: string[] | undefined;
    return useSession.subscribe(() => {
      const current = identity();
      if (!current) {
        // Pages opened while signed out are nobody's.
        if (owner && !ownedPages) ownedPages = go.openKeys();
        return;
      }
      if (ownedPages && current !== owner) go.discard(ownedPages);
      owner = current;
      ownedPages = undefined;
    });
  }, []);
}
