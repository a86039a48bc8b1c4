/*
 * Draws a one-time hint: a bubble of text, an arrow below it and a copy of the add button at the
 * end. The overlay that shows it passes in `dismiss`, which the bubble's button calls.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, Theme } from '@/base/theme';
import { Button } from '@/shell/Button';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { AddButton } from '../buttons';

/** Points at a copy of the add button, drawn over the real one. */
export default function AddGuide({ dismiss }: Shown) {
  // The order matters, since the arrow has to stand between the text and the button it points at.
  // The copy gets no handler from here.
  return (
    <View style={styles.guide}>
      <View style={styles.bubble}>
        <Text style={styles.text}>这里可以上传课程、发布套餐</Text>
        <Text style={styles.text}>赚取收益哦～</Text>
        <Button title="知道了" size="small" style={styles.button} onPress={dismiss} />
      </View>
      <Image source={images.creation.guide_arrow} style={styles.arrow} />
      <AddButton />
    </View>
  );
}

const styles = StyleSheet.create({
  guide: { alignItems: 'center' },
  bubble: { alignItems: 'center', padding: 18, borderRadius: 12, backgroundColor: colors.white },
  text: { ...Theme.Medium, fontSize: 15, lineHeight: 24, color: colors.title },
  button: { width: 96, marginTop: 12 },
  arrow: { width: 44, height: 56, marginTop: 6 },
});
