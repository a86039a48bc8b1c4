/*
 * Lists recommended articles page by page and lets the user tick some of them. The list reports
 * its rows, the selection is worked out from those, and the two buttons act on it: one hands a
 * single article to the parent for rewriting, the other opens ReleaseArticle with all that are
 * ticked. Rows also lead to reading and to editing, which leave the selection alone.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import type { Code } from '@/base/codes';
import { images } from '@/base/images';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { BottomBar } from '@/components/forms/BottomBar';
import { Check } from '@/components/forms/Check';
import { useSelection } from '@/components/forms/useSelection';
import { ServiceList } from '@/components/lists/ServiceList';
import type { RecommendedArticle } from '@/services/articles';
import { getRecommendPublish } from '@/services/information';
import { Button } from '@/shell/Button';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface RowProps {
  article: RecommendedArticle;
  checked: boolean;
  onToggle: () => void;
}

/**
 * Has three separate press targets: the check selects, the text opens the article, and the pencil
 * opens the editor. A missing title leaves the spoken labels with their verb only.
 */
const Row = ({ article: { id, title, createTime }, checked, onToggle }: RowProps) => (
  <View style={styles.row}>
    <Check hideLabel label={`选择${title ?? ''}`} checked={checked} style={styles.side} onPress={onToggle} />
    <Touch style={styles.texts} onPress={() => go.open('OrdinaryDetail', { id })}>
      <Text numberOfLines={2} style={styles.title}>
        {title}
      </Text>
      <Text style={styles.time}>{createTime}</Text>
    </Touch>
    <Touch
      aria-label={`编辑${title ?? ''}`}
      style={styles.side}
      onPress={() => go.open('EditArticle', { id })}
    >
      <Image source={images.base.icon_edit} style={styles.icon} />
    </Touch>
  </View>
);

interface Props {
  /** Empty for all categories. */
  categoryId: Code;
  /**
   * Counted by the parent; this list only shows the numbers and blocks the button once they are
   * equal.
   */
  rewrites: { used: number; total: number };
  onRewrite: (article: RecommendedArticle) => void;
}

/** The recommended articles of one category, with a selection of their own. */
export function RecommendedList({ categoryId, rewrites: { used, total }, onRewrite }: Props) {
  // A copy of the rows that the list has loaded, kept up to date by `onRowsChange`. The selection
  // needs it, because the list fetches its rows itself.
  const [articles, setArticles] = useState<RecommendedArticle[]>([]);
  // Articles are told apart by id, so a tick doesn't depend on the row object.
  const { selected, has, toggle } = useSelection(articles, ({ id }) => id);

  // Takes the first, which is the only one: the button is disabled with two or more ticked, and
  // also when the quota is used up, as at 3/3. With none ticked it stays enabled, so that a press
  // can say what is missing.
  const rewrite = () => (selected[0] ? onRewrite(selected[0]) : toast('请先选择要AI改写的文章'));
  // Passes whole articles, not ids, because ReleaseArticle builds its cards from them without
  // fetching anything.
  const next = () =>
    selected.length ? go.open('ReleaseArticle', { rows1: selected }) : toast('请先选择要发布的文章');

  return (
    <>
      <ServiceList
        style={styles.list}
        fetch={(page) => getRecommendPublish(10, page, categoryId)}
        cell={(article) => <Row article={article} checked={has(article)} onToggle={() => toggle(article)} />}
        onRowsChange={setArticles}
      />
      <BottomBar>
        <Button
          title={`AI改写(${used}/${total})`}
          size="large"
          variant="outline"
          disabled={used >= total || selected.length > 1}
          style={styles.button}
          onPress={rewrite}
        />
        <Button title="下一步" size="large" style={styles.button} onPress={next} />
      </BottomBar>
    </>
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.white },
  row: { flexDirection: 'row', borderBottomWidth: 1, borderBottomColor: colors.line },
  side: { ...layout.centred, paddingHorizontal: px2dp(15) },
  texts: { flex: 1, gap: 6, paddingVertical: 15 },
  title: { ...Theme.Semibold, fontSize: 15, lineHeight: 22, color: colors.title },
  time: { fontSize: 12, color: colors.secondary },
  icon: { width: 20, height: 20 },
  button: { flex: 1, paddingHorizontal: 8 },
});
