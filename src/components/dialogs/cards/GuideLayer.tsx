/*
 * Draws a one-step guide: a copy of a button, a pointer, a bubble with an explanation, and a
 * button to confirm. The caller passes `top`, which sets the height of the whole column, and the
 * parts follow one another down from there. Confirming stores a flag and closes the layer.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { UserDefaults } from '@/base/storage';
import { colors, layout, px2dp } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/** Points at a copy of the "AI辅助完成" button, drawn over the real one. */
export default function GuideLayer({ args: [top], dismiss }: Shown<[top: number]>) {
  // The layer closes without waiting for the write. Code that checks whether the guide was
  // confirmed has to read the same `guid` key.
  const acknowledge = () => {
    void UserDefaults.setObject('guid', { status: true });
    dismiss();
  };
  // The copy is only a picture of the button: it has no press handler, so a tap on it does nothing
  // here.
  return (
    <View style={[styles.guide, { top: top + 8 }]}>
      <LinearGradient colors={['#EAA276', '#ED7229']} start={[0, 0]} end={[1, 0]} style={styles.control}>
        <Text style={styles.controlLabel}>AI辅助完成</Text>
      </LinearGradient>
      <Image source={images.my.line_bg} style={styles.pointer} />
      <View style={styles.bubble}>
        <Image source={images.my.guide_bg} style={styles.bubbleBackground} />
        <Text style={styles.text}>点击“AI辅助完成”您可以通过AI小助手，一键完成全部任务哦</Text>
      </View>
      <Touch style={styles.known} onPress={acknowledge}>
        <Image source={images.my.konw_icon} style={styles.knownBackground} />
        <Text style={styles.knownLabel}>我知道了</Text>
      </Touch>
    </View>
  );
}

/**
 * The column is aligned to the right, so offsets count from that edge. The pointer's right margin
 * of 42 is half the control's width of 84, which puts its right edge under the middle of the
 * control. Each background has the same size as its box, so change both together.
 */
const styles = StyleSheet.create({
  guide: { position: 'absolute', right: px2dp(20), alignItems: 'flex-end' },
  control: {
    ...layout.centred,
    width: px2dp(84),
    height: px2dp(28),
    borderWidth: 2,
    borderColor: colors.white,
    borderRadius: px2dp(14),
  },
  controlLabel: { fontSize: px2dp(12), color: colors.white },
  pointer: { width: px2dp(81), height: px2dp(50), marginTop: 4, marginRight: px2dp(42) },
  bubble: { ...layout.centred, width: px2dp(246), height: px2dp(86) },
  bubbleBackground: { ...layout.cover, width: px2dp(246), height: px2dp(86) },
  // Leaves space for the bubble's tip.
  text: { marginTop: px2dp(12), marginHorizontal: px2dp(16), fontSize: px2dp(14), lineHeight: px2dp(21) },
  known: { ...layout.centred, width: px2dp(83), height: px2dp(44), marginTop: px2dp(61) },
  knownBackground: { ...layout.cover, width: px2dp(83), height: px2dp(44) },
  knownLabel: { fontSize: px2dp(14), color: colors.white },
});
