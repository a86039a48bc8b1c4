/*
 * Lays out an article with its title, an optional strip of pictures and the author line in a
 * flexible left column, and an optional single picture at the right. The two picture props are
 * independent of each other, so the caller decides which layout appears by passing one, the other
 * or neither.
 */
import { StyleSheet, View } from 'react-native';
import { colors, px2dp } from '@/base/theme';
import { Author } from '@/components/Avatar';
import { Cover } from '@/components/Cover';
import type { Information } from '@/services/information';
import { Text } from '@/shell/Text';

export interface ArticleRowProps {
  title: string;
  /** Lines of the title. */
  lines?: number;
  /**
   * A missing `watchCount` is shown as 0.
   */
  of: Pick<Information, 'offerUserName' | 'offerPicUrl' | 'watchCount'>;
  /** At the right. */
  picture?: string | null;
  /** Three side by side. */
  pictures?: string[] | null;
}

/** An article in a list: its title, author and readers, with one picture or three. */
export const ArticleRow = ({ title, lines = 2, of, picture, pictures }: ArticleRowProps) => (
  <View style={styles.row}>
    <View style={styles.texts}>
      <Text numberOfLines={lines} style={styles.title}>
        {title}
      </Text>
      {pictures && (
        <View style={styles.pictures}>
          {[0, 1, 2].map((position) => (
            <Cover key={position} url={pictures[position]} style={styles.picture} />
          ))}
        </View>
      )}
      <Author of={of}>
        {'  '}
        {of.watchCount ?? 0}阅读
      </Author>
    </View>
    {picture && <Cover url={picture} style={styles.side} />}
  </View>
);

/**
 * The three pictures share the width equally through `flex: 1`, while the side picture keeps a
 * fixed size and the texts take what is left.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  texts: { flex: 1, justifyContent: 'space-between', gap: 10 },
  title: { fontSize: 15, lineHeight: 21, color: colors.title },
  pictures: { flexDirection: 'row', gap: px2dp(10) },
  picture: { flex: 1, height: px2dp(81) },
  side: { width: px2dp(124), height: px2dp(70), marginLeft: 20 },
});
