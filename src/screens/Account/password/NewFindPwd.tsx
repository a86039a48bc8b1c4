/*
 * Resets a forgotten password on one screen, with phone, SMS code and new password sent in a
 * single request. The phone fields live in form and the two password fields in entry, and the
 * button needs both parts filled in. Validation happens on the press, before anything is
 * submitted.
 */
import { useState } from 'react';
import { colors } from '@/base/theme';
import { postForgetPassword } from '@/services/user';
import { useClose } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { EMPTY_FORM, filledIn, PasswordField, PhoneFields, SubmitButton } from '../parts/fields';
import { UNKNOWN_OUTCOMES } from '../parts/unknownOutcomes';
import { useNewPassword } from '../parts/useNewPassword';

export default function NewFindPwd() {
  const [form, setForm] = useState(EMPTY_FORM);
  const entry = useNewPassword();
  const submit = useSubmit();
  const close = useClose();
  const change = () => {
    // This is already the digest. Without a valid pair validate has shown its toast and returns
    // undefined, so leaving here silently is enough.
    const password = entry.validate();
    if (!password) return;
    const body = { password, phoneNo: form.phone, verifyCode: form.code };
    // If the outcome is unknown, the message says that the new password may already be in effect.
    return submit(() => postForgetPassword(body), {
      spinner: true,
      done: '修改成功',
      failed: UNKNOWN_OUTCOMES.password,
      onSuccessIfMounted: close,
    });
  };
  return (
    <AccountPage heading="找回密码" subtitle="为确保是你本人操作，请完成以下验证：">
      <PhoneFields value={form} onChange={setForm} />
      <PasswordField placeholder="新密码" {...entry.first} />
      <PasswordField placeholder="确认新密码" {...entry.second} />
      <SubmitButton
        color={colors.deepBlue}
        title="提交"
        disabled={!filledIn(form) || !entry.filledIn}
        onPress={change}
      />
    </AccountPage>
  );
}
