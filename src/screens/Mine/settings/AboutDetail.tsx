import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { AutoHeightWebView } from '@/components/AutoHeightWebView';
import { NavBar } from '@/components/NavBar';
import { getBasicsInfo } from '@/services/basics';
import { Answered } from '@/shell/Answered';
import { useAnswer } from '@/shell/useAnswer';

export default function AboutDetail() {
  const about = useAnswer(getBasicsInfo);
  return (
    <View style={styles.page}>
      <NavBar title="关于我们" />
      <Answered answer={about}>
        {({ content }) => (
          <ScrollView contentContainerStyle={styles.content}>
            <AutoHeightWebView content={content ?? ''} />
          </ScrollView>
        )}
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { padding: 15, paddingBottom: 15 + Theme.bottomBarHeight },
});
