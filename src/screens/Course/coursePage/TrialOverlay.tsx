/*
 * Draws the dark layer over a paid course, with its content picked by the offer that useTrial
 * works out. The layer keeps no state: the task link calls openTasks, and the play button calls
 * the parent's onStart. An offer that matches no branch still gives a dimmed, empty layer, so the
 * caller decides when to mount it.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { PlayButton } from '@/components/player/ControlBar';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import type { useTrial } from './useTrial';

interface Props {
  trial: ReturnType<typeof useTrial>;
  onStart: () => void;
}

/** Covers a course that only its buyers can play. */
export const BuyOverlay = () => (
  <View style={styles.overlay}>
    <Text style={styles.text}>该课程为付费课程，立即购买套餐开始学习吧</Text>
  </View>
);

/** Covers a paid course with what the user can do to watch it. */
export function TrialOverlay({ trial: { offer, count, isCountLoaded, openTasks }, onStart }: Props) {
  // This case needs neither the count nor a button, so it shares the plain layer that is also
  // exported for use without a trial.
  if (offer === 'buy') return <BuyOverlay />;
  return (
    <View style={[styles.overlay, offer === 'start' && styles.light]}>
      {offer === 'task' && (
        <View style={styles.line}>
          <Text style={styles.text}>
            {isCountLoaded ? '您当前无试看次数，完成任务可试看，' : '该课程为付费课程，完成任务可试看，'}
          </Text>
          <Touch role="link" hitSlop={12} onPress={openTasks}>
            <Text style={[styles.text, styles.link]}>去做任务</Text>
          </Touch>
        </View>
      )}
      {(offer === 'start' || offer === 'repeat') && (
        <>
          <Text style={styles.text}>
            您当前拥有{count}
            {offer === 'start' ? '次试看次数，点击可试看' : '次试看次数，点击可重复试看'}
          </Text>
          <PlayButton label={offer === 'start' ? '试看' : '重复试看'} onPress={onStart} />
        </>
      )}
    </View>
  );
}

/**
 * In the style array light comes after overlay and so replaces just its background: 0.65 becomes
 * 0.5 for a first trial.
 */
const styles = StyleSheet.create({
  overlay: { ...layout.cover, ...layout.centred, gap: 14, padding: 10, backgroundColor: 'rgba(0,0,0,0.65)' },
  light: { backgroundColor: 'rgba(0,0,0,0.5)' },
  line: { ...layout.row, flexWrap: 'wrap', justifyContent: 'center' },
  text: { fontSize: 14, lineHeight: 22, textAlign: 'center', color: colors.white },
  link: { ...Theme.Semibold, color: colors.blue },
});
