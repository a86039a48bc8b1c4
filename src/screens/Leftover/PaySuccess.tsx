/*
 * Shows a fixed amount and a button that opens the reply box through a ref. Sending just closes
 * the box, and the text goes nowhere.
 */
import { useRef } from 'react';
import { Image, ScrollView, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, Theme } from '@/base/theme';
import { InputLayer } from '@/components/dialogs/entry/InputLayer';
import { Screen } from '@/components/Screen';
import { Button } from '@/shell/Button';
import type { Dialog } from '@/shell/Overlay';
import { Text } from '@/shell/Text';

/** A static mock-up, whose button only tries out the reply box. */
export default function PaySuccess() {
  // The tuple types the arguments of `show`: one string, which appears as the placeholder of the
  // input.
  const layer = useRef<Dialog<[hint: string]>>(null);
  return (
    <Screen title="支付成功">
      <ScrollView contentContainerStyle={styles.body}>
        <Image source={images.base.success_icon} style={styles.icon} />
        <Text style={styles.title}>支付成功</Text>
        <Text style={styles.amount}>¥ 39.90</Text>
        <Button
          size="large"
          title="完成"
          style={styles.button}
          onPress={() => layer.current?.show('请输入回复内容')}
        />
      </ScrollView>
      <InputLayer ref={layer} onSend={() => layer.current?.dismiss()} />
    </Screen>
  );
}

/**
 * `body` centres its children, so the button needs `stretch` to get the full width. `paddingTop`
 * is more specific than `padding` and wins over it at the top.
 */
const styles = StyleSheet.create({
  body: { alignItems: 'center', padding: 15, paddingTop: 50 },
  icon: { width: 64, height: 64 },
  title: { ...Theme.Semibold, marginTop: 16, fontSize: 18, color: colors.title },
  amount: { marginTop: 10, fontSize: 24, color: colors.title },
  button: { alignSelf: 'stretch', marginTop: 50 },
});
