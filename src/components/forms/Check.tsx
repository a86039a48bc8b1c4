import { Image, type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface MarkProps {
  checked: boolean;
  disabled?: boolean;
  size?: number;
  /** The colour inside an unchecked mark. */
  fill?: string;
}

/** The round mark alone, for rows that are pressed as a whole. */
export function CheckMark({ checked, disabled, size = 20, fill }: MarkProps) {
  const circle = [{ width: size, height: size, borderRadius: size / 2 }, disabled && styles.disabled];
  return checked ? (
    <Image source={images.base.selete_icon} style={circle} />
  ) : (
    <View style={[circle, styles.ring, { backgroundColor: fill }]} />
  );
}

interface CheckProps extends MarkProps {
  /** The accessible name, shown next to the mark unless `hideLabel` is set. */
  label: string;
  hideLabel?: boolean;
  /** One of several choices that exclude each other. */
  radio?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
  labelStyle?: StyleProp<TextStyle>;
}

/** A checkbox or a radio button. */
export const Check = ({ label, hideLabel, radio, onPress, style, labelStyle, ...mark }: CheckProps) => (
  <Touch
    noFeedback
    role={radio ? 'radio' : 'checkbox'}
    aria-checked={mark.checked}
    aria-label={label}
    disabled={mark.disabled}
    style={[styles.check, style]}
    onPress={onPress}
  >
    <CheckMark {...mark} />
    {!hideLabel && <Text style={labelStyle}>{label}</Text>}
  </Touch>
);

const styles = StyleSheet.create({
  check: { ...layout.row, gap: 6, paddingVertical: 8 },
  ring: { borderWidth: 1, borderColor: colors.disabled },
  disabled: { opacity: 0.4 },
});
