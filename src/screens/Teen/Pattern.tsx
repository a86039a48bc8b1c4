/*
 * Shown after the password was set: repeats the rules and offers the teen home or the way out of
 * the mode.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { Button } from '@/shell/Button';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { Rules } from './parts/Rules';

/** Confirms that teen mode is on. */
export default function Pattern() {
  // Entering resets the stack, so there is no way back to this page. Closing opens the password
  // page on top, so going back from there returns here.
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <Text role="heading" style={styles.heading}>
        青少年模式已开启
      </Text>
      <Rules />
      <Button
        title="进入青少年模式首页"
        size="large"
        style={styles.button}
        onPress={() => go.resetTo('Adolescent')}
      />
      <Touch role="link" onPress={() => go.open('CloseJuvenilePwd')}>
        <Text style={styles.link}>关闭青少年模式</Text>
      </Touch>
    </ScrollView>
  );
}

/**
 * There is no `Screen` around this page, so it keeps clear of the status bar itself: a bar of 24
 * gives a padding of 68.
 */
const styles = StyleSheet.create({
  page: { paddingTop: Theme.statusBarHeight + 44, backgroundColor: colors.white },
  content: { paddingHorizontal: 20 },
  heading: { ...Theme.Semibold, marginVertical: 36, fontSize: 22, textAlign: 'center', color: colors.title },
  button: { marginTop: 40 },
  link: { ...Theme.Semibold, paddingVertical: 20, fontSize: 15, textAlign: 'center', color: colors.blue },
});
