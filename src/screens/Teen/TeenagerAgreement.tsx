import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { AutoHeightWebView } from '@/components/AutoHeightWebView';
import { NavBar } from '@/components/NavBar';
import { getApiProtocol } from '@/services/basics';
import { Answered } from '@/shell/Answered';
import { useAnswer } from '@/shell/useAnswer';

const TEEN_TERMS = 5;

export default function TeenagerAgreement() {
  const terms = useAnswer(() => getApiProtocol(TEEN_TERMS), { requires: ({ content }) => content });
  return (
    <View style={styles.page}>
      <NavBar title="儿童/青少年使用须知" />
      <Answered answer={terms}>
        {({ content }) => (
          <ScrollView contentContainerStyle={styles.terms}>
            <AutoHeightWebView content={content} />
          </ScrollView>
        )}
      </Answered>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  terms: { padding: 20, paddingBottom: 20 + Theme.bottomBarHeight },
});
