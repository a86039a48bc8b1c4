/*
 * Gives the growing input a boxed look; the caller's props follow `maxLength` and its style comes
 * last, so both can override the defaults.
 */
import { StyleSheet, type TextInputProps } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { GrowingInput } from './AutoGrowInput';

/** A grey box for up to 1024 characters of free text. */
export const TextArea = ({ style, ...input }: TextInputProps) => (
  <GrowingInput maxLength={1024} {...input} style={[styles.area, style]} />
);

/**
 * Padding and borders take 26 of the 150, which leaves almost six lines of 21.
 */
const styles = StyleSheet.create({
  area: {
    minHeight: 150,
    padding: 12,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Theme.borderColor,
    fontSize: 14,
    lineHeight: 21,
    backgroundColor: colors.ground,
  },
});
