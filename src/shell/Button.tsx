import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { colors, layout } from '@/base/theme';
import { Text } from './Text';
import { Touch } from './Touch';

interface ButtonProps {
  title: string;
  /** Without it the button is only drawn, and taps reach its parent. */
  onPress?: () => void;
  /** `muted` is the grey button next to a main one. */
  variant?: 'filled' | 'outline' | 'muted';
  /** `large` ends a form, `medium` a dialog, `small` a row. */
  size?: keyof typeof SIZES;
  /** The fill, or the border and title of an outline. */
  color?: string;
  disabled?: boolean;
  /** Its action is running: shows an indicator and ignores taps. */
  busy?: boolean;
  /** Width and margins. */
  style?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

const SIZES = {
  large: { height: 46, paddingHorizontal: 20, fontSize: 16 },
  medium: { height: 40, paddingHorizontal: 12, fontSize: 15 },
  small: { height: 28, paddingHorizontal: 12, fontSize: 13 },
};

export function Button({
  title,
  onPress,
  variant = 'filled',
  size = 'medium',
  color = colors.blue,
  disabled,
  busy,
  style,
  titleStyle,
}: ButtonProps) {
  const { fontSize, ...box } = SIZES[size];
  const tint = disabled ? colors.disabled : color;
  const { ink, ...surface } = {
    filled: { ink: colors.white, backgroundColor: tint },
    outline: { ink: tint, borderWidth: 1, borderColor: tint },
    muted: { ink: disabled ? colors.disabled : colors.text, backgroundColor: colors.line },
  }[variant];
  return (
    <Touch
      disabled={disabled || busy}
      aria-busy={busy}
      style={[styles.button, box, surface, style]}
      onPress={onPress}
    >
      {busy && <ActivityIndicator aria-hidden size="small" color={ink} />}
      <Text numberOfLines={1} style={[{ fontSize, color: ink }, titleStyle]}>
        {title}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  button: { ...layout.row, justifyContent: 'center', gap: 6, borderRadius: 999 },
});
