import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { Touch } from '@/shell/Touch';

/** The switch alone, for rows that are pressed as a whole. */
export const SwitchMark = ({ isOn }: { isOn: boolean }) => (
  <View style={[styles.track, isOn && styles.on]}>
    <View style={styles.knob} />
  </View>
);

interface Props {
  /** The accessible name. */
  label: string;
  isOn: boolean;
  onChange: (isOn: boolean) => void;
}

export const Switch = ({ label, isOn, onChange }: Props) => (
  <Touch noFeedback role="switch" aria-label={label} aria-checked={isOn} onPress={() => onChange(!isOn)}>
    <SwitchMark isOn={isOn} />
  </Touch>
);

const styles = StyleSheet.create({
  track: { width: 46, padding: 2, borderRadius: 14, backgroundColor: colors.disabled },
  on: { alignItems: 'flex-end', backgroundColor: colors.blue },
  knob: { width: 24, height: 24, borderRadius: 12, backgroundColor: colors.white },
});
