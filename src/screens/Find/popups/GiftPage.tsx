/*
 * Draws the gift page from the picture address passed as the dialog's argument, with a hint and a
 * button that does no more than dismiss it.
 */
import { Image, ImageBackground, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { CardButton } from '@/components/dialogs/cards/Card';
import { Picture } from '@/components/Picture';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';

export default function GiftPage({ args: [picture], dismiss }: Shown<[picture: string]>) {
  return (
    <ImageBackground source={images.home.lbtc_bg} style={styles.page}>
      <Picture url={picture} style={styles.gift} />
      <Text style={styles.text}>请到“我的课程-我的课程”中观看</Text>
      <Image source={images.home.des_Icon} style={styles.reader} />
      <CardButton label="立即学习" onPress={dismiss} />
    </ImageBackground>
  );
}

/**
 * Of the page's 306 points, 140 are top padding. The gift, one line of text and its margins take
 * 53 + 10 + 18 + 16 = 97, leaving 69 for the button. The reader is positioned absolutely and takes
 * no room in that column.
 */
const styles = StyleSheet.create({
  // Below the ribbon.
  page: { alignItems: 'center', width: 329, height: 306, paddingTop: 140 },
  gift: { width: 187, height: 53 },
  text: { marginTop: 10, marginBottom: 16, fontSize: 13, lineHeight: 18 },
  reader: { position: 'absolute', right: 28, bottom: 0, width: 62, height: 44 },
});
