/*
 * Shows the task agreement as scrolling HTML, with a microphone picture and a confirm button below
 * it. `unlocked` comes from the parent and switches both pictures and the button together. The
 * card keeps no state, so it can be unlocked while it is open by rendering it with the new prop.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Card } from './Card';
import { Rules } from './Rules';

interface Props extends Shown<[content: string]> {
  /** The agreement has been played to its end. */
  unlocked?: boolean;
  /**
   * Called after the confirm button has dismissed the card; nothing else here calls it.
   */
  quiteBtn?: () => void;
}

/**
 * The two microphone and two button pictures are chosen between by `unlocked`; `bg_rate` stays the
 * same in both states.
 */
const { icon_mike, button_mike_gar, button_gar, button_light, bg_rate } = images.base;

export default function TaskCard({ unlocked, quiteBtn, args: [content], dismiss }: Props) {
  // Needs no check of `unlocked`, because the disabled button doesn't pass presses on.
  const confirm = () => {
    dismiss();
    quiteBtn?.();
  };
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Image source={images.login.mackBg} style={styles.headPicture} />
        <Text style={styles.title}>任务协议</Text>
      </View>
      <Rules content={content} style={styles.text} />
      <View style={styles.band}>
        <Image source={bg_rate} resizeMode="stretch" style={styles.bandBackground} />
        <Image source={unlocked ? button_mike_gar : icon_mike} style={styles.microphone} />
      </View>
      <Touch disabled={!unlocked} style={styles.button} onPress={confirm}>
        <Image source={unlocked ? button_light : button_gar} style={styles.buttonBackground} />
        <Text style={styles.label}>确定</Text>
      </Touch>
    </Card>
  );
}

/**
 * Worked out once, when the module loads, so a later change of the screen's width doesn't reach
 * these styles.
 */
const WIDTH = Theme.screenWidth - px2dp(60);
/**
 * Keeps the head picture's proportions of 295 to 94: a width of 590 would give a height of 188.
 */
const HEAD = (WIDTH * 94) / 295;

/**
 * The agreement has a fixed height of 90 and must not grow, so a long text scrolls instead of
 * pushing the button out of the card.
 */
const styles = StyleSheet.create({
  card: { justifyContent: 'space-between', width: WIDTH, height: px2dp(404), paddingBottom: 24 },
  head: { ...layout.centred, width: WIDTH, height: HEAD },
  headPicture: { ...layout.cover, width: WIDTH, height: HEAD },
  title: { ...Theme.Semibold, fontSize: 18, color: colors.white },
  text: { flexGrow: 0, width: WIDTH - 40, height: 90 },
  band: { ...layout.centred, width: WIDTH, height: 60 },
  bandBackground: { ...layout.cover, width: WIDTH, height: 60 },
  microphone: { width: 50, height: 50 },
  button: { ...layout.centred, width: 175, height: 44 },
  buttonBackground: { ...layout.cover, width: 175, height: 44 },
  label: { ...Theme.Semibold, fontSize: 16, color: colors.white },
});
