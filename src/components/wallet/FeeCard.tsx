/*
 * Shows the amount, the fee and the sum received of a withdrawal, and lets the user confirm or
 * cancel it. The figures come ready-made in the preview, the dialog's only argument; nothing is
 * calculated here. Both buttons dismiss the card, but only confirming reports back to the opener.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Card } from '@/components/dialogs/cards/Card';
import type { WithdrawFeePreview } from '@/services/userWithdraw';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { DetailRow } from './DetailRow';

/**
 * `quiteBtn` runs on confirming, not on cancelling.
 */
type Props = { quiteBtn?: () => void } & Shown<[preview: WithdrawFeePreview]>;

export default function FeeCard({ args: [preview], quiteBtn, dismiss }: Props) {
  // Dismisses first, so that whatever `quiteBtn` opens or starts comes after the card was told to
  // close.
  const confirm = () => {
    dismiss();
    quiteBtn?.();
  };
  // A null or missing fee is shown as ¥0.
  return (
    <Card style={styles.card}>
      <Text role="heading" style={styles.title}>
        确认提现
      </Text>
      <DetailRow label="提现金额" value={`¥${preview.payAmount}`} />
      <DetailRow label="手续费" value={`¥${preview.fee ?? 0}`} color={colors.secondary} />
      <DetailRow label="到账金额" value={`¥${preview.receivedAmount}`} color={colors.secondary} />
      <Text style={styles.note}>{preview.describes}</Text>
      <View style={styles.buttons}>
        <Button title="取消" variant="muted" style={layout.fill} onPress={dismiss} />
        <Button title="确认提现" style={layout.fill} onPress={confirm} />
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { alignItems: 'stretch', width: px2dp(300), padding: 20 },
  title: { ...Theme.Semibold, marginBottom: 12, fontSize: 17, textAlign: 'center', color: colors.title },
  note: {
    marginTop: 8,
    paddingTop: 12,
    borderTopWidth: 1,
    borderTopColor: colors.line,
    fontSize: 12,
    lineHeight: 18,
    color: colors.secondary,
  },
  buttons: { flexDirection: 'row', gap: 12, marginTop: 20 },
});
