/*
 * Draws a small pill around a value; callers can recolour or position it, because their style
 * comes after the default one.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';

/** A count or a short word on a red pill. */
export const Badge = ({ value, style }: { value: Code; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.badge, style]}>
    <Text style={styles.value}>{value}</Text>
  </View>
);

/**
 * The minimum width equals the height, so a single digit sits in a circle and longer values widen
 * the pill.
 */
const styles = StyleSheet.create({
  badge: {
    ...layout.centred,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 4,
    borderRadius: 8,
    backgroundColor: colors.alarm,
  },
  value: { fontSize: 10, lineHeight: 14, color: colors.white },
});
