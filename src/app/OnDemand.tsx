import { type ComponentType, useEffect, useState } from 'react';
import type { Load } from './screens';

const loaded = new Map<Load, ComponentType>();

/** A screen whose code is fetched when it is first shown. React itself would hold it back a while longer. */
export function OnDemand({ load }: { load: Load }) {
  const [Screen, setScreen] = useState(() => loaded.get(load));
  useEffect(() => {
    if (loaded.has(load)) return;
    load().then(
      ({ default: Loaded }) => {
        loaded.set(load, Loaded);
        setScreen(() => Loaded);
      },
      (error) =>
        setScreen(() => {
          throw error;
        }),
    );
  }, [load]);
  return Screen && <Screen />;
}
