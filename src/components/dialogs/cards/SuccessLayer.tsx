/*
 * Shows a picture and a notice that the task reward will be paid out in about 2 to 5 hours; it has
 * no state and no controls.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, px2dp } from '@/base/theme';
import { Text } from '@/shell/Text';

export default function SuccessLayer() {
  return (
    <View style={styles.notice}>
      <Image source={images.base.img_cue} style={styles.picture} />
      <Text style={styles.text}>任务奖励将在2～5小时左右完成发放</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignItems: 'center', gap: 20 },
  picture: { width: px2dp(241), height: px2dp(175) },
  text: { fontSize: 16, color: colors.white },
});
