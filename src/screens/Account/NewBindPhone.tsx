/*
 * Links an outside account to a phone number and signs the user in. `thirdId` comes from the login
 * page through the route and says which account is meant; the phone and its code come from the
 * form.
 */
import { useState } from 'react';
import { postBindPhoneNo } from '@/services/login';
import { useParams } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from './parts/AccountPage';
import { filledIn, NO_PHONE, PhoneFields, SubmitButton } from './parts/fields';
import { finishSignIn } from './parts/signIn';

/** The first login with an account of another company asks for a phone. */
export default function NewBindPhone() {
  const { thirdId, registerProtocolId = '' } = useParams<'NewBindPhone'>();
  const [form, setForm] = useState(NO_PHONE);
  const submit = useSubmit();
  const bind = () =>
    submit(
      () => postBindPhoneNo({ phoneNo: form.phone, registerProtocolId, thirdId, verifyCode: form.code }),
      {
        spinner: true,
        // Binding answers with a login record, so the user needn't log in again and goes on as a
        // person.
        then: (record) => finishSignIn(record, { identity: 'person', done: '登录成功' }),
      },
    );
  return (
    <AccountPage heading="绑定手机号">
      <PhoneFields value={form} onChange={setForm} />
      <SubmitButton title="完成" ready={filledIn(form)} onPress={bind} />
    </AccountPage>
  );
}
