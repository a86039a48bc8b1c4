/*
 * Renders a growing text input with a send button and keeps the typed text in its own state. The
 * hint and the draft arrive through `args`, and the text leaves through `onSend` on a tap or
 * `onKeyboardHide` when the keyboard goes away. Neither callback clears the text here.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { useKeyboardHide } from '@/platform/useKeyboardHide';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { AutoGrowInput } from './AutoGrowInput';

interface Props extends Shown<[hint: string, draft?: string]> {
  onSend: (text: string) => void;
  onKeyboardHide?: (text: string) => void;
}

export default function InputBar({ args: [hint, draft = ''], onSend, onKeyboardHide }: Props) {
  // The draft only seeds the state: a different draft passed while the bar is mounted doesn't
  // replace what was typed.
  const [text, setText] = useState(draft);
  useKeyboardHide(() => onKeyboardHide?.(text));
  // The outer Pressable has no action; it takes taps on the bar's own padding, so they don't count
  // as taps on a pressable around it. `onSend` gets the text untrimmed, even when it is empty.
  return (
    <Pressable accessible={false} style={styles.bar}>
      <View style={styles.box}>
        <AutoGrowInput autoFocus placeholder={hint} value={text} onChangeText={setText} />
      </View>
      <Pressable role="button" style={styles.send} onPress={() => onSend(text)}>
        <Text style={styles.label}>发送</Text>
      </Pressable>
    </Pressable>
  );
}

/**
 * `paddingBottom` overrides the lower half of `paddingVertical`: with a bottom bar of 34 it is 42,
 * while the top keeps 8.
 */
const styles = StyleSheet.create({
  bar: {
    ...layout.row,
    paddingVertical: 8,
    paddingLeft: 15,
    paddingBottom: 8 + Theme.bottomBarHeight,
    backgroundColor: colors.white,
  },
  box: { flex: 1, paddingHorizontal: 12, borderRadius: 6, backgroundColor: colors.ground },
  send: { ...layout.centred, height: 40, paddingHorizontal: 15 },
  label: { fontSize: 15, color: colors.blue },
});
