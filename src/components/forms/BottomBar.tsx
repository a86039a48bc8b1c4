/*
 * Lays out its children in a row and adds the system's bottom inset to its padding.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, layout, px2dp } from '@/base/theme';
import { useBottomInset } from '@/shell/useBottomInset';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row of actions at the bottom of a screen, above the system's navigation area. */
export function BottomBar({ style, children }: Props) {
  const inset = useBottomInset();
  // An inset of 34 gives a padding of 42. `style` comes last, so a `paddingBottom` in it replaces
  // the sum, inset included.
  return <View style={[styles.bar, { paddingBottom: 8 + inset }, style]}>{children}</View>;
}

const styles = StyleSheet.create({
  bar: {
    ...layout.row,
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 8,
    paddingHorizontal: px2dp(15),
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
});
