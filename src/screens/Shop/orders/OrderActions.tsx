/*
 * Draws the cancel and pay buttons shared by the order card and the detail page, with the
 * remaining time in the pay button's title.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Button } from '@/shell/Button';

interface Props {
  timeLeft: string;
  size: 'small' | 'medium';
  onCancel: () => void;
  onPay: () => void;
}

/** The two buttons of an unpaid order. */
export const OrderActions = ({ timeLeft, size, onCancel, onPay }: Props) => (
  <View style={styles.actions}>
    <Button title="取消订单" variant="outline" color={colors.secondary} size={size} onPress={onCancel} />
    <Button title={`去支付 ${timeLeft}`} size={size} titleStyle={styles.clock} onPress={onPay} />
  </View>
);

/**
 * Digits of equal width keep the pay button from changing size as the time ticks.
 */
const styles = StyleSheet.create({
  actions: { ...layout.row, flexGrow: 1, justifyContent: 'flex-end', gap: 10 },
  clock: { fontVariant: ['tabular-nums'] },
});
