import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { colors, px2dp, Theme } from '@/base/theme';
import { NavBar } from '@/components/NavBar';
import { Button } from '@/shell/Button';

interface Props {
  children: ReactNode;
  dialogs?: ReactNode;
}

/** The frame of the four verification screens. */
export const RealNamePage = ({ children, dialogs }: Props) => (
  <View style={styles.page}>
    <NavBar title="实名认证" />
    <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
      {children}
    </ScrollView>
    {dialogs}
  </View>
);

export const MainButton = (props: { title: string; busy?: boolean; onPress: () => void }) => (
  <Button {...props} size="large" style={styles.button} />
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  content: { flexGrow: 1, paddingBottom: 30 + Theme.bottomBarHeight },
  button: { marginTop: 30, marginHorizontal: px2dp(15) },
});
