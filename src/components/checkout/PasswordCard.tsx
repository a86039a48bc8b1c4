/*
 * Supplies what the password dialogs have in common: the card with title and close icon, the link
 * for a forgotten password, the confirm button and the password length. The dialogs keep the typed
 * digits themselves and pass them to `DoneButton` as `entry`.
 */
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { colors, Theme } from '@/base/theme';
import { Card } from '@/components/dialogs/cards/Card';
import { CloseIcon } from '@/components/dialogs/CloseIcon';
import { Button } from '@/shell/Button';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

/**
 * Sets both the number of boxes and the length that `DoneButton` waits for. If the two differed, a
 * full row of boxes might not activate the button.
 */
export const PASSWORD_LENGTH = 6;

interface Props {
  title: string;
  dismiss: () => void;
  children: ReactNode;
}

/** The frame of the password dialogs. */
export const PasswordCard = ({ title, dismiss, children }: Props) => (
  <Card style={styles.card}>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
    <CloseIcon onPress={dismiss} />
  </Card>
);

export const ForgotLink = ({ onPress }: { onPress?: () => void }) => (
  <Touch style={styles.link} onPress={onPress}>
    <Text style={styles.linkText}>忘记密码？</Text>
  </Touch>
);

/** Active only while the entry is complete. */
export function DoneButton({ entry, onDone }: { entry: string; onDone: () => void }) {
  // Five digits give false: the button is then dimmed to 0.6 and gets no `onPress`, so `onDone`
  // can rely on a complete entry.
  const isComplete = entry.length === PASSWORD_LENGTH;
  return (
    <Button
      title="完成"
      style={[styles.done, !isComplete && styles.inactive]}
      onPress={isComplete ? onDone : undefined}
    />
  );
}

const styles = StyleSheet.create({
  card: { width: 300, paddingHorizontal: 23, paddingVertical: 24 },
  title: { ...Theme.Semibold, marginBottom: 20, fontSize: 17, color: colors.title },
  link: { alignSelf: 'flex-end', paddingVertical: 12 },
  linkText: { fontSize: 13, color: colors.blue },
  done: { alignSelf: 'stretch', marginTop: 8 },
  inactive: { opacity: 0.6 },
});
