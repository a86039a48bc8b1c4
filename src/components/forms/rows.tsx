import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextInputProps, View, type ViewStyle } from 'react-native';
import { colors, layout, px2dp } from '@/base/theme';
import { Arrow } from '@/components/Arrow';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { Touch } from '@/shell/Touch';

interface RowProps {
  label: string;
  /** Puts a red star before the label. */
  required?: boolean;
  /** Follows the value: a unit, a switch, a picture. */
  children?: ReactNode;
}

const Label = ({ label, required }: RowProps) => (
  <Text style={styles.label}>
    {required && <Text style={styles.star}>*</Text>}
    {label}
  </Text>
);

interface InputRowProps extends RowProps, Omit<TextInputProps, 'children'> {
  /** Shown right before the field, which then needs a width. */
  prefix?: string;
}

/** A label with a text field. */
export const InputRow = ({ label, required, prefix, children, style, ...input }: InputRowProps) => (
  <View style={styles.row}>
    <Label label={label} required={required} />
    {prefix !== undefined && <Text style={styles.value}>{prefix}</Text>}
    <TextInput aria-label={label} {...input} style={[styles.value, styles.input, style]} />
    {children}
  </View>
);

interface ValueRowProps extends RowProps {
  value?: string | null;
  /** Shown while there is no value. */
  placeholder?: string;
  /** Makes the row pressable and gives it an arrow. */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A label with a value that is only shown, or is chosen elsewhere. */
export const ValueRow = ({
  label,
  required,
  value,
  placeholder,
  onPress,
  style,
  children,
}: ValueRowProps) => (
  <Touch style={[styles.row, style]} onPress={onPress}>
    <Label label={label} required={required} />
    <Text numberOfLines={1} style={[styles.value, !value && styles.placeholder]}>
      {value || placeholder}
    </Text>
    {children}
    {onPress && <Arrow />}
  </Touch>
);

const styles = StyleSheet.create({
  row: {
    ...layout.row,
    gap: 4,
    minHeight: 54,
    marginHorizontal: px2dp(15),
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  label: { marginRight: 8, fontSize: 15, color: colors.title },
  star: { color: colors.alarm },
  value: { flex: 1, minWidth: 0, fontSize: 14, textAlign: 'right', color: colors.text },
  input: { alignSelf: 'stretch' },
  placeholder: { color: colors.disabled },
});
