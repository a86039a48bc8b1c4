/*
 * Shows the amount that a successful bargain took off the price, with a button to share and a
 * cross to close. The amount comes as the first dialog argument, while onShare is an ordinary
 * prop.
 */
import { ImageBackground, StyleSheet } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, Theme } from '@/base/theme';
import { CloseIcon } from '@/components/dialogs/CloseIcon';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';

export default function BargainCard({
  args: [hitPrice],
  onShare,
  dismiss,
}: { onShare: () => void } & Shown<[Code]>) {
  // Closing is asked for before onShare runs, so this card is already on its way out when onShare
  // opens something else.
  const share = () => {
    dismiss();
    onShare();
  };
  return (
    <ImageBackground source={images.base.bargain_bg} style={styles.card}>
      <Text style={styles.title}>恭喜砍价成功</Text>
      <Text style={styles.unit}>
        <Text style={styles.amount}>-{hitPrice}</Text> Quoricoin
      </Text>
      <Button title="找人一起砍" color={colors.money} style={styles.button} onPress={share} />
      <CloseIcon onPress={dismiss} />
    </ImageBackground>
  );
}

/**
 * The top padding of 152 keeps the texts below the upper part of the picture. The button is pinned
 * to the bottom edge, so it ignores the flow of the texts.
 */
const styles = StyleSheet.create({
  card: { alignItems: 'center', width: 280, height: 320, paddingTop: 152 },
  title: { ...Theme.Semibold, fontSize: 18, color: colors.title },
  unit: { marginTop: 10, fontSize: 13, color: colors.money },
  amount: { ...Theme.Semibold, fontSize: 34, color: colors.money },
  button: { position: 'absolute', bottom: 24, width: 220 },
});
