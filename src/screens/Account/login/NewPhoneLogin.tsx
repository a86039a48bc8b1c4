import { useState } from 'react';
import { colors } from '@/base/theme';
import { postPhoneAndVerifyCode } from '@/services/login';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { AgreementLine, useAgreement } from '../parts/Agreement';
import { EMPTY_FORM, filledIn, PhoneFields, SubmitButton } from '../parts/fields';
import { signIn } from '../parts/signIn';

export default function NewPhoneLogin() {
  const [form, setForm] = useState(EMPTY_FORM);
  const agreement = useAgreement();
  const submit = useSubmit();
  const login = () =>
    submit(() => postPhoneAndVerifyCode({ phone: form.phone, verifyCode: form.code }), {
      ...signIn({ offerEnterprise: true, coupons: true }),
      spinner: true,
    });
  return (
    <AccountPage heading="手机号码登录">
      <PhoneFields value={form} onChange={setForm} />
      <SubmitButton
        color={colors.deepBlue}
        title="同意协议并登录"
        disabled={!filledIn(form) || !agreement.ticked}
        onPress={login}
      />
      <AgreementLine agreement={agreement} />
    </AccountPage>
  );
}
