import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Theme } from '@/base/theme';
import { takeBackKey } from '@/components/dialogs/pickers/backKey';
import { orientation } from '@/platform/orientation';
import type { Player } from './VideoPlayer';

/** The page's side of full-screen mode: rotates the phone and passes the new size to the player. */
export function useFullScreen() {
  const ref = useRef<Player>(null);
  const [isFullScreen, setFullScreen] = useState(false);
  const isFocused = useIsFocused();

  // Return to portrait when the page loses focus.
  useEffect(() => (isFocused ? orientation.portrait : undefined), [isFocused]);
  useEffect(
    () => (isFullScreen && isFocused ? takeBackKey(orientation.portrait) : undefined),
    [isFullScreen, isFocused],
  );

  return {
    isFullScreen,
    /** Props for the player. */
    player: {
      ref,
      onChangeOrientation: (isLandscape: boolean) =>
        isLandscape ? orientation.portrait() : orientation.landscape(),
    },
    /** For the outermost view of the page. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const { width, height } = nativeEvent.layout;
      // A covered screen has no size in a browser.
      if (!width) return;
      // The keyboard can make an upright page wider than it is high.
      const isLandscape = width > height && width > Theme.screenWidth + 1;
      setFullScreen(isLandscape);
      ref.current?.updateLayout(width, isLandscape ? height : (width * 9) / 16, isLandscape);
    },
  };
}
