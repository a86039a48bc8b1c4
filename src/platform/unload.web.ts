/*
 * Prevents the unloading only if `isDirty` says so at that moment; without the argument, it always
 * asks.
 */
import type * as phone from './unload';

export const confirmUnload: typeof phone.confirmUnload = (isDirty = () => true) => {
  const listener = (event: BeforeUnloadEvent) => isDirty() && event.preventDefault();
  addEventListener('beforeunload', listener);
  return () => removeEventListener('beforeunload', listener);
};
