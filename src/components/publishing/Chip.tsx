/*
 * Draws a label as a rounded pill, either a choice that can be checked or a picked item that a
 * press removes, and lays such pills out in rows. The pill keeps no state: the parent passes
 * `selected` and changes it in answer to `onPress`. A row without children renders nothing, so its
 * bottom margin disappears as well.
 */
import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  label: string;
  /**
   * Colours the chip in each role, but is announced as checked only for a checkbox or radio.
   */
  selected: boolean;
  /** A `button` has a delete mark and removes what it shows. */
  role: 'checkbox' | 'radio' | 'button';
  onPress: () => void;
  /**
   * Applied last, so it overrides the chip's own styles, such as its `maxWidth`.
   */
  style?: StyleProp<ViewStyle>;
}

export const Chip = ({ label, selected, role, onPress, style }: Props) => (
  <Touch
    role={role}
    aria-label={role === 'button' ? `移除${label}` : label}
    aria-checked={role === 'button' ? undefined : selected}
    style={[styles.chip, selected && styles.selected, style]}
    onPress={onPress}
  >
    <Text numberOfLines={1} style={[styles.label, selected && styles.blue]}>
      {label}
    </Text>
    {role === 'button' && <Image source={images.creation.chip_remove} style={styles.mark} />}
  </Touch>
);

/** Chips that wrap onto further lines. */
export const ChipRow = ({ children }: { children: ReactNode[] }) =>
  children.length > 0 && <View style={styles.row}>{children}</View>;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: 8, marginBottom: 14 },
  chip: {
    ...layout.row,
    gap: 4,
    maxWidth: '100%',
    height: 28,
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: '#DDDDDD',
    borderRadius: 14,
    backgroundColor: colors.white,
  },
  selected: { borderColor: colors.blue, backgroundColor: '#EDF7FF' },
  label: { flexShrink: 1, fontSize: 13, color: colors.secondary },
  blue: { color: colors.blue },
  mark: { width: 12, height: 12 },
});
