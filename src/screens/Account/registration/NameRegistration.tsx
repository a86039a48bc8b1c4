/*
 * Registers an account in up to three steps: the fields are checked locally, the server checks the
 * name, and the registration is sent. When the route's parameters mark a cash task, the task
 * agreement opens before the last step and its confirmation triggers the registration. The form
 * and the agreement share one submit, so the button also shows the dialog's loading as busy.
 */
import { useRef, useState } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { getLoginNoVerificat, postLoginNoRegister } from '@/services/login';
import { toast } from '@/shell/feedback';
import type { Routes } from '@/shell/routes';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { Field, PasswordField, SubmitButton } from '../parts/fields';
import { loginNameProblem, registrationPasswordProblem } from '../parts/rules';
import { signIn } from '../parts/signIn';
import { UNKNOWN_OUTCOMES } from '../parts/unknownOutcomes';
import { useNewPassword } from '../parts/useNewPassword';
import { type TaskAgreementHandle, TaskAgreement } from './TaskAgreement';

interface Props {
  params: Routes['NewAccountRegister'];
  /** Of the two password fields. */
  placeholders: [first: string, second: string];
  /**
   * Limits typing only; the password rule checks the length again on submission.
   */
  maxPasswordLength?: number;
  autoFocus?: boolean;
}

/** Registration by name and password. */
export function NameRegistration({ params, placeholders, maxPasswordLength, autoFocus }: Props) {
  // The cash type only steers this screen, so it is separated from the codes that go to the
  // server.
  const { xianjinType, ...codes } = params;
  const [loginNo, setLoginNo] = useState('');
  const entry = useNewPassword(registrationPasswordProblem);
  const submit = useSubmit();
  const task = useRef<TaskAgreementHandle>(null);

  // Called without an id when no agreement is needed, or with the id of the confirmed one. The
  // check before it discards the digest, so validate runs again here to obtain it.
  const register = (taskProtocolId: Code = '') => {
    const password = entry.validate();
    if (!password) return;
    // Order matters: the parameters override the empty defaults, and the confirmed id overrides
    // both. With { taskCode: "T1", xianjinType: 1 } the body has taskCode "T1", an empty
    // invitationCode and no xianjinType.
    const body = { invitationCode: '', taskCode: '', registerProtocolId: '', ...codes, taskProtocolId };
    return submit(() => postLoginNoRegister({ ...body, loginNo, password }), {
      ...signIn({ done: '注册成功' }),
      failed: UNKNOWN_OUTCOMES.registration,
      spinner: true,
    });
  };
  const check = () => {
    const problem = loginNameProblem(loginNo);
    if (problem) return toast(problem);
    if (!entry.validate()) return;
    // The name is checked before the agreement, so nobody listens to the recording for a name the
    // server refuses.
    return submit(() => getLoginNoVerificat(loginNo), {
      onSuccessIfMounted: () => (sameCode(xianjinType, 1) ? task.current?.open() : void register()),
    });
  };
  return (
    <AccountPage
      heading="账号注册"
      subtitle="设定后，可通过账号登录方式登录"
      dialogs={<TaskAgreement ref={task} submit={submit} onConfirm={(id) => void register(id)} />}
    >
      <Field
        autoFocus={autoFocus}
        placeholder="账号（6-12位字母数字组合）"
        value={loginNo}
        onChangeText={setLoginNo}
      />
      <PasswordField placeholder={placeholders[0]} maxLength={maxPasswordLength} {...entry.first} />
      <PasswordField placeholder={placeholders[1]} maxLength={maxPasswordLength} {...entry.second} />
      <SubmitButton
        title="提交"
        disabled={!loginNo || !entry.filledIn}
        busy={submit.busy}
        onPress={() => void check()}
      />
    </AccountPage>
  );
}
