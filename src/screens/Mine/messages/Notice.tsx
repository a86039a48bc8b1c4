/*
 * Loads one notice by its id and shows its theme and content in a scrolling page. The title comes
 * from the route's params, so the header has its text before the answer arrives.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { getNoticeDetail } from '@/services/message';
import { Answered } from '@/shell/Answered';
import { useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';

export default function Notice() {
  const { noticeId, title } = useParams<'Notice'>();
  const notice = useAnswer(() => getNoticeDetail(noticeId), {
    key: noticeId,
    // Returns the content itself as the condition, so a notice whose content is empty or missing
    // does not meet it.
    requires: ({ noticeContent }) => noticeContent,
  });
  return (
    <Screen title={title}>
      <Answered answer={notice}>
        {({ noticeTheme, noticeContent }) => (
          <ScrollView contentContainerStyle={styles.notice}>
            <Text style={styles.theme}>{noticeTheme}</Text>
            <Text style={styles.content}>{noticeContent}</Text>
          </ScrollView>
        )}
      </Answered>
    </Screen>
  );
}

/**
 * The extra bottom padding lets the last lines scroll clear of the bottom bar.
 */
const styles = StyleSheet.create({
  notice: { gap: 15, padding: 15, paddingBottom: 30 + Theme.bottomBarHeight },
  theme: { ...Theme.Semibold, fontSize: 18, lineHeight: 26, color: colors.title },
  content: { fontSize: 16, lineHeight: 26, color: '#666666' },
});
