/*
 * Serves two kinds of password with one form, and the route's type decides between them. That
 * choice sets the validation rule, the field of the request body, the keyboard and the messages. A
 * press validates, submits the digest and, on success, closes the account pages if the screen is
 * still mounted.
 */
import { colors } from '@/base/theme';
import { track } from '@/platform/analytics';
import { postUserForgetPwd } from '@/services/user';
import { useParams } from '@/shell/go';
import { fetchUserInfo, upIsPaymentPwd } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { PasswordField, SubmitButton } from '../parts/fields';
import { passwordProblem, paymentPasswordProblem } from '../parts/rules';
import { leaveAccountPages } from '../parts/signIn';
import { UNKNOWN_OUTCOMES } from '../parts/unknownOutcomes';
import { useNewPassword } from '../parts/useNewPassword';

/** Sets the login or the payment password after the phone has been verified. */
export default function NewPwd() {
  const { type, phone } = useParams<'NewPwd'>();
  // Any type other than "paymentPwd", including a missing one, is handled as the login password.
  const isPayment = type === 'paymentPwd';
  const entry = useNewPassword(isPayment ? paymentPasswordProblem : passwordProblem);
  const submit = useSubmit();
  const change = () => {
    // Tracked before validation, so rejected entries count too, for either kind of password.
    track('mycenter_tool_loginpassword_submit');
    const password = entry.validate();
    if (!password) return;
    // The phone goes only with a login password, and an empty one is left out of the body
    // altogether.
    const body = isPayment ? { paymentPwd: password } : { appPwd: password, ...(phone && { phone }) };
    return submit(() => postUserForgetPwd(body), {
      spinner: true,
      done: '修改成功',
      failed: isPayment ? UNKNOWN_OUTCOMES.paymentPassword : UNKNOWN_OUTCOMES.password,
      // It may be the first one, and the next payment must ask for it.
      onSuccess: () => isPayment && upIsPaymentPwd('1'),
      onUnknownOutcome: fetchUserInfo,
      onSuccessIfMounted: leaveAccountPages,
    });
  };
  // For a login password this is false, and spreading false adds no props to the fields.
  const digits = isPayment && ({ inputMode: 'numeric', maxLength: 6 } as const);
  return (
    <AccountPage
      heading="设置新密码"
      subtitle={isPayment ? '密码由6位数字组成' : '密码由8～20位且包含数字、字母任意组合而成'}
    >
      <PasswordField autoFocus placeholder="请输入密码" {...digits} {...entry.first} />
      <PasswordField placeholder="请确认密码" {...digits} {...entry.second} />
      <SubmitButton color={colors.deepBlue} title="提交" disabled={!entry.filledIn} onPress={change} />
    </AccountPage>
  );
}
