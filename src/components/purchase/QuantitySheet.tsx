/*
 * Asks for a quantity, shows the total for it and reports a pressed button to the callbacks the
 * caller has given. A `QuantityVariant` sets the start, the minimum, the chips, the note and the
 * buttons, while `QuantityProps` brings the callbacks and the limits. The quantity is the only
 * state: chips and stepper both set it, and the total is worked out from it on each render.
 * Pressing a button doesn't close the sheet, so closing it is up to the callbacks.
 */
import { useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { multiplyMoney } from '@/base/money';
import { colors, layout } from '@/base/theme';
import { FormSheet } from '@/components/dialogs/FormSheet';
import { Stepper } from '@/components/forms/Stepper';
import { Price } from '@/components/Price';
import { SALE_TYPE } from '@/components/saleTypes';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { SheetGoods } from './SheetGoods';

/**
 * Given anew at each opening. `source` picks the title of the default button and is handed back to
 * `enterpriseAddCart`.
 */
export type QuantityArgs = [url: string, price: Code, source?: string];

type ButtonTitle = '加入购物车' | '立即购买' | '发起采购单' | '确定';

/** What tells the quantity sheets apart. */
export interface QuantityVariant {
  /**
   * Falls back to `min`, or to 1 if there is none.
   */
  start?: number;
  /** The quantity at each opening. A smaller one is refused with the `note`. */
  min?: number;
  /**
   * Quantities offered as buttons, besides the stepper. The one equal to the current quantity is
   * filled in, also when the stepper has set it.
   */
  chips?: number[];
  /** Under the price. */
  note?: string;
  /** By default one button, named after the `source`. */
  buttons?: ButtonTitle[];
}

/**
 * Each callback may be missing, in which case the press has no effect on its behalf.
 */
export interface QuantityProps {
  addCarBtn?: (quantity: number) => void;
  purchaseOrderBtn?: (quantity: number, orderType: 3) => void;
  purchaseOrderFirstBtn?: (quantity: number, orderType: 1, total: string) => void;
  /** The total is empty for the cart. */
  enterpriseAddCart?: (quantity: number, total: string, source?: string) => void;
  /** The order is being sent. */
  busy?: boolean;
  activTypeId?: Code;
  /** What is left, and what one buyer may take: checked only in a flash sale. */
  surplusStock?: number;
  purchaseQuantityMax?: number;
}

type Props = QuantityVariant & QuantityProps & Shown<QuantityArgs>;

/**
 * The order of the parameters matters: the default of `start` reads `min`, which therefore has to
 * be taken out before it.
 */
export default function QuantitySheet({
  args: [url, price, source],
  dismiss,
  min,
  start = min ?? 1,
  chips,
  note = '',
  ...props
}: Props) {
  // Missing limits count as 0, so a flash sale needs both of them: with either missing, even a
  // quantity of 1 is refused.
  const { activTypeId, surplusStock = 0, purchaseQuantityMax = 0 } = props;
  const [quantity, setQuantity] = useState(start);
  const total = multiplyMoney(price, quantity);

  const isForCart = source === '购物车';
  const buttons = props.buttons ?? [isForCart ? '确定' : '发起采购单'];

  // Stock is compared before the buyer's limit. With 3 left and a limit of 5, asking for 6 is
  // refused for the stock; with 10 left, it is refused for the limit. Exactly 5 passes then.
  const refusal = (wanted: number) => {
    if (!sameCode(activTypeId, SALE_TYPE.flash)) return undefined;
    if (wanted > surplusStock) return '库存剩余不足';
    return wanted > purchaseQuantityMax ? '不得大于最大采购量' : undefined;
  };
  const press = (button: ButtonTitle) => {
    Keyboard.dismiss();
    // The stepper is told to keep a quantity that is too small, so the minimum has to be checked
    // again before anything is sent. With a minimum of 5, pressing at 4 shows the note and calls
    // nothing.
    if (min && quantity < min) return toast(note);
    // Called whichever button was pressed, and ahead of the callback that belongs to the button. A
    // caller that gives both gets both calls.
    props.enterpriseAddCart?.(quantity, isForCart ? '' : total, source);
    if (button === '加入购物车') props.addCarBtn?.(quantity);
    if (button === '立即购买') props.purchaseOrderBtn?.(quantity, 3);
    if (button === '发起采购单') props.purchaseOrderFirstBtn?.(quantity, 1, total);
  };
  // One limit above 0 is enough to show the text, which names both, so the other may read 0.
  const hasLimits = surplusStock > 0 || purchaseQuantityMax > 0;

  return (
    <FormSheet dismiss={dismiss}>
      <SheetGoods url={url} price={price} note={note} />
      {chips && (
        <View style={styles.panel}>
          <Text style={styles.label}>购买数量</Text>
          <View style={styles.buttons}>
            {chips.map((chip) => (
              <Button
                key={chip}
                title={String(chip)}
                size="small"
                variant={chip === quantity ? 'filled' : 'outline'}
                style={layout.fill}
                onPress={() => setQuantity(chip)}
              />
            ))}
          </View>
        </View>
      )}
      <View style={styles.custom}>
        <View style={layout.fill}>
          {!!min && <Text style={styles.label}>购买数量</Text>}
          {(chips || hasLimits) && <Text style={styles.label}>自定义数量</Text>}
          {hasLimits && (
            <Text style={styles.limits}>{`（剩余${surplusStock}件，限购${purchaseQuantityMax}件）`}</Text>
          )}
        </View>
        <Stepper
          value={quantity}
          min={min}
          keepsTooSmall={!!min}
          refusal={refusal}
          onChange={setQuantity}
          onBelowMin={min ? () => toast(note) : undefined}
        />
      </View>
      <View style={styles.total}>
        <Text style={styles.label}>共计：</Text>
        <Price size={20} fontSize={22}>
          {total}
        </Price>
      </View>
      <View style={styles.buttons}>
        {buttons.map((button) => (
          <Button
            key={button}
            title={button}
            size="large"
            variant={button === '加入购物车' ? 'outline' : 'filled'}
            busy={props.busy}
            style={layout.fill}
            onPress={() => press(button)}
          />
        ))}
      </View>
    </FormSheet>
  );
}

const styles = StyleSheet.create({
  panel: { gap: 12, padding: 12, borderRadius: 6, backgroundColor: colors.ground },
  label: { fontSize: 14, color: colors.title },
  limits: { marginTop: 2, fontSize: 12, color: colors.secondary },
  custom: { ...layout.row, height: 60, borderBottomWidth: 1, borderBottomColor: colors.line },
  total: { ...layout.row, justifyContent: 'flex-end', height: 60 },
  buttons: { ...layout.row, gap: 10 },
});
