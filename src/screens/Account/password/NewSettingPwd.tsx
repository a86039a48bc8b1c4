/*
 * Lets the user set a login password or skip doing so. Both ways out use leaveAccountPages:
 * skipping calls it at once without a request, while submitting calls it after success. The phone
 * comes from the route's parameters and is sent with the digest.
 */
import { StyleSheet, View } from 'react-native';
import { layout } from '@/base/theme';
import { postUserForgetPwd } from '@/services/user';
import { Button } from '@/shell/Button';
import { useParams } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { PasswordField } from '../parts/fields';
import { leaveAccountPages } from '../parts/signIn';
import { UNKNOWN_OUTCOMES } from '../parts/unknownOutcomes';
import { useNewPassword } from '../parts/useNewPassword';

/** Offers a login password to a user who signed in without one. */
export default function NewSettingPwd() {
  const { phone } = useParams<'NewSettingPwd'>();
  const entry = useNewPassword();
  const submit = useSubmit();
  // Each press validates the current fields afresh, since the button only checks that both are
  // non-empty.
  const set = () => {
    // Named after the request field; it holds the digest, or undefined once validate has toasted
    // the problem.
    const appPwd = entry.validate();
    if (!appPwd) return;
    // After success the pages close only if this screen is still mounted, so a user who has
    // already skipped is not moved again.
    return submit(() => postUserForgetPwd({ phone, appPwd }), {
      spinner: true,
      done: '修改成功',
      failed: UNKNOWN_OUTCOMES.password,
      onSuccessIfMounted: leaveAccountPages,
    });
  };
  return (
    <AccountPage heading="设置密码" subtitle="设定后，可通过密码登录方式登录">
      <PasswordField placeholder="密码（6-20位字母数字组合）" {...entry.first} />
      <PasswordField placeholder="确认密码" {...entry.second} />
      <View style={styles.buttons}>
        <Button size="large" variant="muted" title="跳过" style={layout.fill} onPress={leaveAccountPages} />
        <Button size="large" title="提交" disabled={!entry.filledIn} style={layout.fill} onPress={set} />
      </View>
    </AccountPage>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 15, marginTop: 36 } });
