import { colors } from '@/base/theme';
import { go } from '@/shell/go';
import { AccountPage } from '../parts/AccountPage';
import { AgreementLine, useAgreement } from '../parts/Agreement';
import { Field, FieldLink, PasswordField, SubmitButton } from '../parts/fields';
import { FULL_LOGIN, signIn } from '../parts/signIn';
import { usePasswordLogin } from './usePasswordLogin';

export default function NewPwdLogin() {
  const { name, password, filledIn, login } = usePasswordLogin();
  const agreement = useAgreement();
  return (
    <AccountPage heading="账号密码登录">
      <Field placeholder="手机号/用户名" maxLength={18} {...name} />
      <PasswordField placeholder="密码" {...password} />
      <FieldLink link="忘记密码" onPress={() => go.open('NewFindPwd')} />
      <SubmitButton
        color={colors.deepBlue}
        title="同意协议并登录"
        disabled={!filledIn || !agreement.ticked}
        onPress={() => login(signIn(FULL_LOGIN))}
      />
      <AgreementLine agreement={agreement} />
    </AccountPage>
  );
}
