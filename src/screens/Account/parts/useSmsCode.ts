import { useState } from 'react';
import { getSendPhoneVerifyCode } from '@/services/login';
import { toast } from '@/shell/feedback';
import { useCountdown } from '@/shell/useNow';
import { useSubmit } from '@/shell/useSubmit';
import { phoneProblem } from './rules';

const LOCK = 60_000;

export interface SmsOptions {
  /** Said of every phone that isn't complete. */
  incomplete?: string;
  /** Covers the app meanwhile. */
  spinner?: boolean;
  sent?: () => void;
}

/** Sends a code to a phone; for a minute after that no other one can be asked for. */
export function useSmsCode(phone: string, { incomplete, spinner, sent }: SmsOptions = {}) {
  const [until, setUntil] = useState(0);
  const left = useCountdown(until);
  const submit = useSubmit();

  const send = () => {
    const problem = phoneProblem(phone);
    if (problem) toast(incomplete ?? problem);
    else if (!left) {
      void submit(() => getSendPhoneVerifyCode(phone), {
        spinner,
        done: '验证码发送成功',
        then: () => {
          setUntil(Date.now() + LOCK);
          sent?.();
        },
      });
    }
  };
  return { left, send };
}
