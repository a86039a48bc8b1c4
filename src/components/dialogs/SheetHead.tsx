/*
 * Lays out a row with a centred title and a text button at its right edge that calls `dismiss`.
 */
import { StyleSheet, View } from 'react-native';
import { colors, layout, Theme } from '@/base/theme';
import { Text } from '@/shell/Text';
import { Touch } from '@/shell/Touch';

interface Props {
  title: string;
  /**
   * Given to both the row and the button, so the button can be tapped over the full height.
   */
  height: number;
  /** The label of the close button. */
  close: string;
  dismiss: () => void;
}

/** The title row of a bottom sheet. */
export const SheetHead = ({ title, height, close, dismiss }: Props) => (
  <View style={[styles.head, { height }]}>
    <Text style={styles.title}>{title}</Text>
    <Touch style={[styles.close, { height }]} onPress={dismiss}>
      <Text style={styles.closeLabel}>{close}</Text>
    </Touch>
  </View>
);

/**
 * The close button is positioned absolutely, so the length of its label doesn't move the title off
 * centre.
 */
const styles = StyleSheet.create({
  head: layout.centred,
  title: { ...Theme.Semibold, fontSize: 16, color: colors.title },
  close: { ...layout.centred, position: 'absolute', right: 0, paddingHorizontal: 15 },
  closeLabel: { fontSize: 14, color: colors.secondary },
});
