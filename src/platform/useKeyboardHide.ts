import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';

/** Calls the handler whenever the keyboard has closed. */
export function useKeyboardHide(handler: () => void) {
  const onHide = useEffectEvent(handler);
  useEffect(() => {
    const subscription = Keyboard.addListener('keyboardDidHide', () => onHide());
    return () => subscription.remove();
  }, []);
}
