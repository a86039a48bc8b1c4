/*
 * Shows a screen whose code comes from a loader function and keeps the component in a map shared
 * by the module. `preload` fills that map, either ahead of time or when `LazyScreen` mounts
 * without an entry. A screen already in the map is drawn in the first render, with no wait in
 * between.
 */
import { useRoute } from '@react-navigation/native';
import { type ComponentType, useEffect, useState } from 'react';
import { View } from 'react-native';
import { layout } from '@/base/theme';
import { Loading } from '@/components/Loading';
import { Screen as Frame } from '@/components/Screen';
import { navigator } from '@/shell/go';
import { TABS } from '@/shell/routes';
import { trackOpening } from './openingEvents';
import type { Load } from './screens';

/**
 * Keyed by the identity of the loader: one created anew in each render would never be found again.
 */
const loaded = new Map<Load, ComponentType>();

/**
 * A failed load leaves no entry and rejects for the caller, so a later call tries again.
 */
export async function preload(load: Load) {
  const { default: Screen } = await load();
  loaded.set(load, Screen);
  return Screen;
}

const NOTICEABLE_MS = 300;

/** Blank while the wait is too short to notice; then offers a way back. */
function Waiting() {
  const { name } = useRoute();
  const [isSlow, setSlow] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setSlow(true), NOTICEABLE_MS);
    return () => clearTimeout(timer);
  }, []);
  const isTab = TABS.some((tab) => tab === name);
  return (
    isSlow && (
      <Frame hideLeft={isTab || !navigator.canGoBack()}>
        <View style={layout.fill}>
          <Loading visible />
        </View>
      </Frame>
    )
  );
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
  // An error boundary catches only what is thrown while rendering, not a rejected promise. Its
  // retry mounts this component afresh, which loads again.
  if (error) throw error;
  return Screen ? <Screen /> : <Waiting />;
}
