import { useState } from 'react';
import { digest } from '../../base/digest';
import { AccountPage } from '../../components/account/AccountPage';
import { AgreementLine, useAgreement } from '../../components/account/Agreement';
import { Field, FieldLink, PasswordField, SubmitButton } from '../../components/account/fields';
import { signIn } from '../../components/account/signIn';
import { postPhoneAndPwd } from '../../services/login';
import { go } from '../../shell/go';
import { useSubmit } from '../../shell/useSubmit';

export default function AccountLogin() {
  const [loginNo, setLoginNo] = useState('');
  const [password, setPassword] = useState('');
  const agreement = useAgreement();
  const submit = useSubmit();
  const login = () =>
    submit(() => postPhoneAndPwd({ loginNo, password: digest(password) }), {
      spinner: true,
      then: (record) => signIn(record),
    });
  return (
    <AccountPage
      heading="账号密码"
      foot={
        <AgreementLine
          agreement={agreement}
          words="我已同意"
          link="《Quorilex教育用户协议》"
          privacy={false}
        />
      }
    >
      <Field autoFocus placeholder="请输入账号" value={loginNo} onChangeText={setLoginNo} />
      <PasswordField placeholder="请输入密码" value={password} onChangeText={setPassword} />
      <SubmitButton
        title="确认登录"
        ready={Boolean(loginNo && password) && agreement.ticked}
        onPress={() => void login()}
      />
      <FieldLink link="忘记密码？" onPress={() => go.push('ForgetPwd')} />
      <FieldLink link="使用短信登录" onPress={() => go.open('NewPhoneLogin')} />
    </AccountPage>
  );
}
