import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import type { LayoutChangeEvent } from 'react-native';
import { Theme } from '@/base/theme';
import { interceptBackKey } from '@/platform/backKey';
import { orientation } from '@/platform/orientation';

/** 16:9 at the width of the screen. */
export const defaultVideoHeight = (Theme.screenWidth * 9) / 16;

/** The size of a player. */
export interface Box {
  width: number;
  height: number;
  isFullScreen: boolean;
}

export const PORTRAIT_BOX: Box = {
  width: Theme.screenWidth,
  height: defaultVideoHeight,
  isFullScreen: false,
};

/** The page's side of full-screen mode: rotates the phone and passes the new size to the player. */
export function useFullScreen() {
  const [box, setBox] = useState(PORTRAIT_BOX);
  const { isFullScreen } = box;
  const isFocused = useIsFocused();

  // Return to portrait when the page loses focus.
  useEffect(() => (isFocused ? orientation.portrait : undefined), [isFocused]);
  useEffect(
    () => (isFullScreen && isFocused ? interceptBackKey(orientation.portrait) : undefined),
    [isFullScreen, isFocused],
  );

  return {
    isFullScreen,
    /** Props for the player. */
    player: {
      box,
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
      setBox(isLandscape ? { width, height, isFullScreen: true } : PORTRAIT_BOX);
    },
  };
}
