/*
 * Takes a password and its confirmation and sends the password with the phone number from the
 * route's parameters. Skipping and a successful submit both end in `leaveAccountPages`, so the
 * user can go on without setting anything. The button becomes ready once the fields are filled in,
 * but the request also depends on what `sound` returns.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { postUserForgetPwd } from '@/services/user';
import { useParams } from '@/shell/go';
import { Text } from '@/shell/Text';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from './parts/AccountPage';
import { PasswordField, SubmitButton } from './parts/fields';
import { leaveAccountPages } from './parts/signIn';
import { useNewPassword } from './parts/useNewPassword';

/** Offers a login password to somebody who has signed in without one. */
export default function NewSettingPwd() {
  const { phone } = useParams<'NewSettingPwd'>();
  const entry = useNewPassword();
  const submit = useSubmit();
  const set = () => {
    const appPwd = entry.sound();
    // A filled form can still stop here: without a usable password from `sound`, no request is
    // sent and the page stays open.
    if (!appPwd) return;
    return submit(() => postUserForgetPwd({ phone, appPwd }), {
      spinner: true,
      done: '修改成功',
      then: leaveAccountPages,
    });
  };
  return (
    <AccountPage heading="设置密码" line="设定后，可通过密码登录方式登录">
      <PasswordField placeholder="密码（6-20位字母数字组合）" {...entry.first} />
      <PasswordField placeholder="确认密码" {...entry.second} />
      <View style={styles.buttons}>
        <Pressable role="button" style={styles.skip} onPress={leaveAccountPages}>
          <Text style={styles.label}>跳过</Text>
        </Pressable>
        <View style={layout.fill}>
          <SubmitButton title="提交" ready={entry.filledIn} onPress={set} />
        </View>
      </View>
    </AccountPage>
  );
}

/**
 * The radius of 23 is half the height of 46, which gives the skip button fully round ends.
 */
const styles = StyleSheet.create({
  buttons: { flexDirection: 'row', alignItems: 'flex-end', gap: 15 },
  skip: { ...layout.centred, flex: 1, height: 46, borderRadius: 23, backgroundColor: colors.line },
  label: { fontSize: 16, color: colors.title },
});
