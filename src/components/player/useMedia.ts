import { useRef, useState } from 'react';
import { useAwake } from '@/platform/keepAwake';
import type { Dialog } from '@/shell/Overlay';
import type { Player } from './playback';
import { useFullScreen } from './useFullScreen';

export type Medium = 'video' | 'audio';

/** The state of a page's `MediaBlock`. Positions stay inside the players, so the page doesn't render with them. */
export function useMedia(firstMedium: Medium, startsPlaying = false) {
  const [medium, setMedium] = useState(firstMedium);
  /** A player is mounted in place of the cover. */
  const [isStarted, setStarted] = useState(startsPlaying);
  const [speed, setSpeed] = useState(1);
  const player = useRef<Player>(null);
  const speedSheet = useRef<Dialog>(null);
  const fullScreen = useFullScreen();
  useAwake();

  /** Returns to the cover. */
  const stop = () => {
    fullScreen.leave();
    setStarted(false);
  };
  return {
    medium,
    isStarted,
    speed,
    setSpeed,
    player,
    speedSheet,
    fullScreen,
    stop,
    play: () => {
      setStarted(true);
      player.current?.play();
    },
    /** Audio plays on under other screens, so only a video is paused. */
    pauseVideo: () => {
      if (medium === 'video') player.current?.pause();
    },
    choose: (chosen: Medium) => {
      stop();
      setMedium(chosen);
    },
  };
}

export type Media = ReturnType<typeof useMedia>;
