import { useVideoPlayer, VideoView as NativeView } from 'expo-video';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';

/** Playback events. Times are in seconds. */
export type VideoEvent =
  | { type: 'loading' | 'buffering' | 'end' | 'error' }
  | { type: 'loaded'; duration: number }
  | { type: 'progress'; position: number; duration: number }
  /** Paused or resumed from outside the app, or autoplay was blocked. */
  | { type: 'stopped' | 'play' };

export interface VideoControl {
  seek: (seconds: number) => void;
}

export interface VideoViewProps {
  ref?: Ref<VideoControl>;
  url: string;
  isPaused: boolean;
  onEvent: (event: VideoEvent) => void;
}

/** Seconds between progress events. */
const PROGRESS_INTERVAL = 0.25;

/** Milliseconds after which a pause that nobody asked for counts as one by the system. */
const PAUSE_DELAY = 300;

/** Plays a video, with sound even on a muted phone, scaled to fit its parent. */
export function VideoView({ ref, url, isPaused, onEvent }: VideoViewProps) {
  const player = useVideoPlayer(url, (created) => {
    created.timeUpdateEventInterval = PROGRESS_INTERVAL;
  });
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      player.currentTime = seconds;
    },
  }));

  const emit = useEffectEvent(onEvent);
  useEffect(() => {
    emit({ type: 'loading' });
    const listeners = [
      player.addListener('sourceLoad', ({ duration }) => emit({ type: 'loaded', duration })),
      player.addListener('timeUpdate', ({ currentTime }) => {
        // On Android these events also come while the video is loading or stalled.
        if (player.playing) emit({ type: 'progress', position: currentTime, duration: player.duration });
      }),
      player.addListener('playToEnd', () => emit({ type: 'end' })),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'loading') emit({ type: 'buffering' });
        if (status === 'error') emit({ type: 'error' });
      }),
    ];
    return () => {
      for (const listener of listeners) listener.remove();
    };
  }, [player]);
  useEffect(() => {
    if (isPaused) return player.pause();
    player.play();
    let timeout: ReturnType<typeof setTimeout>;
    const listener = player.addListener('playingChange', () => {
      clearTimeout(timeout);
      // The end of the video, and the app's way into the background, are only announced after the pause.
      timeout = setTimeout(() => {
        if (!player.playing && player.status === 'readyToPlay') emit({ type: 'stopped' });
      }, PAUSE_DELAY);
    });
    return () => {
      clearTimeout(timeout);
      listener.remove();
    };
  }, [player, isPaused]);

  return <NativeView player={player} nativeControls={false} style={StyleSheet.absoluteFill} />;
}
