import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';

/** A placeholder for a picture. */
export const Blank = ({ style }: { style: StyleProp<ViewStyle> }) => (
  <View style={[layout.centred, styles.blank, style]}>
    <Image source={images.base.play_icon} style={styles.play} />
  </View>
);

/** A dimmed layer that can't be dismissed. Taps pass through it, so that the back arrow works. */
export const Layer = ({ children }: { children: ReactNode }) => (
  <View style={[layout.cover, layout.centred, styles.dark]}>{children}</View>
);

const styles = StyleSheet.create({
  blank: { borderRadius: 6, backgroundColor: colors.alarm },
  play: { width: 28, height: 28 },
  dark: { backgroundColor: 'rgba(0,0,0,0.5)', pointerEvents: 'none' },
});
