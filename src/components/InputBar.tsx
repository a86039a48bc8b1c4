import { useState } from 'react';
import { KeyboardAvoidingView, Pressable, StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import type { Shown } from '@/shell/Overlay';
import { Text } from '@/shell/Text';
import { AutoGrowInput } from './AutoGrowInput';

interface Props extends Shown<[hint: string]> {
  onSend: (text: string) => void;
}

export default function InputBar({ args: [hint], onSend }: Props) {
  const [text, setText] = useState('');
  return (
    <KeyboardAvoidingView behavior={Theme.isIOS ? 'padding' : undefined}>
      <Pressable accessible={false} style={styles.bar}>
        <View style={styles.box}>
          <AutoGrowInput placeholder={hint} value={text} onChangeText={setText} />
        </View>
        <Pressable role="button" style={styles.send} onPress={() => onSend(text)}>
          <Text style={styles.label}>发送</Text>
        </Pressable>
      </Pressable>
    </KeyboardAvoidingView>
  );
}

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
