import { useRef } from 'react';
import { digest } from '@/base/digest';
import type { Answer } from '@/services/request';
import { postAddPwd } from '@/services/user';
import { UNEXPECTED_ANSWER } from '@/shell/failureText';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { fetchUserInfo, upIsPaymentPwd, user } from '@/shell/user';
import { type SubmitOptions, useSubmit } from '@/shell/useSubmit';
import { PayModal, SetPwdModal } from './dialogs';

interface AskOptions<Data> extends SubmitOptions<Data> {
  /** Follows the refusal's toast. */
  onRefused?: (answer: Answer<Data>) => void;
  /** Whether the user has a payment password; by default the user record says. */
  hasPassword?: boolean;
  /** A refusal leaves the typed digits in the dialog. */
  keepDigits?: boolean;
}

function recoverPassword() {
  if (user('phoneNo')) go.open('SafetyInspection', { type: 'paymentPwd' });
  else toast('请联系工作人员找回密码');
}

/** Guards a payment with the payment password. Render `dialogs` last in the screen. */
export function usePaymentPassword({ onPasswordSet }: { onPasswordSet?: () => void } = {}) {
  const payModal = useRef<Dialog>(null);
  const setModal = useRef<Dialog>(null);
  const guarded = useRef<(digits: string) => Promise<'refused' | undefined>>(undefined);
  const submit = useSubmit();

  const close = () => {
    guarded.current = undefined;
    payModal.current?.dismiss();
  };

  /**
   * Asks for the password and sends its digest; a refusal lets the user try again.
   * A user without a password sets one instead, and then has to start the payment again.
   */
  const ask = <Data,>(
    send: (paymentPwd: string) => Promise<Answer<Data>>,
    options: AskOptions<Data> = {},
  ) => {
    if (!(options.hasPassword ?? user('isPaymentPwd') !== '0')) return setModal.current?.show();
    guarded.current = async (digits) => {
      let outcome: 'refused' | undefined;
      await submit(() => send(digest(digits)), {
        spinner: true,
        ...options,
        onSuccess: (data) => {
          close();
          options.onSuccess?.(data);
        },
        onRefused: (answer) => {
          if (!options.keepDigits) outcome = 'refused';
          toast(options.refused ?? (answer.message || UNEXPECTED_ANSWER));
          options.onRefused?.(answer);
        },
        // The server may have paid: a filled-in dialog would invite a repeat.
        onUnknownOutcome: () => {
          close();
          options.onUnknownOutcome?.();
        },
      });
      return outcome;
    };
    payModal.current?.show();
  };

  const savePassword = (digits: string) =>
    submit(() => postAddPwd({ paymentPwd: digest(digits) }), {
      done: '设置成功',
      onSuccess: () => {
        upIsPaymentPwd('1');
        onPasswordSet?.();
      },
      // If it was saved after all, the server refuses to set another.
      onUnknownOutcome: fetchUserInfo,
    });

  return {
    ask,
    /** Opens the dialog for a first password, without a payment. */
    setFirst: () => setModal.current?.show(),
    dialogs: (
      <>
        <SetPwdModal ref={setModal} successBtn={savePassword} warnBtn={() => toast('两次输入密码不一致')} />
        <PayModal ref={payModal} payBtn={(digits) => guarded.current?.(digits)} forgetPwd={recoverPassword} />
      </>
    ),
  };
}
