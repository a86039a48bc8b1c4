/*
 * Draws one search result as a fixed-size tile and opens it on a tap. A row is first tested for
 * being an advert, and only then read as goods, whose `type` decides between the package and the
 * course layout. `openFound` makes the same decisions in the same order, so what a tile shows and
 * what it opens agree.
 */
import { Image, StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { AdvertTag } from '@/components/cells/AdvertTag';
import { Cover } from '@/components/Cover';
import { Price } from '@/components/Price';
import type { Mixed } from '@/services/advert';
import { type FoundGoods, GOODS_TYPE } from '@/services/goods';
import { openAdvert, openContent } from '@/shell/content';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { isSearchAdvert } from './SearchResults';

/**
 * The advert test has to come first, since the cast below takes the row for goods. A type other
 * than course opens as a package; the tile itself never gets that far with an unknown type, as it
 * renders nothing for one.
 */
export function openFound(item: Mixed<FoundGoods>) {
  if (isSearchAdvert(item)) return openAdvert(item);
  const { type, id } = item as FoundGoods;
  openContent(sameCode(type, GOODS_TYPE.course) ? 'course' : 'package', id);
}

interface Props {
  item: Mixed<FoundGoods>;
  /**
   * Called from the advert layout only; goods have no hide button.
   */
  onHide: () => void;
}

/** A course, package or advert in the two-column search results. */
export function GoodsTile({ item, onHide }: Props) {
  // The hide button is a sibling of the large touch area, not its child, so hiding an advert does
  // not also open it. The leading wide spaces in the title leave room for the tag, which is
  // positioned over the first line.
  if (isSearchAdvert(item)) {
    return (
      <View style={styles.tile}>
        <Touch style={layout.fill} onPress={() => openFound(item)}>
          <Cover url={item.cover} style={styles.picture} />
          <View style={styles.body}>
            <Text numberOfLines={2} style={styles.title}>
              {'\u3000\u3000 '}
              {item.title}
            </Text>
            <View style={styles.tag}>
              <AdvertTag />
            </View>
            <Text numberOfLines={1} style={[styles.small, styles.short]}>
              {item.forShort}
            </Text>
          </View>
        </Touch>
        <Touch style={styles.hide} onPress={onHide}>
          <Text style={styles.small}>隐藏</Text>
        </Touch>
      </View>
    );
  }
  const { type, name, picUrl, watchCount, labelName, comboTemplatePrice } = item as FoundGoods;
  const isPackage = sameCode(type, GOODS_TYPE.package);
  // A type that is neither course nor package gives no tile, so a new kind of goods needs a branch
  // here and in `openFound`.
  if (!isPackage && !sameCode(type, GOODS_TYPE.course)) return null;
  return (
    <Touch style={styles.tile} onPress={() => openFound(item)}>
      <Cover url={picUrl} mark={isPackage && 'package'} style={styles.picture} />
      <View style={styles.body}>
        <Text numberOfLines={1} style={styles.title}>
          {name}
        </Text>
        {isPackage ? (
          <>
            <Text numberOfLines={1} style={styles.small}>
              {labelName}
            </Text>
            <Price size={16}>{comboTemplatePrice}</Price>
          </>
        ) : (
          <View style={layout.row}>
            <Image source={images.curriculum.eyes_icon} style={styles.eye} />
            <Text style={styles.small}>{watchCount ?? 0}人看过</Text>
          </View>
        )}
      </View>
    </Touch>
  );
}

/**
 * The 40 covers 15 of padding at each side of the results and a gap of 10 between the tiles. On a
 * screen 375 wide a tile is (375 - 40) / 2 = 167.5, and two of them with the gap fill the 345
 * between the paddings. The right margin in `short` keeps an advert's last line clear of the hide
 * button.
 */
const styles = StyleSheet.create({
  tile: {
    width: (Theme.screenWidth - 40) / 2,
    height: 170,
    marginBottom: 10,
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.06)',
  },
  picture: { height: 92, borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  body: { flex: 1, justifyContent: 'space-between', paddingVertical: 8, paddingHorizontal: 10 },
  title: { fontSize: 14, lineHeight: 19, color: colors.title },
  tag: { ...layout.centred, position: 'absolute', top: 8, left: 10, height: 19 },
  small: { fontSize: 12, lineHeight: 18, color: colors.secondary },
  short: { marginRight: 34 },
  hide: { position: 'absolute', right: 0, bottom: 0, padding: 8, paddingRight: 10 },
  eye: { width: 14, height: 14, marginRight: 4 },
});
