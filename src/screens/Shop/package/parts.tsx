import type { ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Cover } from '@/components/cells/parts';
import { KeepFocus } from '@/components/search/KeepFocus';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { useBottomInset } from '@/shell/useBottomInset';

interface AmountProps {
  amount?: Code;
  size: number;
  color?: string;
  /** Appends the currency's name. */
  unit?: boolean;
}

export const CoinAmount = ({ amount, size, color = colors.money, unit }: AmountProps) => (
  <View style={styles.amount}>
    <Image source={images.my.price_gold} style={{ width: size * 0.9, height: size * 0.9 }} />
    <Text numberOfLines={1} style={[Theme.Semibold, { fontSize: size, color }]}>
      {amount}
    </Text>
    {unit && <Text style={[styles.unit, { color }]}>Quoricoin</Text>}
  </View>
);

/** Sits in the top right corner of its parent. */
export const CloseButton = ({ onPress }: { onPress: () => void }) => (
  <KeepFocus style={styles.corner}>
    <Touch aria-label="关闭" style={styles.close} onPress={onPress}>
      <Image source={images.base.gary_delete_icon} style={styles.closeIcon} />
    </Touch>
  </KeepFocus>
);

interface SheetProps {
  dismiss: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The white card of a bottom sheet. It shrinks when the keyboard leaves too little room. */
export function Sheet({ dismiss, style, children }: SheetProps) {
  const inset = useBottomInset();
  return (
    <View style={[styles.sheet, { paddingBottom: 10 + inset }, style]}>
      {children}
      <CloseButton onPress={dismiss} />
    </View>
  );
}

/** The cover and unit price at the top of a purchase sheet. */
export const SheetGoods = ({ url, price, note }: { url?: string; price?: Code; note?: string }) => (
  <View style={styles.goods}>
    <Cover url={url} style={styles.cover} />
    <View style={layout.fill}>
      <CoinAmount amount={price} size={22} />
      {!!note && <Text style={styles.note}>{note}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  amount: { ...layout.row, gap: 4 },
  unit: { marginTop: 4, fontSize: 11 },
  corner: { position: 'absolute', top: 0, right: 0 },
  close: { padding: 15 },
  closeIcon: { width: 20, height: 20 },
  sheet: {
    flexShrink: 1,
    paddingHorizontal: 15,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    backgroundColor: colors.white,
  },
  goods: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, paddingTop: 20, paddingBottom: 16 },
  cover: { width: 124, height: 72 },
  note: { marginTop: 4, fontSize: 12, color: colors.secondary },
});
