/*
 * Logs in with a phone number and the code sent to it. The button needs both fields and a ticked
 * agreement; `login` then trades them for a record, which `signIn` takes over.
 */
import { useState } from 'react';
import { postPhoneAndVerifyCode } from '@/services/login';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from './parts/AccountPage';
import { AgreementLine, useAgreement } from './parts/Agreement';
import { filledIn, NO_PHONE, PhoneFields, SubmitButton } from './parts/fields';
import { signIn } from './parts/signIn';

export default function NewPhoneLogin() {
  const [form, setForm] = useState(NO_PHONE);
  const agreement = useAgreement();
  const submit = useSubmit();
  // Doesn't check the form itself, but relies on the button being ready only when everything is
  // given.
  const login = () =>
    submit(() => postPhoneAndVerifyCode({ phone: form.phone, verifyCode: form.code }), {
      spinner: true,
      then: (record) => signIn(record, {}),
    });
  return (
    <AccountPage heading="手机号码登录">
      <PhoneFields value={form} onChange={setForm} />
      <SubmitButton deep title="同意协议并登录" ready={filledIn(form) && agreement.ticked} onPress={login} />
      <AgreementLine agreement={agreement} />
    </AccountPage>
  );
}
