/*
 * Gives text fields the app's font and colours; callers can replace the placeholder colour, but
 * not font scaling, which is set after their props.
 */
import { StyleSheet, TextInput as NativeTextInput, type TextInputProps } from 'react-native';
import { colors, Theme } from '@/base/theme';

export const TextInput = ({ style, ...props }: TextInputProps) => (
  <NativeTextInput
    placeholderTextColor={colors.disabled}
    {...props}
    allowFontScaling={false}
    style={[styles.input, style]}
  />
);

const styles = StyleSheet.create({ input: { ...Theme.Regular, padding: 0, color: colors.title } });
