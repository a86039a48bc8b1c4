import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { layout } from '@/base/theme';

/** A placeholder for a picture. */
export const Blank = ({ style }: { style: StyleProp<ViewStyle> }) => <View style={[styles.blank, style]} />;

/** A dimmed layer that can't be dismissed. */
export const Layer = ({ children }: { children: ReactNode }) => (
  <View style={[layout.cover, layout.centred, styles.dark]}>{children}</View>
);

const styles = StyleSheet.create({
  blank: { borderRadius: 6, backgroundColor: 'red' },
  dark: { backgroundColor: 'rgba(0,0,0,0.5)' },
});
