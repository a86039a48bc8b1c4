/*
 * Applies the base font and colour, which a caller's `style` overrides because it comes later, and
 * makes a double tap on pressable text count once.
 */
import { StyleSheet, Text as NativeText, type TextProps } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { ignoreSecondTap } from './doubleTap';

/** Text sizes don't follow the system's font setting. */
export const Text = ({ style, onPress, ...props }: TextProps) => (
  <NativeText
    {...props}
    onPress={onPress && ignoreSecondTap(onPress)}
    allowFontScaling={false}
    style={[styles.text, style]}
  />
);

const styles = StyleSheet.create({ text: { ...Theme.Regular, color: colors.text } });
