/*
 * Lists related articles ten to a page, with a query that takes nothing from the route. A row
 * carries its article's id as goodsId, which the detail page receives as comboId.
 */
import { StyleSheet } from 'react-native';
import { RelatedReading } from '@/components/cells/Reading';
import { ListScreen } from '@/components/lists/ListScreen';
import { getRelevantInfors } from '@/services/goods';
import { go } from '@/shell/go';
import { Touch } from '@/shell/Touch';

export default function RelatedInformation() {
  return (
    <ListScreen
      title="相关资讯"
      fetch={(page) => getRelevantInfors(10, page)}
      cell={(item) => (
        <Touch
          noFeedback
          style={styles.row}
          onPress={() => go.push('ArticleDetail', { comboId: item.goodsId })}
        >
          <RelatedReading item={item} />
        </Touch>
      )}
    />
  );
}

const styles = StyleSheet.create({ row: { paddingVertical: 12, paddingHorizontal: 15 } });
