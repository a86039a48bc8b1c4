import { StyleSheet } from 'react-native';
import { colors } from '@/base/theme';
import { Button } from '@/shell/Button';
import { useClose, useParams } from '@/shell/go';
import { useOnMount } from '@/shell/useOnMount';
import { AccountPage } from '../parts/AccountPage';
import { leaveLoginPages, startSession } from '../parts/signIn';

const IDENTITIES = { 个人账号: 'person', 企业账号: 'enterprise' } as const;

/** Lets a member of an enterprise choose which identity to sign in with. */
export default function ChooseLogin() {
  const { data } = useParams<'ChooseLogin'>();
  const close = useClose();
  useOnMount(() => {
    // The user record doesn't survive a browser reload.
    if (!data) close();
  });
  const choose = (identity: 'person' | 'enterprise') => {
    if (data) startSession(data, { identity });
    leaveLoginPages();
  };
  return (
    <AccountPage heading="选择登录账号">
      {Object.entries(IDENTITIES).map(([label, identity]) => (
        <Button
          key={identity}
          variant="muted"
          size="large"
          title={label}
          style={styles.choice}
          titleStyle={styles.label}
          onPress={() => choose(identity)}
        />
      ))}
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  choice: { height: 56, marginBottom: 16, borderRadius: 12 },
  label: { color: colors.title },
});
