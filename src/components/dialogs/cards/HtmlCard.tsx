/*
 * Shows a title and HTML rules in a card, in one of two looks. With a `head` picture the card is
 * golden and ends in a confirm button; without one it has a blue background and only a close icon.
 * Every way out calls the same `dismiss`.
 */
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Card, CardButton } from './Card';
import { Rules } from './Rules';

/**
 * The content arrives through the overlay's `args` and may be undefined; it goes to `Rules` as it
 * is.
 */
interface Props extends Shown<[content?: string]> {
  title: string;
  /** This golden header and a button, instead of the blue background and close icon. */
  head?: ImageSourcePropType;
  /** A golden card with more room for the text, and a close icon too. */
  isTall?: boolean;
}

/** Rules from the server, under a title. */
export default function HtmlCard({ title, head, isTall, args: [content], dismiss }: Props) {
  // `isTall` matters only in this branch. Without it `close` is undefined, so `Card` leaves out
  // both the icon and the 40 of bottom padding that balances it.
  if (head)
    return (
      <Card close={isTall ? dismiss : undefined} style={styles.golden}>
        <View style={styles.head}>
          <Image source={head} style={styles.headPicture} />
          <Text style={styles.goldenTitle}>{title}</Text>
        </View>
        <Rules content={content} style={[styles.shortText, isTall && styles.tallText]} />
        <CardButton label="知道了" onPress={dismiss} />
      </Card>
    );
  return (
    <Card close={dismiss} style={styles.rules}>
      <Image source={images.my.rule_bg} style={styles.background} />
      <Text style={styles.title}>{title}</Text>
      <View style={styles.bar} />
      <Rules content={content} style={styles.text} />
    </Card>
  );
}

/**
 * The blue card has a fixed height, while the golden one grows with its parts, so its text needs a
 * height of its own: 249, or 280 when `tallText` overrides it. The blue card's text is 264 wide in
 * 304, which leaves 20 on each side.
 */
const styles = StyleSheet.create({
  rules: { width: px2dp(304), height: px2dp(403) },
  background: { ...layout.cover, width: px2dp(304), height: px2dp(403) },
  title: { ...Theme.Semibold, marginTop: 12, fontSize: 16, lineHeight: 24, color: colors.title },
  bar: { width: px2dp(50), height: 3, marginTop: 4, borderRadius: 2, backgroundColor: colors.deepBlue },
  text: { width: px2dp(264), marginTop: 10 },
  golden: { width: px2dp(295), paddingBottom: 20 },
  head: { ...layout.centred, width: px2dp(295), height: px2dp(94) },
  headPicture: { ...layout.cover, width: px2dp(295), height: px2dp(94) },
  goldenTitle: { ...Theme.Semibold, fontSize: 18, color: '#7A4A10' },
  shortText: { flexGrow: 0, width: px2dp(264), height: px2dp(249), marginVertical: 16 },
  tallText: { height: px2dp(280) },
});
