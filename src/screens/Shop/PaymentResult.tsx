/*
 * Confirms a finished purchase, with wording chosen by the route's type, and reports a task to the
 * reward system once when it opens. The button then leads back one screen or to the root,
 * depending on the route's top parameter.
 */
import { useEffect, useEffectEvent } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { useReward } from '@/components/rewards/rewards';
import { Button } from '@/shell/Button';
import { go, useParams } from '@/shell/go';
import { Text } from '@/shell/Text';

const PURCHASE_TASK = 23;
const PURCHASE_ORDER = { headline: '采购成功', hint: '去“个人中心-企业定制课”查看' };
const PAYMENT = { headline: '支付成功', hint: '去“个人中心-分享赚钱”查看' };

export default function PaymentResult() {
  // These are route parameters. The button compares top with the text 'false', so a boolean false
  // or a missing value leads to the root. The hint shows only when success is null or undefined.
  const { type, top, success } = useParams<'PaymentResult'>();
  const { headline, hint } = sameCode(type, 1) ? PURCHASE_ORDER : PAYMENT;
  const reward = useReward();
  // As an effect event it calls the latest reward function without being a dependency, so the
  // effect can keep its empty list and run on mount alone.
  const showTask = useEffectEvent(() => reward({ task: PURCHASE_TASK }));
  useEffect(() => showTask(), []);

  return (
    <View style={styles.page}>
      <NavBar title="支付结果" />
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
    </View>
  );
}

const styles = StyleSheet.create({
  page: { ...layout.fill, backgroundColor: colors.white },
  body: { alignItems: 'center', paddingTop: 60 },
  picture: { width: 180, height: 180 },
  headline: { ...Theme.Semibold, marginTop: 12, fontSize: 20, color: colors.title },
  hint: { marginTop: 10, fontSize: 14, color: colors.secondary },
  button: { width: 220, marginTop: 44 },
});
