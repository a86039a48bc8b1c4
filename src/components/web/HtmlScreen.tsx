import { ScrollView, StyleSheet } from 'react-native';
import { Theme } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { Answered } from '@/shell/Answered';
import type { AnswerState } from '@/shell/useAnswer';
import { AutoHeightWebView } from './AutoHeightWebView';

interface Props<Value> {
  title: string;
  answer: AnswerState<Value>;
}

/** A screen that shows the HTML `content` of an answer. */
export const HtmlScreen = <Value extends { content?: string | null }>({ title, answer }: Props<Value>) => (
  <Screen title={title}>
    <Answered answer={answer}>
      {({ content }) => (
        <ScrollView contentContainerStyle={styles.content}>
          <AutoHeightWebView content={content ?? ''} />
        </ScrollView>
      )}
    </Answered>
  </Screen>
);

const styles = StyleSheet.create({ content: { padding: 20, paddingBottom: 20 + Theme.bottomBarHeight } });
