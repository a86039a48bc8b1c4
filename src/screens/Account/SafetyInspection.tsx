/*
 * Checks a code for the signed-in user's stored phone number and then opens the screen that the
 * route's `type` asks for. The user can't enter another number here.
 */
import { useState } from 'react';
import { AccountPage } from '../../components/account/AccountPage';
import { SubmitButton } from '../../components/account/fields';
import { PhoneProof } from '../../components/account/PhoneProof';
import { postVerificationPhoneNo } from '../../services/user';
import { toast } from '../../shell/feedback';
import { go, useParams } from '../../shell/go';
import { useSubmit } from '../../shell/useSubmit';
import { useUser } from '../../shell/user';

/** The bound phone proves itself before a password or the phone may change. */
export default function SafetyInspection() {
  const { type } = useParams<'SafetyInspection'>();
  const phone = useUser('phoneNo');
  const [code, setCode] = useState('');
  const submit = useSubmit();
  const prove = () => {
    // The button is permanently ready, so an incomplete code is caught here: five digits give the
    // toast and no request.
    if (code.length !== 6) return toast('请输入验证码');
    return submit(() => postVerificationPhoneNo({ phone, verifyCode: code }), {
      // Every type but 'phone' is handed on as it is, for example 'paymentPwd', because `NewPwd`
      // needs it to know which password is being set.
      then: () => (type === 'phone' ? go.push('BindPhone') : go.push('NewPwd', { type })),
    });
  };
  return (
    <AccountPage title="安全检测" line="为确保是你本人操作，请完成以下验证">
      <PhoneProof phone={phone} onChange={setCode} />
      <SubmitButton title="下一步" ready onPress={prove} />
    </AccountPage>
  );
}
