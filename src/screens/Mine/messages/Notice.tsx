import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { getNoticeDetail } from '@/services/message';
import { Answered } from '@/shell/Answered';
import { useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useAnswer } from '@/shell/useAnswer';

export default function Notice() {
  const { noticeId, title } = useParams<'Notice'>();
  const notice = useAnswer(() => getNoticeDetail(noticeId), { key: noticeId });
  return (
    <View style={styles.page}>
      <NavBar title={title} />
      <Answered answer={notice}>
        {({ noticeTheme, noticeContent }) => (
          <ScrollView contentContainerStyle={styles.notice}>
            <Text style={styles.theme}>{noticeTheme}</Text>
            <Text style={styles.content}>{noticeContent}</Text>
          </ScrollView>
        )}
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  notice: { gap: 15, padding: 15, paddingBottom: 30 + Theme.bottomBarHeight },
  theme: { ...Theme.Semibold, fontSize: 18, lineHeight: 26, color: colors.title },
  content: { fontSize: 16, lineHeight: 26, color: '#666666' },
});
