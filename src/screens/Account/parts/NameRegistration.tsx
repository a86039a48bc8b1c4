import { useRef, useState } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { getLoginNoVerificat, postLoginNoRegister } from '@/services/login';
import { toast } from '@/shell/feedback';
import type { Routes } from '@/shell/routes';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from './AccountPage';
import { Field, PasswordField, SubmitButton } from './fields';
import { loginNameProblem } from './rules';
import { finishSignIn } from './signIn';
import { type Gate, TaskAgreement } from './TaskAgreement';
import { useNewPassword } from './useNewPassword';

interface Props {
  /** What the page before has gathered. */
  given: Routes['NewAccountRegister'];
  /** In the two password fields. */
  placeholders: [first: string, second: string];
}

/** Registers by a name and a password. */
export function NameRegistration({ given: { xianjinType, ...codes }, placeholders }: Props) {
  const [loginNo, setLoginNo] = useState('');
  const entry = useNewPassword();
  const submit = useSubmit();
  const task = useRef<Gate>(null);

  const register = (taskProtocolId: Code = '') => {
    const password = entry.sound();
    if (!password) return;
    const body = { invitationCode: '', taskCode: '', registerProtocolId: '', ...codes, taskProtocolId };
    return submit(() => postLoginNoRegister({ ...body, loginNo, password }), {
      spinner: true,
      then: (record) => finishSignIn(record, { identity: 'person', done: '注册成功' }),
    });
  };
  const check = () => {
    const problem = loginNameProblem(loginNo);
    if (problem) return toast(problem);
    if (!entry.sound()) return;
    return submit(() => getLoginNoVerificat(loginNo), {
      spinner: true,
      then: () => (sameCode(xianjinType, 1) ? task.current?.open() : void register()),
    });
  };
  return (
    <AccountPage
      heading="账号注册"
      line="设定后，可通过账号登录方式登录"
      dialogs={<TaskAgreement ref={task} onConfirm={(id) => void register(id)} />}
    >
      <Field autoFocus placeholder="账号（6-12位字母数字组合）" value={loginNo} onChangeText={setLoginNo} />
      <PasswordField placeholder={placeholders[0]} {...entry.first} />
      <PasswordField placeholder={placeholders[1]} {...entry.second} />
      <SubmitButton title="提交" ready={loginNo !== '' && entry.filledIn} onPress={() => void check()} />
    </AccountPage>
  );
}
