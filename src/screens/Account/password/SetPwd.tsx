/*
 * Changes a password that the user still knows, sending digests of the old and the new one. The
 * screen's title selects between login and payment password, and with it the rule, the body and
 * the failure message. There is no confirmation field, so the rules for a single password are used
 * instead of those that compare two.
 */
import { useState } from 'react';
import { digest } from '@/base/digest';
import { postUpdatePwd } from '@/services/user';
import { toast } from '@/shell/feedback';
import { useParams } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { PasswordField, SubmitButton } from '../parts/fields';
import { isPaymentPassword, strengthProblem } from '../parts/rules';
import { UNKNOWN_OUTCOMES } from '../parts/unknownOutcomes';

/**
 * Takes exactly six digits: "123456" passes, while "12345" and "12345a" give the message.
 */
const paymentProblem = (password: string) => (isPaymentPassword(password) ? undefined : '请输入6位支付密码');

/** Changes the login or payment password by the old one, for users without a phone number. */
export default function SetPwd() {
  const { text = '修改登录密码' } = useParams<'SetPwd'>();
  const [oldPassword, setOldPassword] = useState('');
  const [password, setPassword] = useState('');
  const submit = useSubmit();
  // The heading doubles as the mode, so callers must pass exactly this text for the payment
  // password; any other text changes the login password.
  const isPayment = text === '修改支付密码';

  const change = () => {
    // Only the new password is checked for its form; the old one is left to the server, whatever
    // its length.
    const problem = isPayment ? paymentProblem(password) : strengthProblem(password);
    if (problem) return toast(problem);
    const body = isPayment
      ? { paymentOldPwd: digest(oldPassword), paymentPwd: digest(password) }
      : { appPwd: digest(password), appOldPwd: digest(oldPassword) };
    return submit(() => postUpdatePwd(body), {
      spinner: true,
      done: '修改成功',
      failed: isPayment ? UNKNOWN_OUTCOMES.paymentPassword : UNKNOWN_OUTCOMES.password,
    });
  };

  return (
    <AccountPage heading={text}>
      <PasswordField placeholder="请输入旧密码" value={oldPassword} onChangeText={setOldPassword} />
      <PasswordField placeholder="请输入新密码" value={password} onChangeText={setPassword} />
      <SubmitButton title="提交" disabled={!oldPassword || !password} onPress={change} />
    </AccountPage>
  );
}
