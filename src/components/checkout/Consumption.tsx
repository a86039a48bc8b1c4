/*
 * Draws a password dialog for a purchase, with the amount taken from the dialog's first argument.
 * The boxes accept digits, but nothing listens to them: neither `onChange` nor `onEnd` is passed,
 * and the forgot link gets no handler. The digits therefore stay inside `PasswordInput`, and
 * `dismiss` is the one callback in use.
 */
import { StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { colors, layout, Theme } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { ForgotLink, PASSWORD_LENGTH, PasswordCard } from './PasswordCard';
import { PasswordInput } from './PasswordInput';

/** A mock-up of paying from the balance: it sends nothing. */
export default function Consumption({ args: [amount], dismiss }: Shown<[amount: Code]>) {
  return (
    <PasswordCard title="请输入支付密码" dismiss={dismiss}>
      <Text>购买套餐</Text>
      <Text style={styles.amount}>¥ {amount}</Text>
      <View style={styles.method}>
        <Text style={styles.label}>支付方式</Text>
        <Text>余额</Text>
      </View>
      <PasswordInput maxLength={PASSWORD_LENGTH} />
      <ForgotLink />
    </PasswordCard>
  );
}

const styles = StyleSheet.create({
  amount: { ...Theme.Semibold, marginVertical: 10, fontSize: 28, color: colors.title },
  method: { ...layout.row, alignSelf: 'stretch', justifyContent: 'space-between', marginBottom: 14 },
  label: { color: colors.secondary },
});
