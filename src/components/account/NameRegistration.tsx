/*
 * Collects a name and a password typed twice, then registers in up to three steps: local checks, a
 * request about the name, and the registration itself. With one value of `xianjinType`, a task
 * agreement comes between the last two, and confirming it continues the registration. The result
 * goes to `finishSignIn`, so the user doesn't log in separately.
 */
import { useRef, useState } from 'react';
import { type Code, sameCode } from '../../base/codes';
import { digest } from '../../base/digest';
import { getLoginNoVerificat, postLoginNoRegister } from '../../services/login';
import { toast } from '../../shell/feedback';
import type { Routes } from '../../shell/routes';
import { useSubmit } from '../../shell/useSubmit';
import { AccountPage } from './AccountPage';
import { Field, PasswordField, SubmitButton } from './fields';
import { loginNameProblem, passwordProblem } from './rules';
import { finishSignIn } from './signIn';
import { type Gate, TaskAgreement } from './TaskAgreement';

/** Registers by a name and a password, with the codes of the page before. */
export function NameRegistration({ xianjinType, ...codes }: Routes['NewAccountRegister']) {
  const [loginNo, setLoginNo] = useState('');
  const [password, setPassword] = useState('');
  const [again, setAgain] = useState('');
  const submit = useSubmit();
  const task = useRef<Gate>(null);

  const register = (taskProtocolId: Code = '') => {
    // The order of the spread matters: codes from the route replace the empty defaults, while the
    // argument replaces any `taskProtocolId` among them. `xianjinType` was taken out before and
    // isn't sent.
    const body = { invitationCode: '', taskCode: '', registerProtocolId: '', ...codes, taskProtocolId };
    return submit(() => postLoginNoRegister({ ...body, loginNo, password: digest(password) }), {
      spinner: true,
      then: (record) => finishSignIn(record, { identity: 'person', done: '注册成功' }),
    });
  };
  const check = () => {
    // The name is judged first, and the passwords only if it has no problem, so one message is
    // shown at a time.
    const problem = loginNameProblem(loginNo) ?? passwordProblem(password, again);
    if (problem) return toast(problem);
    return submit(() => getLoginNoVerificat(loginNo), {
      spinner: true,
      // For 1, the dialog calls `register` with the id of the agreement once it is confirmed;
      // otherwise registration goes on at once with an empty id.
      then: () => (sameCode(xianjinType, 1) ? task.current?.open() : void register()),
    });
  };
  // The button only needs three filled fields; their format and the match of the passwords are
  // checked on the press.
  return (
    <AccountPage
      heading="账号注册"
      line="设定后，可通过账号登录方式登录"
      dialogs={<TaskAgreement ref={task} onConfirm={(id) => void register(id)} />}
    >
      <Field placeholder="账号（6-12位字母数字组合）" value={loginNo} onChangeText={setLoginNo} />
      <PasswordField placeholder="密码（8-20位字母数字组合）" value={password} onChangeText={setPassword} />
      <PasswordField placeholder="确认密码" value={again} onChangeText={setAgain} />
      <SubmitButton title="提交" ready={Boolean(loginNo && password && again)} onPress={() => void check()} />
    </AccountPage>
  );
}
