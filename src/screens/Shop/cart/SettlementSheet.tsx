/*
 * Lists orders that have to be settled one by one, each with its package count, sum and button,
 * above a button that closes the sheet. Rows and their actions come from the caller, so nothing is
 * computed or sent here.
 */
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { TitledSheet } from '@/components/dialogs/FormSheet';
import { BottomBar } from '@/components/forms/BottomBar';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';

export interface SettlementSheetProps {
  /**
   * The label is also the React key, so no two rows may share one. Without moneySum the place of
   * the amount stays empty.
   */
  rows: { label: string; goodsCount: number; moneySum?: Code; button: string; onPress: () => void }[];
}

/**
 * A row's button calls only its onPress. It does not dismiss the sheet, so closing it after a
 * settlement is up to the caller.
 */
export default function SettlementSheet({ rows, dismiss }: SettlementSheetProps & Shown) {
  return (
    <TitledSheet title="请分开结算以下订单">
      {rows.map(({ label, goodsCount, moneySum, button, onPress }) => (
        <View key={label} style={styles.row}>
          <View style={layout.fill}>
            <Text style={styles.label}>{label}</Text>
            <Text style={styles.note}>
              共{goodsCount}个套餐，合计：<Text style={styles.sum}>{moneySum}</Text> Quoricoin
            </Text>
          </View>
          <Button title={button} size="small" style={styles.button} onPress={onPress} />
        </View>
      ))}
      <BottomBar>
        <Button title="关闭" variant="muted" style={layout.fill} onPress={dismiss} />
      </BottomBar>
    </TitledSheet>
  );
}

const styles = StyleSheet.create({
  row: { ...layout.row, gap: 10, paddingHorizontal: px2dp(15), paddingBottom: 22, paddingTop: 6 },
  label: { ...Theme.Semibold, marginBottom: 4, fontSize: 15, color: colors.title },
  note: { fontSize: 12, color: colors.secondary },
  sum: { ...Theme.Semibold, fontSize: 14, color: colors.money },
  button: { width: 94, height: 32 },
});
