/*
 * Breaks the cart's total down into price, discount, subsidy and activity reduction, with the same
 * totals bar below as a way to settle. The figures come from the cart's latest answer, and the
 * sheet closes itself before or after handing an action on.
 */
import { StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { toCents } from '@/base/money';
import { px2dp } from '@/base/theme';
import { TitledSheet } from '@/components/dialogs/FormSheet';
import { AmountRow } from '@/components/orders/AmountRow';
import { Price } from '@/components/Price';
import type { Shown } from '@/shell/Overlay';
import { TotalsBar } from './TotalsBar';
import type { Cart } from './useCart';

export interface DiscountSheetProps {
  cart: Cart;
  onSubsidy: () => void;
  /** Returns whether the settlement has begun. */
  onSettle: () => boolean;
}

export default function DiscountSheet({ cart, onSubsidy, onSettle, dismiss }: DiscountSheetProps & Shown) {
  // The totals may be missing, for instance after a failed read. The price is then blank and the
  // discount shows as -0.
  const { baseTotalMoney, totalDiscount, subsidyDiscount, activDiscount } = cart.answer.totals ?? {};
  // Closes this sheet before the subsidies open, so the two don't overlap.
  const openSubsidies = () => {
    dismiss();
    onSubsidy();
  };
  // Subsidy and activity rows appear only above 0 cents. Settling closes the sheet only if it has
  // begun; a refusal leaves it open.
  return (
    <TitledSheet title="优惠明细" dismiss={dismiss}>
      <View style={styles.rows}>
        <AmountRow label={`已选套餐(${cart.selection.length})`} />
        <AmountRow label="总价">
          <Price>{baseTotalMoney ?? ''}</Price>
        </AmountRow>
        <AmountRow label="共减" amount={`-${totalDiscount ?? 0}`} />
        {toCents(subsidyDiscount) > 0 && (
          <AmountRow
            label="补贴"
            amount={`-${subsidyDiscount}`}
            arrow={images.my.back_right}
            onPress={openSubsidies}
          />
        )}
        {toCents(activDiscount) > 0 && <AmountRow label="活动优惠" amount={`-${activDiscount}`} />}
      </View>
      <TotalsBar
        cart={cart}
        onSelectAll={dismiss}
        onDiscounts={dismiss}
        onSettle={() => onSettle() && dismiss()}
      />
    </TitledSheet>
  );
}

const styles = StyleSheet.create({ rows: { paddingHorizontal: px2dp(15), paddingBottom: 20 } });
