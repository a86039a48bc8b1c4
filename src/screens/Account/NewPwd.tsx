/*
 * Serves two kinds of password with one form, told apart by the route's `type`. `NewPassword`
 * collects and checks the entry, and `change` sends it and leaves the account pages after success.
 */
import { AccountPage } from '../../components/account/AccountPage';
import { NewPassword } from '../../components/account/NewPassword';
import { passwordProblem, paymentPasswordProblem } from '../../components/account/rules';
import { leaveAccountPages } from '../../components/account/signIn';
import { postUserForgetPwd } from '../../services/user';
import { useParams } from '../../shell/go';
import { useSubmit } from '../../shell/useSubmit';

/** Sets the login or the payment password of somebody who has just proved his phone. */
export default function NewPwd() {
  const { type, phone } = useParams<'NewPwd'>();
  const submit = useSubmit();
  // Decides the hint, the check, the keyboard and the request's field together, so they must stay
  // in step. Any type other than 'paymentPwd' means the login password.
  const paying = type === 'paymentPwd';
  const change = (password: string) => {
    // Without a phone the spread adds nothing, so the body has just `appPwd`.
    const body = paying ? { paymentPwd: password } : { appPwd: password, ...(phone && { phone }) };
    return submit(() => postUserForgetPwd(body), {
      spinner: true,
      done: '修改成功',
      then: leaveAccountPages,
    });
  };
  return (
    <AccountPage
      heading="设置新密码"
      line={paying ? '密码由6位数字组成' : '密码由8～20位且包含数字、字母任意组合而成'}
    >
      <NewPassword
        placeholders={['请输入密码', '请确认密码']}
        problem={paying ? paymentPasswordProblem : passwordProblem}
        input={paying ? { inputMode: 'numeric', maxLength: 6 } : undefined}
        onSubmit={change}
      />
    </AccountPage>
  );
}
