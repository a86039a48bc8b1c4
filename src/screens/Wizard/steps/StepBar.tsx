/*
 * Lays out the bar below a course step: the count of chosen courses with a hint under it, and the
 * buttons for going back and on. It keeps no state and checks nothing; the owner passes in the
 * numbers and decides in onNext whether the step may be left.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, px2dp, Theme } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

export interface StepBarProps {
  count: number;
  /**
   * What the choice still needs, such as "还差2节".
   */
  hint: string;
  onBack: () => void;
  onNext: () => void;
}

/**
 * These two stay out of StepBarProps because they differ by place: the sheet of chosen courses
 * spreads the step's bar, adds its own leading button and gives the count no press action.
 */
type Props = StepBarProps & { leading?: ReactNode; onCountPress?: () => void };

/** The number of chosen courses, and the buttons that change the step. */
export const StepBar = ({ count, hint, leading, onCountPress, onBack, onNext }: Props) => (
  <BottomBar style={styles.bar}>
    {leading}
    <View style={styles.texts}>
      <Touch hitSlop={12} onPress={onCountPress}>
        <Text numberOfLines={1} style={styles.chosen}>
          已选<Text style={styles.count}>({count})</Text>节
        </Text>
      </Touch>
      <Text style={styles.hint}>{hint}</Text>
    </View>
    <Button title="上一步" variant="outline" style={styles.button} onPress={onBack} />
    <Button title="下一步" style={styles.button} onPress={onNext} />
  </BottomBar>
);

const styles = StyleSheet.create({
  bar: { gap: px2dp(8) },
  texts: { flex: 1 },
  chosen: { fontSize: 14, color: colors.title },
  count: { ...Theme.Semibold, fontSize: 14, color: colors.blue },
  hint: { fontSize: 11, color: colors.secondary },
  button: { width: px2dp(88) },
});
