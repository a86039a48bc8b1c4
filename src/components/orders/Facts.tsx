/*
 * Renders label and value pairs as lines of text, with `false` entries filtered out first so that
 * a caller can write a condition in place of a line. The label serves as the React key, so labels
 * within one call must differ. A null value still shows its label.
 */
import { StyleSheet } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';

/** `false` leaves the line out. */
export type Fact = [label: string, value: Code | null | undefined, isBold?: boolean] | false;

/** Lines of the form "label：value". */
export const Facts = ({ lines, selectable }: { lines: Fact[]; selectable?: boolean }) =>
  lines
    .filter((line) => line !== false)
    .map(([label, value, isBold]) => (
      <Text key={label} selectable={selectable} style={styles.line}>
        {label}：<Text style={[styles.value, isBold && styles.bold]}>{value}</Text>
      </Text>
    ));

const styles = StyleSheet.create({
  line: { marginVertical: 4, fontSize: 13, lineHeight: 18, color: colors.secondary },
  value: { fontSize: 13, color: colors.text },
  bold: { ...Theme.Semibold, color: colors.title },
});
