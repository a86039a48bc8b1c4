import { TextInput as NativeTextInput, type TextInputProps } from 'react-native';
import { colors, Theme } from '../base/theme';

export const TextInput = ({ style, ...props }: TextInputProps) => (
  <NativeTextInput
    placeholderTextColor={colors.disabled}
    {...props}
    allowFontScaling={false}
    style={[Theme.Regular, { color: colors.title, padding: 0 }, style]}
  />
);
