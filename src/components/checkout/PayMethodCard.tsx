/*
 * Lets the user mark one payment method and confirm it. Methods are reported by their position in
 * `methods`, not by name, so the order of that array is part of the agreement with the caller. A
 * tap on a radio goes through `mark`, which stores the position and tells `changePayBtn`; the pay
 * button passes the marked position to `quite`. Until the first tap the mark is derived from
 * `methods` in each render, so it also fits a list that arrives after the card has opened.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import type { Amount } from '@/base/money';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Card } from '@/components/dialogs/cards/Card';
import { CloseIcon } from '@/components/dialogs/CloseIcon';
import { Check } from '@/components/forms/Check';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';

/**
 * `PayMethodOffer` takes the permitted names from these keys, so a method added here can be
 * offered without a change to the types.
 */
const METHODS = {
  balance: { label: '余额支付', icon: images.base.wallet_icon },
  wechat: { label: '微信支付', icon: images.base.wechat_icon },
  alipay: { label: '支付宝支付', icon: images.base.zhifubao_icon },
};

export interface PayMethodCallbacks {
  changePayBtn?: (position: number) => void;
  /** "立即支付", with the position of the marked method. The screen closes the dialog. */
  quite?: (position: number) => void;
  /** The payment is running. */
  busy?: boolean;
}

/**
 * An empty `methods` shows no radios and disables the pay button, so the card can be open before
 * the methods are known.
 */
export interface PayMethodOffer {
  title: string;
  methods: (keyof typeof METHODS)[];
}

/**
 * The amount comes first. The balance may be left out by a dialog that doesn't offer it as a
 * method; the balance row would show 0 for it.
 */
type Props = PayMethodCallbacks & PayMethodOffer & Shown<[amount: Amount, balance?: Amount]>;

export default function PayMethodCard({ title, methods, changePayBtn, quite, busy, args, dismiss }: Props) {
  const [amount, balance] = args;
  const [tapped, setTapped] = useState<number>();
  // WeChat is the default wherever it stands: position 1 in balance, wechat, alipay, but 0 in
  // wechat, alipay. If it is missing, `indexOf` gives -1 and `Math.max` raises that to 0, the
  // first method. `??` keeps a tapped position 0, which `||` would discard.
  const marked = tapped ?? Math.max(methods.indexOf('wechat'), 0);
  const mark = (position: number) => {
    setTapped(position);
    changePayBtn?.(position);
  };
  return (
    <Card style={styles.card}>
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Text style={styles.amount}>¥ {amount}</Text>
      <View role="radiogroup" style={styles.methods}>
        {methods.map((method, position) => (
          <View key={method} style={styles.method}>
            <Image source={METHODS[method].icon} style={styles.icon} />
            <View style={layout.fill}>
              <Text style={styles.label}>{METHODS[method].label}</Text>
              {method === 'balance' && <Text style={styles.balance}>可用余额{balance ?? 0}元</Text>}
            </View>
            <Check
              radio
              hideLabel
              label={METHODS[method].label}
              checked={position === marked}
              style={styles.mark}
              onPress={() => mark(position)}
            />
          </View>
        ))}
      </View>
      <Button
        title="立即支付"
        disabled={!methods.length}
        busy={busy}
        style={styles.pay}
        onPress={() => quite?.(marked)}
      />
      <View style={styles.corner}>
        <CloseIcon onPress={dismiss} />
      </View>
    </Card>
  );
}

/**
 * `corner` is positioned absolutely, so the close icon takes no space in the column of the card.
 */
const styles = StyleSheet.create({
  card: { width: px2dp(300), paddingVertical: 20, paddingHorizontal: 20 },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  amount: { ...Theme.Semibold, marginVertical: 16, fontSize: 30, color: colors.title },
  methods: { alignSelf: 'stretch', paddingVertical: 8, borderTopWidth: 1, borderTopColor: colors.line },
  method: { ...layout.row, gap: 10 },
  icon: { width: 28, height: 28 },
  label: { fontSize: 15, color: colors.title },
  balance: { fontSize: 12, color: colors.secondary },
  mark: { height: 54, paddingLeft: 40 },
  pay: { alignSelf: 'stretch', marginTop: 8 },
  corner: { position: 'absolute', top: 0, left: 0, width: 50, height: 50 },
});
