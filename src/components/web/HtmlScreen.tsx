/*
 * Puts the HTML of an answer into a web view as high as its content, inside a `ScrollView` that
 * does the scrolling for it.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { Theme } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { Answered } from '@/shell/Answered';
import { Failure } from '@/shell/Failure';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import type { AnswerState } from '@/shell/useAnswer';
import { AutoHeightWebView } from './AutoHeightWebView';

interface Props<Value> {
  title: string;
  /**
   * Null, undefined and empty content all count as missing. With a `missingText` that is final,
   * and no retry is offered; otherwise the retry calls this answer's `reload`.
   */
  answer: AnswerState<Value>;
  /** Shown when the answer has no content, which otherwise counts as a failure. */
  missingText?: string;
}

/** A screen that shows the HTML `content` of an answer. */
export const HtmlScreen = <Value extends { content?: string | null }>({
  title,
  answer,
  missingText,
}: Props<Value>) => (
  <Screen title={title}>
    <Answered answer={answer}>
      {({ content }) =>
        content ? (
          <ScrollView contentContainerStyle={styles.content}>
            <AutoHeightWebView content={content} />
          </ScrollView>
        ) : (
          <Failure text={missingText ?? UNEXPECTED_ANSWER} retry={missingText ? undefined : answer.reload} />
        )
      }
    </Answered>
  </Screen>
);

/**
 * The bottom padding adds `Theme.bottomBarHeight` to the 20 of the other sides.
 */
const styles = StyleSheet.create({ content: { padding: 20, paddingBottom: 20 + Theme.bottomBarHeight } });
