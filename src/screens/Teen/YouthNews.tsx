/*
 * Lists the notices for teen mode, each under its time. Loading them also makes the teen home
 * below update its unread count.
 */
import { StyleSheet } from 'react-native';
import { emit } from '@/base/events';
import { colors, Theme } from '@/base/theme';
import { MessageCard, UnderTime } from '@/components/cells/messages';
import { ListScreen } from '@/components/lists/ListScreen';
import { getListPageForTeenagers } from '@/services/message';
import { Text } from '@/shell/Text';

const FEEDBACK_NOTICES = 5;

export default function YouthNews() {
  // The event goes out after a page has arrived, not on opening: the home then asks for the count
  // again, and the badge can fall. The card's heading is fixed; only time and text come from the
  // notice.
  return (
    <ListScreen
      title="消息通知"
      style={styles.list}
      fetch={(page) => getListPageForTeenagers(10, page, FEEDBACK_NOTICES)}
      onPage={() => emit('NewsRefresh')}
      cell={({ createTimeStr, content }) => (
        <UnderTime time={createTimeStr}>
          <MessageCard>
            <Text style={styles.title}>反馈通知</Text>
            <Text style={styles.content}>{content}</Text>
          </MessageCard>
        </UnderTime>
      )}
    />
  );
}

const styles = StyleSheet.create({
  list: { backgroundColor: colors.ground },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  content: { lineHeight: 22, color: colors.secondary },
});
