/*
 * Takes a numeric password through one real text field that covers a row of drawn boxes. Each
 * change runs through `type`, which cleans the text, stores it and reports it; the boxes then
 * redraw from the stored digits. The digits live here, and callers learn of them through
 * `onChange` and `onEnd`. The event `loginEnded` takes the same path with an empty text, so the
 * caller's copy is emptied too.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useEvent } from '@/base/events';
import { colors, layout } from '@/base/theme';
import { TextInput } from '@/shell/TextInput';

interface Props {
  ref?: Ref<{ clearBtn: () => void }>;
  maxLength: number;
  onChange?: (digits: string) => void;
  /** Called with the complete password. */
  onEnd?: (digits: string) => void;
  autoFocus?: boolean;
  style?: StyleProp<ViewStyle>;
  inputItemStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<ViewStyle>;
}

/** A row of boxes that show a dot per digit, under an invisible input. */
export function PasswordInput({ ref, maxLength, onChange, onEnd, autoFocus = true, ...looks }: Props) {
  const [digits, setDigits] = useState('');
  // Empties the boxes without calling `onChange`, so a caller that keeps its own copy has to reset
  // that itself.
  useImperativeHandle(ref, () => ({ clearBtn: () => setDigits('') }));
  const type = (text: string) => {
    // With a `maxLength` of 6, "12a3 4567" first becomes "1234567" and then "123456".
    const next = text.replace(/\D/g, '').slice(0, maxLength);
    setDigits(next);
    onChange?.(next);
    // A seventh digit is cut off and leaves `next` equal to `digits`, so the comparison keeps
    // `onEnd` from being called again for the same password.
    if (next.length === maxLength && next !== digits) onEnd?.(next);
  };
  useEvent('loginEnded', () => type(''));
  return (
    <View style={[styles.row, looks.style]}>
      {Array.from({ length: maxLength }, (_, position) => position).map((position) => (
        <View key={position} style={[styles.box, position > 0 && styles.divided, looks.inputItemStyle]}>
          {position < digits.length && <View style={[styles.dot, looks.iconStyle]} />}
        </View>
      ))}
      <TextInput
        aria-label="支付密码"
        inputMode="numeric"
        autoComplete="off"
        autoFocus={autoFocus}
        secureTextEntry
        caretHidden
        contextMenuHidden
        value={digits}
        onChangeText={type}
        style={[layout.cover, styles.field]}
      />
    </View>
  );
}

const BORDER = '#DADDE2';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', borderWidth: 1, borderColor: BORDER, borderRadius: 6 },
  box: { ...layout.centred, width: 42, height: 42 },
  divided: { borderLeftWidth: 1, borderLeftColor: BORDER },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.title },
  // Not `opacity: 0`: iOS ignores touches on fully transparent views.
  field: { fontSize: 1, color: 'transparent' },
});
