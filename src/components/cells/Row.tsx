/*
 * Builds a list row from slots: something leading, a title with a tag, a subtitle and content at
 * the right end. The middle block takes the spare width, which pushes the children to the edge.
 * `RowValue` is meant for that last slot and uses `SmallPrint` for its caption.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/**
 * Cut off after one line, whereas the subtitle of a `Row` shares the style but may wrap.
 */
export const SmallPrint = ({ children }: { children: ReactNode }) => (
  <Text numberOfLines={1} style={styles.smallPrint}>
    {children}
  </Text>
);

interface RowProps {
  leading?: ReactNode;
  title?: string | null;
  /** Follows the title. */
  tag?: ReactNode;
  /**
   * Null, undefined and an empty string all leave the line out; `!!` keeps an empty string from
   * landing directly in the `View`.
   */
  subtitle?: string | null;
  onPress?: () => void;
  /** At the right end. */
  children?: ReactNode;
}

/** A title over a subtitle, above a thin line. */
export const Row = ({ leading, title, tag, subtitle, onPress, children }: RowProps) => (
  <Touch style={styles.row} onPress={onPress}>
    {leading}
    <View style={styles.lines}>
      <View style={layout.row}>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {tag}
      </View>
      {!!subtitle && <Text style={styles.smallPrint}>{subtitle}</Text>}
    </View>
    {children}
  </Touch>
);

/** A value over its description, at the right end of a `Row`. */
export const RowValue = ({ value, description }: { value: Code; description: string }) => (
  <View style={styles.values}>
    <Text style={styles.value}>{value}</Text>
    <SmallPrint>{description}</SmallPrint>
  </View>
);

/**
 * The title may shrink, so a long one is truncated to leave room for its tag, and a short one has
 * the tag right behind it.
 */
const styles = StyleSheet.create({
  smallPrint: { fontSize: 12, color: colors.secondary },
  row: {
    ...layout.row,
    gap: 12,
    minHeight: 70,
    paddingVertical: 10,
    marginHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  lines: { flex: 1, gap: 5 },
  title: { ...Theme.Medium, flexShrink: 1, fontSize: 16, color: colors.title },
  values: { alignItems: 'flex-end', maxWidth: '40%', gap: 5 },
  value: { ...Theme.Medium, fontSize: 15, color: colors.money },
});
