/*
 * Holds the name and password of a login form and submits them together, the password as a digest;
 * the form decides with filledIn when to enable its button.
 */
import { useState } from 'react';
import { digest } from '@/base/digest';
import type { UserRecord } from '@/base/session';
import { postPhoneAndPwd } from '@/services/login';
import { useSubmit } from '@/shell/useSubmit';
import { signIn } from './signIn';

/** The two fields of a login by name and password, and what their button does. */
export function usePasswordLogin(enter: (record: UserRecord) => void = signIn) {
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
    // No format rule runs here: a password such as "abc" is digested and sent, and the server
    // decides.
    login: () =>
      void submit(() => postPhoneAndPwd({ loginNo, password: digest(password) }), {
        spinner: true,
        then: enter,
      }),
  };
}
