/*
 * Gives the verification screens a common title, scrolling content and a main button.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { px2dp, Theme } from '@/base/theme';
import { Screen } from '@/components/Screen';
import { Button } from '@/shell/Button';

interface Props {
  children: ReactNode;
  /**
   * Rendered beside the ScrollView, so dialogs neither scroll with the content nor get its
   * padding.
   */
  dialogs?: ReactNode;
}

/** The frame of the four verification screens. */
export const RealNamePage = ({ children, dialogs }: Props) => (
  <Screen title="实名认证">
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    {dialogs}
  </Screen>
);

/**
 * Size and style come after the spread, so callers can't change them.
 */
export const MainButton = (props: { title: string; busy?: boolean; onPress: () => void }) => (
  <Button {...props} size="large" style={styles.button} />
);

/**
 * `flexGrow` lets short content fill the whole height.
 */
const styles = StyleSheet.create({
  content: { flexGrow: 1, paddingBottom: 30 + Theme.bottomBarHeight },
  button: { marginTop: 30, marginHorizontal: px2dp(15) },
});
