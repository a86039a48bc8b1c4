import { useRef } from 'react';
import { emit } from '@/base/events';
import { useOnFocus } from '@/shell/useOnFocus';

/** Tasks are done on other screens, and most of those don't announce it. */
export function useReloadOnReturn() {
  const wasFocused = useRef(false);
  useOnFocus(() => {
    if (wasFocused.current) emit('ChangeReload');
    wasFocused.current = true;
  });
}
