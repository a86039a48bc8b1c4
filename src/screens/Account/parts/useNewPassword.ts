import { useState } from 'react';
import { digest } from '@/base/digest';
import { toast } from '@/shell/feedback';
import { passwordProblem } from './rules';

/** The two fields of a new password. */
export function useNewPassword(
  problemOf: (password: string, again: string) => string | undefined = passwordProblem,
) {
  const [password, setPassword] = useState('');
  const [again, setAgain] = useState('');
  return {
    first: { value: password, onChangeText: setPassword },
    second: { value: again, onChangeText: setAgain },
    filledIn: Boolean(password && again),
    /** Returns the digest of a valid password; otherwise toasts the problem. */
    validate() {
      const problem = problemOf(password, again);
      if (!problem) return digest(password);
      toast(problem);
    },
  };
}
