/*
 * Couples a growing input to a length limit. The text that useTextLimit passes on goes both into
 * the field's own state and to the caller's `onChange`, so the two stay equal.
 */
import { useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { colors, px2dp, Theme } from '@/base/theme';
import { GrowingInput } from '@/components/forms/AutoGrowInput';
import { useTextLimit } from '@/components/forms/useTextLimit';

interface Props extends Pick<TextInputProps, 'placeholder' | 'style'> {
  initial: string;
  limit: number;
  onChange: (text: string) => void;
}

/** A growing field that holds its own text, so that typing doesn't render the page. */
export function LimitedInput({ initial, limit, onChange, style, ...input }: Props) {
  // `initial` is read on the first render only. A later change of the prop doesn't reach the
  // field, so the text has to be loaded before this mounts.
  const [value, setValue] = useState(initial);
  const limited = useTextLimit({
    value,
    limit,
    onChange: (text) => {
      setValue(text);
      onChange(text);
    },
  });
  return <GrowingInput {...input} {...limited} style={[styles.input, style]} />;
}

export const TitleInput = (props: Omit<Props, 'placeholder' | 'style'>) => (
  <LimitedInput {...props} placeholder="写个标题吧…" style={styles.title} />
);

const styles = StyleSheet.create({
  input: { marginHorizontal: px2dp(15), paddingVertical: 12 },
  title: {
    ...Theme.Semibold,
    flexShrink: 0,
    minHeight: 50,
    borderBottomWidth: 1,
    borderBottomColor: colors.line,
    fontSize: 19,
    lineHeight: 27,
  },
});
