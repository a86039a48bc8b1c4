import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Grip } from './Grip';

interface Props {
  /** Seconds. */
  position: number;
  duration: number;
  /** Seeks while it is dragged, not when it is let go. */
  live?: boolean;
  onSeek: (seconds: number) => void;
}

/** Shows how far a video or a recording has come, and leads to any other place in it. */
export function Slider({ position, duration, live, onSeek }: Props) {
  const [held, setHeld] = useState<number>();
  const value = held ?? position;
  const part = duration > 0 ? Math.min(1, value / duration) : 0;
  return (
    <View style={styles.slider}>
      <View style={[styles.rail, { flex: part }, styles.played]} />
      <View style={styles.thumb} />
      <View style={[styles.rail, { flex: 1 - part }]} />
      {duration > 0 && (
        <Grip
          label="播放进度"
          value={value}
          max={duration}
          onMove={(to) => {
            setHeld(to);
            if (live) onSeek(to);
          }}
          onRelease={(to) => {
            setHeld(undefined);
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
  rail: { height: 3, borderRadius: 1.5, backgroundColor: '#999999' },
  played: { backgroundColor: '#00C06D' },
  thumb: { width: THUMB, height: THUMB, borderRadius: THUMB / 2, backgroundColor: colors.white },
});
