import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A row of actions at the bottom of a screen, above the system's navigation area. */
export const BottomBar = ({ style, children }: Props) => <View style={[styles.bar, style]}>{children}</View>;

const styles = StyleSheet.create({
  bar: {
    ...layout.row,
    justifyContent: 'space-between',
    gap: 12,
    paddingTop: 8,
    paddingHorizontal: px2dp(15),
    paddingBottom: 8 + Theme.bottomBarHeight,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    backgroundColor: colors.white,
  },
});
