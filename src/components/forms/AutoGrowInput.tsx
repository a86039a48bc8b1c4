import type { TextInputProps } from 'react-native';
import { TextInput } from '@/shell/TextInput';

// A phone's input grows by itself; a browser needs this style.
const grow = { fieldSizing: 'content' } as object;

/** A multiline input that grows with its text, up to a maximum. */
export const AutoGrowInput = ({ style, ...props }: TextInputProps) => (
  <TextInput
    {...props}
    multiline
    style={[{ minHeight: 40, maxHeight: 50, paddingVertical: 10 }, grow, style]}
  />
);

/** Grows without a maximum. In a scrolling form, iOS keeps only an input that doesn't scroll itself above the keyboard. */
export const GrowingInput = ({ style, ...props }: TextInputProps) => (
  <AutoGrowInput
    {...props}
    scrollEnabled={false}
    style={[{ maxHeight: 9999, textAlignVertical: 'top' }, style]}
  />
);
