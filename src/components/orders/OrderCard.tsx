/*
 * Lays out an order as a panel with a head, the caller's content and a total aligned to the right.
 * These share one touch target, while the actions sit below it, so pressing a button there doesn't
 * also call `onPress`. `Yuan` gives callers a ready-made node for `total`.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Panel } from './Panel';

interface Props {
  /**
   * Takes the width that the status leaves and is cut to one line, so a long number can't wrap out
   * of the fixed-height head.
   */
  number: Code;
  status?: string;
  /** Highlights the status. */
  isUnpaid?: boolean;
  totalLabel: string;
  /** A `Price` or a `Yuan`. */
  total: ReactNode;
  onPress: () => void;
  /** Buttons below the total. */
  actions?: ReactNode;
  /**
   * Shown between the head and the total, inside the touch target.
   */
  children: ReactNode;
}

/** One order of a list: its number and status, what was ordered, and the total. */
export const OrderCard = ({
  number,
  status,
  isUnpaid,
  totalLabel,
  total,
  onPress,
  actions,
  children,
}: Props) => (
  <Panel>
    <Touch onPress={onPress}>
      <View style={styles.head}>
        <Text numberOfLines={1} style={styles.number}>
          订单号：{number}
        </Text>
        <Text style={[styles.status, isUnpaid && styles.unpaid]}>{status}</Text>
      </View>
      {children}
      <View style={styles.total}>
        <Text style={styles.label}>{totalLabel}</Text>
        {total}
      </View>
    </Touch>
    {actions && <View style={styles.actions}>{actions}</View>}
  </Panel>
);

/** A total in yuan. */
export const Yuan = ({ children }: { children?: Code | null }) => (
  <Text style={styles.yuan}>¥{children}</Text>
);

/**
 * `unpaid` only sets the colour and comes after `status` in the style array, so the weight and
 * size stay.
 */
const styles = StyleSheet.create({
  head: { ...layout.row, gap: 8, height: 32 },
  number: { flex: 1, fontSize: 13, color: colors.secondary },
  status: { ...Theme.Semibold, fontSize: 13 },
  unpaid: { color: colors.money },
  label: { fontSize: 13 },
  total: { ...layout.row, justifyContent: 'flex-end', height: 34 },
  yuan: { ...Theme.Semibold, fontSize: 18, color: colors.money },
  actions: { paddingTop: 10, paddingBottom: 5, borderTopWidth: 1, borderTopColor: colors.line },
});
