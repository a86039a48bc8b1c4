import { useState } from 'react';
import { StyleSheet, type TextInputProps } from 'react-native';
import { colors, px2dp, Theme } from '@/base/theme';
import { AutoGrowInput } from '@/components/forms/AutoGrowInput';
import { device } from '@/platform/device';

interface Props extends Pick<TextInputProps, 'placeholder' | 'style'> {
  initial: string;
  limit: number;
  onChange: (text: string) => void;
}

const PINYIN = /[a-z' \u2006]/g;

/** Never splits an emoji. */
const cut = (text: string, limit: number) => text.slice(0, limit).replace(/[\ud800-\udbff]$/, '');

/** A growing field that holds its own text, so that typing doesn't render the page. */
export function LimitedInput({ initial, limit: usualLimit, onChange, style, ...input }: Props) {
  const [text, setText] = useState(initial);
  // A stored text that is longer must not lose its end at the first key.
  const limit = Math.max(usualLimit, initial.length);
  // The native limit of iOS cuts off pinyin while it is being composed, so there letters may exceed it for a while.
  const isIOS = device.os === 'ios';
  const change = (typed: string) => {
    // Changing the value would end a composition, which may exceed `maxLength` too.
    const mayBeComposing = typed.replace(PINYIN, '').length <= limit;
    setText(mayBeComposing ? typed : cut(typed, limit));
    onChange(cut(typed, limit));
  };
  return (
    <AutoGrowInput
      {...input}
      value={text}
      maxLength={isIOS ? undefined : limit}
      scrollEnabled={false}
      style={[styles.input, style]}
      onChangeText={change}
      onBlur={() => setText(cut(text, limit))}
    />
  );
}

export const TitleInput = (props: Omit<Props, 'placeholder' | 'style'>) => (
  <LimitedInput {...props} placeholder="写个标题吧…" style={styles.title} />
);

const styles = StyleSheet.create({
  input: { maxHeight: 9999, marginHorizontal: px2dp(15), paddingVertical: 12, textAlignVertical: 'top' },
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
