import { useState } from 'react';
import { AccountPage } from '../../components/account/AccountPage';
import { AgreementLine, useAgreement } from '../../components/account/Agreement';
import { filledIn, NO_PHONE, PhoneFields, SubmitButton } from '../../components/account/fields';
import { signIn } from '../../components/account/signIn';
import { postPhoneAndVerifyCode } from '../../services/login';
import { useSubmit } from '../../shell/useSubmit';

export default function NewPhoneLogin() {
  const [form, setForm] = useState(NO_PHONE);
  const agreement = useAgreement();
  const submit = useSubmit();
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
