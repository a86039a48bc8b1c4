/*
 * Keeps the playback state in a reducer and the open sound in a ref. The toggle and the `ref`
 * handle only dispatch; an effect then plays or pauses the sound to match `isPaused`. Events of
 * the sound come back through `handleEvent` into the same reducer and on to the parent's
 * callbacks. A new `url` or `attempt` releases the sound and opens another, which then needs its
 * speed and its play state set again.
 */
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useReducer, useRef } from 'react';
import { ActivityIndicator, Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { beginPlaying } from '@/platform/playing';
import { openSound, type Sound } from '@/platform/sound';
import type { VideoEvent } from '@/platform/VideoView';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { ControlBar, Notice, PlayButton } from './ControlBar';
import { initialPlayback, playbackReducer, type Player } from './playback';

interface Props {
  ref?: Ref<Player>;
  url: string;
  speed: number;
  onPressSpeed: () => void;
  /** Shows the play button before the length is known. */
  alwaysToggles?: boolean;
  /** All three get the position and the length in seconds. */
  onProgress: (position: number, total: number) => void;
  onSeek: (position: number, total: number) => void;
  onEnd: (position: number, total: number) => void;
}

/** Plays a course's audio at once, with its controls over the cover. It plays on under other screens. */
export function AudioPlayer({ ref, url, speed, onPressSpeed, alwaysToggles, ...report }: Props) {
  const [state, dispatch] = useReducer(playbackReducer, initialPlayback(false));
  const sound = useRef<Sound>(undefined);
  const { isPaused, position, duration, status, attempt, hasEnded } = state;
  const total = Math.ceil(duration);

  // Leaves the sound paused at its start but reports the full length as the position: a duration
  // of 61.3 is reported as 62 of 62.
  const end = () => {
    sound.current?.pause();
    sound.current?.seek(0);
    dispatch({ type: 'end' });
    report.onEnd(total, total);
  };
  // An effect event sees the latest `isPaused` and `resumeAt`, so the sound needn't be reopened
  // whenever they change.
  const handleEvent = useEffectEvent((event: VideoEvent) => {
    if (event.type === 'end') return end();
    if (event.type === 'error') console.debug('播放失败');
    dispatch(event);
    // A newly opened sound has no position of its own yet, so the one to resume at is set once it
    // has loaded. `state` is still that of the last render here, whatever the dispatch above
    // changes.
    if (event.type === 'loaded' && state.resumeAt) sound.current?.seek(state.resumeAt);
    // Nothing is reported while paused or before the length is known. Position 12.7 of 61.3 is
    // reported as 12 of 62.
    if (event.type === 'progress' && !isPaused && event.duration)
      report.onProgress(Math.trunc(event.position), Math.ceil(event.duration));
  });
  // Must stay above the next two effects: React runs them in order, and they act on the sound that
  // this one stores.
  useEffect(() => {
    handleEvent({ type: 'loading' });
    const opened = openSound(url, (event) => handleEvent(event));
    sound.current = opened;
    return () => {
      sound.current = undefined;
      opened.release();
    };
  }, [url, attempt]);
  // `url` and `attempt` are listed because each new sound has to be given the speed, even if that
  // hasn't changed.
  useEffect(() => {
    sound.current?.setSpeed(speed);
  }, [speed, url, attempt]);
  useEffect(() => {
    if (isPaused) sound.current?.pause();
    else sound.current?.play();
    // What `beginPlaying` returns becomes the cleanup, so it runs on a pause, before a new sound
    // and on unmount.
    return isPaused ? undefined : beginPlaying(() => dispatch({ type: 'stopped' }));
  }, [isPaused, url, attempt]);

  const play = () => dispatch({ type: 'play' });
  useImperativeHandle(ref, () => ({ play, pause: () => dispatch({ type: 'stopped' }) }));

  // The bar's maximum is the rounded-up length, so dragging to its far end counts as the end: with
  // a duration of 61.3 the value is 62, which is past it, while 61.9 is cut to 61 and still seeks.
  const seek = (value: number) => {
    const to = Math.trunc(value);
    if (to >= duration) return end();
    sound.current?.seek(to);
    dispatch({ type: 'seek', to });
    return report.onSeek(value, total);
  };

  return (
    <View style={[layout.cover, layout.centred, styles.layer]}>
      {status === 'waiting' && !isPaused && <ActivityIndicator color={colors.white} />}
      {status === 'failed' && (
        <>
          <PlayButton label="重新播放" onPress={play} />
          <Notice>音频播放失败</Notice>
        </>
      )}
      <ControlBar
        isPaused={isPaused}
        position={hasEnded ? total : position}
        duration={total}
        onToggle={total || alwaysToggles ? () => dispatch({ type: 'toggle' }) : undefined}
        onSeek={seek}
      >
        <Touch style={styles.speed} onPress={onPressSpeed}>
          <Image source={images.video.icon_speed} style={styles.icon} />
          <Text style={styles.label}>{speed === 1 ? '倍速' : `${speed}x`}</Text>
        </Touch>
      </ControlBar>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { backgroundColor: 'rgba(0,0,0,0.2)' },
  speed: { ...layout.centred, width: 48, height: 44 },
  icon: { width: 20, height: 20 },
  label: { fontSize: 10, lineHeight: 13, color: colors.white },
});
