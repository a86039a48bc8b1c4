/*
 * Draws the pictures of courses and packages, with a play icon or a package tag on top, and rows
 * that put a title beside them. `CoverRow` builds on `Cover`, which builds on `Picture`, and each
 * hands on the props it doesn't use. A `mark` may be false, so callers can write a condition in
 * place of a kind.
 */
import type { ComponentProps, ReactNode } from 'react';
import { Image, ImageBackground, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Picture, type PictureProps } from './Picture';

/**
 * The keys are the kinds that `GoodsTag` accepts. Only `smallPackage` scales with the screen: its
 * width of 30 is 33.12 on a screen 414 wide.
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
  // The height also serves as line height, which centres the single line of text in the tag.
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
 * Takes whatever `Cover` takes, but `children` go below the title here and not onto the picture.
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

/**
 * The details take the width that the cover leaves and stretch to the row's height, so the title
 * sits at the top and a single child at the bottom.
 */
const styles = StyleSheet.create({
  play: { width: px2dp(32), height: px2dp(32) },
  goodsTag: { ...Theme.Medium, color: colors.white },
  coverRow: { flexDirection: 'row' },
  details: { flex: 1, justifyContent: 'space-between', marginLeft: 8, paddingVertical: 2 },
  title: { fontSize: 15, lineHeight: 20, color: colors.title },
});
