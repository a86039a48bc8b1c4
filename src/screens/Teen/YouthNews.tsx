import { StyleSheet, View } from 'react-native';
import { emit } from '@/base/events';
import { colors, Theme } from '@/base/theme';
import { ListScreen } from '@/components/lists/ListScreen';
import { getListPageForTeenagers } from '@/services/message';
import { Text } from '@/shell/Text';

const FEEDBACK_NOTICES = 5;

export default function YouthNews() {
  return (
    <ListScreen
      title="消息通知"
      style={styles.list}
      fetch={(page) => getListPageForTeenagers(10, page, FEEDBACK_NOTICES)}
      onPage={() => emit('NewsRefresh')}
      cell={({ createTimeStr, content }) => (
        <View>
          <Text style={styles.time}>{createTimeStr}</Text>
          <View style={styles.card}>
            <Text style={styles.title}>反馈通知</Text>
            <Text style={styles.content}>{content}</Text>
          </View>
        </View>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.ground },
  time: { height: 38, fontSize: 12, lineHeight: 38, textAlign: 'center', color: colors.secondary },
  card: { gap: 8, marginHorizontal: 15, padding: 15, borderRadius: 6, backgroundColor: colors.white },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  content: { lineHeight: 22, color: colors.secondary },
});
