/*
 * Collects a password of fixed length and passes it to `onSubmit` when the button is pressed.
 * Setting, confirming and closing all use it with their own texts and handlers.
 */
import { type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { CodeInput } from '@/components/forms/CodeInput';
import { Screen } from '@/components/Screen';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';

const LENGTH = 6;

interface Props {
  heading: string;
  hint?: string;
  button: string;
  busy?: boolean;
  /**
   * Gets the digits as typed. The callers make the digest before anything is sent.
   */
  onSubmit: (password: string) => void;
  /** Below the button. */
  children?: ReactNode;
}

/** A page that asks for the six digits of the guardian password. */
export function PasswordStep({ heading, hint, button, busy, onSubmit, children }: Props) {
  // Kept here and not cleared after a submit. A caller that needs an empty field must change the
  // `key`, as `JuvenilePwd` does between its two steps.
  const [password, setPassword] = useState('');
  // Checks the length alone and relies on `CodeInput` for the kind of characters.
  const isComplete = password.length === LENGTH;
  // `handled` lets the first tap reach the button while the keyboard is open, instead of just
  // closing the keyboard.
  return (
    <Screen>
      <ScrollView keyboardShouldPersistTaps="handled">
        <Text role="heading" style={styles.heading}>
          {heading}
        </Text>
        {hint && <Text style={styles.hint}>{hint}</Text>}
        <CodeInput maxLength={LENGTH} style={styles.code} onChange={setPassword} />
        <Button
          title={button}
          size="large"
          disabled={!isComplete}
          busy={busy}
          style={styles.button}
          onPress={() => onSubmit(password)}
        />
        {children}
      </ScrollView>
    </Screen>
  );
}

const styles = StyleSheet.create({
  heading: { ...Theme.Semibold, marginTop: 36, fontSize: 22, textAlign: 'center', color: colors.title },
  hint: { marginTop: 10, textAlign: 'center', color: colors.secondary },
  code: { marginVertical: 40 },
  button: { marginHorizontal: 20 },
});
