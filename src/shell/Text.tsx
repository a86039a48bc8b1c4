import { StyleSheet, Text as NativeText, type TextProps } from 'react-native';
import { colors, Theme } from '@/base/theme';

/** Text sizes don't follow the system's font setting. */
export const Text = ({ style, ...props }: TextProps) => (
  <NativeText {...props} allowFontScaling={false} style={[styles.text, style]} />
);

const styles = StyleSheet.create({ text: { ...Theme.Regular, color: colors.text } });
