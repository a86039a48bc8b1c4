import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { Answered } from '@/shell/Answered';
import type { AnswerState } from '@/shell/useAnswer';

interface Props extends ComponentProps<typeof NavBar> {
  children: ReactNode;
}

/** A white page under a title bar, whose `rightTitle` is a blue link. */
export const Page = ({ children, rightTitleStyle, ...bar }: Props) => (
  <View style={styles.page}>
    <NavBar {...bar} rightTitleStyle={[styles.link, rightTitleStyle]} />
    {children}
  </View>
);

export const Form = ({ children }: { children: ReactNode }) => (
  <ScrollView style={layout.fill} contentContainerStyle={styles.form} keyboardShouldPersistTaps="handled">
    {children}
  </ScrollView>
);

interface LoadedProps<Value> {
  title?: string;
  answer: AnswerState<Value>;
  /** Renders the whole page. */
  children: (value: Value) => ReactNode;
}

/** An editor appears only with its record: an empty one could overwrite that. */
export function WhenLoaded<Value>({ title, answer, children }: LoadedProps<Value>) {
  if (answer.value !== undefined) return children(answer.value);
  return (
    <Page title={title}>
      <Answered answer={answer}>{children}</Answered>
    </Page>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  link: { ...Theme.Medium, marginRight: px2dp(5), fontSize: 15, color: colors.blue },
  form: { flexGrow: 1, paddingBottom: 20 + Theme.bottomBarHeight },
});
