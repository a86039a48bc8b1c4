import type { ComponentProps, ReactNode } from 'react';
import { ScrollView, StyleSheet, View, type ViewProps } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import type { Loaded } from '@/shell/useAnswer';

interface Props extends Pick<ComponentProps<typeof NavBar>, 'title' | 'rightTitle' | 'onRightPress'> {
  children: ReactNode;
  /** Outside the scrolling content: a bottom bar, then dialogs. */
  fixed?: ReactNode;
}

/** A column of panels. A tap outside a field hides the keyboard. */
export const WalletPage = ({ children, fixed, ...bar }: Props) => (
  <View style={[layout.fill, styles.page]}>
    <NavBar {...bar} />
    <ScrollView
      style={layout.fill}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
    >
      {children}
    </ScrollView>
    {fixed}
  </View>
);

/** `flush` is for form rows, which bring their own margins. */
export const Panel = ({ flush, style, ...props }: ViewProps & { flush?: boolean }) => (
  <View {...props} style={[styles.panel, !flush && styles.padded, style]} />
);

export const MainButton = (props: ComponentProps<typeof Button>) => (
  <Button size="large" style={styles.button} {...props} />
);

export const Note = ({ children }: { children: ReactNode }) => <Text style={styles.note}>{children}</Text>;

export const hasError = ({ refused, failed }: Loaded<unknown>) => (refused ?? failed) !== undefined;

/** Says that a part of the page didn't load, while the rest stays usable. */
export function RetryPanel({ answer }: { answer: Loaded<unknown> & { reload: () => unknown } }) {
  if (!hasError(answer)) return null;
  return (
    <Panel style={styles.retry}>
      <Text style={styles.message}>{answer.refused ?? answer.failed}</Text>
      <Button title="刷新" variant="outline" size="small" onPress={() => void answer.reload()} />
    </Panel>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: colors.ground },
  content: { flexGrow: 1, gap: 12, padding: px2dp(15), paddingBottom: 24 + Theme.bottomBarHeight },
  panel: { borderRadius: 10, backgroundColor: colors.white, overflow: 'hidden' },
  padded: { padding: px2dp(15) },
  button: { marginVertical: 12 },
  note: { fontSize: 12, lineHeight: 20, color: colors.secondary },
  retry: { ...layout.row, gap: 12 },
  message: { flex: 1, fontSize: 13, color: colors.alarm },
});
