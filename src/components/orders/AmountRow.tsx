/*
 * Draws a label on the left and, on the right, the amount, any children and an arrow, in that
 * order. Only an undefined amount is left out, so an empty one still renders its text.
 */
import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  label: string;
  /** A text in the colour of money; other values go in `children`. */
  amount?: string;
  /**
   * Shown whether or not `onPress` is given; the arrow alone adds no handler.
   */
  arrow?: ImageSourcePropType;
  /**
   * Belongs to the whole row, not just to the arrow.
   */
  onPress?: () => void;
  children?: ReactNode;
}

/** One line of a bill. */
export const AmountRow = ({ label, amount, arrow, onPress, children }: Props) => (
  <Touch style={styles.row} onPress={onPress}>
    <Text style={styles.label}>{label}</Text>
    <View style={layout.row}>
      {amount !== undefined && <Text style={styles.amount}>{amount}</Text>}
      {children}
      {arrow && <Image source={arrow} style={styles.arrow} />}
    </View>
  </Touch>
);

const styles = StyleSheet.create({
  row: { ...layout.row, justifyContent: 'space-between', height: 42 },
  label: { fontSize: 14, color: colors.title },
  amount: { fontSize: 14, color: colors.money },
  arrow: { width: 14, height: 14, marginLeft: 4 },
});
