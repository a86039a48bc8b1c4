/*
 * Asks for a code in a card with one text field and hands it to the caller. The typed text is kept
 * in state that starts empty, and the button stays disabled while it is empty, so `successBtn`
 * never gets an empty string. Closing the card dismisses the dialog without reporting anything.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { Card, CardButton } from '../cards/Card';

interface Props extends Shown {
  title: string;
  placeholder: string;
  /** A narrower card with centred input. */
  small?: boolean;
  /** Gets the code as it was typed. */
  successBtn: (code: string) => void;
}

export default function CodeEntry({ title, placeholder, small, successBtn, dismiss }: Props) {
  const [code, setCode] = useState('');
  // Nothing is trimmed, so " a1 " arrives with its spaces. The dialog closes as soon as
  // `successBtn` returns; its result is not looked at.
  const finish = () => {
    successBtn(code);
    dismiss();
  };
  return (
    <View style={styles.container}>
      <Card close={dismiss} style={[styles.card, small && styles.small]}>
        <Text style={styles.title}>{title}</Text>
        <TextInput
          aria-label={title}
          placeholder={placeholder}
          returnKeyType={small ? undefined : 'done'}
          style={[styles.field, small && styles.centred]}
          value={code}
          onChangeText={setCode}
        />
        <CardButton label="完成" disabled={!code} onPress={finish} />
      </Card>
    </View>
  );
}

/**
 * `small` follows `card` in the style array, so its width of 280 replaces 304.
 */
const styles = StyleSheet.create({
  container: { ...layout.fill, justifyContent: 'center' },
  card: { width: 304, gap: 20, padding: 24 },
  small: { width: 280 },
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  field: {
    alignSelf: 'stretch',
    height: 44,
    padding: 15,
    paddingVertical: 0,
    borderRadius: 6,
    fontSize: 15,
    backgroundColor: colors.ground,
  },
  centred: { textAlign: 'center' },
});
