/*
 * Draws the top of the wizard: the title bar, a row of numbered circles joined by bars, and the
 * rounded edge of the white panel. The single `step` prop decides which circles are lit and what a
 * screen reader hears, so the component holds no state.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { Text } from '@/shell/Text';
import { TITLE } from '../title';

/**
 * The order is the order of the wizard, and the length is the indicator's maximum. The labels
 * serve as React keys too, so they must differ.
 */
const STEPS = ['选择套餐模版', '选择必修课程', '选择选修课程', '补充套餐信息'];

/** The title bar, the step indicator and the rounded top of the panel below them. `step` counts from 1. */
export const StepHeader = ({ step }: { step: number }) => (
  <View style={styles.header}>
    <NavBar
      whiteBack
      title={TITLE}
      color={Theme.transparent}
      leftIcon={images.base.white_back}
      titleStyle={styles.white}
    />
    <View
      accessible
      role="progressbar"
      aria-label={STEPS[step - 1]}
      aria-valuenow={step}
      aria-valuemin={1}
      aria-valuemax={STEPS.length}
      style={styles.steps}
    >
      {STEPS.map((label, index) => {
        // Steps already passed stay lit along with the current one: step 2 lights indexes 0 and 1.
        const isLit = index < step;
        return (
          <View key={label} style={styles.step}>
            {index > 0 && <View style={[styles.bar, isLit && styles.lit]} />}
            <View style={[styles.circle, isLit && styles.lit]}>
              <Text style={[styles.number, !isLit && styles.white]}>{index + 1}</Text>
            </View>
            <Text style={[styles.label, isLit && styles.white]}>{label}</Text>
          </View>
        );
      })}
    </View>
    <View style={styles.panelTop} />
  </View>
);

/**
 * Used for the bars and circles of steps not reached yet; `lit` comes later in the style arrays
 * and overrides it.
 */
const DIMMED = '#8CCDFE';

/**
 * The numbers of circle and bar belong together. A bar 2 high at top 11 is centred on a circle of
 * 24, and its margin of 18 from each centre leaves a gap of 6 beyond the radius of 12.
 */
const styles = StyleSheet.create({
  header: { backgroundColor: colors.blue },
  steps: { flexDirection: 'row', paddingTop: 10, paddingBottom: 16 },
  step: { flex: 1, alignItems: 'center', gap: 8 },
  // From the previous circle to this one.
  bar: {
    position: 'absolute',
    top: 11,
    left: '-50%',
    right: '50%',
    height: 2,
    marginHorizontal: 18,
    borderRadius: 1,
    backgroundColor: DIMMED,
  },
  circle: { ...layout.centred, width: 24, height: 24, borderRadius: 12, backgroundColor: DIMMED },
  lit: { backgroundColor: colors.white },
  number: { ...Theme.Semibold, fontSize: 14, color: colors.blue },
  label: { fontSize: px2dp(12), color: '#FFFFFF99' },
  white: { color: colors.white },
  panelTop: {
    height: 16,
    marginBottom: -1,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
  },
});
