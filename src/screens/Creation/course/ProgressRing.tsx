/*
 * Draws a circular upload progress with the percentage in its middle. Two half rings, each clipped
 * to its own side of the circle, turn until together they show the wanted arc over a faint full
 * track.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';

const RADIUS = 20;

/** A half ring that turns into view behind a window on one half of the circle. */
const Half = ({ side, degrees }: { side: 'left' | 'right'; degrees: number }) => (
  <View style={[styles.window, { [side]: 0 }]}>
    <View style={[styles.ring, styles.arc, { [side]: 0, transform: [{ rotate: `${degrees}deg` }] }]} />
  </View>
);

export function ProgressRing({ percent }: { percent: number }) {
  // Unrotated, an arc covers -45 to 135 degrees clockwise from the top, so turning it by the
  // wanted end minus 135 puts its end there. At 75 percent the end is 270: the right half turns by
  // 45 and fills its window, and the left turns by 135 and shows 180 to 270.
  const degrees = percent * 3.6;
  return (
    <View accessible role="progressbar" aria-label="视频上传进度" aria-valuenow={percent} style={styles.disc}>
      <View style={[styles.ring, styles.track]} />
      <Half side="right" degrees={Math.min(degrees, 180) - 135} />
      <Half side="left" degrees={Math.max(degrees, 180) - 135} />
      <Text style={styles.percent}>{`${percent}%`}</Text>
    </View>
  );
}

const circle = { width: 2 * RADIUS, height: 2 * RADIUS, borderRadius: RADIUS };

const styles = StyleSheet.create({
  disc: { ...layout.centred, ...circle, backgroundColor: Theme.black },
  ring: { ...circle, position: 'absolute', borderWidth: 3 },
  track: { borderColor: 'rgba(255,255,255,0.5)' },
  arc: { borderColor: Theme.transparent, borderTopColor: colors.white, borderRightColor: colors.white },
  window: { position: 'absolute', top: 0, width: RADIUS, height: 2 * RADIUS, overflow: 'hidden' },
  percent: { fontSize: 10, color: colors.white },
});
