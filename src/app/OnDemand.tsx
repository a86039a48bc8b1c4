import { type ComponentType, useEffect, useState } from 'react';
import type { Load } from './screens';

const loaded = new Map<Load, ComponentType>();

export async function fetchCode(load: Load) {
  const { default: Screen } = await load();
  loaded.set(load, Screen);
  return Screen;
}

/** A screen whose code is fetched when it is first shown. React itself would hold it back a while longer. */
export function OnDemand({ load }: { load: Load }) {
  const [Screen, setScreen] = useState(() => loaded.get(load));
  useEffect(() => {
    if (loaded.has(load)) return;
    fetchCode(load).then(
      (Fetched) => setScreen(() => Fetched),
      (error) =>
        setScreen(() => {
          throw error;
        }),
    );
  }, [load]);
  return Screen && <Screen />;
}
