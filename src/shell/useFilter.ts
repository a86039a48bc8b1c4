import { useState } from 'react';

/** State that selects what is loaded. `reloadKey` changes with every choice, so repeating one reloads too. */
export function useFilter<Value>(initial: Value) {
  const [{ value, reloadKey }, setState] = useState({ value: initial, reloadKey: 0 });
  const choose = (next: Value) => setState((before) => ({ value: next, reloadKey: before.reloadKey + 1 }));
  return [value, choose, reloadKey] as const;
}
