/*
 * Renders a controlled amount field: the text lives in the parent, comes in as `value` and goes
 * back through `onChange`. Around the field it adds only the parts whose props are given, such as
 * a heading, a label row, a link or a footnote. The clear button uses the same `onChange` as
 * typing, so the parent has a single path to handle.
 */
import { Image, StyleSheet, View } from 'react-native';
import { images } from '@/base/images';
import { colors, layout, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';
import { TextInput } from '@/shell/TextInput';
import { Touch } from '@/shell/Touch';
import { Note, Panel } from './WalletPage';

export interface AmountLabels {
  heading?: string;
  /**
   * Also names the field for screen readers, which hear "金额" if it is missing.
   */
  label?: string;
  /** A coin before the field, in place of "¥". */
  coin?: boolean;
}

interface Props extends AmountLabels {
  /**
   * Sits in the label's row, so it doesn't appear without a `label`.
   */
  hint?: string;
  footnote?: string;
  value: string;
  /**
   * Gets the raw text, and an empty string from the clear button. That button shows for any
   * non-empty text, "0" included, so the parent must accept an empty value.
   */
  onChange: (text: string) => void;
  /** Adds the link "全部". */
  onAll?: () => void;
}

/** The large amount field. It doesn't filter input: the screen and the server validate it. */
export const AmountPanel = ({ heading, label, hint, coin, footnote, value, onChange, onAll }: Props) => (
  <Panel style={styles.panel}>
    {heading && <Text style={styles.heading}>{heading}</Text>}
    {label && (
      <View style={styles.labels}>
        <Text style={styles.label}>{label}</Text>
        <Note>{hint}</Note>
      </View>
    )}
    <View style={styles.field}>
      {coin ? (
        <Image source={images.mine.coin_large} style={styles.coin} />
      ) : (
        <Text style={styles.sign}>¥</Text>
      )}
      <TextInput
        autoFocus
        aria-label={label ?? '金额'}
        inputMode="decimal"
        value={value}
        style={styles.input}
        onChangeText={onChange}
      />
      {!!value && (
        <Touch aria-label="清除" hitSlop={8} onPress={() => onChange('')}>
          <Image source={images.mine.input_icon_delete} style={styles.clear} />
        </Touch>
      )}
      {onAll && (
        <Touch hitSlop={8} onPress={onAll}>
          <Text style={styles.all}>全部</Text>
        </Touch>
      )}
    </View>
    {footnote && <Note>{footnote}</Note>}
  </Panel>
);

/**
 * `flex: 1` with `minWidth: 0` lets the input shrink, so that a long amount leaves room for the
 * clear button and the link.
 */
const styles = StyleSheet.create({
  panel: { gap: 10 },
  heading: { ...Theme.Semibold, marginBottom: 6, fontSize: 16, color: colors.title },
  labels: { ...layout.row, justifyContent: 'space-between' },
  label: { fontSize: 14 },
  field: { ...layout.row, gap: 10, borderBottomWidth: 1, borderBottomColor: colors.line },
  coin: { width: 28, height: 28 },
  sign: { ...Theme.Semibold, fontSize: 28, color: colors.title },
  input: { ...Theme.Semibold, flex: 1, minWidth: 0, height: 58, fontSize: 32 },
  clear: { width: 18, height: 18 },
  all: { paddingLeft: 6, fontSize: 14, color: colors.blue },
});
