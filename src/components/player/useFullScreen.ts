import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { takeBackKey } from '@/components/dialogs/pickers/backKey';
import { orientation } from '@/platform/orientation';
import type { Player } from './VideoPlayer';

/** A page's half of the full screen: it turns the phone and tells its player how much room there is then. */
export function useFullScreen() {
  const ref = useRef<Player>(null);
  const [isFullScreen, setFullScreen] = useState(false);
  const isFocused = useIsFocused();

  // What comes after this page stands upright.
  useEffect(() => (isFocused ? orientation.portrait : undefined), [isFocused]);
  useEffect(
    () => (isFullScreen && isFocused ? takeBackKey(orientation.portrait) : undefined),
    [isFullScreen, isFocused],
  );

  return {
    isFullScreen,
    /** Properties of the player. */
    player: {
      ref,
      onChangeOrientation: (fills: boolean) => (fills ? orientation.portrait() : orientation.landscape()),
    },
    /** For the outermost view of the page. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const { width, height } = nativeEvent.layout;
      // Under another page a browser gives it no room at all.
      if (!width) return;
      const fills = width > height;
      setFullScreen(fills);
      ref.current?.updateLayout(width, fills ? height : (width * 9) / 16, fills);
    },
  };
}
