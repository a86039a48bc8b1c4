/*
 * Draws the touchable rows for articles, hot items and videos. The rows hold no state: each gets
 * its item and reports a tap through `onPress`, and the caller decides what to open and count.
 * Missing counts read as 0.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { Author } from '@/components/Avatar';
import { ArticleRow } from '@/components/cells/ArticleRow';
import { Picture } from '@/components/Picture';
import type { Information, InformationItem } from '@/services/information';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props<Item> {
  item: Item;
  onPress: () => void;
}

/**
 * Exported so that the feed can reserve space for hot rows before they load. The `hot` style uses
 * the same value.
 */
export const HOT_ROW_HEIGHT = 64;

/**
 * The title stays on one line, since the row's height is fixed.
 */
export const HotRow = ({ item, onPress }: Props<InformationItem>) => (
  <Touch noFeedback style={styles.hot} onPress={onPress}>
    <View style={layout.row}>
      <Text numberOfLines={1} style={styles.title}>
        {item.goodsName}
      </Text>
      <Image source={images.base.hot_icon} style={styles.flame} />
    </View>
    <Author of={item}>
      {'  '}
      {item.watchCount ?? 0}阅读
    </Author>
  </Touch>
);

/**
 * Two layouts, by the number of pictures: with three or more all are passed on, while with one or
 * two just the first is. A row without pictures passes neither.
 */
export function ArticleCard({ item, onPress }: Props<Information>) {
  const pictures = item.picUrlList ?? [];
  const many = pictures.length > 2;
  return (
    <Touch noFeedback style={styles.row} onPress={onPress}>
      <ArticleRow
        title={item.informationName}
        of={item}
        picture={many ? undefined : pictures[0]}
        pictures={many ? pictures : undefined}
      />
    </Touch>
  );
}

/**
 * The play icon is a child of the picture, and `poster` centres it there.
 */
export const VideoCard = ({ item, onPress }: Props<Information>) => (
  <Touch noFeedback style={[styles.row, styles.card]} onPress={onPress}>
    <Picture url={item.picUrlList?.[0]} placeholder={images.base.pl_big} style={styles.poster}>
      <Image source={images.base.play_icon} style={styles.play} />
    </Picture>
    <Text numberOfLines={2} style={styles.title}>
      {item.informationName}
    </Text>
    <Author of={item}>
      {'  '}
      {item.watchCount ?? 0}人观看
    </Author>
  </Touch>
);

/**
 * `flexShrink` lets a long title give way, so that the flame beside it stays in view. `row` has
 * the same padding as the feed's advert rows, which keeps the two in line.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: 15, paddingBottom: 20 },
  hot: { gap: 8, height: HOT_ROW_HEIGHT, paddingHorizontal: 15 },
  title: { flexShrink: 1, fontSize: 15, lineHeight: 21, color: colors.title },
  flame: { width: 15, height: 15, marginLeft: 6 },
  card: { gap: 8 },
  poster: { ...layout.centred, height: 195 },
  play: { width: 44, height: 44 },
});
