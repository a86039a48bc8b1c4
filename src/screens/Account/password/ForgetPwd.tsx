/*
 * Takes the phone number whose password was forgotten and passes it to PhoneCode with the type
 * "pwd"; no request is made here.
 */
import { useState } from 'react';
import { go } from '@/shell/go';
import { AccountPage } from '../parts/AccountPage';
import { Field, SubmitButton } from '../parts/fields';
import { phoneDigits } from '../parts/rules';

export default function ForgetPwd() {
  // Holds digits only, because each change goes through phoneDigits; that is why a length of 11
  // suffices to enable the button.
  const [phone, setPhone] = useState('');
  return (
    <AccountPage heading="忘记密码" subtitle="为确保是你本人操作，请完成以下验证：">
      <Field
        autoFocus
        placeholder="手机号"
        value={phone}
        onChangeText={(text) => setPhone(phoneDigits(text))}
      />
      <SubmitButton
        title="下一步"
        disabled={phone.length !== 11}
        onPress={() => go.open('PhoneCode', { phone, type: 'pwd' })}
      />
    </AccountPage>
  );
}
