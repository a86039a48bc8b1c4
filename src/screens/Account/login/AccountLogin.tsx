import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { sameCode } from '@/base/codes';
import { BindModal } from '@/components/dialogs/notices/notices';
import { toast } from '@/shell/feedback';
import { go, useParams } from '@/shell/go';
import type { Dialog } from '@/shell/Overlay';
import { AccountPage } from '../parts/AccountPage';
import { AgreementLine, useAgreement } from '../parts/Agreement';
import { Field, FieldLink, PasswordField, SubmitButton } from '../parts/fields';
import { leaveLoginPages, signIn } from '../parts/signIn';
import { usePasswordLogin } from './usePasswordLogin';

/** The older login, which warns users who have no phone bound. */
export default function AccountLogin() {
  const { type } = useParams<'AccountLogin'>();
  const warning = useRef<Dialog>(null);
  const { name, password, filledIn, login } = usePasswordLogin();
  const confirm = () => {
    login({
      ...signIn({}),
      onSuccessIfMounted: ({ isActivate }) => {
        if (sameCode(isActivate, 0)) return warning.current?.show();
        leaveLoginPages();
        toast('登录成功');
      },
    });
  };
  const agreement = useAgreement(true);
  return (
    <AccountPage
      heading="账号密码"
      footer={
        <AgreementLine
          agreement={agreement}
          label="我已同意"
          link="《Quorilex教育用户协议》"
          privacy={false}
        />
      }
      dialogs={<BindModal ref={warning} onClose={leaveLoginPages} />}
    >
      <Field autoFocus placeholder="请输入账号" {...name} />
      <PasswordField placeholder="请输入密码" {...password} />
      <SubmitButton title="确认登录" disabled={!filledIn || !agreement.ticked} onPress={confirm} />
      <View style={styles.links}>
        <FieldLink link="忘记密码？" onPress={() => go.open('ForgetPwd')} />
        <FieldLink
          link="使用短信登录"
          onPress={() => (type === 'login' ? go.open('PhoneLogin', { type }) : go.back())}
        />
      </View>
    </AccountPage>
  );
}

const styles = StyleSheet.create({ links: { flexDirection: 'row', justifyContent: 'space-between' } });
