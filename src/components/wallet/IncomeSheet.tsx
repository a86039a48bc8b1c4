/*
 * Lets the user pick which of two incomes to withdraw, showing the amount of each. The opener
 * passes the current type and both amounts as arguments, and the pick goes back through
 * `changeBtn`. The sheet keeps no state of its own: it closes on a pick, and the mark shows only
 * what the opener passed.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { type Amount, amountText } from '@/base/money';
import { colors, layout, Theme } from '@/base/theme';
import { CheckMark } from '@/components/forms/Check';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/** The type is 1 for task income and 2 for operating income. */
export type IncomeSheetArgs = [type: number, taskIncome: Amount, operatingIncome: Amount];

/**
 * `changeBtn` isn't called when the sheet is closed by its icon.
 */
type Props = { changeBtn?: (type: number) => void } & Shown<IncomeSheetArgs>;

export default function IncomeSheet({ args: [chosen, task, operating], changeBtn, dismiss }: Props) {
  // These numbers are compared with `chosen` and handed to `changeBtn`, so they must agree with
  // `IncomeSheetArgs`.
  const incomes = [
    { type: 1, name: '任务收益', amount: task },
    { type: 2, name: '经营收益', amount: operating },
  ];
  // Picking the row that is already marked also reports its type and closes the sheet.
  const choose = (type: number) => {
    changeBtn?.(type);
    dismiss();
  };
  return (
    <View style={styles.sheet}>
      <View style={styles.row}>
        <Text style={styles.title}>选择收益类型</Text>
        <Touch aria-label="关闭" hitSlop={12} onPress={dismiss}>
          <Image source={images.mine.income_icon_delete} style={styles.close} />
        </Touch>
      </View>
      {incomes.map(({ type, name, amount }) => (
        <Touch
          key={type}
          role="radio"
          aria-checked={type === chosen}
          style={styles.row}
          onPress={() => choose(type)}
        >
          <View>
            <Text style={styles.name}>{name}</Text>
            <Text style={styles.amount}>
              待提现{name}金额：¥{amountText(amount)}
            </Text>
          </View>
          <CheckMark checked={type === chosen} />
        </Touch>
      ))}
    </View>
  );
}

/**
 * `paddingBottom` follows the spread, so it wins over one in `layout.sheet`.
 */
const styles = StyleSheet.create({
  sheet: {
    ...layout.sheet,
    paddingBottom: 10 + Theme.bottomBarHeight,
  },
  row: { ...layout.row, justifyContent: 'space-between', padding: 15 },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  close: { width: 20, height: 20 },
  name: { fontSize: 15, color: colors.title },
  amount: { marginTop: 4, fontSize: 12, color: colors.secondary },
});
