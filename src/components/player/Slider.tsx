/*
 * Draws a thumb between two rails that share the free width by `flex`, with an invisible `Grip` on
 * top that moves it. While a drag lasts, `dragged` takes the place of `position`, so that ongoing
 * playback can't pull the thumb away from the finger.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Grip } from './Grip';

interface Props {
  /** Seconds. */
  position: number;
  duration: number;
  /** Seeks during the drag instead of on release. */
  live?: boolean;
  onSeek: (seconds: number) => void;
}

/** The seek bar of a video or a recording. */
export function Slider({ position, duration, live, onSeek }: Props) {
  const [dragged, setDragged] = useState<number>();
  const value = dragged ?? position;
  // 15 of 20 seconds gives 0.75. An unknown length gives 0 instead of a division by zero, and the
  // cap keeps the right rail's `flex` from going negative when the position exceeds the length.
  const fraction = duration > 0 ? Math.min(1, value / duration) : 0;
  return (
    <View style={styles.slider}>
      <View style={[styles.rail, { flex: fraction }, styles.played]} />
      <View style={styles.thumb} />
      <View style={[styles.rail, { flex: 1 - fraction }]} />
      {duration > 0 && (
        <Grip
          label="播放进度"
          value={value}
          max={duration}
          onMove={(to) => {
            setDragged(to);
            if (live) onSeek(to);
          }}
          onRelease={(to) => {
            // From here on the bar follows `position` again, so the parent has to update it upon
            // `onSeek`.
            setDragged(undefined);
            if (!live) onSeek(to);
          }}
        />
      )}
    </View>
  );
}

const THUMB = 16;

const styles = StyleSheet.create({
  slider: { ...layout.row, flex: 1, height: 44 },
  rail: { height: 3, borderRadius: 1.5, backgroundColor: colors.secondary },
  played: { backgroundColor: '#00C06D' },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: colors.white },
});
