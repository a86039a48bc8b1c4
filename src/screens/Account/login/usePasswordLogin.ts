import { useState } from 'react';
import { digest } from '@/base/digest';
import type { UserRecord } from '@/base/session';
import { postPhoneAndPwd } from '@/services/login';
import { type SubmitOptions, useSubmit } from '@/shell/useSubmit';

/** The fields and the action of a login by name and password. */
export function usePasswordLogin() {
  const [loginNo, setLoginNo] = useState('');
  const [password, setPassword] = useState('');
  const submit = useSubmit();
  return {
    name: { value: loginNo, onChangeText: setLoginNo, autoComplete: 'username' } as const,
    password: {
      value: password,
      onChangeText: setPassword,
      autoComplete: 'current-password',
    } as const,
    filledIn: Boolean(loginNo && password),
    login: (options: SubmitOptions<UserRecord>) =>
      void submit(() => postPhoneAndPwd({ loginNo, password: digest(password) }), {
        ...options,
        spinner: true,
      }),
  };
}
