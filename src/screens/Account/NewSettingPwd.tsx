import { AccountPage } from '../../components/account/AccountPage';
import { FieldLink } from '../../components/account/fields';
import { NewPassword } from '../../components/account/NewPassword';
import { leaveAccountPages } from '../../components/account/signIn';
import { postUserForgetPwd } from '../../services/user';
import { useParams } from '../../shell/go';
import { useSubmit } from '../../shell/useSubmit';

/** Offers a login password to somebody who has signed in without one. */
export default function NewSettingPwd() {
  const { phone } = useParams<'NewSettingPwd'>();
  const submit = useSubmit();
  const set = (appPwd: string) =>
    submit(() => postUserForgetPwd({ phone, appPwd }), {
      spinner: true,
      done: '修改成功',
      then: leaveAccountPages,
    });
  return (
    <AccountPage heading="设置密码" line="设定后，可通过密码登录方式登录">
      <NewPassword placeholders={['密码（8-20位字母数字组合）', '确认密码']} onSubmit={set} />
      <FieldLink link="跳过" onPress={leaveAccountPages} />
    </AccountPage>
  );
}
