import { useState } from 'react';
import { digest } from '@/base/digest';
import { toast } from '@/shell/feedback';
import { passwordProblem } from './rules';

/** The two fields of a new password. */
export function useNewPassword(problem: typeof passwordProblem = passwordProblem) {
  const [password, setPassword] = useState('');
  const [again, setAgain] = useState('');
  return {
    first: { value: password, onChangeText: setPassword },
    second: { value: again, onChangeText: setAgain },
    filledIn: Boolean(password && again),
    /** What may leave the phone of a sound password; of any other one it tells what is wrong. */
    sound() {
      const wrong = problem(password, again);
      if (!wrong) return digest(password);
      toast(wrong);
    },
  };
}
