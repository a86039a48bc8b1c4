import { type ComponentType, useState } from 'react';
import { initialWindowMetrics, SafeAreaListener } from 'react-native-safe-area-context';

/** The space that the system bars and the notch take at launch. */
export const safeArea = { top: 0, bottom: 0, ...initialWindowMetrics?.insets };

interface Props {
  load: () => ComponentType;
}

/** Waits for the insets, which Android doesn't know yet if the app's code runs before its window has been laid out. */
function AfterInsets({ load }: Props) {
  const [View, setView] = useState(() => (initialWindowMetrics ? load() : undefined));
  if (View) return <View />;
  return (
    <SafeAreaListener
      onChange={({ insets }) => {
        Object.assign(safeArea, insets);
        setView(load);
      }}
    />
  );
}

/** A root view whose modules are loaded once `safeArea` is right, because their styles are made of it. */
export const afterInsets = (load: Props['load']) => () => <AfterInsets load={load} />;
