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
  /** Sets the grey look apart from `disabled`, as for a button that says what is missing when tapped. */
  looksDisabled?: boolean;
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

/** #F2F2F2 on white; translucent, so that it shows on a grey page too. */
const GREY = 'rgba(0,0,0,0.05)';

const looksOf = (color: string) => ({
  filled: { ink: colors.white, backgroundColor: color },
  outline: { ink: color, borderWidth: 1, borderColor: color },
  muted: { ink: colors.text, backgroundColor: GREY },
});

const DISABLED_LOOKS = {
  filled: { ink: colors.disabled, backgroundColor: GREY },
  outline: looksOf(colors.disabled).outline,
  muted: { ink: colors.disabled, backgroundColor: GREY },
};

export function Button({
  title,
  onPress,
  variant = 'filled',
  size = 'medium',
  color = colors.blue,
  disabled,
  looksDisabled = disabled,
  busy,
  style,
  titleStyle,
}: ButtonProps) {
  const { fontSize, ...box } = SIZES[size];
  const { ink, ...surface } = (looksDisabled ? DISABLED_LOOKS : looksOf(color))[variant];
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
