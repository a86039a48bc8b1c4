/*
 * Draws the options of a top-up without keeping state: packages, marks and availability come from
 * `choice`, and taps go back through `chooseRule` and `chooseMethod`. The packages form a grid
 * with three to a row. The pay methods appear only once a package is chosen, while the notes stand
 * below in either case.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { CheckMark } from '@/components/forms/Check';
import type { CoinRule } from '@/services/topUp';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { PAY_METHODS, type PayMethod, TOP_UP_METHODS } from './payMethods';
import type { TopUpChoice } from './useTopUpChoice';

/** The coin packages, the pay methods and the notes of a top-up. */
export const TopUpOptions = ({ choice, notes }: { choice: TopUpChoice; notes?: string | null }) => (
  <View>
    <View role="radiogroup" style={styles.grid}>
      {choice.rules.map((rule) => (
        <Tile
          key={rule.id}
          rule={rule}
          chosen={rule === choice.rule}
          onPress={() => choice.chooseRule(rule)}
        />
      ))}
    </View>
    {choice.rule && TOP_UP_METHODS.map((method) => <Method key={method} method={method} choice={choice} />)}
    <Text style={styles.notesTitle}>充值说明：</Text>
    <Text style={styles.notes}>{notes}</Text>
  </View>
);

/**
 * One package of the grid. `TopUpOptions` sets `chosen` by object identity, so `choice.rule` has
 * to be an element of `choice.rules`; an equal copy would leave each tile unmarked. The bonus tag
 * depends on a numeric comparison: a `giveCoinCount` of "20" shows 送20, whereas "0", null or a
 * missing value shows no tag. The outer view holds the width and the padding, which keeps the gaps
 * between tiles inside their thirds.
 */
const Tile = ({ rule, chosen, onPress }: { rule: CoinRule; chosen: boolean; onPress: () => void }) => (
  <View style={styles.third}>
    <Touch
      role="radio"
      aria-checked={chosen}
      style={[styles.tile, chosen && styles.chosen]}
      onPress={onPress}
    >
      {Number(rule.giveCoinCount) > 0 && <Text style={styles.bonus}>送{rule.giveCoinCount}</Text>}
      <Text style={[styles.count, chosen && styles.blue]}>
        {rule.coinCount}
        <Text style={[styles.unit, chosen && styles.blue]}>Quoricoin</Text>
      </Text>
      <Text style={styles.note}>¥{rule.coinPrice}</Text>
    </Touch>
  </View>
);

/**
 * One row of the pay methods. Only the income account adds an amount to its label, taken from
 * `choice.income`.
 */
function Method({ method, choice }: { method: PayMethod; choice: TopUpChoice }) {
  const { label, icon } = PAY_METHODS[method];
  // The two are independent. If the chosen method is also unavailable, the prohibition image takes
  // the place of the check mark and the row can't be tapped, but `aria-checked` stays true.
  const [chosen, unavailable] = [method === choice.method, choice.isUnavailable(method)];
  return (
    <Touch
      noFeedback
      role="radio"
      aria-checked={chosen}
      disabled={unavailable}
      style={styles.method}
      onPress={() => choice.chooseMethod(method)}
    >
      <Image source={icon} style={styles.icon} />
      <Text style={styles.label}>
        {label}
        {method === 'income' && <Text style={styles.note}>（可用¥{choice.income}）</Text>}
      </Text>
      {unavailable ? (
        <Image source={images.base.prohibit_selete} style={styles.unavailable} />
      ) : (
        <CheckMark checked={chosen} />
      )}
    </Touch>
  );
}

/**
 * The grid's horizontal margin of -4 offsets the padding of 4 around the tiles, so the outer ones
 * line up with the rows below. Three widths of 33.33% make 99.99% and fit one line; anything above
 * a third would wrap the last tile. `overflow` on the tile clips the bonus tag, which sits in the
 * top right, to the rounded corner.
 */
const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', marginHorizontal: -4, marginBottom: 8 },
  third: { width: '33.33%', padding: 4 },
  tile: {
    alignItems: 'center',
    gap: 2,
    paddingTop: 18,
    paddingBottom: 10,
    borderWidth: 1,
    borderColor: '#E5E5E5',
    borderRadius: 6,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  chosen: { borderColor: colors.blue, backgroundColor: 'rgba(64, 171, 254, 0.08)' },
  bonus: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingHorizontal: 6,
    borderBottomLeftRadius: 6,
    fontSize: 10,
    lineHeight: 16,
    color: '#7A4A10',
    backgroundColor: '#FFD98C',
  },
  count: { ...Theme.Semibold, fontSize: 18, color: colors.title },
  unit: { fontSize: 10 },
  blue: { color: colors.blue },
  note: { fontSize: 12, color: colors.secondary },
  method: { ...layout.row, gap: 10, height: 48 },
  icon: { width: 24, height: 24 },
  label: { flex: 1, fontSize: 15, color: colors.title },
  unavailable: { width: 20, height: 20 },
  notesTitle: { marginTop: 10, fontSize: 13 },
  notes: { marginVertical: 6, fontSize: 12, lineHeight: 19, color: colors.secondary },
});
