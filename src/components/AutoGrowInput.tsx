import type { TextInputProps } from 'react-native';
import { TextInput } from '@/shell/TextInput';

// A phone's input grows by itself; a browser must be asked.
const grow = { fieldSizing: 'content' } as object;

/** An input as high as its lines, up to a height. */
export const AutoGrowInput = ({ style, ...props }: TextInputProps) => (
  <TextInput
    {...props}
    multiline
    style={[{ minHeight: 40, maxHeight: 50, paddingVertical: 10 }, grow, style]}
  />
);
