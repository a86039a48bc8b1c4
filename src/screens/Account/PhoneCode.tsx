/*
 * Sends the code entered in `PhoneProof` to one of two services, chosen by the route's `type`.
 * 'pwd' only checks the code and goes on to the new password; otherwise the same code changes the
 * account's phone number.
 */
import { postUpdatePhoneNo, postVerificationPhoneNo } from '@/services/user';
import { go, useParams } from '@/shell/go';
import { fetchUserInfo } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from './parts/AccountPage';
import { PhoneProof } from './parts/PhoneProof';
import { leaveAccountPages } from './parts/signIn';

/** Takes the code that a phone was sent, for a forgotten password or for a new phone. */
export default function PhoneCode() {
  const { phone, type } = useParams<'PhoneCode'>();
  const submit = useSubmit();
  const prove = (verifyCode: string) => {
    const body = { phone, verifyCode };
    // `BindPhone` opens this route without a `type`, so a missing value has to mean the change of
    // phone.
    if (type === 'pwd') {
      return submit(() => postVerificationPhoneNo(body), {
        spinner: true,
        then: () => go.open('NewPwd', { type: 'forgetPwd', phone }),
      });
    }
    return submit(() => postUpdatePhoneNo(body), {
      spinner: true,
      done: '修改成功',
      then: () => {
        // Not awaited, so the pages close at once while the new phone number is still being
        // loaded.
        void fetchUserInfo();
        leaveAccountPages();
      },
    });
  };
  return (
    <AccountPage heading="输入验证码" line="验证码已发送至">
      <PhoneProof atOnce phone={phone} onEnd={prove} />
    </AccountPage>
  );
}
