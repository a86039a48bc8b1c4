/*
 * Sets a new password for somebody who proves his phone with a code. The fields are kept here, and
 * the button waits until all are filled in. The two passwords are compared only when it is
 * pressed.
 */
import { useState } from 'react';
import { digest } from '../../base/digest';
import { AccountPage } from '../../components/account/AccountPage';
import {
  filledIn,
  NO_PHONE,
  PasswordField,
  PhoneFields,
  SubmitButton,
} from '../../components/account/fields';
import { passwordProblem } from '../../components/account/rules';
import { postForgetPassword } from '../../services/user';
import { toast } from '../../shell/feedback';
import { useClose } from '../../shell/go';
import { useSubmit } from '../../shell/useSubmit';

export default function NewFindPwd() {
  const [form, setForm] = useState(NO_PHONE);
  const [password, setPassword] = useState('');
  const [again, setAgain] = useState('');
  const submit = useSubmit();
  const close = useClose();
  const change = () => {
    // Checked on the plain text, since a digest no longer shows length or characters.
    const problem = passwordProblem(password, again);
    if (problem) return toast(problem);
    // Only the digest is sent, and the repetition stays on the device.
    const body = { password: digest(password), phoneNo: form.phone, verifyCode: form.code };
    // The page closes only after success; a failed request leaves the form as it was.
    return submit(() => postForgetPassword(body), { spinner: true, done: '修改成功', then: close });
  };
  return (
    <AccountPage heading="找回密码" line="为确保是你本人操作，请完成以下验证：">
      <PhoneFields value={form} onChange={setForm} />
      <PasswordField placeholder="新密码" value={password} onChangeText={setPassword} />
      <PasswordField placeholder="确认新密码" value={again} onChangeText={setAgain} />
      <SubmitButton title="提交" ready={filledIn(form) && Boolean(password && again)} onPress={change} />
    </AccountPage>
  );
}
