import { useState } from 'react';
import { postBindPhoneForThird, postUpdatePhoneNo } from '@/services/user';
import { go, useParams } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { EMPTY_FORM, FieldLink, filledIn, PhoneFields, SubmitButton } from '../parts/fields';
import { bindingRefused } from '../parts/providers';
import { signIn } from '../parts/signIn';

/** Binds a phone to a visitor's account, alone or together with a third-party account. */
export default function YouKeNewBindPhone() {
  const { type, thirdId } = useParams<'YouKeNewBindPhone'>();
  const [form, setForm] = useState(EMPTY_FORM);
  const submit = useSubmit();
  const bind = () => {
    const { phone, code: verifyCode } = form;
    const call = () =>
      type
        ? postUpdatePhoneNo({ phone, verifyCode })
        : postBindPhoneForThird({ phoneNo: phone, thirdId, verifyCode });
    return submit(call, {
      ...signIn({ identity: 'current', done: '绑定成功' }),
      spinner: true,
      onRefused: bindingRefused,
    });
  };
  return (
    <AccountPage heading="绑定手机号">
      <PhoneFields spinner incomplete="请输入手机号码" value={form} onChange={setForm} />
      <FieldLink prefix="已有账号？去" link="登录" onPress={() => go.open('Login')} />
      <SubmitButton title="完成" disabled={!filledIn(form)} onPress={bind} />
    </AccountPage>
  );
}
