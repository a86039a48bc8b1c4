/*
 * Lays out the frame that `CoinSheet` and `PayOnlySheet` share: the amount due on top, a row with
 * the coin balance, then the caller's children and a close icon wired to `dismiss`. It holds no
 * state and compares nothing, so whether the balance suffices is for the caller to decide.
 */
import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { CloseIcon } from '@/components/dialogs/CloseIcon';
import { Text } from '@/shell/Text';

interface Props {
  /**
   * While this is undefined, the row still shows its label and unit, with no number between them.
   */
  balance?: Code;
  due: Code;
  dismiss: () => void;
  children: ReactNode;
}

/** A bottom sheet that starts with an order's amount and the coin balance. */
export const AmountSheet = ({ balance, due, dismiss, children }: Props) => (
  <View style={styles.sheet}>
    <Text style={styles.heading}>订单金额</Text>
    <Text style={styles.due}>{due}</Text>
    <View style={styles.coins}>
      <Image source={images.my.price_gold} style={styles.coin} />
      <View>
        <Text style={styles.method}>Quoricoin支付</Text>
        <Text style={styles.balance}>可用Quoricoin {balance} 枚</Text>
      </View>
    </View>
    {children}
    <CloseIcon onPress={dismiss} />
  </View>
);

/**
 * `maxHeight` caps the sheet at 88% of its parent's height, and `paddingBottom` adds
 * `Theme.bottomBarHeight` so that the last child keeps clear of the bar.
 */
const styles = StyleSheet.create({
  sheet: {
    maxHeight: '88%',
    gap: 14,
    paddingTop: 22,
    paddingHorizontal: 15,
    paddingBottom: 12 + Theme.bottomBarHeight,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: colors.white,
  },
  heading: { fontSize: 14, textAlign: 'center' },
  due: { ...Theme.Semibold, marginTop: -10, fontSize: 34, textAlign: 'center', color: colors.title },
  coins: { ...layout.row, gap: 10, padding: 12, borderRadius: 6, backgroundColor: colors.ground },
  coin: { width: 28, height: 28 },
  method: { fontSize: 15, color: colors.title },
  balance: { marginTop: 2, fontSize: 12, color: colors.secondary },
});
