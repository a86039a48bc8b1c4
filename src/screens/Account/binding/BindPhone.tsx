/*
 * Takes a phone number and opens `PhoneCode` with it, sending nothing itself. The route gets no
 * `type`, which makes that screen use the code for changing the phone.
 */
import { useState } from 'react';
import { go } from '@/shell/go';
import { AccountPage } from '../parts/AccountPage';
import { Field, SubmitButton } from '../parts/fields';
import { phoneDigits } from '../parts/rules';

export default function BindPhone() {
  // Holds the result of `phoneDigits` and not the raw text, so the button's check for 11 counts
  // the reduced number.
  const [phone, setPhone] = useState('');
  return (
    <AccountPage
      heading="绑定手机号"
      subtitle="为确保你账号的安全及正常使用，依《网络安全法》相关要求，账号需绑定手机"
    >
      <Field
        placeholder="请输入手机号"
        inputMode="numeric"
        value={phone}
        onChangeText={(text) => setPhone(phoneDigits(text))}
      />
      <SubmitButton
        title="下一步"
        disabled={phone.length !== 11}
        onPress={() => go.open('PhoneCode', { phone })}
      />
    </AccountPage>
  );
}
