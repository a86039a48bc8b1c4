/*
 * Small building blocks for the sharing screens: an arrow image and two pressable text links that
 * leave the action to the caller's onPress. They keep no state.
 */
import { Image, StyleSheet } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/**
 * Fixed at 14 by 14, so it sits beside the 13-point text of MoreLink.
 */
export const Arrow = () => <Image source={images.base.return_friend} style={styles.arrow} />;

/** A small grey link with an arrow. */
export const MoreLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touch hitSlop={10} style={layout.row} onPress={onPress}>
    <Text style={styles.more}>{title}</Text>
    <Arrow />
  </Touch>
);

/** A white text button at the right end of a title bar. */
export const BarLink = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <Touch style={styles.barLink} onPress={onPress}>
    <Text style={styles.barText}>{title}</Text>
  </Touch>
);

/**
 * The bar link is 44 high and centres its text within that height, so the touch area is taller
 * than the 14-point words.
 */
const styles = StyleSheet.create({
  arrow: { width: 14, height: 14 },
  more: { fontSize: 13, color: colors.secondary },
  barLink: { alignSelf: 'flex-end', justifyContent: 'center', height: 44, paddingRight: 15 },
  barText: { fontSize: 14, color: colors.white },
});
