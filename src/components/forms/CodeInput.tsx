/*
 * Takes a numeric code through a single text field that covers a row of boxes, and draws each
 * digit in its box. The code lives in this component: callers hear of it through `onChange` and
 * `onEnd`, but can't set it.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { colors, layout, px2dp, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';

/**
 * Also part of `SIDE`, which divides the width left by five gaps among six boxes; both must change
 * together.
 */
const GAP = 9;
/** Capped so that wide phones keep a side margin. */
const SIDE = Math.min(px2dp(Theme.screenWidth - 94), Theme.screenWidth - 30 - 5 * GAP) / 6;

interface Props {
  maxLength: number;
  onChange?: (code: string) => void;
  /** Called with the complete code. */
  onEnd?: (code: string) => void;
  style?: StyleProp<ViewStyle>;
  inputItemStyle?: StyleProp<ViewStyle>;
  iconStyle?: StyleProp<TextStyle>;
}

/** One box per digit, under an invisible input that takes the typing. */
export function CodeInput({ maxLength, onChange, onEnd, style, inputItemStyle, iconStyle }: Props) {
  const [code, setCode] = useState('');
  // Filters whatever was typed or pasted: "12 34-567" becomes "123456" when `maxLength` is 6. If
  // no digit changed, as after a letter or a seventh digit, it stops, so that `onEnd` isn't called
  // again for the same code. Deleting a digit and typing it again does call it again.
  const type = (text: string) => {
    const digits = text.replace(/\D/g, '').slice(0, maxLength);
    if (digits === code) return;
    setCode(digits);
    onChange?.(digits);
    if (digits.length === maxLength) onEnd?.(digits);
  };
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: Math.min(maxLength, 6) }, (_, position) => position).map((position) => (
        <View key={position} style={[styles.box, position === code.length && styles.next, inputItemStyle]}>
          <Text style={[styles.digit, iconStyle]}>{code[position]}</Text>
        </View>
      ))}
      <TextInput
        aria-label={`${maxLength}位数字`}
        inputMode="numeric"
        value={code}
        onChangeText={type}
        caretHidden
        style={[layout.cover, styles.field]}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center', gap: GAP },
  box: {
    ...layout.centred,
    width: SIDE,
    height: SIDE,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: '#CCCFD4',
  },
  next: { borderColor: colors.deepBlue },
  digit: { fontSize: 33, lineHeight: 40 },
  // Not `opacity: 0`: iOS ignores touches on fully transparent views.
  field: { fontSize: 1, color: 'transparent' },
});
