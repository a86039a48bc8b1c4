import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout } from '@/base/theme';
import { useKeyboardHide } from '@/platform/useKeyboardHide';
import { toast } from '@/shell/feedback';
import { TextInput } from '@/shell/TextInput';
import { Touch } from '@/shell/Touch';

interface Props {
  value: number;
  min?: number;
  /** A typed number below `min` is reported as it is, for the caller to refuse. */
  keepsTooSmall?: boolean;
  /** The number can't be typed. */
  stepsOnly?: boolean;
  /** Follows every step and every typed digit, so a button never sends a stale quantity. */
  onChange?: (value: number) => void;
  /** Follows a step, or the end of typing: the moment to ask the server. */
  onCommit?: (value: number) => void;
  /** Minus was pressed at `min`. */
  onBelowMin?: () => void;
  /** The toast for a quantity that is too large, which is then not taken. */
  refusal?: (value: number) => string | undefined;
}

/** Minus, a number field and plus. An empty or too small text counts as `min`. */
export function Stepper({
  value,
  min = 1,
  keepsTooSmall,
  stepsOnly,
  onChange,
  onCommit,
  onBelowMin,
  refusal,
}: Props) {
  const [typed, setTyped] = useState<string>();
  const quantityOf = (text: string) => Math.max(keepsTooSmall ? 0 : min, Number(text));
  const current = typed === undefined ? value : quantityOf(typed);

  const accepts = (next: number) => {
    const reason = refusal?.(next);
    if (reason) toast(reason);
    return !reason;
  };
  const stepTo = (next: number) => {
    setTyped(undefined);
    onChange?.(next);
    onCommit?.(next);
  };
  const type = (text: string) => {
    const digits = text.replace(/\D/g, '');
    if (!accepts(Number(digits))) return;
    setTyped(digits);
    onChange?.(quantityOf(digits));
  };
  const endTyping = () => {
    if (typed === undefined) return;
    setTyped(undefined);
    onCommit?.(current);
  };
  // Android's back key hides the keyboard without blurring the field.
  useKeyboardHide(endTyping);

  return (
    <View style={layout.row}>
      <Touch
        aria-label="减少数量"
        repeatable
        style={[styles.key, current <= min && styles.atMin]}
        onPress={() => (current > min ? stepTo(current - 1) : onBelowMin?.())}
      >
        <Image source={images.base.img_minus} style={styles.icon} />
      </Touch>
      <TextInput
        aria-label="数量"
        keyboardType="number-pad"
        maxLength={6}
        selectTextOnFocus
        readOnly={stepsOnly}
        value={typed ?? String(value)}
        style={[styles.field, stepsOnly && styles.narrow]}
        onChangeText={type}
        onBlur={endTyping}
      />
      <Touch
        aria-label="增加数量"
        repeatable
        style={styles.key}
        onPress={() => accepts(current + 1) && stepTo(current + 1)}
      >
        <Image source={images.base.img_plus} style={styles.icon} />
      </Touch>
    </View>
  );
}

const styles = StyleSheet.create({
  key: { ...layout.centred, width: 32, height: 32 },
  narrow: { width: 40 },
  atMin: { opacity: 0.35 },
  icon: { width: 16, height: 16 },
  field: {
    width: 54,
    height: 26,
    borderRadius: 4,
    fontSize: 14,
    textAlign: 'center',
    backgroundColor: colors.line,
  },
});
