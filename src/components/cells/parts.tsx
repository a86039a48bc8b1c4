/*
 * Provides the visual pieces from which list cells are put together. `Picture` is the base: it
 * fills a sized, rounded box with a remote image or a placeholder. `Cover` lays a play icon or a
 * package tag over it, and `CoverRow` sets a cover beside a title and details. The remaining
 * pieces show an author, a price, a checkbox and small tags. They work from props alone and hold
 * no state, so whoever renders a `Choice` has to keep track of what is chosen.
 */
import type { ComponentProps, ReactNode } from 'react';
import {
  Image,
  ImageBackground,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { CheckMark } from '@/components/forms/Check';
import { Photo } from '@/platform/Photo';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';

interface PictureProps {
  /**
   * Without a url the placeholder is drawn directly and `Photo` is not mounted at all.
   */
  url?: string | null;
  placeholder?: ImageSourcePropType;
  /** Must set the size. */
  style: StyleProp<ViewStyle>;
  /** Drawn over the picture. */
  children?: ReactNode;
}

/** A remote picture, with a placeholder while it loads or if it fails. */
export const Picture = ({ url, placeholder = images.base.pl_cover, style, children }: PictureProps) => (
  <View style={[styles.picture, style]}>
    {url ? (
      <Photo url={url} placeholder={placeholder} />
    ) : (
      <Image source={placeholder} style={layout.cover} />
    )}
    {children}
  </View>
);

/**
 * `height` doubles as the line height of the text, which keeps the single line vertically centred
 * in the image. `smallPackage` scales with the screen through `px2dp`, whereas the other two have
 * fixed sizes.
 */
const TAGS = {
  package: { text: '套餐', picture: images.base.meal_bg, width: 36, height: 16, fontSize: 10 },
  smallPackage: {
    text: '套餐',
    picture: images.base.lable_set,
    width: px2dp(30),
    height: px2dp(12),
    fontSize: px2dp(9),
  },
  handpicked: { text: '精选', picture: images.home.jingxuan, width: 24, height: 14, fontSize: 9 },
};

/** A small coloured tag on a package's cover or before its name. */
export function GoodsTag({ kind, style }: { kind: keyof typeof TAGS; style?: StyleProp<ViewStyle> }) {
  // The caller's `style` comes after the size taken from the table, so it can position the tag but
  // can also override its dimensions.
  const { text, picture, width, height, fontSize } = TAGS[kind];
  return (
    <ImageBackground source={picture} style={[layout.centred, { width, height }, style]}>
      <Text style={[styles.goodsTag, { fontSize, lineHeight: height }]}>{text}</Text>
    </ImageBackground>
  );
}

/** The picture of a course or a package. */
export const Cover = ({ mark, children, ...props }: PictureProps & { mark?: 'play' | 'package' | false }) => (
  <Picture {...props}>
    {mark === 'play' && (
      <View style={[layout.cover, layout.centred]}>
        <Image source={images.base.play_icon} style={styles.play} />
      </View>
    )}
    {mark === 'package' && <GoodsTag kind="package" />}
    {children}
  </Picture>
);

/**
 * Two fallbacks are in play: a user without a picture gets the logo, while a picture that is
 * loading or has failed shows the round placeholder.
 */
export const Avatar = ({ url, size = 20 }: { url?: string | null; size?: number }) => {
  // Half the size as radius makes a circle, for example 10 for the default of 20. It also replaces
  // the radius of 6 that `Picture` sets, because the passed style comes last.
  const round = { width: size, height: size, borderRadius: size / 2 };
  return url ? (
    <Picture url={url} placeholder={images.base.pl_circle} style={round} />
  ) : (
    <Image source={images.base.logo_icon} style={round} />
  );
};

/**
 * `children` changes its meaning here: `CoverRow` keeps it for the details below the title, so
 * nothing can be drawn over the cover through it. The other inherited props go to `Cover`.
 */
interface CoverRowProps extends ComponentProps<typeof Cover> {
  title?: string;
  lines?: number;
  /** Below the title. */
  children?: ReactNode;
}

/** A cover at the left, its title and details at the right. */
export const CoverRow = ({ title, lines = 1, children, ...cover }: CoverRowProps) => (
  <View style={styles.coverRow}>
    <Cover {...cover} />
    <View style={styles.details}>
      <Text numberOfLines={lines} style={styles.title}>
        {title}
      </Text>
      {children}
    </View>
  </View>
);

interface AuthorProps {
  of: { offerUserName?: string | null; offerPicUrl?: string | null };
  size?: number;
  /** Follows the name and is never cut off. */
  children?: ReactNode;
}

/**
 * When space runs short the name shrinks and is cut with an ellipsis, while the text after it
 * keeps its full width. This relies on `flexShrink` being 1 for the one and 0 for the other.
 */
export const Author = ({ of: { offerUserName, offerPicUrl }, size, children }: AuthorProps) => (
  <View style={layout.row}>
    <Avatar url={offerPicUrl} size={size} />
    <Text numberOfLines={1} style={styles.author}>
      {offerUserName}
    </Text>
    {children && <Text style={styles.count}>{children}</Text>}
  </View>
);

interface PriceProps {
  children?: Code;
  /** The size of the coin icon. */
  size?: number;
  /**
   * Independent of `size`: enlarging the price means setting both.
   */
  fontSize?: number;
  color?: string;
}

export const Price = ({ children, size = 18, fontSize = 14, color = colors.money }: PriceProps) => (
  <View style={layout.row}>
    <Image source={images.my.price_gold} style={{ width: size, height: size }} />
    <Text style={[styles.price, { fontSize, color }]}>{children}</Text>
  </View>
);

/**
 * `full` disables the box whatever `chosen` says. To let a chosen cell be deselected at the limit,
 * the caller must leave `full` unset for that cell.
 */
interface ChoiceProps {
  chosen: boolean;
  /** The selection limit is reached. */
  full?: boolean;
  size?: number;
  /** The accessible name. */
  label: string;
  style?: StyleProp<ViewStyle>;
  /**
   * Takes no arguments, so the caller has to bind the item or id itself.
   */
  onPress: () => void;
}

/** A cell's checkbox: opaque, so that it shows on a cover too. */
export const Choice = ({ label, chosen, full, size = 18, style, onPress }: ChoiceProps) => (
  <Pressable
    role="checkbox"
    aria-label={label}
    aria-checked={chosen}
    disabled={full}
    style={[styles.choice, style]}
    onPress={onPress}
  >
    <CheckMark checked={chosen} size={size} fill={full ? colors.disabled : colors.white} />
  </Pressable>
);

export const AdvertTag = () => (
  <View style={styles.tag}>
    <Text style={styles.tagText}>广告</Text>
  </View>
);

/**
 * `picture` clips its content, so marks drawn over it follow the rounded corners too. The padding
 * of `choice` enlarges the touch area: a mark of 18 becomes 18 + 2 * 10 = 38 on each side.
 */
const styles = StyleSheet.create({
  picture: { borderRadius: 6, overflow: 'hidden' },
  play: { width: px2dp(32), height: px2dp(32) },
  goodsTag: { ...Theme.Medium, color: colors.white },
  coverRow: { flexDirection: 'row' },
  details: { flex: 1, justifyContent: 'space-between', marginLeft: 8, paddingVertical: 2 },
  title: { fontSize: 15, lineHeight: 20, color: colors.title },
  author: { flexShrink: 1, marginLeft: 6, fontSize: 12, color: colors.secondary },
  count: { flexShrink: 0, fontSize: 12, color: colors.secondary },
  price: { ...Theme.Semibold, marginLeft: 4 },
  choice: { padding: 10 },
  tag: { ...layout.centred, width: 30, height: 15, borderWidth: 1, borderColor: '#C1C1C1', borderRadius: 4 },
  tagText: { fontSize: 10, lineHeight: 13, color: colors.secondary },
});
