/*
 * Draws an on/off control in two forms: a bare track and a full row with a visible label. Neither
 * keeps state. A press hands the opposite of the `isOn` prop to `onChange`, and the knob moves
 * only once the parent renders again with the new value.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { colors, layout, px2dp } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/**
 * Purely visual: the surrounding `Touch` carries the role and the checked state. The `on` style
 * moves the knob by changing its alignment to the end.
 */
const SwitchMark = ({ isOn }: { isOn: boolean }) => (
  <View style={[styles.track, isOn && styles.on]}>
    <View style={styles.knob} />
  </View>
);

interface Props {
  /** The accessible name. */
  label: string;
  isOn: boolean;
  /**
   * Receives the wanted state, not the current one.
   */
  onChange: (isOn: boolean) => void;
}

export const Switch = ({ label, isOn, onChange }: Props) => (
  <Touch noFeedback role="switch" aria-label={label} aria-checked={isOn} onPress={() => onChange(!isOn)}>
    <SwitchMark isOn={isOn} />
  </Touch>
);

interface RowProps extends Props {
  /** A second line below the label. */
  hint?: string;
  icon?: ImageSourcePropType;
}

/** A form row that is pressed as a whole. */
export const SwitchRow = ({ label, hint, icon, isOn, onChange }: RowProps) => (
  <Touch noFeedback role="switch" aria-checked={isOn} style={styles.row} onPress={() => onChange(!isOn)}>
    {icon && <Image source={icon} style={styles.icon} />}
    <View style={layout.fill}>
      <Text style={styles.label}>{label}</Text>
      {hint && <Text style={styles.hint}>{hint}</Text>}
    </View>
    <SwitchMark isOn={isOn} />
  </Touch>
);

/**
 * The knob sets the track's height: 24 plus 2 of padding above and below is 28, so a radius of 14
 * rounds the ends fully.
 */
const styles = StyleSheet.create({
  row: {
    ...layout.row,
    gap: 8,
    minHeight: 54,
    marginHorizontal: px2dp(15),
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  icon: { width: 26, height: 26 },
  label: { fontSize: 15, color: colors.title },
  hint: { marginTop: 4, fontSize: 12, color: colors.secondary },
  track: { width: 46, padding: 2, borderRadius: 14, backgroundColor: colors.disabled },
  on: { alignItems: 'flex-end', backgroundColor: colors.blue },
  knob: { width: 24, height: 24, borderRadius: 12, backgroundColor: colors.white },
});
