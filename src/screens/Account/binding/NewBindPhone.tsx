/*
 * Completes a third-party login by sending a phone number and its code together with the `thirdId`
 * from the route. `signIn` supplies the handling of the answer, so a success here counts as a
 * login.
 */
import { useState } from 'react';
import { postBindPhoneNo } from '@/services/login';
import { useParams } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { EMPTY_FORM, filledIn, PhoneFields, SubmitButton } from '../parts/fields';
import { signIn } from '../parts/signIn';

/** Asks for a phone number at the first third-party login. */
export default function NewBindPhone() {
  const { thirdId, registerProtocolId = '' } = useParams<'NewBindPhone'>();
  const [form, setForm] = useState(EMPTY_FORM);
  const submit = useSubmit();
  // The options of `signIn` are spread first, so the spinner and keyboard settings written here
  // win over any of the same name.
  const bind = () =>
    submit(
      () => postBindPhoneNo({ phoneNo: form.phone, registerProtocolId, thirdId, verifyCode: form.code }),
      { ...signIn({ done: '登录成功' }), spinner: true, keepKeyboard: true },
    );
  return (
    <AccountPage heading="绑定手机号">
      <PhoneFields value={form} onChange={setForm} />
      <SubmitButton title="完成" disabled={!filledIn(form)} onPress={bind} />
    </AccountPage>
  );
}
