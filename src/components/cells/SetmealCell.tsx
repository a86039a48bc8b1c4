/*
 * Draws a wide package card: name, description, overlapping covers, label and number of collectors
 * form one pressable area, and the collect and share buttons lie over the bottom right corner as
 * its siblings. The card keeps no state, so the collect icon changes when the parent passes an
 * item with another `isCollect`. The covers are rendered in the order 2, 1, 0 because later
 * siblings are painted on top, which brings the first course to the front.
 */
import { Image, StyleSheet, View } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Cover } from '@/components/Cover';
import type { Combo } from '@/services/combo';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/**
 * The cover list may be missing or short: with two urls the third frame is still drawn, and its
 * `Cover` gets an undefined url.
 */
interface Showcase extends Combo {
  coursePicUrlList?: string[];
  describes?: string;
  labelName?: string;
  collectCount: number;
  isCollect: Code;
}

interface ShowcaseProps {
  item: Showcase;
  /**
   * When it is left out, the touch area receives undefined instead of a wrapper function.
   */
  onPress?: (item: Showcase) => void;
  /**
   * Receives the value from before the press, so the handler has to work out the new one.
   */
  collectBtn?: (item: Showcase, isCollect: Code) => void;
  shareBtn?: (item: Showcase, isCollect: Code) => void;
}

/** A package with the covers of its first three courses. */
export function SetmealCell({ item, onPress, collectBtn, shareBtn }: ShowcaseProps) {
  // Decides both the icon and the accessible name, which keeps the two in step.
  const collected = sameCode(item.isCollect, 1);
  return (
    <View style={styles.showcase}>
      <Touch onPress={onPress && (() => onPress(item))} style={layout.fill}>
        <View style={layout.row}>
          <Text numberOfLines={1} style={styles.heading}>
            {item.comboName}
          </Text>
          <Image source={images.home.video_icon} style={styles.video} />
        </View>
        <Text numberOfLines={1} style={styles.small}>
          {item.describes}
        </Text>
        <View style={styles.strip}>
          {[2, 1, 0].map((position) => (
            <View key={position} style={[styles.course, POSITIONS[position]]}>
              <Cover url={item.coursePicUrlList?.[position]} style={layout.fill} />
            </View>
          ))}
        </View>
        <Text numberOfLines={1} style={styles.small}>
          {item.labelName}
        </Text>
        <Text style={styles.collectors}>{item.collectCount}人收藏</Text>
      </Touch>
      <View style={[layout.row, styles.controls]}>
        <Touch
          aria-label={collected ? '取消收藏' : '收藏'}
          style={styles.control}
          onPress={() => collectBtn?.(item, item.isCollect)}
        >
          <Image
            source={collected ? images.base.collect_icon_selete : images.home.collection_icon}
            style={styles.icon}
          />
        </Touch>
        <Touch aria-label="分享" style={styles.control} onPress={() => shareBtn?.(item, item.isCollect)}>
          <Image source={images.home.share_icon} style={styles.icon} />
        </Touch>
      </View>
    </View>
  );
}

/** Overlapping covers; the first is on top, at the left. */
const POSITIONS = [{ left: 0 }, { right: px2dp(75) }, { right: 0 }];

/**
 * On a screen 375 wide, with lengths unscaled, the strip is 375 - 40 - 30 = 305 wide. The covers,
 * 160 wide, then start at 0, 70 and 145, so about 70 of the second and 75 of the third stay
 * visible. The controls' right offset subtracts the 8 of padding around an icon, so the last icon
 * lines up with the card's padding.
 */
const styles = StyleSheet.create({
  showcase: {
    width: Theme.screenWidth - px2dp(40),
    height: px2dp(245),
    marginBottom: 35,
    padding: px2dp(15),
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.06)',
  },
  heading: { ...Theme.Semibold, flex: 1, fontSize: 16, color: colors.title },
  video: { width: 20, height: 20, marginLeft: 10 },
  small: { marginTop: 6, marginBottom: 8, fontSize: 12, color: colors.secondary },
  strip: { height: px2dp(92) },
  course: {
    position: 'absolute',
    width: px2dp(160),
    height: px2dp(92),
    borderRadius: 6,
    boxShadow: '0 0 8px rgba(0, 0, 0, 0.15)',
  },
  collectors: { position: 'absolute', bottom: 0, fontSize: 12, color: colors.secondary },
  controls: { position: 'absolute', right: px2dp(15) - 8, bottom: px2dp(15) - 10 },
  control: { padding: 8 },
  icon: { width: 20, height: 20 },
});
