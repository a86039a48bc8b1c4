/*
 * Sets a label and a selectable value side by side.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from '@/base/theme';
import { Text } from '@/shell/Text';

interface Props {
  label: string;
  /**
   * When null or undefined, the label still stands, beside an empty text.
   */
  value?: string | null;
  color?: string;
}

/** One line of a receipt. */
export const DetailRow = ({ label, value, color = colors.title }: Props) => (
  <View style={styles.row}>
    <Text style={styles.label}>{label}</Text>
    <Text selectable style={[styles.value, { color }]}>
      {value}
    </Text>
  </View>
);

/**
 * The label keeps its natural width; the value takes the rest and wraps there.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignSelf: 'stretch', gap: 16, paddingVertical: 8 },
  label: { fontSize: 14, lineHeight: 20, color: colors.secondary },
  value: { flex: 1, fontSize: 14, lineHeight: 20, textAlign: 'right' },
});
