/*
 * Registers by phone, or checks the entered codes and hands them to a registration by name. With
 * phone and SMS code present, the server is first asked about the cash type, which decides whether
 * the task agreement comes before the registration. Without them, the codes are verified and
 * travel on as route parameters together with the cash type and the agreement's id. One submit
 * serves all of these calls and the dialog, so they share the button's busy state.
 */
import { useRef, useState } from 'react';
import { type Code, sameCode } from '@/base/codes';
import { getInvitationCodeVerificat, getIsCashUser, postPhoneRegister } from '@/services/login';
import { go } from '@/shell/go';
import { dataOrThrow } from '@/shell/pageOf';
import { useSubmit } from '@/shell/useSubmit';
import { AccountPage } from '../parts/AccountPage';
import { AgreementLine, useAgreement } from '../parts/Agreement';
import { EMPTY_FORM, Field, filledIn, PhoneAndBoxes, PhoneFields, SubmitButton } from '../parts/fields';
import { signIn } from '../parts/signIn';
import { UNKNOWN_OUTCOMES } from '../parts/unknownOutcomes';
import { type TaskAgreementHandle, TaskAgreement } from './TaskAgreement';

interface Props {
  button: string;
  /** The older screen, which also takes an invitation code. */
  withInvitation?: boolean;
  /** The route that opens when a code is entered without a phone number. */
  nameRoute: 'AccountRegister' | 'NewAccountRegister';
}

/** Registration by phone number. */
export function PhoneRegistration({ button, withInvitation, nameRoute }: Props) {
  const [form, setForm] = useState(EMPTY_FORM);
  const [taskCode, setTaskCode] = useState('');
  const [invitationCode, setInvitationCode] = useState('');
  const agreement = useAgreement();
  const submit = useSubmit();
  const task = useRef<TaskAgreementHandle>(null);
  const { phone, code: verifyCode } = form;

  // Runs directly for type 0, or from the dialog with the id of the confirmed agreement. Success
  // signs the user in and closes the login pages.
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
      { ...signIn({ done: '注册成功' }), failed: UNKNOWN_OUTCOMES.registration },
    );

  // Merges two checks into one answer: the result is that of the invitation check, but its data is
  // replaced by the cash type, which onSuccessIfMounted then receives. Without a task code the
  // first request is skipped and the type is "0".
  const checkCodes = async () => {
    const xianjinType = taskCode ? await dataOrThrow(getIsCashUser(phone, taskCode)) : '0';
    return { ...(await getInvitationCodeVerificat(invitationCode)), data: xianjinType };
  };
  // Both phone and SMS code are needed for the first branch; a phone alone falls through to the
  // codes.
  const register = () => {
    if (phone && verifyCode) {
      // Any type other than 0 opens the agreement, and registerPhone then waits for its
      // confirmation.
      return submit(() => getIsCashUser(phone, taskCode), {
        onSuccessIfMounted: (cash) => (sameCode(cash, 0) ? void registerPhone() : task.current?.open()),
      });
    }
    return submit(checkCodes, {
      spinner: taskCode !== '',
      // The next screen repeats the decision: type 1 makes it show the task agreement before
      // registering.
      onSuccessIfMounted: (xianjinType) =>
        go.open(nameRoute, { xianjinType, invitationCode, taskCode, registerProtocolId: agreement.id }),
    });
  };

  // The agreement must be ticked in either case. After that, a task code of "T1" alone is enough,
  // because the name route needs no phone.
  const ready = agreement.ticked && (filledIn(form) || Boolean(taskCode || invitationCode));
  return (
    <AccountPage
      heading="手机号注册"
      footer={
        withInvitation ? (
          <AgreementLine agreement={agreement} label="我已同意" privacy={false} />
        ) : (
          <AgreementLine agreement={agreement} label="我已阅读并同意" separator="，" />
        )
      }
      dialogs={<TaskAgreement ref={task} submit={submit} onConfirm={(id) => void registerPhone(id)} />}
    >
      {withInvitation ? (
        <>
          <PhoneAndBoxes value={form} onChange={setForm} />
          <Field placeholder="邀请码（非必填）" value={invitationCode} onChangeText={setInvitationCode} />
        </>
      ) : (
        <PhoneFields value={form} onChange={setForm} />
      )}
      <Field placeholder="任务激活码（非必填）" value={taskCode} onChangeText={setTaskCode} />
      <SubmitButton title={button} disabled={!ready} busy={submit.busy} onPress={() => void register()} />
    </AccountPage>
  );
}
