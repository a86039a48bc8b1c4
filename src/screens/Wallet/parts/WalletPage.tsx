import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { RetryRow } from '@/components/RetryRow';
import { Screen } from '@/components/Screen';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { errorOf, type Loaded } from '@/shell/useAnswer';

interface Props extends Pick<ComponentProps<typeof Screen>, 'title' | 'rightTitle' | 'onRightPress'> {
  children: ReactNode;
  /** Outside the scrolling content: a bottom bar, then dialogs. */
  fixed?: ReactNode;
}

/** A column of panels. A tap outside a field hides the keyboard. */
export const WalletPage = ({ children, fixed, ...bar }: Props) => (
  <Screen grey {...bar}>
    <ScrollView
      style={layout.fill}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
    {fixed}
  </Screen>
);

/** `flush` is for form rows, which bring their own margins. */
export const Panel = ({ flush, style, ...props }: ViewProps & { flush?: boolean }) => (
  <View {...props} style={[styles.panel, !flush && styles.padded, style]} />
);

export const MainButton = (props: ComponentProps<typeof Button>) => (
  <Button size="large" style={styles.button} {...props} />
);

export const Note = ({ children }: { children: ReactNode }) => <Text style={styles.note}>{children}</Text>;

/** Renders nothing unless the load was refused or has failed. */
export function RetryPanel({ answer }: { answer: Loaded<unknown> & { reload: () => unknown } }) {
  const error = errorOf(answer);
  if (!error) return null;
  return (
    <Panel>
      <RetryRow message={error} onRetry={answer.reload} />
    </Panel>
  );
}

const styles = StyleSheet.create({
  content: { flexGrow: 1, gap: 12, padding: px2dp(15), paddingBottom: 24 + Theme.bottomBarHeight },
  panel: { borderRadius: 10, backgroundColor: colors.white, overflow: 'hidden' },
  padded: { padding: px2dp(15) },
  button: { marginVertical: 12 },
  note: { fontSize: 12, lineHeight: 20, color: colors.secondary },
});
