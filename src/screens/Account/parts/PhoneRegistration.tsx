import { useRef, useState } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { getInvitationCodeVerificat, getIsCashUser, postPhoneRegister } from '@/services/login';
import { go } from '@/shell/go';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from './AccountPage';
import { AgreementLine, useAgreement } from './Agreement';
import { Field, filledIn, NO_PHONE, PhoneAndBoxes, PhoneFields, SubmitButton } from './fields';
import { finishSignIn } from './signIn';
import { type Gate, TaskAgreement } from './TaskAgreement';

interface Props {
  button: string;
  /** The older page, which asks for an invitation code too. */
  invited?: boolean;
  /** Where a code without a phone leads: one registers there by name. */
  byName: 'AccountRegister' | 'NewAccountRegister';
}

/** Registers by phone; with a code alone it goes on to a name and a password. */
export function PhoneRegistration({ button, invited, byName }: Props) {
  const [form, setForm] = useState(NO_PHONE);
  const [taskCode, setTaskCode] = useState('');
  const [invitationCode, setInvitationCode] = useState('');
  const agreement = useAgreement();
  const submit = useSubmit();
  const task = useRef<Gate>(null);
  const { phone, code: verifyCode } = form;

  const registerPhone = (taskProtocolId: Code = '') =>
    submit(
      () =>
        postPhoneRegister({
          phone,
          verifyCode,
          invitationCode,
          registerProtocolId: agreement.id,
          taskProtocolId,
          taskCode,
        }),
      {
        spinner: true,
        then: (record) => finishSignIn(record, { identity: 'person', done: '注册成功' }),
      },
    );

  const goOnByName = (xianjinType: Code) =>
    submit(() => getInvitationCodeVerificat(invitationCode), {
      spinner: true,
      then: () =>
        go.open(byName, { xianjinType, invitationCode, taskCode, registerProtocolId: agreement.id }),
    });
  const register = () => {
    if (filledIn(form)) {
      return submit(() => getIsCashUser(phone, taskCode), {
        spinner: true,
        then: (cash) => (sameCode(cash, 0) ? void registerPhone() : task.current?.open()),
      });
    }
    if (!taskCode) return goOnByName('0');
    return submit(() => getIsCashUser(phone, taskCode), {
      spinner: true,
      then: (cash) => void goOnByName(cash),
    });
  };

  const ready = agreement.ticked && (filledIn(form) || Boolean(taskCode || invitationCode));
  return (
    <AccountPage
      heading="手机号注册"
      foot={
        invited ? (
          <AgreementLine agreement={agreement} words="我已同意" privacy={false} />
        ) : (
          <AgreementLine agreement={agreement} words="我已阅读并同意" between="，" />
        )
      }
      dialogs={<TaskAgreement ref={task} onConfirm={(id) => void registerPhone(id)} />}
    >
      {invited ? (
        <>
          <PhoneAndBoxes value={form} onChange={setForm} />
          <Field placeholder="邀请码（非必填）" value={invitationCode} onChangeText={setInvitationCode} />
        </>
      ) : (
        <PhoneFields value={form} onChange={setForm} />
      )}
      <Field placeholder="任务激活码（非必填）" value={taskCode} onChangeText={setTaskCode} />
      <SubmitButton title={button} ready={ready} onPress={() => void register()} />
    </AccountPage>
  );
}
