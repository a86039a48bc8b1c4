/*
 * Draws one record as two lines: title and amount, then time and note. `rowOf` maps an account
 * record to these props, and callers can spread its result and override a field, as the personal
 * rows do with the title. Records of another shape pass the props directly.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import type { AccountRecord } from '@/services/userAccount';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { signedAmount } from './records';

interface Props {
  title: string;
  /**
   * The first character also sets the colour: "+100" gets the income colour, "-220" the normal
   * one. An amount without "+" is therefore never shown as income.
   */
  time: string;
  /** With its sign. */
  amount: string;
  note?: string | null;
  onPress?: () => void;
}

/**
 * The sign comes from `incomeType` through `signedAmount`, so `money` should arrive without one.
 */
export const rowOf = (record: AccountRecord): Props => ({
  title: record.operationTypeName,
  time: record.createTime,
  amount: signedAmount(record.incomeType, record.money),
  note: record.describes,
});

export const RecordRow = ({ title, time, amount, note, onPress }: Props) => (
  <Touch style={styles.row} onPress={onPress}>
    <View style={styles.line}>
      <Text numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <Text style={[styles.amount, amount.startsWith('+') && styles.income]}>{amount}</Text>
    </View>
    <View style={styles.line}>
      <Text style={styles.small}>{time}</Text>
      <Text numberOfLines={1} style={[styles.small, styles.note]}>
        {note}
      </Text>
    </View>
  </Touch>
);

/**
 * The title takes the spare width and is cut to one line, which leaves the amount whole beside it.
 */
const styles = StyleSheet.create({
  row: {
    gap: 6,
    marginHorizontal: px2dp(15),
    paddingVertical: 14,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
  },
  line: { ...layout.row, gap: 12 },
  title: { flex: 1, fontSize: 15, color: colors.title },
  amount: { ...Theme.Semibold, fontSize: 17, color: colors.title },
  income: { color: colors.money },
  small: { fontSize: 12, color: colors.secondary },
  note: { flex: 1, textAlign: 'right' },
});
