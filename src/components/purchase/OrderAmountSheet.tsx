/*
 * Asks for an order amount, shows what it does to the prices of the given lines and hands the
 * priced lines on. `usePricing` holds the amount and the server's answer to it. Leaving the field
 * or hiding the keyboard asks for a pricing, and the button asks only if the current amount has no
 * answer yet. Once there is a pricing, its lines replace the given ones, so the buyer sees
 * adjusted quantities before agreeing to them.
 */
import { Image, Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { multiplyMoney } from '@/base/money';
import { colors, layout } from '@/base/theme';
import { FormSheet } from '@/components/dialogs/FormSheet';
import { KeepFocus } from '@/components/forms/KeepFocus';
import { useKeyboardHide } from '@/platform/useKeyboardHide';
import type { PurchaseOrderLine } from '@/services/cart';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { SheetGoods } from './SheetGoods';
import { usePricing } from './usePricing';

/**
 * The source only decides the button's title: 确定 for 购物车, 发起采购单 otherwise.
 */
export type OrderAmountArgs = [lines: PurchaseOrderLine[], source: '购物车' | '采购课程'];

export interface OrderAmountProps {
  /** Called once the sheet has closed, with the parameters for `ConfirmOrder`. */
  enterpriseAddCart: (priced: {
    packages: PurchaseOrderLine[];
    orderPrice: string;
    totalPurchasePrice: Code;
    discount: Code;
  }) => void;
}

/**
 * Until there is a pricing, the total is worked out here from unit price and count; afterwards
 * both totals are taken from the priced line.
 */
const Line = ({ line, isPriced }: { line: PurchaseOrderLine; isPriced: boolean }) => (
  <View style={styles.line}>
    <SheetGoods
      url={line.goodsPicUrl ?? undefined}
      price={line.demandUnitPrice}
      note="采购订单数量不可低于5"
    />
    <View style={styles.count}>
      <Image source={images.my.icon_delete} style={styles.times} />
      <Text>{line.count}</Text>
    </View>
    <View style={styles.totals}>
      <Text style={styles.small}>
        优惠前总价：{isPriced ? line.totalPrice : multiplyMoney(line.demandUnitPrice, line.count)}
      </Text>
      {isPriced && (
        <Text style={styles.small}>
          优惠后总价：<Text style={[styles.small, styles.money]}>{line.totalDiscountPrice}</Text>
        </Text>
      )}
    </View>
  </View>
);

export default function OrderAmountSheet({
  args: [lines, source],
  dismiss,
  enterpriseAddCart,
}: OrderAmountProps & Shown<OrderAmountArgs>) {
  const { amount, pricing, edit, endEditing, cancelEditing, withPricing } = usePricing(lines);
  // Changing the amount drops the pricing, so the list falls back to the lines the sheet was
  // opened with.
  const shownLines = pricing?.orderDataList ?? lines;
  // Android's back key hides the keyboard without blurring the field.
  useKeyboardHide(endEditing);

  // The edit is cancelled before the keyboard goes. In the other order, the blur or the keyboard's
  // closing would find the edit still open and ask for a pricing nobody waits for.
  const leaveField = () => {
    cancelEditing();
    Keyboard.dismiss();
  };
  const close = () => {
    leaveField();
    dismiss();
  };
  const confirm = () => {
    if (!amount) return toast('请输入订单金额');
    leaveField();
    // A refused request never gets to this callback: `usePricing` shows the message and the sheet
    // stays open. An accepted one without a discount arrives here as `undefined`.
    withPricing((priced) => {
      if (!priced) return toast('订单金额未达到本次课程采购套餐门槛');
      const { orderDataList: packages, totalPurchasePrice, discount } = priced;
      // The next page shows no quantities, so changed ones have to be seen here.
      if (packages.some(({ count }, index) => !sameCode(count, shownLines[index]?.count))) {
        // `shownLines` belongs to the render in which the button was pressed. If that showed 5
        // copies and the new pricing has 6, the sheet stays open and now lists 6. The next press
        // finds the answer at hand and the counts equal, so it goes on. Lines are matched by
        // position.
        return toast('采购数量已按订单金额调整，请确认');
      }
      dismiss();
      enterpriseAddCart({ packages, orderPrice: amount, totalPurchasePrice, discount });
    });
  };

  return (
    <FormSheet dismiss={close} style={styles.sheet}>
      <View style={styles.field}>
        <Text style={styles.label}>
          <Text style={styles.star}>*</Text>订单金额：
        </Text>
        <TextInput
          aria-label="订单金额"
          placeholder="请输入订单金额"
          keyboardType="number-pad"
          maxLength={9}
          value={amount}
          style={styles.input}
          onFocus={() => edit(amount)}
          onChangeText={edit}
          onBlur={endEditing}
        />
      </View>
      <Text style={[styles.discount, styles.money]}>{pricing && `优惠总金额：${pricing.discount}`}</Text>
      <ScrollView keyboardShouldPersistTaps="handled" style={styles.lines}>
        {shownLines.map((line) => (
          <Line key={line.objId} line={line} isPriced={!!pricing} />
        ))}
      </ScrollView>
      <KeepFocus>
        <Button title={source === '购物车' ? '确定' : '发起采购单'} size="large" onPress={confirm} />
      </KeepFocus>
    </FormSheet>
  );
}

const styles = StyleSheet.create({
  sheet: { maxHeight: '80%' },
  field: { ...layout.row, marginTop: 44 },
  label: { fontSize: 15, color: colors.title },
  star: { color: colors.alarm },
  input: {
    flex: 1,
    minWidth: 0,
    height: 40,
    paddingHorizontal: 12,
    borderRadius: 6,
    fontSize: 15,
    backgroundColor: colors.ground,
  },
  discount: { height: 36, fontSize: 13, lineHeight: 36, textAlign: 'right' },
  money: { color: colors.money },
  lines: { flexGrow: 0, marginBottom: 10 },
  line: { borderTopWidth: 1, borderTopColor: colors.line },
  count: { ...layout.row, position: 'absolute', top: 50, right: 0 },
  times: { width: 10, height: 10, marginRight: 3 },
  totals: { ...layout.row, flexWrap: 'wrap', justifyContent: 'space-between', paddingBottom: 14 },
  small: { fontSize: 12 },
});
