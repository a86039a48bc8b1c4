/*
 * Provides the card and the goods header that purchase sheets are built from. Both parts are
 * stateless: they draw what they are given, and showing or hiding a sheet is left to its owner.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Cover, Price } from '@/components/cells/parts';
import { CloseIcon } from '@/components/dialogs/CloseIcon';
import { Text } from '@/shell/Text';
import { useBottomInset } from '@/shell/useBottomInset';

interface SheetProps {
  /**
   * Called by the close icon. The sheet doesn't hide itself, so the owner has to do it here.
   */
  dismiss: () => void;
  /**
   * Applied last, so it can override the card's own styles, the bottom padding included.
   */
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The white card of a bottom sheet. It shrinks when the keyboard leaves too little room. */
export function Sheet({ dismiss, style, children }: SheetProps) {
  // Added to the padding of 10, so an inset of 34 gives 44 and keeps the content above the
  // screen's bottom edge.
  const inset = useBottomInset();
  return (
    <View style={[styles.sheet, { paddingBottom: 10 + inset }, style]}>
      {children}
      <CloseIcon icon={images.base.gary_delete_icon} onPress={dismiss} />
    </View>
  );
}

/** The cover and unit price at the top of a purchase sheet. */
export const SheetGoods = ({ url, price, note }: { url?: string; price?: Code; note?: string }) => (
  <View style={styles.goods}>
    <Cover url={url} style={styles.cover} />
    <View style={layout.fill}>
      <Price size={20} fontSize={22}>
        {price}
      </Price>
      {!!note && <Text style={styles.note}>{note}</Text>}
    </View>
  </View>
);

const styles = StyleSheet.create({
  sheet: {
    flexShrink: 1,
    paddingHorizontal: 15,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
  },
  goods: { flexDirection: 'row', alignItems: 'flex-end', gap: 12, paddingTop: 20, paddingBottom: 16 },
  cover: { width: 124, height: 72 },
  note: { marginTop: 4, fontSize: 12, color: colors.secondary },
});
