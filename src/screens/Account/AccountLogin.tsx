/*
 * Logs in with an account name and a password. `usePasswordLogin` holds both fields, says whether
 * they are filled in and does the login, while this page adds the agreement. The button becomes
 * ready only when the fields are filled in and the agreement is ticked. Two links lead to password
 * recovery and to the login by SMS.
 */
import { AccountPage } from '../../components/account/AccountPage';
import { AgreementLine, useAgreement } from '../../components/account/Agreement';
import { Field, FieldLink, PasswordField, SubmitButton } from '../../components/account/fields';
import { usePasswordLogin } from '../../components/account/usePasswordLogin';
import { go } from '../../shell/go';

export default function AccountLogin() {
  const { name, password, filledIn, login } = usePasswordLogin();
  const agreement = useAgreement();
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
      <Field autoFocus placeholder="请输入账号" {...name} />
      <PasswordField placeholder="请输入密码" {...password} />
      <SubmitButton title="确认登录" ready={filledIn && agreement.ticked} onPress={login} />
      <FieldLink link="忘记密码？" onPress={() => go.push('ForgetPwd')} />
      <FieldLink link="使用短信登录" onPress={() => go.open('NewPhoneLogin')} />
    </AccountPage>
  );
}
