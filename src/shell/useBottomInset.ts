import { useEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { Theme } from '@/base/theme';
import { device } from '@/platform/device';

/** The safe-area padding of a bottom bar: none while the keyboard covers that area. */
export function useBottomInset() {
  const [isKeyboardOpen, setKeyboardOpen] = useState(() => Keyboard.isVisible());
  useEffect(() => {
    // Only iOS announces the keyboard before it moves.
    const when = device.os === 'ios' ? 'Will' : 'Did';
    const listeners = [
      Keyboard.addListener(`keyboard${when}Show`, () => setKeyboardOpen(true)),
      Keyboard.addListener(`keyboard${when}Hide`, () => setKeyboardOpen(false)),
      // A bar that mounts while the keyboard is closing has missed the announcement.
      Keyboard.addListener('keyboardDidHide', () => setKeyboardOpen(false)),
    ];
    return () => listeners.forEach((listener) => listener.remove());
  }, []);
  return isKeyboardOpen ? 0 : Theme.bottomBarHeight;
}
