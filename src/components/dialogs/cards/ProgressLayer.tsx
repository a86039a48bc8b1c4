/*
 * Advances a percentage on a timer and draws it as a bar with a moving label. An effect keeps the
 * running count in `done` and copies it to state for display. At 100 the timer stops, then
 * `successProgress` runs and the layer is dismissed. A change of `args` starts a new timer.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, px2dp } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';

interface Props extends Shown {
  /** The work is done. */
  successProgress?: () => void;
}

const STEP_TIME = 1500;

/** Simulated progress for a slow backend job that reports none. */
export default function ProgressLayer({ successProgress, args, dismiss }: Props) {
  const [percentage, setPercentage] = useState(0);
  // An effect event reads the latest percentage without making it a dependency, which would
  // restart the timer at each tick. A finished 100 starts again from 0; 40 would go on from 40.
  const start = useEffectEvent(() => percentage % 100);
  const end = useEffectEvent(() => {
    successProgress?.();
    dismiss();
  });
  useEffect(() => {
    let done = start();
    const timer = setInterval(() => {
      // Adds 1 to 10 and caps at 100, so a run from 0 takes 10 to 100 ticks, or 15 to 150 seconds.
      done = Math.min(100, done + 1 + Math.floor(Math.random() * 10));
      setPercentage(done);
      if (done < 100) return;
      // Stopped before `end`, so a slow dismissal can't bring a second report.
      clearInterval(timer);
      end();
    }, STEP_TIME);
    // Leaving early clears the timer, so `end` isn't reached.
    return () => clearInterval(timer);
  }, [args]);

  // The fill picture keeps its full width and is clipped to this one: 50% uncovers 142.5 of 285
  // units.
  const width = px2dp((285 * percentage) / 100);
  return (
    <View style={styles.layer}>
      <Image source={images.my.progress_bg} style={styles.picture} />
      <View
        role="progressbar"
        aria-label="AI辅助完成"
        aria-valuemin={0}
        aria-valuemax={100}
        aria-valuenow={percentage}
        style={styles.bar}
      >
        <Text style={[styles.label, { left: width - 15 }]}>{percentage}%</Text>
        <View style={styles.track}>
          <View style={[styles.done, { width }]}>
            <Image source={images.my.selete_progress} style={styles.fill} />
          </View>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { alignItems: 'center', paddingTop: 129 },
  picture: { width: px2dp(127), height: px2dp(172) },
  bar: { width: px2dp(285), marginTop: 40 },
  label: { alignSelf: 'flex-start', marginBottom: 6, fontSize: 14, color: colors.white },
  track: {
    height: px2dp(8),
    borderRadius: px2dp(4),
    backgroundColor: 'rgba(255,255,255,0.6)',
    overflow: 'hidden',
  },
  done: { height: px2dp(8), borderRadius: px2dp(4), overflow: 'hidden' },
  fill: { width: px2dp(285), height: px2dp(8) },
});
