import { useState } from 'react';

/** Tabs over one list, whose `reloadKey` changes with every press, also on the selected tab. */
export function useReloadingTabs<Value>(initial: Value) {
  const [{ value, reloadKey }, setState] = useState({ value: initial, reloadKey: 0 });
  return {
    value,
    reloadKey,
    propsOf: (tab: Value) => ({
      selected: tab === value,
      onPress: () => setState({ value: tab, reloadKey: reloadKey + 1 }),
    }),
  };
}
