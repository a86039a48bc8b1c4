/*
 * Has a new password typed twice before handing it over. `first` holds the first entry, and its
 * being filled is what marks the second round; `entry` mirrors the digits in the boxes.
 * `DoneButton` calls `next` only for a complete entry, so `first` is never set to an empty one.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useEvent } from '@/base/events';
import { colors } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { DoneButton, PASSWORD_LENGTH, PasswordCard } from './PasswordCard';
import { PasswordInput } from './PasswordInput';

export interface SetPasswordProps {
  /** Gets the six digits once they were typed twice. */
  successBtn: (digits: string) => void;
  /** The two entries differ. */
  warnBtn: () => void;
}

export default function SetPassword({ successBtn, warnBtn, dismiss }: SetPasswordProps & Shown) {
  const [first, setFirst] = useState('');
  const [entry, setEntry] = useState('');
  // `PasswordInput` handles the same event but can only empty its own digits and `entry`. Clearing
  // `first` also leads back to the first round.
  useEvent('loginEnded', () => setFirst(''));
  const next = () => {
    if (!first) {
      setFirst(entry);
      // The changed `key` mounts an empty field, which doesn't report its emptiness through
      // `onChange`. Without this line the button would stay active, and a second tap would confirm
      // the first entry against itself.
      setEntry('');
    } else if (entry === first) {
      successBtn(entry);
      dismiss();
    } else warnBtn();
  };
  return (
    <PasswordCard title="设置密码" dismiss={dismiss}>
      <Text style={styles.reason}>为保障您的财产安全,请先设置支付密码</Text>
      <Text style={styles.step}>{first && '请再次填写确认'}</Text>
      <PasswordInput
        key={first ? 'repeat' : 'first'}
        maxLength={PASSWORD_LENGTH}
        style={styles.boxes}
        onChange={setEntry}
      />
      <DoneButton entry={entry} onDone={next} />
    </PasswordCard>
  );
}

const styles = StyleSheet.create({
  reason: { marginTop: -8, fontSize: 13, color: colors.secondary },
  step: { height: 32, fontSize: 13, lineHeight: 32, color: colors.blue },
  boxes: { marginBottom: 16 },
});
