/*
 * Two full-page notes share one stylesheet and differ in where the text goes. `Empty` draws its
 * message inside the background picture, near the lower edge, while `EmptyView` stacks a fixed
 * text under a smaller picture. Neither holds state or offers an action.
 */
import { Image, ImageBackground, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, px2dp } from '@/base/theme';
import { Text } from '@/shell/Text';

/** Shown instead of content that the server refused, with its message. */
export const Empty = ({ message }: { message: string }) => (
  <View style={styles.page}>
    <ImageBackground source={images.base.img_defualt} style={styles.picture}>
      <Text style={styles.text}>{message}</Text>
    </ImageBackground>
  </View>
);

/** Shown for a search without results. */
export const EmptyView = () => (
  <View style={styles.page}>
    <Image source={images.base.empty_bg} style={styles.search} />
    <Text style={styles.text}>搜索不到您要的结果，换个关键词试试哦~</Text>
  </View>
);

/**
 * The 220 of padding counts towards the picture's height of 275, so the message has 55 left: two
 * lines of 20 fit, and a third would run over the bottom edge.
 */
const styles = StyleSheet.create({
  page: { ...layout.fill, alignItems: 'center', paddingTop: 109 },
  picture: { width: 300, height: 275, paddingTop: 220 },
  search: { width: px2dp(181), height: px2dp(181), marginBottom: 20 },
  text: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: colors.secondary },
});
