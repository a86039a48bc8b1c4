import { useState } from 'react';
import { digest } from '@/base/digest';
import { postAddJuvenilePwd } from '@/services/user';
import { toast } from '@/shell/feedback';
import { go } from '@/shell/go';
import { fetchUserInfo, updateiIsJuvenile } from '@/shell/user';
import { useSubmit } from '@/shell/useSubmit';
import { PasswordStep } from './parts/PasswordStep';

/** Sets the guardian password, typed twice, and so switches teen mode on. */
export default function JuvenilePwd() {
  const [first, setFirst] = useState('');
  const submit = useSubmit();

  const confirm = (second: string) => {
    if (second !== first) return toast('两次输入的密码不一致');
    void submit(() => postAddJuvenilePwd({ isJuvenile: 1, juvenilePwd: digest(first) }), {
      // Even if the guardian has left: the mode is on, and no other screen may stay.
      onSuccess: () => {
        updateiIsJuvenile('1');
        void fetchUserInfo();
        go.resetTo('Pattern');
      },
      onUnknownOutcome: () => void fetchUserInfo(),
    });
  };

  return (
    <PasswordStep
      key={first ? 'confirm' : 'set'}
      heading="启用青少年模式"
      hint={first ? '再次确认密码' : '需先设置监护密码'}
      button="下一步"
      busy={submit.busy}
      onSubmit={first ? confirm : setFirst}
    />
  );
}
