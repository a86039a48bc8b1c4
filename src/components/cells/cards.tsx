/*
 * Cards for grids of two columns, showing courses, goods and packages, together with the rule for
 * a package's price. `CourseCell` and `CourseCell1` map their item onto the shared `Card` frame
 * and choose its footer. `SetmealItem` has a layout of its own, in which the cart button is a
 * sibling of the pressable area, so pressing it does not open the package. Handlers get the whole
 * item back.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type Code, sameCode } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Cover, GoodsTag } from '@/components/Cover';
import { Price } from '@/components/Price';
import type { Combo } from '@/services/combo';
import type { Course } from '@/services/course';
import { type Goods, GOODS_TYPE } from '@/services/goods';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { isOrganisation, useUser } from '@/shell/user';

/** What a package costs this user: organisations have a price of their own. */
export const priceFor = ({ originalPrice, comboTemplatePrice }: Partial<Combo>, userLevel: string) =>
  isOrganisation(userLevel) ? originalPrice : comboTemplatePrice;

interface CardProps<Item> {
  item: Item;
  onPress?: (item: Item) => void;
}

/**
 * The inherited `style` applies to the cover, while `card` styles the frame around it.
 */
interface FrameProps extends ComponentProps<typeof Cover> {
  title: string;
  card: StyleProp<ViewStyle>;
  onPress?: () => void;
  /** The card's footer. */
  children: ReactNode;
}

/**
 * Props not named here, such as `url`, `mark` and `style`, go to the cover. The footer's auto top
 * margin keeps it at the bottom whether the title takes one line or two.
 */
const Card = ({ title, card, onPress, children, ...cover }: FrameProps) => (
  <Touch onPress={onPress} style={[styles.card, card]}>
    <Cover {...cover} />
    <Text numberOfLines={2} style={styles.title}>
      {title}
    </Text>
    <View style={styles.footer}>{children}</View>
  </Touch>
);

/**
 * An undefined count is shown as 0.
 */
const Viewers = ({ children = 0 }: { children?: Code }) => (
  <View style={[layout.row, styles.viewers]}>
    <Image source={images.curriculum.eyes_icon} style={styles.eye} />
    <Text style={styles.count}>{children}人看过</Text>
  </View>
);

/**
 * `styles.lower` has to follow `styles.picture`: it overrides the height of 94 with 88 and leaves
 * the square bottom corners in place. Without `onPress` the card gets undefined, not a function
 * that would call it.
 */
export const CourseCell = ({ item, onPress }: CardProps<Course>) => (
  <Card
    url={item.picUrlList?.[0]}
    title={item.courseName}
    card={styles.course}
    style={[styles.picture, styles.lower]}
    onPress={onPress && (() => onPress(item))}
  >
    <Viewers>{item.watchCount}</Viewers>
  </Card>
);

/**
 * Handles goods of mixed types: a package gets the package mark and a price, anything else the
 * number of viewers.
 */
export function CourseCell1({ item, onPress }: CardProps<Goods>) {
  const isPackage = sameCode(item.goodsType, GOODS_TYPE.package);
  return (
    <Card
      url={item.goodsPicUrl}
      mark={isPackage && 'package'}
      title={item.goodsName}
      card={styles.goods}
      style={styles.picture}
      onPress={onPress && (() => onPress(item))}
    >
      {isPackage ? <Price>{item.comboTemplatePrice}</Price> : <Viewers>{item.watchCount}</Viewers>}
    </Card>
  );
}

interface PackageProps extends CardProps<Combo> {
  /** `false` leaves the add-to-cart button out. */
  hidden?: boolean;
  /**
   * Optional, but the button does not depend on it; without a handler a press has no effect.
   */
  shopAddBtn?: (item: Combo) => void;
}

/**
 * The cart button is drawn unless `hidden` is false or the user level is '3'. That comparison is
 * strict and expects a string.
 */
export function SetmealItem({ item, onPress, hidden = true, shopAddBtn }: PackageProps) {
  // Read once for two decisions: which price applies and whether the cart button may appear.
  const userLevel = useUser('userLevel');
  return (
    <View style={[styles.card, styles.goods, styles.combo]}>
      <Touch onPress={onPress && (() => onPress(item))}>
        <Cover url={item.picUrlList?.[0]} mark="package" style={styles.picture} />
        <View style={[layout.row, styles.named]}>
          {sameCode(item.isHandpick, 1) && <GoodsTag kind="handpicked" style={styles.handpicked} />}
          <Text numberOfLines={1} style={styles.name}>
            {item.comboName || item.goodsName}
          </Text>
        </View>
        <View style={styles.price}>
          <Price size={20}>{priceFor(item, userLevel)}</Price>
        </View>
      </Touch>
      {hidden && userLevel !== '3' && (
        <Touch aria-label="加入购物车" style={styles.add} onPress={() => shopAddBtn?.(item)}>
          <Image source={images.shop.iicon_add_shoppping} style={styles.cart} />
        </Touch>
      )}
    </View>
  );
}

/**
 * On a screen 375 wide with unscaled lengths, a course card is (375 - 55) / 2 = 160 wide and a
 * goods card 167.5. The fixed heights must hold a title of two lines: a course card needs 88 + 5 +
 * 36 + 22 + 4 = 155 of its 164. `combo` comes after `goods` in the style list, so its automatic
 * height wins.
 */
const styles = StyleSheet.create({
  card: {
    marginBottom: px2dp(15),
    borderRadius: 6,
    backgroundColor: colors.white,
    boxShadow: '0 2px 10px rgba(0, 0, 0, 0.06)',
  },
  course: { width: (Theme.screenWidth - px2dp(55)) / 2, height: px2dp(164) },
  goods: { width: (Theme.screenWidth - px2dp(40)) / 2, height: px2dp(174) },
  combo: { height: 'auto' },
  lower: { height: px2dp(88) },
  picture: { height: px2dp(94), borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  title: { marginTop: 5, marginHorizontal: 10, fontSize: 14, lineHeight: 18, color: colors.title },
  footer: { justifyContent: 'center', height: 22, marginTop: 'auto', marginHorizontal: 10, marginBottom: 4 },
  viewers: { alignSelf: 'flex-end' },
  eye: { width: 14, height: 14, marginRight: 4 },
  count: { fontSize: 12, color: colors.secondary },
  named: { marginTop: 8, marginHorizontal: 10 },
  handpicked: { marginRight: 4 },
  name: { flex: 1, fontSize: 14, lineHeight: 19, color: colors.title },
  price: { justifyContent: 'center', height: 42, marginHorizontal: 10 },
  add: { position: 'absolute', right: 4, bottom: 0, padding: 6 },
  cart: { width: 30, height: 30 },
});
