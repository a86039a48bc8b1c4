/*
 * Logs in with a phone number or user name and a password. The button is ready when both are typed
 * and the agreement is ticked; `login` then posts them and gives the record to `signIn`. Links and
 * agreement sit on the same page, so a forgotten password can be reset from here.
 */
import { useState } from 'react';
import { AccountPage } from '../../components/account/AccountPage';
import { AgreementLine, useAgreement } from '../../components/account/Agreement';
import { Field, FieldLink, PasswordField, SubmitButton } from '../../components/account/fields';
import { signIn } from '../../components/account/signIn';
import { digest } from '../../base/digest';
import { postPhoneAndPwd } from '../../services/login';
import { go } from '../../shell/go';
import { useSubmit } from '../../shell/useSubmit';

export default function NewPwdLogin() {
  const [loginNo, setLoginNo] = useState('');
  const [password, setPassword] = useState('');
  const agreement = useAgreement();
  const submit = useSubmit();
  // The password is kept as typed in the state and digested only for the request, in the same way
  // as when `NewFindPwd` sets it.
  const login = () =>
    submit(() => postPhoneAndPwd({ loginNo, password: digest(password) }), {
      spinner: true,
      then: (record) => signIn(record),
    });
  return (
    <AccountPage heading="账号密码登录">
      <Field placeholder="手机号/用户名" maxLength={18} value={loginNo} onChangeText={setLoginNo} />
      <PasswordField placeholder="密码" value={password} onChangeText={setPassword} />
      <FieldLink link="忘记密码" onPress={() => go.push('NewFindPwd')} />
      <SubmitButton
        title="同意协议并登录"
        ready={Boolean(loginNo && password) && agreement.ticked}
        onPress={login}
      />
      <AgreementLine agreement={agreement} />
    </AccountPage>
  );
}
