/*
 * Holds the table of an organisation's sub-accounts and a panel that lists their amounts. The
 * table drives the panel's rows, and it also supplies the choices and codes for a transfer between
 * accounts.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import type { CompanyAccount } from '@/services/userCompany';
import { Text } from '@/shell/Text';
import { Panel } from '../parts/WalletPage';

/**
 * `field` must name a property of `CompanyAccount`, as the panel reads the amount through it;
 * `code` is what a transfer sends.
 */
export const SUB_ACCOUNTS = [
  { code: 1, name: '余额账户', field: 'commonAccount' },
  { code: 9, name: '推广账户', field: 'promoteAccount' },
  { code: 4, name: '经营账户', field: 'tradeAccount' },
  { code: 5, name: '其他账户', field: 'otherAccount' },
] as const;

export type SubAccount = (typeof SUB_ACCOUNTS)[number];

/**
 * Without an account the names and "¥" still appear, with no amount after them.
 */
export const CompanyBalances = ({ account }: { account?: CompanyAccount }) => (
  <Panel style={styles.panel}>
    {SUB_ACCOUNTS.map(({ name, field }) => (
      <View key={field} style={styles.line}>
        <Text style={styles.name}>{name}：</Text>
        <Text style={styles.amount}>¥ {account?.[field]}</Text>
      </View>
    ))}
  </Panel>
);

const styles = StyleSheet.create({
  panel: { gap: 10 },
  line: { ...layout.row, justifyContent: 'space-between' },
  name: { fontSize: 14, color: colors.secondary },
  amount: { ...Theme.Semibold, fontSize: 15, color: colors.title },
});
