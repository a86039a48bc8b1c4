/*
 * Draws the cart's bottom bar with select-all, the payable total, the discount and the settle
 * button. It keeps no state: the amounts come from the cart's priced answer, the check mark and
 * the button's number from its selection, and each press goes back to the screen through a
 * callback.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { toCents } from '@/base/money';
import { colors, layout } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { Check } from '@/components/forms/Check';
import { Price } from '@/components/Price';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { isAllSelected } from './selection';
import type { Cart } from './useCart';

interface Props {
  cart: Cart;
  onSelectAll: () => void;
  /**
   * Reachable only while the discount is above zero, because the link sits in the discount row.
   */
  onDiscounts: () => void;
  onSettle: () => void;
}

export function TotalsBar({ cart, onSelectAll, onDiscounts, onSettle }: Props) {
  // Without totals the price reads '--' and the zero discount hides its row. A null amount inside
  // existing totals shows as 0 instead. As for length, '1234.56' has 7 characters and keeps the
  // full size, while '12345.67' has 8 and shrinks.
  const { payableMoney, totalDiscount } = cart.answer.totals ?? { payableMoney: '--', totalDiscount: 0 };
  // Longer totals don't fit a narrow phone at the full size.
  const isLong = String(payableMoney).length > 7;
  return (
    <BottomBar style={styles.bar}>
      <Check label="全选" checked={isAllSelected(cart.selection, cart.lines)} onPress={onSelectAll} />
      <View style={styles.totals}>
        <View style={layout.row}>
          <Text style={styles.label}>合计:</Text>
          <Price size={isLong ? 14 : undefined} fontSize={isLong ? 14 : 18}>
            {payableMoney ?? 0}
          </Price>
        </View>
        {toCents(totalDiscount) > 0 && (
          <View style={layout.row}>
            <Text style={styles.note}>优惠减:{totalDiscount}</Text>
            <Touch hitSlop={8} style={layout.row} onPress={onDiscounts}>
              <Text style={styles.link}>优惠明细</Text>
              <Image source={images.base.icon_up} style={styles.arrow} />
            </Touch>
          </View>
        )}
      </View>
      <Button title={`结算 (${cart.selection.length})`} style={styles.settle} onPress={onSettle} />
    </BottomBar>
  );
}

const styles = StyleSheet.create({
  bar: { gap: 8 },
  totals: { flex: 1, alignItems: 'flex-end' },
  label: { marginRight: 4, fontSize: 13, color: colors.title },
  note: { fontSize: 11, color: colors.secondary },
  link: { marginLeft: 6, fontSize: 11, color: colors.money },
  arrow: { width: 11, height: 11 },
  settle: { minWidth: 92 },
});
