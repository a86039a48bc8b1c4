import { useState } from 'react';
import type { Shown } from '@/shell/Overlay';
import { DoneButton, ForgotLink, PASSWORD_LENGTH, PasswordCard } from './PasswordCard';
import { PasswordInput } from './PasswordInput';

export interface EnterPasswordProps {
  /** Gets the six digits. If it resolves to "refused", the boxes are emptied for another try. */
  payBtn: (digits: string) => Promise<'refused' | undefined> | void;
  forgetPwd: () => void;
}

export default function EnterPassword({ payBtn, forgetPwd, dismiss }: EnterPasswordProps & Shown) {
  const [entry, setEntry] = useState('');
  const [attempt, setAttempt] = useState(1);
  const pay = async () => {
    if ((await payBtn(entry)) !== 'refused') return;
    setEntry('');
    // A new field is empty and brings the keyboard back.
    setAttempt(attempt + 1);
  };
  return (
    <PasswordCard title="请输入支付密码" dismiss={dismiss}>
      <PasswordInput key={attempt} maxLength={PASSWORD_LENGTH} onChange={setEntry} />
      <ForgotLink onPress={forgetPwd} />
      <DoneButton entry={entry} onDone={pay} />
    </PasswordCard>
  );
}
