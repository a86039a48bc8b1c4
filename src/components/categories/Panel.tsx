import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';

interface Props {
  open: boolean;
  /** How dark it gets below. */
  dark: number;
  /** What a tap on the dark does. */
  onPress?: () => void;
  children: ReactNode;
}

/** Comes down from a bar over what lies below it. Closed, it remembers how it was left. */
export const Panel = ({ open, dark, onPress, children }: Props) => (
  <View style={[layout.cover, !open && styles.closed]}>
    <View style={styles.band}>{children}</View>
    <Pressable
      accessible={false}
      style={[layout.fill, { backgroundColor: `rgba(0,0,0,${dark})` }]}
      onPress={onPress}
    />
  </View>
);

const styles = StyleSheet.create({
  closed: { display: 'none' },
  band: {
    maxHeight: '100%',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: '#E6E6E6',
    backgroundColor: colors.white,
  },
});
