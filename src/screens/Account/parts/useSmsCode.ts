import { useState } from 'react';
import { getSendPhoneVerifyCode } from '@/services/login';
import { toast } from '@/shell/feedback';
import { useCountdown } from '@/shell/useNow';
import { useSubmit } from '@/shell/useSubmit';
import { phoneProblem } from './rules';

const RESEND_DELAY = 60_000;

export interface SmsOptions {
  /** Replaces both messages about an empty or incomplete number. */
  incomplete?: string;
  /** Hides the keyboard and shows the blocking spinner during the request. */
  spinner?: boolean;
  onSent?: () => void;
}

/** Sends a code to a phone; the next one can be requested a minute later. */
export function useSmsCode(phone: string, { incomplete, spinner, onSent }: SmsOptions = {}) {
  const [until, setUntil] = useState(0);
  const left = useCountdown(until);
  const submit = useSubmit();

  const send = () => {
    const problem = phoneProblem(phone);
    if (problem) toast(incomplete ?? problem);
    else if (!left) {
      void submit(() => getSendPhoneVerifyCode(phone), {
        spinner,
        keepKeyboard: !spinner,
        done: '验证码发送成功',
        onSuccessIfMounted: () => {
          setUntil(Date.now() + RESEND_DELAY);
          onSent?.();
        },
      });
    }
  };
  return { left, busy: submit.busy, send };
}
