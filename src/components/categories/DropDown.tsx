/*
 * Lays a white band with the children over the parent's area and fills what remains below with a
 * tinted, pressable backdrop. The caller owns the open state; closing merely sets `display` to
 * none.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Pressable } from '@/shell/Pressable';

interface Props {
  open: boolean;
  /**
   * Used directly as the alpha of black, so 0.5 gives rgba(0,0,0,0.5).
   */
  backdropOpacity: number;
  onBackdropPress?: () => void;
  children: ReactNode;
}

/** A drop-down under a bar. It stays mounted while closed, to keep its state. */
export const DropDown = ({ open, backdropOpacity, onBackdropPress, children }: Props) => (
  <View style={[layout.cover, !open && styles.closed]}>
    <View style={styles.band}>{children}</View>
    <Pressable
      accessible={false}
      style={[layout.fill, { backgroundColor: `rgba(0,0,0,${backdropOpacity})` }]}
      onPress={onBackdropPress}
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
