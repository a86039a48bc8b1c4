import { useRoute } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { trackOpening } from './openingEvents';
import type { Load } from './screens';

const loaded = new Map<Load, ComponentType>();

export async function preload(load: Load) {
  const { default: Screen } = await load();
  loaded.set(load, Screen);
  return Screen;
}

/** Loads a screen's code when it first mounts. Not `React.lazy`: Suspense delays the reveal. */
export function LazyScreen({ load }: { load: Load }) {
  const { name } = useRoute();
  const [result, setResult] = useState<{ Screen?: ComponentType; error?: unknown }>({
    Screen: loaded.get(load),
  });
  const { Screen, error } = result;
  useEffect(() => trackOpening(name), [name]);
  useEffect(() => {
    if (Screen) return;
    preload(load).then(
      (component) => setResult({ Screen: component }),
      (reason) => setResult({ error: reason }),
    );
  }, [load, Screen]);
  if (error) throw error;
  return Screen && <Screen />;
}
