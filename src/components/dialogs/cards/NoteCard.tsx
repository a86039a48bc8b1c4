/*
 * Shows a fixed note above one button. The button runs the optional `onPress` and then closes the
 * card, while the card's own `close` handler dismisses it without calling `onPress`.
 */
import { StyleSheet } from 'react-native';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { Card, CardButton } from './Card';

interface Props extends Shown<[content?: string]> {
  note: string;
  button: string;
  onPress?: () => void;
}

export default function NoteCard({ note, button, onPress, dismiss }: Props) {
  const press = () => {
    // If the callback throws, `dismiss` isn't reached and the card stays open.
    onPress?.();
    dismiss();
  };
  return (
    <Card close={dismiss} style={styles.card}>
      <Text style={styles.note}>{note}</Text>
      <CardButton label={button} onPress={press} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { width: 281, gap: 24, paddingVertical: 28, paddingHorizontal: 24 },
  note: { fontSize: 15, lineHeight: 24, textAlign: 'center' },
});
