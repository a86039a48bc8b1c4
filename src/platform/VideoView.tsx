import { useVideoPlayer, VideoView as NativeView } from 'expo-video';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle } from 'react';
import { StyleSheet } from 'react-native';

/** What a video tells of itself. Times are in seconds. */
export type VideoEvent =
  | { type: 'loading' | 'buffering' | 'end' | 'error' }
  | { type: 'loaded'; duration: number }
  | { type: 'progress'; position: number; duration: number }
  /** It was paused by somebody else than the app, or may not begin without a touch. */
  | { type: 'stopped' };

export interface VideoControl {
  seek: (seconds: number) => void;
}

export interface VideoViewProps {
  ref?: Ref<VideoControl>;
  url: string;
  isPaused: boolean;
  onEvent: (event: VideoEvent) => void;
}

/** Seconds between two reports of the position. */
const PACE = 0.25;

/** Plays a video, with its sound on a silenced phone too, and fits the picture into what it stands in. */
export function VideoView({ ref, url, isPaused, onEvent }: VideoViewProps) {
  const player = useVideoPlayer(url, (made) => {
    made.timeUpdateEventInterval = PACE;
  });
  useImperativeHandle(ref, () => ({
    seek: (seconds) => {
      player.currentTime = seconds;
    },
  }));

  const tell = useEffectEvent(onEvent);
  useEffect(() => {
    tell({ type: 'loading' });
    const held = [
      player.addListener('sourceLoad', ({ duration }) => tell({ type: 'loaded', duration })),
      player.addListener('timeUpdate', ({ currentTime }) =>
        tell({ type: 'progress', position: currentTime, duration: player.duration }),
      ),
      player.addListener('playToEnd', () => tell({ type: 'end' })),
      player.addListener('statusChange', ({ status }) => {
        if (status === 'loading') tell({ type: 'buffering' });
        if (status === 'error') tell({ type: 'error' });
      }),
    ];
    return () => {
      for (const listener of held) listener.remove();
    };
  }, [player]);
  useEffect(() => (isPaused ? player.pause() : player.play()), [player, isPaused]);

  return <NativeView player={player} nativeControls={false} style={StyleSheet.absoluteFill} />;
}
