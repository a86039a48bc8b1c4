/*
 * Draws a text field with a send button, starting from the draft given to `show`. Sending hands
 * the text and a `close` function to the screen, which decides when, or whether, the bar goes
 * away. `busy` blocks the button only; the text can still be edited while it is being sent.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors, layout } from '@/base/theme';
import { AutoGrowInput } from '@/components/forms/AutoGrowInput';
import { useKeyboardHide } from '@/platform/useKeyboardHide';
import type { Shown } from '@/shell/Overlay';
import { Pressable } from '@/shell/Pressable';
import { Text } from '@/shell/Text';
import { useBottomInset } from '@/shell/useBottomInset';
import { usePresence } from '@/shell/usePresence';

interface Props extends Shown<[hint: string, draft?: string]> {
  onSend: (text: string, close: () => void) => void;
  onKeyboardHide?: (text: string) => void;
  autoFocus?: boolean;
  busy?: boolean;
}

export default function InputBar({
  args: [hint, draft = ''],
  onSend,
  onKeyboardHide,
  autoFocus = true,
  busy,
  dismiss,
}: Props) {
  const [text, setText] = useState(draft);
  // Mirrors `text`, because a `close` called later still sees the `text` of the render in which
  // send was pressed.
  const latestText = useRef(draft);
  const inset = useBottomInset();
  const { isMounted } = usePresence();
  useKeyboardHide(() => onKeyboardHide?.(text));
  const type = (typed: string) => {
    latestText.current = typed;
    setText(typed);
  };
  // If "hi" is sent and becomes "hi!" before `close` is called, the two differ and the bar stays
  // open with the new text. Empty text is passed on too.
  const send = () =>
    onSend(text, () => {
      // Each opening mounts a new bar.
      if (isMounted() && latestText.current === text) dismiss();
    });
  return (
    <Pressable accessible={false} style={[styles.bar, { paddingBottom: 8 + inset }]}>
      <View style={styles.box}>
        <AutoGrowInput autoFocus={autoFocus} placeholder={hint} value={text} onChangeText={type} />
      </View>
      <Pressable role="button" disabled={busy} style={styles.send} onPress={send}>
        <Text style={[styles.label, busy && { color: colors.disabled }]}>发送</Text>
      </Pressable>
    </Pressable>
  );
}

const styles = StyleSheet.create({
  bar: {
    ...layout.row,
    paddingTop: 8,
    paddingLeft: 15,
    backgroundColor: colors.white,
  },
  box: { flex: 1, paddingHorizontal: 12, borderRadius: 6, backgroundColor: colors.ground },
  send: { ...layout.centred, height: 40, paddingHorizontal: 15 },
  label: { fontSize: 15, color: colors.blue },
});
