import { useEffect, useEffectEvent } from 'react';

/** A browser has no keyboard events: a field losing the focus, to no other control or window, counts instead. */
export function useKeyboardHide(handler: () => void) {
  const onBlur = useEffectEvent(({ target, relatedTarget }: FocusEvent) => {
    if ((target as Element).matches('input, textarea') && !relatedTarget && document.hasFocus()) handler();
  });
  useEffect(() => {
    const listener = (event: FocusEvent) => onBlur(event);
    document.addEventListener('focusout', listener);
    return () => document.removeEventListener('focusout', listener);
  }, []);
}
