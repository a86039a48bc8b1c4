/*
 * Draws grid tiles, three per row for goods and packages and two per row for courses and
 * suggestions mixed with adverts. The exported cells only translate their item's fields into
 * common props; `SmallTile` and `PictureCard` do the drawing, the latter through `Tile`. The
 * position in the grid comes from `index`, which decides whether a tile gets a left margin, so it
 * must count without gaps. For adverts `PictureCard` adds a hide link, and `Tile` reports it with
 * the item and its index.
 */
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { isAdvert } from '@/components/adverts/useHideAdverts';
import { Cover, GoodsTag } from '@/components/Cover';
import type { AdvertItem, Mixed } from '@/services/advert';
import type { Combo } from '@/services/combo';
import type { Course } from '@/services/course';
import { type Goods, GOODS_TYPE } from '@/services/goods';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { AdvertTag } from './AdvertTag';

interface SmallTileProps<Item> {
  item: Item;
  /** Its index in the grid. */
  index: number;
  /** Passed on to `onPress`. */
  type?: Code;
  /**
   * Receives the whole item, followed by the `type` given to the cell and not the item's own
   * `goodsType`.
   */
  onPress?: (item: Item, type?: Code) => void;
}

interface SmallProps {
  picture?: string | null;
  title?: string;
  isPackage: boolean;
  /**
   * Sets the gap between columns: indexes 0 and 3 start a row and get no margin (3 % 3 = 0), while
   * 1, 2, 4 and 5 get a margin of 10.
   */
  index: number;
  onPress?: () => void;
}

/** Three per row. A package looks like a stack. */
const SmallTile = ({ picture, title, isPackage, index, onPress }: SmallProps) => (
  <Touch onPress={onPress} style={[styles.small, index % 3 > 0 && styles.next]}>
    {isPackage && <Image source={images.base.setmeal_bg} style={styles.stack} />}
    <Cover url={picture} style={styles.smallPicture}>
      {isPackage && <GoodsTag kind="smallPackage" />}
    </Cover>
    <Text numberOfLines={2} style={styles.smallTitle}>
      {title}
    </Text>
  </Touch>
);

/**
 * Whether the tile is a package depends on `goodsType`, which may be a number or a string.
 */
export const VideoCell = ({ item, index, type, onPress }: SmallTileProps<Goods>) => (
  <SmallTile
    picture={item.goodsPicUrl}
    title={item.goodsName}
    isPackage={sameCode(item.goodsType, GOODS_TYPE.package)}
    index={index}
    onPress={onPress && (() => onPress(item, type))}
  />
);

/**
 * The same tile for a `Combo`, whose name and picture are in other fields. Being a `Combo` is not
 * enough for the stacked look: that still needs a matching `goodsType`.
 */
export const VideoCell2 = ({ item, index, type, onPress }: SmallTileProps<Combo & { goodsType?: Code }>) => (
  <SmallTile
    picture={item.picUrlList?.[0]}
    title={item.comboName}
    isPackage={sameCode(item.goodsType, GOODS_TYPE.package)}
    index={index}
    onPress={onPress && (() => onPress(item, type))}
  />
);

interface TileProps<Item> {
  item: Item;
  /** Its index in the grid. */
  index: number;
  onPress?: (item: Item) => void;
  /** Hides an advert. */
  hiddenBtn?: (item: Item, index: number) => void;
}

/**
 * If `advert` is set, its cover and texts take the place of `picture` and `title`.
 */
interface TileContent {
  advert?: AdvertItem;
  picture?: string | null;
  title?: string;
  isPackage?: boolean;
}

export interface PictureCardProps extends TileContent {
  lines?: number;
  /** The picture's height. */
  height: number;
  /** Must set the size. */
  style: StyleProp<ViewStyle>;
  onPress?: () => void;
  /**
   * Called by the hide link, which exists only for adverts. The link lies beside the card's
   * touchable and not inside it, so hiding does not open the advert. Its top is `height` + 24,
   * that is the title row's margin of 6 plus its line height of 18, which puts it level with the
   * short text. The right margin of 40 on that text leaves room for it.
   */
  onHide?: () => void;
}

/** A picture with its title below. */
export const PictureCard = ({
  advert,
  lines = 2,
  height,
  style,
  onPress,
  onHide,
  ...content
}: PictureCardProps) => (
  <View style={style}>
    <Touch onPress={onPress}>
      <Cover
        url={advert ? advert.cover : content.picture}
        mark={content.isPackage && 'package'}
        style={{ height }}
      />
      {advert ? (
        <>
          <View style={[layout.row, styles.line]}>
            <AdvertTag />
            <Text numberOfLines={1} style={styles.advertTitle}>
              {advert.title}
            </Text>
          </View>
          <Text numberOfLines={1} style={styles.short}>
            {advert.forShort}
          </Text>
        </>
      ) : (
        <Text numberOfLines={lines} style={[styles.title, styles.line]}>
          {content.title}
        </Text>
      )}
    </Touch>
    {advert && (
      <Touch style={[styles.hide, { top: height + 24 }]} onPress={onHide}>
        <Text style={styles.hideText}>隐藏</Text>
      </Touch>
    )}
  </View>
);

/** Two per row. */
const Tile = <Item,>({ item, index, onPress, hiddenBtn, ...content }: TileProps<Item> & TileContent) => (
  <PictureCard
    {...content}
    height={px2dp(94)}
    style={[styles.tile, index % 2 > 0 && styles.next]}
    onPress={onPress && (() => onPress(item))}
    onHide={() => hiddenBtn?.(item, index)}
  />
);

/**
 * `isAdvert` also narrows the type, so both branches read their fields without a cast. `props` is
 * spread in either case, so `onPress` and `hiddenBtn` get the original item.
 */
export function VideoCell1(props: TileProps<Mixed<Course>>) {
  const { item } = props;
  if (isAdvert(item)) return <Tile {...props} advert={item} />;
  return <Tile {...props} picture={item.picUrlList?.[0]} title={item.courseName} />;
}

interface Suggestion {
  /** One of `GOODS_TYPE`. */
  type: Code;
  name: string;
  picUrl?: string | null;
}

/**
 * Both branches cast the item, so the compiler does not check that its fields fit the kind. The
 * value of `isAdvert` alone vouches for that.
 */
export function VideoCell3(props: TileProps<Mixed<Suggestion>>) {
  const { item } = props;
  if (item.isAdvert === 1) return <Tile {...props} advert={item as AdvertItem} />;
  const { picUrl, name, type } = item as Suggestion;
  return <Tile {...props} picture={picUrl} title={name} isPackage={sameCode(type, GOODS_TYPE.package)} />;
}

/**
 * On a screen 375 wide this is (375 - 60) / 3 = 105. Three tiles and two gaps of 10 take 335,
 * which leaves 40 for the sides.
 */
const SMALL = (Theme.screenWidth - 60) / 3;

/**
 * `stack` is 6 wider than its tile and is drawn before the cover, so only its right edge shows,
 * like a second card behind. `tile` leaves room for one gap of 10: at a width of 375 each is
 * 167.5, so a row takes 345.
 */
const styles = StyleSheet.create({
  next: { marginLeft: 10 },
  small: { width: SMALL, marginBottom: px2dp(34) },
  smallPicture: { height: px2dp(61), borderWidth: Theme.hairlineWidth, borderColor: colors.disabled },
  smallTitle: { marginTop: 13, fontSize: 13, lineHeight: 18 },
  stack: { position: 'absolute', top: px2dp(4), left: 0, width: SMALL + 6, height: px2dp(54) },
  tile: { width: (Theme.screenWidth - 40) / 2, height: px2dp(142), marginBottom: px2dp(15) },
  line: { marginTop: 6 },
  title: { fontSize: 14, lineHeight: 18, color: colors.title },
  advertTitle: { flex: 1, marginLeft: 6, fontSize: 14, lineHeight: 18, color: colors.title },
  short: { marginRight: 40, fontSize: 12, lineHeight: 18, color: colors.secondary },
  hide: { position: 'absolute', right: 0, paddingLeft: 10, paddingBottom: 6 },
  hideText: { fontSize: 12, lineHeight: 18, color: colors.secondary },
});
