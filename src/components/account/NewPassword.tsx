/*
 * Holds two password entries and passes on one digest once they have no problem. The check can be
 * replaced through `problem`; the parent never gets the plain password from `onSubmit`, only its
 * digest.
 */
import { useState } from 'react';
import type { TextInputProps } from 'react-native';
import { digest } from '../../base/digest';
import { toast } from '../../shell/feedback';
import { PasswordField, SubmitButton } from './fields';
import { passwordProblem } from './rules';

interface Props {
  placeholders: [first: string, again: string];
  /** What is wrong with the two entries. */
  problem?: (password: string, again: string) => string | undefined;
  /**
   * Goes to both fields and is spread last, so a `value` or `onChangeText` in it would replace the
   * component's own and break the entry.
   */
  input?: TextInputProps;
  /** Gets the digest of a sound password. */
  onSubmit: (password: string) => void;
}

/** A new password, typed twice. */
export function NewPassword({
  placeholders: [first, second],
  problem = passwordProblem,
  input,
  onSubmit,
}: Props) {
  const [password, setPassword] = useState('');
  const [again, setAgain] = useState('');
  const submit = () => {
    // `problem` gets the plain entries, because length and characters can't be judged from a
    // digest. Anything it returns that isn't empty is shown and stops the submission, with both
    // entries kept for correction.
    const wrong = problem(password, again);
    if (wrong) toast(wrong);
    else onSubmit(digest(password));
  };
  return (
    <>
      <PasswordField placeholder={first} value={password} onChangeText={setPassword} {...input} />
      <PasswordField placeholder={second} value={again} onChangeText={setAgain} {...input} />
      <SubmitButton title="提交" ready={Boolean(password && again)} onPress={submit} />
    </>
  );
}
