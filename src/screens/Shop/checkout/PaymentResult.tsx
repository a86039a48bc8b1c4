/*
 * Shows that a purchase succeeded and claims the reward for the buying task when the screen
 * mounts. Route parameters alone decide the wording, whether the hint appears and where the button
 * leads; nothing here asks the server about the payment, so callers must open it only after
 * success.
 */
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, Theme } from '@/base/theme';
import { useReward } from '@/components/rewards/rewards';
import { TASK } from '@/components/rewards/taskTypes';
import { Screen } from '@/components/Screen';
import { Button } from '@/shell/Button';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useOnMount } from '@/shell/useOnMount';

const PURCHASE_ORDER = { headline: '采购成功', hint: '去“个人中心-企业定制课”查看' };
const PAYMENT = { headline: '支付成功', hint: '去“个人中心-分享赚钱”查看' };

export default function PaymentResult() {
  const { type, top, success } = useParams<'PaymentResult'>();
  // Type 1 selects the purchase order wording. Other types, such as the 2 passed by the cart and
  // the package checkout, get the payment wording.
  const { headline, hint } = sameCode(type, 1) ? PURCHASE_ORDER : PAYMENT;
  const reward = useReward();
  useOnMount(() => reward({ task: TASK.buy }));

  // `top` is compared with the text 'false', so a boolean false would lead to the root instead of
  // back. The hint disappears for any `success` value other than null or undefined; the package
  // checkout passes one, the cart doesn't.
  return (
    <Screen title="支付结果">
      <View style={styles.body}>
        <Image source={images.my.pay_success} resizeMode="contain" style={styles.picture} />
        <Text style={styles.headline}>{headline}</Text>
        {success == null && <Text style={styles.hint}>{hint}</Text>}
        <Button
          title="知道了"
          size="large"
          style={styles.button}
          onPress={top === 'false' ? go.back : go.toRoot}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  body: { alignItems: 'center', paddingTop: 60 },
  picture: { width: 180, height: 180 },
  headline: { ...Theme.Semibold, marginTop: 12, fontSize: 20, color: colors.title },
  hint: { marginTop: 10, fontSize: 14, color: colors.secondary },
  button: { width: 220, marginTop: 44 },
});
