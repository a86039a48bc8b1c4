/*
 * Lays out a transaction as a centred head, closed off by a divider, with the caller's detail rows
 * beneath. It formats nothing itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Note, Panel } from '../parts/WalletPage';

interface Props {
  heading: string;
  /**
   * Printed as given, so the caller includes the sign, as in "-220".
   */
  amount: string;
  /**
   * Null or empty leaves the line out, and the head closes up.
   */
  note?: string | null;
  children: ReactNode;
}

/** One transaction: its amount in large type, above its details. */
export const Receipt = ({ heading, amount, note, children }: Props) => (
  <Panel>
    <View style={styles.head}>
      <Text style={styles.heading}>{heading}</Text>
      <Text style={styles.amount}>{amount}</Text>
      {!!note && <Note>{note}</Note>}
    </View>
    {children}
  </Panel>
);

const styles = StyleSheet.create({
  head: {
    alignItems: 'center',
    gap: 6,
    marginBottom: 12,
    paddingTop: 16,
    paddingBottom: 24,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  heading: { fontSize: 15 },
  amount: { ...Theme.Semibold, fontSize: 34, color: colors.title },
});
