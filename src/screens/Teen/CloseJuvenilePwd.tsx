/*
 * Ends teen mode with the guardian password, or leads to the appeal page if it was forgotten.
 */
import { StyleSheet } from 'react-native';
import { digest } from '@/base/digest';
import { colors } from '@/base/theme';
import { postOpenOrCloseJuvenile } from '@/services/user';
import { go } from '@/shell/go';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';
import { fetchUserInfo, updateiIsJuvenile } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { PasswordStep } from './parts/PasswordStep';

export default function CloseJuvenilePwd() {
  const submit = useSubmit();
  // The digits leave this page only as a digest. A refused password changes no flag here, so the
  // mode stays on.
  const close = (password: string) =>
    void submit(() => postOpenOrCloseJuvenile(digest(password)), {
      // The app returns to the tab bar when the flag changes.
      onSuccess: () => {
        // The flag is set before the refresh, so a refresh that fails can't keep the user in teen
        // mode.
        updateiIsJuvenile('0');
        void fetchUserInfo();
      },
      // The server may or may not have ended the mode. The fetched record tells which.
      onUnknownOutcome: () => void fetchUserInfo(),
    });

  return (
    <PasswordStep heading="关闭青少年模式" button="确定" busy={submit.busy} onSubmit={close}>
      <Touch role="link" style={styles.appeal} onPress={() => go.open('Appeal')}>
        <Text style={styles.forgot}>
          忘记了？<Text style={styles.link}>申诉重制</Text>
        </Text>
      </Touch>
    </PasswordStep>
  );
}

const styles = StyleSheet.create({
  appeal: { alignSelf: 'center', padding: 20 },
  forgot: { color: colors.secondary },
  link: { color: colors.blue },
});
