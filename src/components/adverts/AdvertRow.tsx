/*
 * Draws an advert as a list row with its title, tag, short text and picture, plus a button to hide
 * it. The row keeps no state: a tap opens the advert, and hiding is left to the owner through
 * `onHide`. The hide button lies over the row as a sibling of its touch area, not inside it, so
 * the two presses stay separate.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout, px2dp } from '@/base/theme';
import { AdvertTag } from '@/components/cells/AdvertTag';
import { Cover } from '@/components/Cover';
import type { AdvertItem } from '@/services/advert';
import { openAdvert } from '@/shell/content';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  advert: AdvertItem;
  /** Matches course rows: picture first, a one-line title and no count. */
  asGoods?: boolean;
  /** Called after a tap has opened the advert. */
  onOpen?: () => void;
  /**
   * The row does not remove itself; the owner has to drop the advert from its list.
   */
  onHide: () => void;
}

/** An advert among the rows of a list. */
export const AdvertRow = ({ advert, asGoods = false, onOpen, onHide }: Props) => (
  <View>
    <Touch
      noFeedback
      style={[styles.row, asGoods && styles.reversed]}
      onPress={() => {
        openAdvert(advert);
        onOpen?.();
      }}
    >
      <View style={styles.body}>
        <View>
          <Text numberOfLines={asGoods ? 1 : 2} style={styles.title}>
            {'\u3000\u3000 '}
            {advert.title}
          </Text>
          <View style={styles.tag}>
            <AdvertTag />
          </View>
        </View>
        <View style={styles.foot}>
          <Text numberOfLines={1} style={[styles.small, styles.short]}>
            {advert.forShort}
          </Text>
          {!asGoods && <Text style={[styles.small, styles.count]}>{advert.advertClickNum ?? 0}阅读</Text>}
        </View>
      </View>
      <Cover url={advert.cover} style={asGoods ? styles.goods : styles.picture} />
    </Touch>
    <Touch style={[styles.hide, asGoods && styles.atEnd]} onPress={onHide}>
      <Text style={styles.small}>隐藏</Text>
    </Touch>
  </View>
);

/**
 * Used for both the picture's width and the hide button's offset, which have to change together.
 */
const SIDE = px2dp(124);

/**
 * The tag is positioned over the blank characters that start the title and is as tall as one title
 * line, 21. The hide label ends where the text column does: the gap of 15 less its padding of 8
 * gives the 7 added to `SIDE`. In the reversed row the text is at the right edge, so -8 only
 * cancels the padding. The foot's right margin of 40 keeps the short text clear of that label.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 15 },
  reversed: { flexDirection: 'row-reverse', gap: 8 },
  body: { flex: 1, justifyContent: 'space-between', paddingVertical: 2 },
  title: { fontSize: 15, lineHeight: 21, color: colors.title },
  tag: { ...layout.centred, position: 'absolute', top: 0, left: 0, height: 21 },
  small: { fontSize: 12, lineHeight: 18, color: colors.secondary },
  foot: { flexDirection: 'row', gap: 10, marginRight: 40 },
  short: { flexShrink: 1 },
  count: { flexShrink: 0 },
  picture: { width: SIDE, height: px2dp(70) },
  goods: { width: 130, height: 72 },
  // The padding enlarges the touch target.
  hide: { position: 'absolute', right: SIDE + 7, bottom: -6, padding: 8 },
  atEnd: { right: -8 },
});
