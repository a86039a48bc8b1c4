/*
 * Draws package orders and the goods lines inside orders and purchases. `OrderCell` turns the
 * order's status into a label and lets that label decide between buttons and plain text. The two
 * record cells share `GoodsLine`, which lays out cover, name and price, and differ in where the
 * price comes from and how the quantity looks. Nothing is stored or requested here: taps are
 * handed to the caller together with the item.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp } from '@/base/theme';
import { CoverRow } from '@/components/Cover';
import { Price } from '@/components/Price';
import type { ComboOrder } from '@/services/companyOrder';
import type { OrderedGoods } from '@/services/goodsOrder';
import type { PurchasedGoods } from '@/services/purchaseOrder';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface OrderProps {
  item: ComboOrder;
  /** The pay button. */
  onPress?: (item: ComboOrder) => void;
  /**
   * Like `onPress`, offered only while the order is unpaid.
   */
  cancelBtn?: (item: ComboOrder) => void;
  /**
   * Runs on a tap on the cover or the text beside it, in any state.
   */
  detailBtn?: (item: ComboOrder) => void;
}

/**
 * Property keys are strings in JavaScript, so the status 0 and the status '0' find the same entry.
 */
const STATES: Record<Code, string> = { '-1': '已取消', 0: '待付款', 1: '已支付' };

export function OrderCell({ item, onPress, cancelBtn, detailBtn }: OrderProps) {
  // A status outside the table gives undefined, which takes the plain text branch and shows
  // neither a label nor buttons. The label is compared again below, so changing its wording in
  // `STATES` alone would remove the buttons.
  const state = STATES[item.orderStatus];
  return (
    <View style={styles.order}>
      <Text style={styles.number}>订单号：{item.orderNo}</Text>
      <Touch onPress={detailBtn && (() => detailBtn(item))}>
        <CoverRow url={item.comboPicUrl} style={styles.small} title={item.comboName} lines={2}>
          <Text style={styles.note}>套餐</Text>
          <View style={[layout.row, styles.foot]}>
            <Text style={styles.note}>{item.unlockTime}</Text>
            <Price>{item.payableMoney}</Price>
          </View>
        </CoverRow>
      </Touch>
      <View style={styles.actions}>
        {state === '待付款' ? (
          <>
            <Button title="取消" size="small" style={styles.pill} onPress={() => cancelBtn?.(item)} />
            <Button title={state} size="small" style={styles.pill} onPress={() => onPress?.(item)} />
          </>
        ) : (
          <Text style={styles.state}>{state}</Text>
        )}
      </View>
    </View>
  );
}

interface LineProps {
  /**
   * Only the fields that both kinds of goods have in common. The price is passed separately
   * because one kind keeps it in `price` and the other in `goodsMoney`.
   */
  of: { goodsName: string; goodsPicUrl?: string | null };
  price: Code;
  /** The quantity. */
  children: ReactNode;
  /**
   * Left undefined when the line opens nothing, so that a touchable around it can take the tap.
   */
  onPress?: () => void;
}

const GoodsLine = ({ of: { goodsName, goodsPicUrl }, price, children, onPress }: LineProps) => (
  <Touch style={styles.line} onPress={onPress}>
    <CoverRow url={goodsPicUrl} mark="package" style={styles.cover} title={goodsName} lines={2}>
      <View style={[layout.row, styles.foot]}>
        <Price>{price}</Price>
        {children}
      </View>
    </CoverRow>
  </Touch>
);

/**
 * The multiplication sign is an image, placed before the number.
 */
const Quantity = ({ children }: { children: Code }) => (
  <View style={layout.row}>
    <Image source={images.my.icon_delete} style={styles.times} />
    <Text>{children}</Text>
  </View>
);

interface PurchaseProps {
  item: PurchasedGoods;
  /** 1 adds the remaining count; "详情" adds the totals before and after the discount. */
  type?: 1 | true | '详情';
  /** Passed on to `onPress`. */
  orderId?: Code;
  orderStatus?: Code;
  /**
   * The id comes before the item here, and either id or status is undefined if the cell was not
   * given it.
   */
  onPress?: (orderId: Code | undefined, item: PurchasedGoods, orderStatus?: Code) => void;
}

/**
 * With 12 bought and 3 left, type 1 or true shows "12/3". Both "详情" and no type show the sign and
 * 12, and "详情" alone adds the row of totals. That row lies outside `GoodsLine`, so tapping it does
 * not call `onPress`.
 */
export const CollectionRecordCell = ({ item, type, orderId, orderStatus, onPress }: PurchaseProps) => (
  <View>
    <GoodsLine of={item} price={item.price} onPress={onPress && (() => onPress(orderId, item, orderStatus))}>
      {type && type !== '详情' ? (
        <Text>
          {item.purchaseCount}/{item.surplusCount}
        </Text>
      ) : (
        <Quantity>{item.purchaseCount}</Quantity>
      )}
    </GoodsLine>
    {type === '详情' && (
      <View style={[layout.row, styles.totals]}>
        <Text style={styles.total}>优惠前总价：{item.totalPrice}</Text>
        <Text style={styles.total}>
          优惠后总价：<Text style={styles.reduced}>{item.totalDiscountPrice}</Text>
        </Text>
      </View>
    )}
  </View>
);

interface OrderedProps {
  item: OrderedGoods;
  /** Puts "×" before the count. */
  type?: 1 | boolean;
  /** Passed on to `onPress`. */
  orderId?: Code;
  onPress?: (orderId: Code | undefined, item: OrderedGoods) => void;
}

/**
 * A line without `onPress` must hand down undefined, not a wrapper around it; otherwise it would
 * swallow taps meant for the order's card.
 */
export const MyOrderCollectionRecordCell = ({ item, type, orderId, onPress }: OrderedProps) => (
  <GoodsLine of={item} price={item.goodsMoney} onPress={onPress && (() => onPress(orderId, item))}>
    {type ? <Quantity>{item.payCount}</Quantity> : <Text>{item.payCount}</Text>}
  </GoodsLine>
);

/**
 * The line height of `state` equals the height of `pill`, 30, so the bottom row is equally tall
 * with a label or with buttons.
 */
const styles = StyleSheet.create({
  order: { marginBottom: 10, paddingHorizontal: 15, backgroundColor: colors.white },
  number: {
    marginBottom: 12,
    paddingVertical: 12,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    fontSize: 13,
  },
  small: { width: px2dp(104), height: px2dp(60) },
  note: { marginTop: 4, fontSize: 12, color: colors.secondary },
  foot: { justifyContent: 'space-between' },
  actions: { flexDirection: 'row', justifyContent: 'flex-end', gap: 10, paddingVertical: 12 },
  pill: { width: 76, height: 30 },
  state: { lineHeight: 30 },
  line: { paddingVertical: 8 },
  cover: { width: 130, height: 72 },
  times: { width: 10, height: 10, marginRight: 3 },
  totals: { justifyContent: 'space-between', paddingBottom: 8 },
  total: { fontSize: 12 },
  reduced: { fontSize: 12, color: '#FF6130' },
});
