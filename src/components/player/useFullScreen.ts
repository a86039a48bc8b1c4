import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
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
  const [{ canLock, ...page }, setPage] = useState({ width: 0, height: 0, canLock: true });
  const [isWanted, setWanted] = useState(false);
  // The keyboard can make an upright page wider than it is high.
  const isLandscape = page.width > page.height && page.width > Theme.screenWidth + 1;
  const isFullScreen = canLock ? isLandscape : isWanted;
  const isFocused = useIsFocused();

  const enter = () => {
    orientation.landscape();
    setWanted(true);
  };
  const leave = () => {
    orientation.portrait();
    setWanted(false);
  };
  const leaveNow = useEffectEvent(leave);

  // Return to portrait when the page loses focus.
  useEffect(() => (isFocused ? () => leaveNow() : undefined), [isFocused]);
  useEffect(
    () => (isFullScreen && isFocused ? interceptBackKey(() => leaveNow()) : undefined),
    [isFullScreen, isFocused],
  );

  return {
    isFullScreen,
    leave,
    /** Props for the player. */
    player: {
      box: isFullScreen ? { ...page, isFullScreen } : PORTRAIT_BOX,
      onChangeOrientation: (isInFullScreen: boolean) => (isInFullScreen ? leave() : enter()),
    },
    /** For the outermost view of the page. */
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
      const { width, height } = nativeEvent.layout;
      // A covered screen has no size in a browser.
      if (width) setPage({ width, height, canLock: orientation.canLock() });
    },
  };
}
