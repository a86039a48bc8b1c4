/*
 * Adds a phone number to the current account and closes itself when that has worked. The button
 * needs both filled fields and a ticked agreement, because the agreement's id is sent with the
 * request.
 */
import { useState } from 'react';
import { emit } from '@/base/events';
import { postUpdatePhoneNo } from '@/services/user';
import { useClose } from '@/shell/go';
import { fetchUserInfo } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { AgreementLine, useAgreement } from '../parts/Agreement';
import { EMPTY_FORM, filledIn, PhoneFields, SubmitButton } from '../parts/fields';

/** Opens when a feature needs an account with a phone number. */
export default function TouristNewBindPhone() {
  const [form, setForm] = useState(EMPTY_FORM);
  const agreement = useAgreement();
  const submit = useSubmit();
  const close = useClose();
  const bind = () =>
    submit(() => postUpdatePhoneNo({ phone: form.phone, protocolId: agreement.id, verifyCode: form.code }), {
      spinner: true,
      done: '绑定成功',
      keepKeyboard: true,
      onSuccessIfMounted: close,
      // Runs even if the user has gone back, since the account has changed in any case. Closing is
      // kept apart, as it could otherwise hit the screen that is open by then. `NewsRefresh` also
      // makes a mounted `AccountBinding` reload its list.
      onSuccess: () => {
        void fetchUserInfo();
        emit('NewsRefresh');
      },
    });
  return (
    <AccountPage
      heading="绑定手机号"
      subtitle="使用本功能前，请先通过手机号验证"
      footer={<AgreementLine agreement={agreement} label="我已同意" separator="，" />}
    >
      <PhoneFields value={form} onChange={setForm} />
      <SubmitButton title="完成" disabled={!filledIn(form) || !agreement.ticked} onPress={bind} />
    </AccountPage>
  );
}
